// Likes that have not become a match, and visits to a profile.
import type { Member } from "../members/member";
import type { Match } from "../records";
import { matchesOf, partnerIdOf } from "./relations";
import type { World } from "../world";
import { isListed } from "./candidates";
import { meetsCondition } from "./condition";

/** Newest first. */
const openApproachesOf = (world: World, me: Member) =>
  matchesOf(world, me)
    .filter((match) => match.status !== "Accepted" && isListed(world, me, world.members.get(partnerIdOf(match, me))))
    .sort((one, other) => other.lastApproachedAt.localeCompare(one.lastApproachedAt) || other.id - one.id);

const receivedBy = (world: World, me: Member, status: Match["status"]) =>
  openApproachesOf(world, me).filter((match) => match.targetUserId === me.id && match.status === status);

/** Not yet answered, and let through by the member's filter. */
export const likesReceivedBy = (world: World, me: Member) =>
  receivedBy(world, me, "Approaching").filter(({ userId }) =>
    meetsCondition(world.members.get(userId)!, me.userSettingPreference.approachFilterCondition),
  );

export const likesSkippedBy = (world: World, me: Member) => receivedBy(world, me, "Rejected");

export const likesSentBy = (world: World, me: Member) =>
  openApproachesOf(world, me).filter((match) => match.userId === me.id);

/** Newest first, each with its visitor. */
export const footprintsOn = (world: World, me: Member) =>
  world.footprints
    .flatMap((footprint) => {
      const visitor = world.members.get(footprint.fromUserId);
      return footprint.toUserId === me.id && isListed(world, me, visitor) ? { ...footprint, visitor } : [];
    })
    .sort((one, other) => other.createdAt.localeCompare(one.createdAt));
