import type * as Op from "~/api/generated";
import { likesReceivedBy, likesSentBy, likesSkippedBy } from "../world/meeting/approaches";
import { matchPage, matchView, opponentView, partnerOf } from "../world/meeting/matches";
import { workedOut } from "../world/members/views";
import type { Match } from "../world/records";
import type { Family } from "./family";

export const likes: Family = {
  forMembers: {
    paginatedApproachingMatches: ({ input }: Op.PaginatedApproachingMatchesQueryVariables, visit) =>
      matchPage(visit, likesReceivedBy(visit.world, visit.me), input.page, matchView),

    paginatedMyApproachedMatches({ input }: Op.PaginatedMyApproachedMatchesQueryVariables, visit) {
      const { world, me } = visit;
      const seenAt = (match: Match) => partnerOf(world, match, me).lastAccessedAt ?? "";
      const sent = likesSentBy(world, me);
      if (input.sortType === "LikedOrderOldest") sent.reverse();
      if (input.sortType === "Recommend") sent.sort((one, other) => seenAt(other).localeCompare(seenAt(one)));
      return matchPage(visit, sent, input.page, matchView);
    },

    rejectedMatches: ({ input }: Op.RejectedMatchesQueryVariables, visit) =>
      matchPage(visit, likesSkippedBy(visit.world, visit.me), input.page, opponentView),

    topRejectedMatches({ input }: Op.TopRejectedMatchesQueryVariables, visit) {
      const { world, me } = visit;
      const isOfTopMember = (match: Match) => workedOut(world, partnerOf(world, match, me)).isTopVelmoria;
      return matchPage(visit, likesSkippedBy(world, me).filter(isOfTopMember), input.page, opponentView);
    },
  },
};
