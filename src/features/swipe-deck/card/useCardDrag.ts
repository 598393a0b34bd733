import { Gesture } from "react-native-gesture-handler";
import { type SharedValue, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { dropClickOfDrag } from "~/platform/window/dropClickOfDrag";
import { type Release, wayOfFinger } from "../model/dragging";

type DraggedCard = {
  x: SharedValue<number>;
  y: SharedValue<number>;
  /** Kept the same as `x` for the card behind. */
  activeX: SharedValue<number>;
  disableSwipe: boolean;
  isAtRest(): boolean;
  /** Without a release when something has taken the finger away. */
  onEnd(release: Release | undefined): void;
};

/** Lets a card follow a finger that goes sideways. Any other is left to the scroll view. */
export function useCardDrag({ x, y, activeX, disableSwipe, isAtRest, onEnd }: DraggedCard) {
  /** Where on the screen the finger came down, and where the card was then. */
  const grip = useSharedValue({ pageX: 0, pageY: 0, x: 0, y: 0 });
  const isDragged = useSharedValue(false);

  // By the finger's place on the screen: the gesture's own translation leaves out the way until it became active.
  return (
    Gesture.Pan()
      .enabled(!disableSwipe)
      .maxPointers(1)
      // The gesture's own limits are looked at once a frame, in which a quick finger has passed all of them.
      .manualActivation(true)
      .onBegin(({ absoluteX, absoluteY }) => {
        "worklet";
        grip.set({ pageX: absoluteX, pageY: absoluteY, x: 0, y: 0 });
      })
      .onTouchesMove(({ allTouches }, gesture) => {
        "worklet";
        const finger = allTouches[0];
        if (!finger || isDragged.get()) return;
        const way = wayOfFinger(finger.absoluteX - grip.get().pageX, finger.absoluteY - grip.get().pageY);
        if (way === "sideways") gesture.activate();
        else if (way === "upright") gesture.fail();
      })
      .onStart(() => {
        "worklet";
        const { pageX, pageY } = grip.get();
        grip.set({ pageX, pageY, x: x.get(), y: y.get() });
        isDragged.set(true);
      })
      .onUpdate(({ absoluteX, absoluteY }) => {
        "worklet";
        if (!isAtRest()) return;
        const from = grip.get();
        const sideways = absoluteX - from.pageX;
        const reach = Math.abs(sideways);
        x.set(from.x + sideways);
        // Never further up or down than sideways.
        y.set(from.y + Math.max(-reach, Math.min(reach, absoluteY - from.pageY)));
        activeX.set(from.x + sideways);
      })
      // Not `onEnd`: a second finger, a call or the browser's cancel would leave the card hanging askew.
      .onFinalize(({ absoluteX, absoluteY, velocityX }, wasReleased) => {
        "worklet";
        if (!isDragged.get()) return;
        isDragged.set(false);
        scheduleOnRN(dropClickOfDrag);
        const { pageX, pageY } = grip.get();
        if (isAtRest()) onEnd(wasReleased ? { x: absoluteX - pageX, y: absoluteY - pageY, velocityX } : undefined);
      })
  );
}
