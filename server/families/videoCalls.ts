/*
 * Handles a video call between two matched members, from the token through the start to the end.
 * Each step first checks that the match is the caller's own, and the calls themselves are kept in
 * world.videoCalls.
 */
import { randomUUID } from "node:crypto";
import type * as Op from "~/api/generated";
import { ownMatch, partnerOf, requireOwnMatch } from "../world/meeting/matches";
import { isReachable } from "../world/meeting/relations";
import { workedOut } from "../world/members/views";
import type { VideoCall } from "../world/records";
import { refusal } from "../world/refusal";
import type { Family } from "./family";

export const videoCalls: Family = {
  forMembers: {
    generateVideoCallToken({ matchId }: Op.GenerateVideoCallTokenMutationVariables, visit) {
      const { world, me } = visit;
      const match = requireOwnMatch(visit, matchId, "GenerateVideoCallToken");
      const { isIdentified, isPaidContentAvailable } = workedOut(world, me);
      // All three conditions must hold: the member is identified, may use paid content, and can
      // still reach the partner. The client gets the same refusal whichever one fails.
      if (!isIdentified || !isPaidContentAvailable || !isReachable(world, me, partnerOf(world, match, me))) {
        throw refusal("GenerateVideoCallTokenUsecaseError:NotAllowed", "現在は通話をご利用いただけません");
      }
      return randomUUID();
    },
    startVideoCall({ matchId }: Op.StartVideoCallMutationVariables, visit) {
      const { world, me } = visit;
      requireOwnMatch(visit, matchId, "StartVideoCall");
      const call: VideoCall = {
        id: world.nextId(),
        matchId,
        userId: me.id,
        startedAt: world.clock.text(),
        endedAt: null,
      };
      world.videoCalls.push(call);
      return call;
    },
    endVideoCall({ videoCallId }: Op.EndVideoCallMutationVariables, visit) {
      const { world } = visit;
      // Looked up through the match, not through the user who started the call, so either partner
      // can end it. A call of somebody else's match looks the same as an unknown one.
      const call = world.videoCalls.find(({ id, matchId }) => id === videoCallId && ownMatch(visit, matchId));
      if (!call) throw refusal("EndVideoCallUsecaseError:NotFound", "通話が見つかりません");
      // A second ending keeps the first time, so both partners may report it.
      call.endedAt ??= world.clock.text();
      return true;
    },
  },
};
