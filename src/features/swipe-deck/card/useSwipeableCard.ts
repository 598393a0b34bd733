import { type Ref, useImperativeHandle } from "react";
import type { LayoutChangeEvent } from "react-native";
import { interpolate, useAnimatedStyle, useSharedValue, withSpring, withTiming } from "react-native-reanimated";
import { scheduleOnRN, scheduleOnUI } from "react-native-worklets";
import { viewportHeight, viewportWidth } from "~/ui/theme/sizes";
import type { CardPlace, SwipeAction } from "../deckProps";
import { isReleaseRefused, type Refusal, type Release, sideOfRelease } from "../model/dragging";
import type { StackMotion } from "./stackMotion";
import { useCardDrag } from "./useCardDrag";

export type CardHandle = {
  /** On top, and neither flying nor about to. */
  isAtRest(): boolean;
  /** Shows the action's overlay. From here on the card follows no finger. */
  announce(action: SwipeAction): void;
  fly(action: SwipeAction): void;
};

export type CardBehaviour = CardPlace & {
  ref?: Ref<CardHandle>;
  stack: StackMotion;
  refusal: Refusal;
  disableSwipe: boolean;
  onThrow(card: CardPlace, action: SwipeAction): void;
  onGone(card: CardPlace): void;
  onRefused(card: CardPlace, refusal: Refusal): void;
};

/** At this distance the overlay is whole and the card behind has its full size. */
export const threshold = viewportWidth / 4;
const degreesAtThreshold = -3;
const lowerCardZoom = 0.95;
const backToRest = { damping: 60, mass: 2, stiffness: 800 };
const flight = { duration: 220 };

export function useSwipeableCard(card: CardBehaviour) {
  const { ref, index, id, refusal, disableSwipe, onThrow, onGone, onRefused } = card;
  const { activeIndex, activeX, lock, cardHeight } = card.stack;
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const announced = useSharedValue<SwipeAction | null>(null);
  const announcedLevel = useSharedValue(0);

  function isAtRest() {
    "worklet";
    return activeIndex.get() === index && !lock.get() && announced.get() === null;
  }

  function springBack() {
    "worklet";
    x.set(withSpring(0, backToRest));
    y.set(withSpring(0, backToRest));
    activeX.set(withSpring(0, backToRest));
  }

  function fly(action: SwipeAction) {
    "worklet";
    if (activeIndex.get() !== index || lock.get()) return;
    lock.set(true);
    scheduleOnRN(onThrow, { index, id }, action);

    const distance = Math.max(1.44 * cardHeight.get(), 1.2 * viewportWidth);
    const target = action === "skip" ? -distance : distance;
    y.set(withSpring(0));
    activeX.set(withTiming(target, flight));
    x.set(
      withTiming(target, flight, () => {
        "worklet";
        // All in one frame, or the card behind would show half of the change.
        activeIndex.set(index + 1);
        activeX.set(0);
        lock.set(false);
        scheduleOnRN(onGone, { index, id });
      }),
    );
  }

  function letGo(release: Release | undefined) {
    "worklet";
    if (!release) return springBack();
    if (isReleaseRefused(release, refusal)) {
      scheduleOnRN(onRefused, { index, id }, refusal);
      return springBack();
    }
    const side = sideOfRelease(release, viewportWidth);
    if (side === "back") springBack();
    else fly(side === "right" ? "like" : "skip");
  }

  const pan = useCardDrag({ x, y, activeX, disableSwipe, isAtRest, onEnd: letGo });

  useImperativeHandle(ref, () => ({
    isAtRest,
    announce(action) {
      announced.set(action);
      announcedLevel.set(withTiming(1, { duration: 200 }));
    },
    fly: (action) => scheduleOnUI(fly, action),
  }));

  const style = useAnimatedStyle(() => {
    const place = index - activeIndex.get();
    const scale = place > 0 ? interpolate(Math.abs(activeX.get()), [0, threshold], [lowerCardZoom, 1], "clamp") : 1;
    return {
      // Not size 0, which would lay a whole profile out again.
      opacity: place < 0 ? 0 : 1,
      transform: [
        { scale },
        { translateX: x.get() },
        { translateY: y.get() },
        { rotate: `${(x.get() / threshold) * degreesAtThreshold}deg` },
      ],
    };
  });

  function onCardLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // In a browser a covered screen measures 0 × 0. By a long profile's own height it would be gone in three frames.
    if (layout.height > 0) cardHeight.set(Math.min(layout.height, viewportHeight));
  }

  return { pan, style, onCardLayout, overlayValues: { x, announced, announcedLevel } };
}
