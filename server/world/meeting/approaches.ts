// Likes that have not become a match, and visits to a profile.
import { displayedGradeOf } from "~/features/send-like/model/approachTypes";
import { DAY, HOUR } from "../clock";
import type { Member } from "../members/member";
import type { Match } from "../records";
import { matchesOf, partnerIdOf } from "./relations";
import type { World } from "../world";
import { isListed } from "./candidates";
import { meetsCondition } from "./condition";

/** Newest first. */
const approachesWhere = (world: World, me: Member, belongs: (match: Match) => boolean) =>
  matchesOf(world, me)
    .filter((match) => belongs(match) && isListed(world, me, world.members.get(partnerIdOf(match, me))))
    .sort((one, other) => other.lastApproachedAt.localeCompare(one.lastApproachedAt) || other.id - one.id);

const gradesUpwards = [undefined, "SuperLike", "HyperLike", "UltraLike"];
const heightOf = (match: Match) => gradesUpwards.indexOf(displayedGradeOf(match.approachType));
const highestFirst = (one: Match, other: Match) => heightOf(other) - heightOf(one);

/** Not yet answered, and let through by the member's filter. The higher grades come first. */
export const likesReceivedBy = (world: World, me: Member) =>
  approachesWhere(world, me, ({ targetUserId, status }) => targetUserId === me.id && status === "Approaching")
    .filter(({ userId }) =>
      meetsCondition(world.members.get(userId)!, me.userSettingPreference.approachFilterCondition),
    )
    .sort(highestFirst);

/** Whoever is liked back stays, or the next page would begin further down and miss somebody. */
export const likesSkippedBy = (world: World, me: Member) =>
  approachesWhere(
    world,
    me,
    ({ targetUserId, status, wasSkipped }) => targetUserId === me.id && (status === "Rejected" || !!wasSkipped),
  );

/** The ultra likes, then the hyper likes. */
export const topLikesSkippedBy = (world: World, me: Member) =>
  likesSkippedBy(world, me)
    .filter((match) => heightOf(match) >= gradesUpwards.indexOf("HyperLike"))
    .sort(highestFirst);

export const likesSentBy = (world: World, me: Member) =>
  approachesWhere(world, me, ({ userId, status }) => userId === me.id && status !== "Accepted");

/** Newest first, each with its visitor. */
export const footprintsOn = (world: World, me: Member) =>
  world.footprints
    .flatMap((footprint) => {
      const visitor = world.members.get(footprint.fromUserId);
      return footprint.toUserId === me.id && isListed(world, me, visitor) ? { ...footprint, visitor } : [];
    })
    .sort((one, other) => other.createdAt.localeCompare(one.createdAt));

const dayInJapan = (moment: string) => Math.floor((Date.parse(moment) + 9 * HOUR) / DAY);

/** One for each pair and day, and none of a member who hides theirs. */
export function leaveFootprint(world: World, me: Member, toUserId: number) {
  const createdAt = world.clock.text();
  const hasBeenThere = world.footprints.some(
    (left) =>
      left.fromUserId === me.id && left.toUserId === toUserId && dayInJapan(left.createdAt) === dayInJapan(createdAt),
  );
  if (hasBeenThere || me.userSetting.isFootprintHidden || toUserId === me.id) return;
  world.footprints.push({ id: world.nextId(), fromUserId: me.id, toUserId, createdAt, isRead: false });
}
