/*
 * Picks the other side of a match, as an id or as a user, by comparing its ids with the member's
 * own.
 */
import type { Match } from "~/api/records";

type Sides = Pick<Match, "userId" | "targetUserId">;

/**
 * When myId equals neither side, or is undefined, this falls back to userId.
 */
export const getOtherUserIdFromMatch = (match: Sides, myId: number | undefined) =>
  match.userId === myId ? match.targetUserId : match.userId;

export const getOtherUserFromMatch = (match: Sides & Pick<Match, "user" | "targetUser">, myId: number | undefined) =>
  getOtherUserIdFromMatch(match, myId) === match.userId ? match.user : match.targetUser;
