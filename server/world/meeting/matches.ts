// A match and its messages as one of its two members sees them.
import { isInUse } from "../joining/accounts";
import { DAY } from "../clock";
import type { Member } from "../members/member";
import { viewOf } from "../members/views";
import { pageOf } from "../paging";
import { addressOf } from "../pictures";
import type { Match, Message } from "../records";
import { refusal } from "../refusal";
import { hasBlocked, matchesOf, partnerIdOf } from "./relations";
import type { MemberVisit, World } from "../world";

export const partnerOf = (world: World, match: Match, me: Member) => world.members.get(partnerIdOf(match, me))!;

export const hasWrittenIn = (match: Match, member: Member) => match.messages.some(({ userId }) => userId === member.id);

export const channelOf = (match: Match) => `match-${match.id}`;

export const notesOf = (match: Match, me: Member) => ((match.notes ??= {})[me.id] ??= {});

export const unreadMessageCountOf = (match: Match, readerId: number) =>
  match.messages.filter(({ userId, readAt }) => userId !== readerId && !readAt[readerId]).length;

/** By their latest message or renewal. A partner who has left stays in them; a block or a break takes the match out. */
export function acceptedMatchesOf(world: World, me: Member, { withBlocked = false } = {}) {
  const latestAt = (match: Match) => [match.messages.at(-1)?.createdAt ?? "", match.reMatchedAt ?? ""].sort()[1]!;
  return matchesOf(world, me)
    .filter((match) => {
      const partner = partnerOf(world, match, me);
      const isBlocked = hasBlocked(world, me, partner) || hasBlocked(world, partner, me);
      return match.status === "Accepted" && (withBlocked || !isBlocked) && partner.status !== "Suspend";
    })
    .sort((one, other) => latestAt(other).localeCompare(latestAt(one)));
}

/** Nothing for a like that is still open, and for a match of other people. */
export const ownMatch = ({ world, me }: Pick<MemberVisit, "world" | "me">, matchId: number) =>
  matchesOf(world, me).find(({ id, status }) => id === matchId && status === "Accepted");

/** The same, or a refusal whose code begins with `usecase`. */
export function requireOwnMatch(visit: MemberVisit, matchId: number, usecase: string) {
  const match = ownMatch(visit, matchId);
  if (!match) throw refusal(`${usecase}UsecaseError:NotFound`, "このやりとりは表示できません");
  return match;
}

/** The first message of either member ends the limit. */
export function timeLimitStatusOf(world: World, match: Match) {
  const matchedAt = match.reMatchedAt ?? match.firstJudgedAt;
  if (!matchedAt) return null;
  if (match.messages.some(({ userId }) => userId !== null)) return "Unlimited";
  return world.clock.now() - Date.parse(matchedAt) < DAY ? "WithinTimeLimit" : "OverTimeLimit";
}

export function messageView(visit: MemberVisit, match: Match, { readAt, picture, ...message }: Message) {
  const { me } = visit;
  // The app takes a message with either time for read, so only a reader's time goes out, never the writer's.
  const partnerId = partnerIdOf(match, me);
  return {
    ...message,
    bySystem: message.userId === null,
    userReadAt: message.userId === me.id ? null : readAt[me.id],
    targetUserReadAt: message.userId === me.id ? readAt[partnerId] : null,
    resizedImage: picture && { imageUrlMedium: addressOf(visit, picture, "medium") },
  };
}

/** The schema's `Match`. */
export function matchView(visit: MemberVisit, match: Match) {
  const { members } = visit.world;
  const isAccepted = match.status === "Accepted";
  return {
    ...match,
    // Nobody learns that their like was skipped.
    status: isAccepted ? "Accepted" : "Approaching",
    user: viewOf(visit, members.get(match.userId)!),
    targetUser: viewOf(visit, members.get(match.targetUserId)!),
    passedApproachMessage: match.likeMessage?.hasPassed ? match.likeMessage.text : null,
    agoraChannelName: isAccepted ? channelOf(match) : null,
    userUnreadCount: unreadMessageCountOf(match, match.userId),
    targetUserUnreadCount: unreadMessageCountOf(match, match.targetUserId),
  };
}

/** The schema's `MatchWithOpponentUser`. */
export function opponentView(visit: MemberVisit, match: Match) {
  const { world, me } = visit;
  const partner = partnerOf(world, match, me);
  const latest = match.messages.at(-1);
  const isBlockedByOpponent = hasBlocked(world, partner, me);
  return {
    ...match,
    opponentUserId: partner.id,
    opponentUser: viewOf(visit, partner),
    unreadMessageCount: unreadMessageCountOf(match, me.id),
    latestMessage: latest && messageView(visit, match, latest),
    timeLimitStatus: timeLimitStatusOf(world, match),
    isAccepted: match.status === "Accepted",
    isFavorited: false,
    ...match.notes?.[me.id],
    isInactive: isBlockedByOpponent || !isInUse(partner),
    isBlockedByMe: hasBlocked(world, me, partner),
    isBlockedByOpponent,
  };
}

export function matchPage<View>(
  visit: MemberVisit,
  all: Match[],
  page: number | null | undefined,
  view: (visit: MemberVisit, match: Match) => View,
) {
  const { items, pageInfo } = pageOf(all, page);
  return { matches: items.map((match) => view(visit, match)), pageInfo };
}
