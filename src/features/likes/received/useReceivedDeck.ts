import { useApolloClient } from "@apollo/client";
import { useEffect, useEffectEvent, useRef, useState } from "react";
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
import { showFailureAlert } from "~/ui/overlays/alerts";
import { cardsToCome, type Deck, deckWith, type ReceivedLike, receivedLikesOf } from "./receivedLikes";

/** The likes that wait, and the answers to them. It asks for nothing by itself. */
export function useReceivedDeck() {
  const client = useApolloClient();
  const { swipe } = useSwipeUsecase({ fromScreenName: SWIPE_FROM_SCREEN_NAME.approach });
  const [log] = useState(createSwipeLog);
  const [deck, setDeck] = useState<Deck<ReceivedLike>>();
  const [reading, setReading] = useState<"waiting" | "failed" | "done">("waiting");
  // The same deck with the throws so far, which must not draw the cards anew.
  const held = useRef(deck);
  const beginRequest = useLatestRequest();

  function show(waiting: readonly ReceivedLike[]) {
    held.current = deckWith(held.current, waiting);
    setDeck(held.current);
  }

  // Wherever a member was blocked or reported, the card goes, whether or not the next reading comes.
  const blockedIds = useBlockedIds();
  const dropCards = useEffectEvent((ids: readonly number[]) => {
    const toCome = cardsToCome(held.current);
    const kept = toCome.filter(({ id }) => !ids.includes(id));
    if (kept.length < toCome.length) show(kept);
  });
  useEffect(() => dropCards(blockedIds), [blockedIds]);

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

    const matches = answer?.data.paginatedApproachingMatches?.matches;
    if (matches) show(leaveOutAnswered(receivedLikesOf(matches), log, askedAt));
    const isKnown = held.current?.users.length === 0 || cardsToCome(held.current).length > 0;
    setReading(matches || isKnown ? "done" : "failed");
  }

  async function answerLike(userId: number, swipeType: SwipeType) {
    if (held.current) held.current = { ...held.current, swipedIds: [...held.current.swipedIds, userId] };
    await log
      .track(userId, swipe({ userId, swipeType }))
      .catch((error) => showFailureAlert(error, "ネットワークエラー"));
  }

  return {
    deck,
    reading,
    readList,
    retry() {
      setReading("waiting");
      void readList();
    },
    answerLike,
    allAnswered: log.allAnswered,
  };
}
