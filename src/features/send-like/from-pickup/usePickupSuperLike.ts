/*
 * Sends the pickup's super like and decides what pays for it: the first plan's free like, the free
 * like for inactive members, or tickets. A swipe calls `superLike` directly, whereas a sheet calls
 * `askDeckToThrow`, which notes the payment shown and has the deck throw the card before
 * `superLike` runs. After a success come the match screen, a fresh reading of what may have
 * changed, and the analytics events.
 */
import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";
import {
  GetIsEligibleForSuperLikeInactiveUserOnPickupDocument,
  GetIsInitialSubscriptionFreeSuperLikeAvailableDocument,
  useConsumeFreeSuperLikeForInactiveSuperLikeUserFromPickupMutation,
  useExecuteInitialSubscriptionFreeSuperLikeFromPickupMutation,
  useFeatureFlagsQuery,
  useSuperLikeMutation,
} from "~/api/generated";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { countSwipe } from "~/member/current/unreadCounters";
import { SWIPE_FROM_SCREEN_NAME } from "~/member/pickup/constants";
import { shouldSuperLikeUserIdVar } from "~/member/pickup/deckRequests";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { useRefreshBalance } from "~/member/tickets/useRefreshBalance";
import { trackLike } from "../sending/sentLikes";
import { useFreeLike } from "./useFreeLike";

type Payment = "firstPlan" | "inactiveMember" | "tickets";

export function usePickupSuperLike() {
  const navigation = useNavigation();
  const { isMan } = useCurrentUser();
  const { sendEventByGender } = useUserEvent();
  const refreshBalance = useRefreshBalance();

  const flags = useFeatureFlagsQuery();
  const firstPlan = useFreeLike(
    GetIsInitialSubscriptionFreeSuperLikeAvailableDocument,
    "getIsInitialSubscriptionFreeSuperLikeAvailable",
  );
  const inactiveMember = useFreeLike(
    GetIsEligibleForSuperLikeInactiveUserOnPickupDocument,
    "getIsEligibleForSuperLikeInactiveUserOnPickup",
  );
  // The offer needs the member's eligibility and the feature flag. Until the flags have loaded it
  // counts as closed, and the price is shown in tickets.
  const isFreeForInactiveMember =
    inactiveMember.isOpen && !!flags.data?.featureFlags?.featureFlagFreeSuperLikeForSuperLikeInactiveUser;
  const withoutFirstPlan: Payment = isFreeForInactiveMember ? "inactiveMember" : "tickets";
  // The first plan's like is spent before the other. With both open the payment is "firstPlan";
  // once that has closed it is "inactiveMember" if that offer still stands, and otherwise
  // "tickets".
  const payment: Payment = firstPlan.isOpen ? "firstPlan" : withoutFirstPlan;

  const [sendPaid] = useSuperLikeMutation();
  const [sendFirstPlan] = useExecuteInitialSubscriptionFreeSuperLikeFromPickupMutation();
  const [sendInactiveMember] = useConsumeFreeSuperLikeForInactiveSuperLikeUserFromPickupMutation();

  async function send(targetUserId: number, paidBy: Payment) {
    const request = { variables: { input: { targetUserId } }, fetchPolicy: "no-cache" as const };
    // The balance is read again after a failure as well, since a request whose answer was lost may
    // still have been charged.
    if (paidBy === "tickets") return (await sendPaid(request).finally(refreshBalance)).data?.superLike;
    if (paidBy === "firstPlan") {
      const { data } = await firstPlan.spend(() => sendFirstPlan(request));
      return data?.executeInitialSubscriptionFreeSuperLikeFromPickup;
    }
    // Only "inactiveMember" is left here. Like the first plan's, it goes through `spend`, which
    // withdraws the offer while the request is under way.
    const { data } = await inactiveMember.spend(() => sendInactiveMember(request));
    return data?.consumeFreeSuperLikeForInactiveSuperLikeUserFromPickup;
  }

  // What a sheet has shown as free goes out free or not at all, whatever has been learnt since it opened.
  const shownPayments = useRef(new Map<number, Payment>());

  /** For a sheet's choice: the deck throws that member's card, and then calls `superLike`. */
  function askDeckToThrow(userId: number) {
    // The payment is noted before the deck is asked, so it is in place whenever the deck gets
    // round to calling `superLike`.
    shownPayments.current.set(userId, payment);
    shouldSuperLikeUserIdVar({ userId, targetScreenName: SWIPE_FROM_SCREEN_NAME.pickup });
  }

  /** Rejects when its operation fails, and only then. The caller tells that. */
  async function superLike({ userId }: { userId: number }) {
    // A payment noted by a sheet wins over the present one. If the sheet showed the first plan's
    // free like and that offer has closed since, the free operation is still the one called, and
    // no tickets are used instead. A plain swipe has no entry and takes the present payment.
    const paidBy = shownPayments.current.get(userId) ?? payment;
    const answer = await countSwipe(SWIPE_FROM_SCREEN_NAME.pickup, () =>
      trackLike(userId, "SuperLike", () => send(userId, paidBy)),
    );

    // A rejected request has already left the function, so what follows runs only for a like that
    // went through. An answer without a match skips the screen but not the events.
    if (answer?.match && answer.isMatched) navigation.navigate("MatchedModal", { match: answer.match });
    // `send` has refreshed the balance itself when tickets paid; the free payments do it here.
    if (paidBy !== "tickets") refreshBalance();
    // Any super like can end the offer to those who send none.
    if (paidBy !== "inactiveMember" && inactiveMember.isOpen) inactiveMember.readAgain();

    // One super like is reported twice, as a swipe of the kind "Like" and as a like.
    const { Swipe, SwipeByMan, SwipeByWoman, Like, LikeByMan, LikeByWoman } = UserEvent;
    sendEventByGender({
      isMan,
      event: Swipe,
      params: { swipe: "Like" },
      eventByMan: SwipeByMan,
      eventByWoman: SwipeByWoman,
    });
    sendEventByGender({ isMan, event: Like, eventByMan: LikeByMan, eventByWoman: LikeByWoman });
  }

  return {
    isFree: payment !== "tickets",
    isFreeForInactiveMember,
    ticketCount: payment === "tickets" ? costs.SUPER_LIKE : 0,
    askDeckToThrow,
    superLike,
  };
}
