import { type RefObject, startTransition, useEffect, useLayoutEffect, useRef, useState } from "react";
import { useSteadyCallback } from "~/ui/layout/useSteadyCallback";
import { showAlertDialog } from "~/ui/overlays/alerts";
import type { CardHandle } from "./card/useSwipeableCard";
import type { CardPlace, DeckProps, DeckUser, SwipeAction } from "./deckProps";
import type { Refusal } from "./model/dragging";
import { useDeckRequests } from "./useDeckRequests";
import { usePhotosAhead } from "./usePhotosAhead";

const overlayMs = 300;
const restAfterAnswerMs = 300;

const approachTypes = { like: "NormalLike", superLike: "SuperLike", messageLike: "MessageLike" } as const;

export type ListProps<User extends DeckUser> = DeckProps<User> & {
  /** That of the list which the deck shows, or showed when it was closed. */
  latestListId: RefObject<number>;
  /** Whom a screen reader has said last, also in the list before. */
  latestTopId: RefObject<number | undefined>;
};

/** One list's way through the deck. Only the top card's place and a long wait are state: all else would draw in mid-throw. */
export function useCardSwiper<User extends DeckUser>(deck: ListProps<User>) {
  const { users, fromScreenName, cancelSwipe, checkCancelRight } = deck;
  const [topIndex, setTopIndex] = useState(0);
  /** The buttons take no press until an answer has come. */
  const [isWaiting, setWaiting] = useState(false);
  const topUser = users[topIndex];
  const topCard = useRef<CardHandle>(null);
  const isBusy = useRef(false);
  const runningSwipes = useRef(0);
  const hasReportedEnd = useRef(false);
  // What a card tells can cross with the arrival of a new list, whose own cards then count.
  const isShown = useRef(true);
  useLayoutEffect(() => {
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);
  usePhotosAhead(users, topIndex);

  function refusalOf(user: User): Refusal {
    if (cancelSwipe || user.isPreloadContinuousPickup) return "all";
    return checkCancelRight?.(user) ? "right" : "none";
  }

  const onRefused = useSteadyCallback(({ index }: CardPlace, refusal: Refusal) => {
    const user = users[index];
    deck.onCancel?.();
    if (user && refusal === "right") deck.onCancelRight?.(user);
  });

  function tryAction(action: SwipeAction) {
    const card = topCard.current;
    if (isBusy.current || !topUser || !card?.isAtRest()) return false;

    const refusal = refusalOf(topUser);
    if (refusal === "all" ? action !== "messageLike" : refusal === "right" && action === "like") {
      onRefused({ index: topIndex, id: topUser.id }, refusal);
      return true;
    }
    isBusy.current = true;
    card.announce(action);
    setTimeout(() => {
      if (isShown.current) card.fly(action);
      // The card has already told the member that it is done, so it is also done when the deck has been closed since.
      else onThrow({ index: topIndex, id: topUser.id }, action);
    }, overlayMs);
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
    setWaiting(false);
    attendRequest();
  }

  const reportEndIfDue = useSteadyCallback(() => {
    const isDue = topIndex > 0 && !topUser && runningSwipes.current === 0;
    if (!isDue || hasReportedEnd.current || !isShown.current) return;
    hasReportedEnd.current = true;
    deck.onNoMoreCards();
  });
  useEffect(() => reportEndIfDue(), [topIndex, reportEndIfDue]);

  const onThrow = useSteadyCallback(async ({ id: userId }: CardPlace, action: SwipeAction) => {
    if (deck.latestListId.current !== deck.listId) return;
    if (!users.some(({ id }) => id === userId)) {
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
      // A quick answer is there by now, and nothing is seen of the wait.
      setWaiting(isBusy.current && runningSwipes.current > 0);
      deck.onChangeActiveIndexForUI?.(index + 1);
    });
  });

  function offerHigherLikes() {
    if (!isBusy.current && topUser && topCard.current?.isAtRest()) deck.onPressSuperLike?.(topUser);
  }

  return { topIndex, topCard, isWaiting, refusalOf, onThrow, onGone, onRefused, tryAction, offerHigherLikes };
}
