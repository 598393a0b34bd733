import { useRef, useState } from "react";
import { usePickupLikes } from "~/features/send-like/from-pickup/usePickupLikes";
import { likeFailureTitle } from "~/features/send-like/model/likeFailureTitle";
import type { DeckApproachType, DeckHandle } from "~/features/swipe-deck/deckProps";
import { useSwipeUsecase } from "~/features/swipe-deck/send/useSwipeUsecase";
import { SWIPE_FROM_SCREEN_NAME } from "~/member/pickup/constants";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { withLike, withSkip } from "./model/day";
import type { Selection } from "./useSelection";

/** Lets the message sheet slide away before the card flies. */
const messageLikeThrowDelayMs = 500;

/** What a thrown card sends. It counts from the start of its throw: a slow line must not lift the like limit. */
export function useSwipes({ setDay, swipeLog, reselect }: Selection) {
  const deckRef = useRef<DeckHandle>(null);
  const [unansweredCount, setUnansweredCount] = useState(0);
  const messageLikedIds = useRef(new Set<number>());
  const { swipe } = useSwipeUsecase({ fromScreenName: SWIPE_FROM_SCREEN_NAME.pickup });

  const likes = usePickupLikes({
    onMessageLikeSent(userId) {
      messageLikedIds.current.add(userId);
      void swipeLog.track(userId, Promise.resolve());
      setTimeout(() => deckRef.current?.swipeMessageLike(userId, reselect), messageLikeThrowDelayMs);
    },
  });

  async function send(userId: number, operation: () => Promise<unknown>) {
    // That like went out before the throw, also when the member's finger was quicker than the deck.
    if (messageLikedIds.current.has(userId)) return;
    setUnansweredCount((count) => count + 1);
    await swipeLog
      .track(userId, operation())
      .catch((error) => showFailureAlert(error, likeFailureTitle(error, "ネットワークエラー")));
    setUnansweredCount((count) => count - 1);
  }

  async function onSwipedLeft({ userId }: { userId: number }) {
    setDay(withSkip);
    await send(userId, () => swipe({ userId, swipeType: "Skip" }));
    likes.ignoreCountForRecommendHigherLike.onSwipedLeft();
  }

  async function onSwipedRight({ userId, approachType }: { userId: number; approachType: DeckApproachType }) {
    setDay((day) => withLike(day, userId));
    await send(userId, () =>
      approachType === "SuperLike" ? likes.superLike({ userId }) : swipe({ userId, swipeType: "Like" }),
    );
    likes.ignoreCountForRecommendHigherLike.onSwipedRight({ userId, approachType });
  }

  return { deckRef, likes, isSwipeUnanswered: unansweredCount > 0, onSwipedLeft, onSwipedRight };
}
