/*
 * Turns a two-finger pinch on a framed element into the movement of a copy shown in an overlay.
 * The start measures the frame, marks it as held and grows the copy to the window's width; updates
 * pass the fingers' centre through the pinch rules and write the result to shared values; the end
 * animates these back and then has the copy taken away. `held` ties the steps together: updates
 * and the reset do nothing while it is null.
 */
import { type ReactNode, useEffect, useEffectEvent } from "react";
import type { LayoutRectangle, View } from "react-native";
import { Gesture } from "react-native-gesture-handler";
import { measure, useAnimatedRef, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { pinchFocus } from "~/platform/window/touchPosition";
import { usePinchZoom } from "~/ui/overlays/pinchZoomHost";
import { viewportWidth } from "~/ui/theme/sizes";
import { followFingers, type Grip, gripAt, growthToWindow } from "./pinchRules";

const EXPAND_TIMING_CONFIG = { duration: 150 };
const RESET_TIMING_CONFIG = { duration: 200 };

/** Drives the overlay's copy of `element`. The script thread is needed only to show the copy and to take it away. */
export function usePinchZoomGesture(element: ReactNode) {
  const { show, hide } = usePinchZoom();
  const frameRef = useAnimatedRef<View>();
  /** Set while the fingers hold the photo. */
  const held = useSharedValue<{ position: LayoutRectangle; grip?: Grip } | null>(null);
  // Handed to the overlay host with the copy, so the gesture can move it by writing here, without
  // a render.
  const values = {
    baseScale: useSharedValue(1),
    baseTranslateX: useSharedValue(0),
    baseTranslateY: useSharedValue(0),
    pinchScale: useSharedValue(1),
    focalX: useSharedValue(0),
    focalY: useSharedValue(0),
    panTranslateX: useSharedValue(0),
    panTranslateY: useSharedValue(0),
    overlayOpacity: useSharedValue(0),
    originalOpacity: useSharedValue(1),
  };

  const showCopy = (position: LayoutRectangle) => show({ element, position, ...values });

  function putBack() {
    values.originalOpacity.set(1);
    hide(values);
  }

  // The cleanup runs once, on unmounting, yet must call the `putBack` of the latest render.
  const putBackOnLeaving = useEffectEvent(putBack);
  useEffect(() => () => putBackOnLeaving(), []);

  const pinch = Gesture.Pinch()
    .manualActivation(true)
    .onTouchesDown(({ numberOfTouches }, gesture) => {
      // Under manual activation nothing starts the pinch but these calls.
      if (numberOfTouches === 2) gesture.activate();
    })
    .onTouchesMove(({ numberOfTouches }, gesture) => {
      if (numberOfTouches === 2) gesture.activate();
      else if (numberOfTouches < 2 && !held.get()) gesture.fail(); // The touch is left to the scroll views.
    })
    .onTouchesUp(({ numberOfTouches }, gesture) => {
      // Lifting one of two fingers does not end the hold; the photo can still be moved with the
      // other.
      if (numberOfTouches === 0) gesture.end();
    })
    .onTouchesCancelled((_touches, gesture) => gesture.end())
    .onStart(() => {
      const frame = measure(frameRef);
      // A width of zero would make the growth infinite. Leaving before `held` is set also turns
      // the later steps into no-ops.
      if (!frame?.width || !frame.height) return;
      const position = { x: frame.pageX, y: frame.pageY, width: frame.width, height: frame.height };
      // Must come before the opacity is set below: replacing a running fade-out also fires its
      // callback, which has to find the photo held again.
      held.set({ position });

      const growth = growthToWindow(position, viewportWidth);
      values.overlayOpacity.set(withTiming(1, EXPAND_TIMING_CONFIG));
      values.baseScale.set(withTiming(growth.scale, EXPAND_TIMING_CONFIG));
      values.baseTranslateX.set(withTiming(growth.x, EXPAND_TIMING_CONFIG));
      values.baseTranslateY.set(withTiming(growth.y, EXPAND_TIMING_CONFIG));
      scheduleOnRN(showCopy, position);
    })
    .onUpdate((event) => {
      const hold = held.get();
      // Activated by hand, the gesture does not know the fingers' centre until they move.
      if (!hold || !Number.isFinite(event.focalX)) return;
      const centre = pinchFocus(event, hold.position);
      // The first update has no grip yet and starts one at the current centre, so the photo does
      // not jump by the distance from some earlier point.
      const grip = followFingers(hold.grip ?? gripAt(centre), centre, event.scale);
      held.set({ position: hold.position, grip });

      values.pinchScale.set(grip.scale);
      values.focalX.set(grip.focal.x);
      values.focalY.set(grip.focal.y);
      values.panTranslateX.set(grip.pan.x);
      values.panTranslateY.set(grip.pan.y);
    })
    .onFinalize(() => {
      // A touch that failed or was never measured has nothing to undo.
      if (!held.get()) return;
      // Cleared before the animations start, so that a non-null value in the callback below means
      // a new pinch.
      held.set(null);

      // The focal point is not reset; the next pinch overwrites it with its first update.
      for (const scale of [values.baseScale, values.pinchScale]) scale.set(withTiming(1, RESET_TIMING_CONFIG));
      for (const shift of [values.baseTranslateX, values.baseTranslateY, values.panTranslateX, values.panTranslateY]) {
        shift.set(withTiming(0, RESET_TIMING_CONFIG));
      }
      values.overlayOpacity.set(
        withTiming(0, RESET_TIMING_CONFIG, () => {
          // If the photo was gripped again within the 200 ms, the copy is in use and must stay.
          if (!held.get()) scheduleOnRN(putBack);
        }),
      );
    });

  const { originalOpacity } = values;
  const frameStyle = useAnimatedStyle(() => ({ opacity: originalOpacity.get() }));
  return { frameRef, frameStyle, pinch };
}
