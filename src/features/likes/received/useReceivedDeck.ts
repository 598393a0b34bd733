import { useApolloClient } from "@apollo/client";
import { useEffect, useRef, useState } from "react";
import {
  PaginatedApproachingMatchesDocument,
  type PaginatedApproachingMatchesQuery,
  type SwipeType,
} from "~/api/generated";
import { afterChange } from "~/core/requests/afterChange";
import { useLatestRequest } from "~/core/requests/useLatestRequest";
import { createSwipeLog, leaveOutAnswered } from "~/features/swipe-deck/model/leaveOutAnswered";
import { useSwipeUsecase } from "~/features/swipe-deck/send/useSwipeUsecase";
import { useBlockedIds } from "~/member/blocking/blockedIds";
import { SWIPE_FROM_SCREEN_NAME } from "~/member/pickup/constants";
import { useSteadyCallback } from "~/ui/layout/useSteadyCallback";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { cardsToCome, type Deck, deckWith, isPushedOff, type ReceivedLike, receivedLikesOf } from "./receivedLikes";

/** The likes that wait, and the answers to them. It asks for nothing by itself. */
export function useReceivedDeck() {
  const client = useApolloClient();
  const { swipe } = useSwipeUsecase({ fromScreenName: SWIPE_FROM_SCREEN_NAME.approach });
  const [log] = useState(createSwipeLog);
  const [deck, setDeck] = useState<Deck<ReceivedLike>>();
  const [reading, setReading] = useState<"waiting" | "failed" | "done">("waiting");
  // The same deck with the throws so far, which must not draw the cards anew.
  const held = useRef(deck);
  /** The server's last word was that no like waits. */
  const isNobodyWaiting = useRef(false);
  /** Everybody whom the server has listed, in its order. */
  const order = useRef<readonly number[]>([]);
  const hasNewFilter = useRef(false);
  const beginRequest = useLatestRequest();

  // Wherever a member was blocked or reported, the card goes, and no older reading brings it back.
  const blockedIds = useBlockedIds();
  const show = useSteadyCallback((waiting: readonly ReceivedLike[]) => {
    held.current = deckWith(
      held.current,
      waiting.filter(({ id }) => !blockedIds.includes(id)),
    );
    setDeck(held.current);
  });
  useEffect(() => {
    if (cardsToCome(held.current).some(({ id }) => blockedIds.includes(id))) show(cardsToCome(held.current));
  }, [blockedIds, show]);

  /** Never fails. A failure shows only where "nobody likes you" would otherwise stand for it. */
  async function readList() {
    const isLatest = beginRequest();
    const askedAt = log.now();
    const answer = await client
      .query<PaginatedApproachingMatchesQuery>({
        query: PaginatedApproachingMatchesDocument,
        variables: { input: { page: 1 } },
        fetchPolicy: "no-cache",
        context: afterChange,
      })
      .catch(() => undefined);
    if (!isLatest()) return;

    const { matches, pageInfo } = answer?.data.paginatedApproachingMatches ?? {};
    if (matches) {
      isNobodyWaiting.current = matches.length === 0;
      if (hasNewFilter.current && held.current) held.current = { ...held.current, users: [] };
      hasNewFilter.current = false;

      const likes = receivedLikesOf(matches);
      const ids = likes.map(({ id }) => id);
      const [front] = cardsToCome(held.current);
      const isBeyondPage = !!front && !!pageInfo?.hasNextPage && isPushedOff(front.id, ids, order.current);
      order.current = [...ids, ...order.current.filter((id) => !ids.includes(id))];
      show(leaveOutAnswered(isBeyondPage ? [front, ...likes] : likes, log, askedAt));
    }
    const isKnown = isNobodyWaiting.current || cardsToCome(held.current).length > 0;
    setReading(matches || isKnown ? "done" : "failed");
  }

  async function answerLike(userId: number, swipeType: SwipeType) {
    const isFirstToCome = cardsToCome(held.current)[0]?.id === userId;
    if (held.current) held.current = { ...held.current, swipedIds: [...held.current.swipedIds, userId] };
    // While a slow phone still draws a new list, a finger can throw the next card of the old one. It then counts as
    // answered before whoever has come up in its place.
    if (!isFirstToCome) show(cardsToCome(held.current));
    await log
      .track(userId, swipe({ userId, swipeType }))
      .catch((error) => showFailureAlert(error, "ネットワークエラー"));
  }

  return {
    deck,
    reading,
    readList,
    /** After a new filter, whose list begins with its first card. */
    readFilteredList() {
      hasNewFilter.current = true;
      return readList();
    },
    retry() {
      setReading("waiting");
      void readList();
    },
    answerLike,
  };
}
