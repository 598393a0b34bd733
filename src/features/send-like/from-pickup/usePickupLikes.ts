/*
 * Joins the pickup's super like and message like, and feeds both to the two sheets that offer
 * them. The two travel differently. A super like chosen in a sheet is only asked of the deck,
 * which throws the card and then calls `superLike`; a message like is sent first, and
 * `onMessageLikeSent` reports it once it is accepted.
 */
import type { AnyUser } from "~/api/records";
import { SWIPE_FROM_SCREEN_NAME } from "~/member/pickup/constants";
import { shouldLikeUserIdVar } from "~/member/pickup/deckRequests";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { useRecommendHigherLike } from "../recommend-higher/useRecommendHigherLike";
import { openHigherLikeConfirmationHalfModal } from "../sheet/higherLikeSheet";
import { usePickupMessageLike } from "./usePickupMessageLike";
import { usePickupSuperLike } from "./usePickupSuperLike";

type Options = {
  /** The server has accepted a message like to this member, whose card is still on the deck. */
  onMessageLikeSent(userId: number): void;
};

/** The pickup's super and message likes, and the two sheets that offer them at the same prices. Call it once. */
export function usePickupLikes({ onMessageLikeSent }: Options) {
  const superLike = usePickupSuperLike();
  const message = usePickupMessageLike();
  const recommend = useRecommendHigherLike(SWIPE_FROM_SCREEN_NAME.pickup);

  function openHigherLikeSheet(user: AnyUser) {
    // The sheet holds each price against the balance at the press.
    openHigherLikeConfirmationHalfModal({
      user,
      approachType: "SuperLike",
      higherLikeProps: {
        superLike: {
          isAvailable: true,
          isOneTimeFree: superLike.isFree,
          // Nothing is sent at this press. It notes how the like is to be paid and hands the
          // member's id to the deck.
          onPress: () => superLike.askDeckToThrow(user.id),
        },
      },
      messageLikeProps: {
        isAvailable: true,
        isOneTimeFree: message.isFree,
        onPress: () => message.messageLike(user.id, () => onMessageLikeSent(user.id)),
      },
      higherLikeTicketCount: superLike.ticketCount,
      messageLikeTicketCount: message.ticketCount,
    });
  }

  function recommendHigherLike(user: AnyUser) {
    recommend.show(user, {
      like: {
        ticketCount: costs.LIKE_FROM_PICKUP,
        send(onSent) {
          // The plain like also goes through the deck. `onSent` therefore follows at once, and
          // means that the deck has been asked, not that the server has answered.
          shouldLikeUserIdVar({ userId: user.id, targetScreenName: SWIPE_FROM_SCREEN_NAME.pickup });
          onSent();
        },
      },
      superLike: {
        ticketCount: superLike.ticketCount,
        send(onSent) {
          superLike.askDeckToThrow(user.id);
          onSent();
        },
      },
      messageLike: {
        ticketCount: message.ticketCount,
        send: (onSent) =>
          message.messageLike(user.id, () => {
            // Here `onSent` does wait for the server's acceptance, and the sheet's own callback
            // runs before the deck's side hears of the like.
            onSent();
            onMessageLikeSent(user.id);
          }),
      },
    });
  }

  // `isSuperLikeFree` covers both free offers. The flag for the inactive member can be true at the
  // same time as the first plan's offer, and then the first plan's is the one spent.
  return {
    isSuperLikeFree: superLike.isFree,
    isFreeSuperLikeForSuperLikeInactiveUser: superLike.isFreeForInactiveMember,
    openHigherLikeSheet,
    superLike: superLike.superLike,
    checkShouldRecommendHigherLike: recommend.checkShouldShow,
    recommendHigherLike,
    ignoreCountForRecommendHigherLike: recommend.ignoreCount,
  };
}
