/*
 * Binds the cost functions of the model to the signed-in member, so that callers only pass the
 * member who receives the like. Each price is worked out at the call from that member's own
 * fields.
 */
import type { ApproachType } from "~/api/generated";
import type { AnyUser } from "~/api/records";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import {
  checkIsWomanToManSearch,
  getCarriedLikeTicketCount,
  getHigherLikeTicketCount,
  getMessageLikeTicketCount,
} from "../model/ticketCosts";

export type LikeTarget = AnyUser & { isApproachedFromLoginUser?: boolean | null };

/** What each like to one member costs the signed-in member. */
export function useLikePrices(hasOneTicketPrice = false) {
  const { currentUser, isMan, featureFlags } = useCurrentUser();
  // Both the screen and the feature flag must agree: with the flag on but `hasOneTicketPrice` left
  // out, this stays false.
  const isFeatureFlagEnabled = hasOneTicketPrice && !!featureFlags.featureFlagWomanToManSearchNormalLikeOneTicket;

  const optionsFor = (receiver: Pick<AnyUser, "gender">) => ({
    isWomanToManSearchNormalLike: checkIsWomanToManSearch({
      isFeatureFlagEnabled,
      senderGender: currentUser?.gender,
      receiverGender: receiver.gender,
    }),
  });

  return {
    isOneTicketPromo: optionsFor({ gender: "Man" }).isWomanToManSearchNormalLike,
    // A null or missing `isApproachedFromLoginUser` or `isTopVelmoria` counts as false in each of
    // the three prices.
    like: (user: LikeTarget) =>
      getCarriedLikeTicketCount(!!user.isApproachedFromLoginUser, !!user.isTopVelmoria, optionsFor(user)),
    higherLike: (type: ApproachType, user: LikeTarget) =>
      getHigherLikeTicketCount(type, !!user.isApproachedFromLoginUser, !!user.isTopVelmoria, optionsFor(user)),
    messageLike: (user: LikeTarget) =>
      getMessageLikeTicketCount({
        isApproachedFromLoginUser: !!user.isApproachedFromLoginUser,
        isTopVelmoria: !!user.isTopVelmoria,
        isMan,
        opts: optionsFor(user),
      }),
  };
}
