import { useLayoutEffect, useRef } from "react";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { CardSwiper } from "./CardSwiper";
import type { DeckProps, DeckUser } from "./deckProps";

/** The swipe deck: members as a stack of cards, liked to the right and skipped to the left. It fills its parent. */
export function SwipeableCardsTemplate<User extends DeckUser>(deck: DeckProps<User>) {
  // They outlive the deck, whose last action may still be on its way.
  const latestListId = useRef(deck.listId);
  const latestTopId = useRef<number>(undefined);
  useLayoutEffect(() => {
    latestListId.current = deck.listId;
  }, [deck.listId]);

  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={{ flex: 1 }}>
      <CardSwiper key={deck.listId} {...deck} latestListId={latestListId} latestTopId={latestTopId} />
    </Animated.View>
  );
}
