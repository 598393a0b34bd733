/*
 * Stages matches and messages directly in the world state. A match runs through the same
 * addApproach and acceptApproach functions as any other, and messages pass through one wrapper
 * that turns a GraphQL error into a BadRequest.
 */
import { GraphQLError } from "graphql";
import type { ApproachType } from "~/api/generated";
import { BadRequest } from "../http";
import { ownMatch } from "../world/meeting/matches";
import { markAsRead, writeMessage } from "../world/meeting/messages";
import { acceptApproach, addApproach, matchBetween } from "../world/meeting/relations";
import type { Member } from "../world/members/member";
import type { MemberVisit, World } from "../world/world";

export type StagedMatch = { userId: number; targetUserId: number; approachType?: ApproachType; at?: string };

/** Takes the place of whatever lay between the two. */
export function makeMatch(world: World, user: Member, targetUser: Member, { approachType, at }: StagedMatch) {
  if (user === targetUser) throw new BadRequest("A match takes two members.");
  const matchedAt = at === undefined ? world.clock.now() : Date.parse(at);
  // Both checks come before the former match is removed, so a refused call leaves the world as it
  // was.
  if (Number.isNaN(matchedAt)) throw new BadRequest('"at" is an ISO 8601 text.');

  const former = matchBetween(world, user, targetUser);
  world.matches = world.matches.filter((match) => match !== former);
  // Approach and acceptance run inside one `clock.at` call, so both belong to the same staged
  // moment.
  return world.clock.at(matchedAt, () => {
    const match = addApproach(world, user, targetUser, approachType);
    acceptApproach(world, match);
    return { id: match.id };
  });
}

function write(...message: Parameters<typeof writeMessage>) {
  try {
    return { id: writeMessage(...message).id };
  } catch (error) {
    // Other errors pass through unchanged, so a fault in the server is not reported as a bad
    // request.
    throw error instanceof GraphQLError ? new BadRequest(error.message) : error;
  }
}

export const sendPicture = (visit: MemberVisit, matchId: number) =>
  write(visit, matchId, { picture: { kind: "news", height: 600 } });

export function readAndReply(visit: MemberVisit, matchId: number, body: string) {
  // Without such a match the list is empty and nothing is marked.
  markAsRead(visit.world, visit.me, ownMatch(visit, matchId)?.messages ?? []);
  return write(visit, matchId, { body });
}
