import { startTransition, useEffect, useRef, useState } from "react";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { openHigherLikeConfirmationHalfModal } from "~/features/send-like/sheet/higherLikeSheet";
import { shouldSuperLikeUserIdVar } from "~/member/pickup/deckRequests";
import { useSteadyCallback } from "~/ui/layout/useSteadyCallback";
import { showAlertDialog } from "~/ui/overlays/alerts";
import type { CardHandle } from "./card/useSwipeableCard";
import type { CardPlace, DeckProps, DeckUser, SwipeAction } from "./deckProps";
import type { Refusal } from "./model/sideOfRelease";
import { useDeckRequests } from "./useDeckRequests";
import { usePhotosAhead } from "./usePhotosAhead";

const overlayMs = 300;
const restAfterAnswerMs = 300;

const approachTypes = { like: "NormalLike", superLike: "SuperLike", messageLike: "MessageLike" } as const;

/** One list's way through the deck. Only the top card's place is state: all else would draw in mid-throw. */
export function useCardSwiper<User extends DeckUser>(deck: DeckProps<User>) {
  const { users, fromScreenName, cancelSwipe, checkCancelRight, higherLikes } = deck;
  const [topIndex, setTopIndex] = useState(0);
  const topUser = users[topIndex];
  const topCard = useRef<CardHandle>(null);
  const isBusy = useRef(false);
  const runningSwipes = useRef(0);
  const hasReportedEnd = useRef(false);
  // What a card tells can cross with the arrival of a new list, whose own cards then count.
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);
  usePhotosAhead(users, topIndex);

  function refusalOf(card: CardPlace): Refusal {
    if (cancelSwipe || users[card.index]?.isPreloadContinuousPickup) return "all";
    return checkCancelRight?.(card) ? "right" : "none";
  }

  const onRefused = useSteadyCallback((card: CardPlace, refusal: Refusal) => {
    deck.onCancel?.(card);
    if (refusal === "right") deck.onCancelRight?.(card);
  });

  function tryAction(action: SwipeAction) {
    const card = topCard.current;
    if (isBusy.current || !topUser || !card?.isAtRest()) return false;

    const place = { index: topIndex, id: topUser.id };
    const refusal = refusalOf(place);
    if (refusal === "all" ? action !== "messageLike" : refusal === "right" && action === "like") {
      onRefused(place, refusal);
      return true;
    }
    isBusy.current = true;
    card.announce(action);
    setTimeout(() => isShown.current && card.fly(action), overlayMs);
    return true;
  }

  const attendRequest = useDeckRequests({
    fromScreenName,
    componentRef: deck.componentRef,
    topUserId: topUser?.id,
    tryAction,
  });

  function becomeIdle() {
    isBusy.current = false;
    attendRequest();
  }

  const reportEndIfDue = useSteadyCallback(() => {
    const isDue = topIndex > 0 && !topUser && runningSwipes.current === 0;
    if (!isDue || hasReportedEnd.current || !isShown.current) return;
    hasReportedEnd.current = true;
    deck.onNoMoreCards();
  });
  useEffect(() => reportEndIfDue(), [topIndex, reportEndIfDue]);

  const onThrow = useSteadyCallback(async ({ index, id: userId }: CardPlace, action: SwipeAction) => {
    if (!isShown.current) return;
    if (users[index]?.id !== userId) {
      showAlertDialog("対象のユーザーは表示されていません");
      return becomeIdle();
    }
    runningSwipes.current += 1;
    if (action === "skip") await deck.onSwipedLeft({ userId });
    else await deck.onSwipedRight({ userId, approachType: approachTypes[action] });
    runningSwipes.current -= 1;
    reportEndIfDue();
    setTimeout(becomeIdle, restAfterAnswerMs);
  });

  const onGone = useSteadyCallback(({ index }: CardPlace) => {
    if (!isShown.current) return;
    // The next profile is drawn in slices, so that the card now on top already follows the finger.
    startTransition(() => {
      setTopIndex(index + 1);
      deck.onChangeActiveIndexForUI?.(index + 1);
    });
  });

  function offerHigherLikes() {
    if (isBusy.current || !higherLikes || !topUser || !topCard.current?.isAtRest()) return;
    const { superLike, messageLike } = higherLikes;
    const userId = topUser.id;
    openHigherLikeConfirmationHalfModal({
      userProfileImage: getMainProfileImageForDisplay(topUser.resizedProfileImages),
      nickname: topUser.profile.nickname ?? "",
      approachType: "SuperLike",
      higherLikeTicketCount: superLike.ticketCount,
      messageLikeTicketCount: messageLike.ticketCount,
      higherLikeProps: {
        superLike: {
          isAvailable: superLike.isAvailable,
          isOneTimeFree: superLike.isFree,
          onPress: () => shouldSuperLikeUserIdVar({ userId, targetScreenName: fromScreenName }),
        },
      },
      messageLikeProps: {
        isAvailable: messageLike.isAvailable,
        isOneTimeFree: messageLike.isFree,
        onPress: () => higherLikes.onPressMessageLike(userId),
      },
    });
  }

  return { topIndex, topCard, refusalOf, onThrow, onGone, onRefused, tryAction, offerHigherLikes };
}
