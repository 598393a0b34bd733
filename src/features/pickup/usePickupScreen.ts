/*
 * Gathers the pickup state, prompts and modals into the props of one screen. usePickup supplies
 * the day, the swipes and the request states; during the tutorial a sample day stands in for the
 * real one. From the chosen day and the status the hook derives whether the screen is ready,
 * failed, finished or blocked. The returned groups serve the header, the deck and the view shown
 * without a card.
 */
import { useIsFocused } from "@react-navigation/native";
import { useDetectScreenshot } from "~/features/profile/capture/useDetectScreenshot";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { SWIPE_FROM_SCREEN_NAME } from "~/member/pickup/constants";
import { useAppLoading } from "~/ui/waiting/loading";
import { type Day, isInVelmoriaTicketChance, isPreloadOnTop, noDay, remainingCountOf } from "./day/model/day";
import { useExpiringTrue } from "./day/useExpiringTrue";
import { usePickup } from "./day/usePickup";
import { useWaitForTopPicks } from "./finished/useWaitForTopPicks";
import { usePickupPushPermissionRequest, usePickupRetryPushPermission } from "./notices/push/pushPrompts";
import { useModalHandler } from "./notices/useModalHandler";
import { getFixedUser } from "./tutorial/sampleMembers";

/** After this, a slow selection no longer keeps the member from leaving. */
const blockingMs = 3000;

/**
 * The list id replaces noDay's because readiness is judged by comparing the two: with the same id,
 * the sample would count as not loaded.
 */
const sampleDay = (isMan: boolean): Day => ({ ...noDay, listId: -1, cards: [getFixedUser(isMan)] });

export function usePickupScreen() {
  useDetectScreenshot(SWIPE_FROM_SCREEN_NAME.pickup, { blackoutForAndroid: true });
  const pushPrompt = usePickupRetryPushPermission();
  usePickupPushPermissionRequest();
  const { isMan } = useCurrentUser();
  const pickup = usePickup();
  const { status, needsTutorial, isLimitReached, swipes, undo, extension } = pickup;
  const { likes } = swipes;

  // Everything below reads this day, so during the tutorial the count, the cards and the readiness
  // all come from the sample, whatever the real day holds.
  const day = needsTutorial ? sampleDay(isMan) : pickup.day;
  const isReady = day.listId !== noDay.listId;
  // The modals wait for a loaded day and for the push prompt to be gone, so that two dialogs do
  // not compete.
  const { raiseIdentifyRequest } = useModalHandler(pickup, isReady && !pushPrompt.isVisible);

  // What stands in the deck's place when no card does.
  const isWaiting = status === "selecting" || swipes.isSwipeUnanswered;
  // An unanswered swipe or a running selection may still change the outcome, so the failure is
  // held back until neither is pending.
  const hasFailed = status === "failed" && !isWaiting;
  // An empty list alone is not the end: before loading there are no cards either, which isReady
  // rules out, and a running selection is ruled out by the idle status. The sample day has one
  // card, so the tutorial never counts as finished.
  const isFinished = isReady && status === "idle" && day.cards.length === 0;
  // While this is true the finished view is withheld and the screen counts as busy, so the member
  // does not see the end and then new cards.
  const isWaitingForTopPicks = useWaitForTopPicks(isFinished);

  // Only the blocking expires. A selection still running after 3000 ms keeps isWaiting true, so
  // the failure stays hidden although the screen is free again.
  const isSelectionBlocking = useExpiringTrue(status === "selecting", blockingMs);
  const isBusy = isSelectionBlocking || extension.isSending || undo.isSending || isWaitingForTopPicks;
  // Not over the matched screen, under which the day goes on.
  const isBlocked = useIsFocused() && isBusy;
  // The focus hook stands left of && above so that it runs on every render. Behind isBusy it would
  // be skipped on some renders, which React's rules of hooks forbid.
  useAppLoading(isBlocked);

  // cancelSwipe joins three cases: the tutorial, a reached limit and a preload card on top. The
  // right swipe has its own check and handler besides.
  return {
    isReady,
    isRenewing: pickup.isRenewing,
    pushPrompt,
    // The sample's id is also a real member's, who must not be blocked or reported in its place.
    refetchForBlock: needsTutorial ? undefined : pickup.refetchForBlock,
    withoutCard: { hasFailed, isFinished: isFinished && !isWaitingForTopPicks, isBlocked, onRetry: pickup.refetch },
    header: {
      swipeableCount: remainingCountOf(day),
      showSwipeableCount: isReady,
      isInVelmoriaTicketChance: isInVelmoriaTicketChance(day),
      onPressUndoSkip: undo.confirmUndoSkip,
    },
    deck: {
      users: day.cards,
      listId: day.listId,
      componentRef: swipes.deckRef,
      onSwipedLeft: swipes.onSwipedLeft,
      onSwipedRight: swipes.onSwipedRight,
      onNoMoreCards: pickup.onNoMoreCard,
      onChangeActiveIndexForUI: pickup.onChangeActiveIndexForUI,
      cancelSwipe: needsTutorial || isLimitReached || isPreloadOnTop(day),
      onCancel: raiseIdentifyRequest,
      checkCancelRight: likes.checkShouldRecommendHigherLike,
      onCancelRight: likes.recommendHigherLike,
      isSuperLikeFree: likes.isSuperLikeFree,
      onPressSuperLike: likes.openHigherLikeSheet,
    },
  };
}
