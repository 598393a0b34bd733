import { useEffect } from "react";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { CardSwiper } from "./CardSwiper";
import type { DeckProps, DeckUser } from "./deckProps";

/** The swipe deck: members as a stack of cards, liked to the right and skipped to the left. It fills its parent. */
export function SwipeableCardsTemplate<User extends DeckUser>(deck: DeckProps<User>) {
  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(withTiming(1, { duration: 200 })), [opacity]);
  const fadingIn = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.View style={[{ flex: 1 }, fadingIn]}>
      <CardSwiper key={deck.listId} {...deck} />
    </Animated.View>
  );
}
