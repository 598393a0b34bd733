/*
 * Joins the deck of received likes to what happens around it: reading the list, the unread count,
 * the message reveal and the matched popup. Swipes go to useReceivedDeck as answers, while the
 * place of the top card is kept here and decides which likes the reveal and the popup get to see.
 */
import { useState } from "react";
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import { useDetectScreenshot } from "~/features/profile/capture/useDetectScreenshot";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useHomeScreens } from "~/member/current/useHomeScreens";
import { useAppLoading } from "~/ui/waiting/loading";
import { useMatchedPopup } from "./useMatchedPopup";
import { useMessageReveal } from "./reveal/useMessageReveal";
import { useReceivedDeck } from "./useReceivedDeck";

export function useApproach() {
  const { refetchUnreadCount } = useCurrentUser();
  const { deck, reading, readList, readFilteredList, retry, answerLike } = useReceivedDeck();
  // The index counts only for the list it was noted in. With { listId: 3, index: 4 } kept and list
  // 7 on show, topIndex is 0, so a new list starts at its first card without a reset.
  const [topPlace, setTopPlace] = useState({ listId: 0, index: 0 });
  const listId = deck?.listId ?? 0;
  const topIndex = topPlace.listId === listId ? topPlace.index : 0;
  const top = deck?.users[topIndex];
  // A quick finger can throw a card before its message has been revealed.
  const likesSoFar = deck?.users.slice(0, topIndex + 1) ?? [];

  async function refresh() {
    await Promise.all([refetchUnreadCount(), readList()]);
  }

  useDetectScreenshot("Approach", { blackoutForAndroid: true });
  useAppLoading(reading === "waiting");
  // At a focus, the counters are read by the first of these two.
  useHomeScreens();
  useOnEachLook(() => void readList());
  useMessageReveal(top, likesSoFar);

  return {
    reading,
    retry,
    readFilteredList,
    popup: useMatchedPopup(likesSoFar),
    deck: {
      listId,
      users: deck?.users ?? [],
      onSwipedLeft: ({ userId }: { userId: number }) => answerLike(userId, "Skip"),
      onSwipedRight: ({ userId }: { userId: number }) => answerLike(userId, "Like"),
      onNoMoreCards: refresh,
      // Stores the index with the listId of the render that made this handler, so a report through
      // the handler of an older list doesn't move the place in the new one.
      onChangeActiveIndexForUI: (index: number) => setTopPlace({ listId, index }),
    },
    onBlocked: () => void refresh(),
  };
}
