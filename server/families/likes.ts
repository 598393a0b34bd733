/*
 * Answers the queries for likes a member has received, sent or skipped, and the like mutations
 * started from several of those lists. Each list query collects matches from the world for the
 * calling member and passes them to matchPage together with the view that list needs. The
 * mutations are resolvers built by the like factory when the module loads, so what differs between
 * them is only the kind, the usecase and the options given here.
 */
import type * as Op from "~/api/generated";
import { likesReceivedBy, likesSentBy, likesSkippedBy, topLikesSkippedBy } from "../world/meeting/approaches";
import { matchPage, matchView, opponentView, partnerOf } from "../world/meeting/matches";
import { like } from "../world/meeting/sendLike";
import type { Match } from "../world/records";
import type { Family } from "./family";

export const likes: Family = {
  forMembers: {
    paginatedApproachingMatches: ({ input }: Op.PaginatedApproachingMatchesQueryVariables, visit) =>
      matchPage(visit, likesReceivedBy(visit.world, visit.me), input.page, matchView),

    paginatedMyApproachedMatches({ input }: Op.PaginatedMyApproachedMatchesQueryVariables, visit) {
      const { world, me } = visit;
      // The fallback means localeCompare below never has to work on a missing access time.
      const seenAt = (match: Match) => partnerOf(world, match, me).lastAccessedAt ?? "";
      const sent = likesSentBy(world, me);
      // Both reverse and sort change the array in place, so this relies on likesSentBy handing out
      // a list of its own. Any other sortType keeps the order that likesSentBy gives.
      if (input.sortType === "LikedOrderOldest") sent.reverse();
      // The operands are swapped to sort downwards: for "a" and "b", "b" comes first. With
      // timestamps that sort as text, this puts the most recently seen partner on top.
      if (input.sortType === "Recommend") sent.sort((one, other) => seenAt(other).localeCompare(seenAt(one)));
      return matchPage(visit, sent, input.page, matchView);
    },

    rejectedMatches: ({ input }: Op.RejectedMatchesQueryVariables, visit) =>
      matchPage(visit, likesSkippedBy(visit.world, visit.me), input.page, opponentView),

    topRejectedMatches: ({ input }: Op.TopRejectedMatchesQueryVariables, visit) =>
      matchPage(visit, topLikesSkippedBy(visit.world, visit.me), input.page, opponentView),

    likeFromFootprintList: like("NormalLike", "LikeFromFootprintList", {
      guide: "needsShowFirstLikeFromFootprintListGuide",
    }),
    superLikeFromFootprintList: like("SuperLike", "LikeFromFootprintList"),
    messageLikeFromFootprintList: like("MessageLike", "LikeFromFootprintList"),

    superLikeFromMyLikeList: like("SuperLike", "SuperLikeFromMyLikeList", {
      guide: "needsShowFirstSuperLikeFromMyLikeListGuide",
    }),
    messageLikeFromMyLikeList: like("MessageLike", "SwipeLikeFromMyLikeList"),
    hyperLikeFromMyLikeList: like("HyperLike", "HyperLikeFromMyLikeList"),
    ultraLikeFromMyLikeList: like("UltraLike", "UltraLikeFromMyLikeList"),

    acceptFromRejectedList: like("NormalLike", "AcceptFromRejectedList", { price: 0 }),
    // Also once the appeal has ended: the like was shown as free, so it is never charged.
    swipeLikeFromReceivingAppeal: like("NormalLike", "SwipeLikeFromReceivingAppeal", { price: 0 }),

    updateApproachFilterCondition({ input }: Op.UpdateApproachFilterConditionMutationVariables, { me }) {
      // Replaces the whole stored condition with a shallow copy. A field left out of the input is
      // therefore dropped, not kept from before.
      me.userSettingPreference.approachFilterCondition = { ...input.approachFilterCondition };
      return true;
    },
  },
};
