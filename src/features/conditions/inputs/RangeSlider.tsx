/*
 * Lets two thumbs choose a range of stops by dragging, by arrow keys or by a screen reader's
 * actions. `RangeSlider` measures its width, turns it into pixels per stop and gives each thumb
 * limits that depend on the other. A `Thumb` moves its shared place smoothly under the finger but
 * reports whole stops only, through `change`, to the caller. The caller's new `positions` then
 * come back as props, and thumbs that are not being dragged glide to them. The stretch between the
 * thumbs follows the same two shared places.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { tick } from "~/platform/window/haptics";
import { Layout } from "~/ui/layout/Layout";
import { useLayout } from "~/ui/layout/useLayout";
import { theme } from "~/ui/theme/colors";
import type { Pair } from "../model/ranges";
import { stepByArrowKey } from "./stepByArrowKey";

const { border, icon, white } = theme.colors;
const THUMB_PX = 24;
const TOUCH_MARGIN_PX = 12;
/**
 * The thumb with its margin on both sides: 24 + 2 * 12 = 48. The slider's height, the track's
 * inset and `stepPx` all build on it.
 */
const TOUCH_PX = THUMB_PX + 2 * TOUCH_MARGIN_PX;
const TRACK_PX = 6;
const glide = { duration: 150 };

type Props = {
  /** What is being ranged, for a screen reader. */
  label: string;
  /**
   * Must be at least 2, since the width is divided by the number of steps, which is one less.
   */
  stopCount: number;
  positions: Pair;
  /** What the stop at this position stands for, for a screen reader. */
  textOf(position: number): string;
  disabled?: boolean;
  onChange(positions: Pair): void;
};

/** Two thumbs over evenly spaced stops. They keep at least one step between them. */
export function RangeSlider({ label, stopCount, positions: [from, to], textOf, disabled = false, onChange }: Props) {
  const { width, completeLayout, onLayout } = useLayout();
  const last = stopCount - 1;
  // A thumb's centre can travel the width less one touch area: at a width of 348 and 31 stops,
  // (348 - 48) / 30 gives 10 pixels a step. The track is inset by half a touch area on each side,
  // so it spans the same way. `Math.max` keeps a width that is still too small from giving
  // negative steps.
  const stepPx = Math.max(0, width - TOUCH_PX) / last;

  // In stops; between two while a thumb is under the finger or glides.
  const fromPlace = useSharedValue(from);
  const toPlace = useSharedValue(to);
  const stretch = useAnimatedStyle(() => ({
    left: fromPlace.get() * stepPx,
    width: Math.max(0, toPlace.get() - fromPlace.get()) * stepPx,
  }));

  // Both thumbs report through here with the complete pair, so each new stop gives one haptic tick
  // and one `onChange`.
  function change(positions: Pair) {
    tick();
    onChange(positions);
  }

  return (
    // The thumbs' touch margins lie inside this view: Android hands a view no touch from outside its parent.
    <Layout h={TOUCH_PX} m={-TOUCH_MARGIN_PX} justifyContent="center" onLayout={onLayout}>
      <Layout mx={TOUCH_PX / 2} style={[styles.track, { backgroundColor: border.secondary }]}>
        {!disabled && <Animated.View style={[styles.track, styles.stretch, stretch]} />}
      </Layout>
      {completeLayout && (
        <>
          <Thumb
            {...{ stepPx, disabled }}
            label={`${label}の下限`}
            stop={from}
            text={textOf(from)}
            min={0}
            max={Math.max(0, to - 1)}
            place={fromPlace}
            // Of two that overlap, the finger gets the one with more room to move.
            isInFront={from > last - to}
            onMove={(stop) => change([stop, to])}
          />
          <Thumb
            {...{ stepPx, disabled }}
            label={`${label}の上限`}
            stop={to}
            text={textOf(to)}
            min={Math.min(last, from + 1)}
            max={last}
            place={toPlace}
            onMove={(stop) => change([from, stop])}
          />
        </>
      )}
    </Layout>
  );
}

type ThumbProps = {
  label: string;
  stop: number;
  text: string;
  min: number;
  max: number;
  stepPx: number;
  place: SharedValue<number>;
  disabled: boolean;
  /**
   * With 31 stops and the thumbs on 28 and 29, 28 > 30 - 29 puts the lower one in front: it can
   * still go far back, while the upper one has a single step left.
   */
  isInFront?: boolean;
  onMove(stop: number): void;
};

function Thumb({ label, stop, text, min, max, stepPx, place, disabled, isInFront, onMove }: ThumbProps) {
  // Where the finger and the thumb were when the touch began; each later position is worked out
  // from these two and not from the one before.
  const touch = useSharedValue({ x: 0, place: 0 });
  const isDragged = useSharedValue(false);
  // The last stop that was handed to `onMove`. `place` may stand between two stops, this never
  // does.
  const reported = useSharedValue(stop);

  useEffect(() => {
    // During a drag the caller's answer to a reported stop arrives here as a new `stop`. Gliding
    // to it would pull the thumb from under the finger.
    if (isDragged.get()) return;
    reported.set(stop);
    place.set(withTiming(stop, glide));
  }, [stop, place, reported, isDragged]);

  const pan = Gesture.Pan()
    .enabled(!disabled)
    .activeOffsetX([-4, 4])
    .failOffsetY([-8, 8])
    // `translationX` leaves out the way that the finger went before the gesture began, and the thumb would lag.
    .onBegin(({ absoluteX }) => {
      touch.set({ x: absoluteX, place: reported.get() });
    })
    .onStart(() => {
      isDragged.set(true);
    })
    .onUpdate(({ absoluteX }) => {
      // With 10 pixels a step, a touch that began at x 100 on stop 5 and is now at 127 wants 5 +
      // 2.7 = 7.7. The thumb is drawn there and stop 8 is reported; if `max` is 7, it is held at
      // 7.
      const wanted = touch.get().place + (absoluteX - touch.get().x) / stepPx;
      const held = Math.min(max, Math.max(min, wanted));
      place.set(held);
      // Updates come far more often than stops change; without this the caller would be called and
      // the phone would tick on each of them.
      if (Math.round(held) === reported.get()) return;
      reported.set(Math.round(held));
      // Gesture callbacks run on the UI thread, while `onMove` is an ordinary function of the
      // JavaScript thread and has to be scheduled there.
      scheduleOnRN(onMove, Math.round(held));
    })
    .onEnd(() => {
      isDragged.set(false);
      // Settles the thumb from between two stops onto the one that was last reported.
      place.set(withTiming(reported.get(), glide));
    });

  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: place.get() * stepPx }] }));

  // Serves arrow keys and screen reader actions, which do not pass through the gesture, so
  // `disabled` is checked again. A step beyond the limits is dropped, and nothing is reported.
  function step(by: 1 | -1) {
    const next = stop + by;
    if (!disabled && next >= min && next <= max) onMove(next);
  }

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <Animated.View
        accessible
        role="slider"
        aria-label={label}
        aria-disabled={disabled}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={stop}
        aria-valuetext={text}
        tabIndex={disabled ? -1 : 0}
        {...stepByArrowKey(step)}
        accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
        onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === "increment" ? 1 : -1)}
        style={[styles.touchArea, { zIndex: isInFront ? 1 : 0 }, sliding]}
      >
        <Layout style={styles.thumb} />
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  track: { height: TRACK_PX, borderRadius: TRACK_PX / 2 },
  stretch: { position: "absolute", backgroundColor: icon.primary },
  touchArea: { position: "absolute", left: 0, top: 0, padding: TOUCH_MARGIN_PX },
  thumb: {
    width: THUMB_PX,
    height: THUMB_PX,
    borderRadius: THUMB_PX / 2,
    backgroundColor: white,
    boxShadow: "0px 1px 4px rgba(62, 58, 57, 0.4)",
  },
});
