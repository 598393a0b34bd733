import { useSharedValue } from "react-native-reanimated";

/** What the cards of one stack share. It lives beside the gestures, so no frame waits for a drawing. */
export function useStackMotion() {
  return {
    activeIndex: useSharedValue(0),
    /** How far the top card is from its place. The card behind grows with it. */
    activeX: useSharedValue(0),
    /** A card is flying. */
    lock: useSharedValue(false),
    /** 0 until a card has been measured. */
    cardHeight: useSharedValue(0),
  };
}

export type StackMotion = ReturnType<typeof useStackMotion>;
