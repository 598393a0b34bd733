import type { GestureResponderEvent } from "react-native";

/** How far from the left edge of the pressed view the finger was. Nothing for a press by key or screen reader. */
export const pressX = (event: GestureResponderEvent): number | undefined => event.nativeEvent.locationX;

/** The point between a pinch's fingers, from the top left corner of the pinched view. */
export function pinchFocus(pinch: { focalX: number; focalY: number }, _viewOnScreen: { x: number; y: number }) {
  "worklet";
  return { x: pinch.focalX, y: pinch.focalY };
}
