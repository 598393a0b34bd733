// What lies between two members: a like, the match it may become, its messages, a block.
import type { ApproachType } from "~/api/generated";
import { isAdmitted } from "../joining/accounts";
import type { Member } from "../members/member";
import type { Match, Message } from "../records";
import type { World } from "../world";

/**
 * Expects a match that `id` belongs to; for anybody else it would simply give `userId`.
 */
export const partnerIdOf = (match: Match, { id }: Member) => (match.userId === id ? match.targetUserId : match.userId);

export const matchesOf = (world: World, { id }: Member) =>
  world.matches.filter((match) => match.userId === id || match.targetUserId === id);

/**
 * Finds the record whichever of the two sent the like, and in any status, so callers have to look
 * at `status` and `userId` themselves.
 */
export const matchBetween = (world: World, one: Member, other: Member) =>
  matchesOf(world, one).find((match) => partnerIdOf(match, one) === other.id);

export const areMatched = (world: World, one: Member, other: Member) =>
  matchBetween(world, one, other)?.status === "Accepted";

/**
 * Looks in one direction only; whoever needs both must ask twice with the members swapped.
 */
export const hasBlocked = (world: World, by: Member, member: Member) =>
  world.blocks.some((block) => block.byUserId === by.id && block.userId === member.id);

/** Whether `member` may appear anywhere for `viewer`. Applicants neither see nor are seen. */
export const isReachable = (world: World, viewer: Member, member: Member | undefined): member is Member =>
  !!member &&
  isAdmitted(viewer) &&
  isAdmitted(member) &&
  !hasBlocked(world, viewer, member) &&
  !hasBlocked(world, member, viewer);

/**
 * Does not look for an earlier record between the two. `sendLike` asks `matchBetween` first, which
 * keeps a pair to one match.
 */
export function addApproach(world: World, from: Member, to: Member, approachType: ApproachType = "NormalLike") {
  const match: Match = {
    id: world.nextId(),
    userId: from.id,
    targetUserId: to.id,
    approachType,
    status: "Approaching",
    lastApproachedAt: world.clock.text(),
    messages: [],
  };
  world.matches.push(match);
  return match;
}

export function addMessage(world: World, match: Match, content: Pick<Message, "userId" | "type" | "body" | "picture">) {
  const message: Message = { ...content, id: world.nextId(), createdAt: world.clock.text(), readAt: {} };
  match.messages.push(message);
  return message;
}

/** These two now match. */
export function acceptApproach(world: World, match: Match) {
  // Has to come before the status is overwritten, or the skip would be forgotten.
  match.wasSkipped = match.status === "Rejected";
  match.status = "Accepted";
  match.firstJudgedAt = world.clock.text();
  const body = "マッチングおめでとうございます！さっそくメッセージを送ってみましょう。";
  // The null `userId` matters: a greeting in a member's name would make `timeLimitStatusOf` answer
  // "Unlimited" at once.
  addMessage(world, match, { userId: null, type: "FirstSystemMessageWhenMatch", body });
  for (const id of [match.userId, match.targetUserId]) {
    const history = world.members.get(id)?.userHistory;
    // Only the first match ever is kept. `sendLike` therefore reads this field before it calls
    // here, to tell whether the match is the first.
    if (history) history.firstMatchedAt ??= match.firstJudgedAt;
  }
}
