/*
 * Animates a section open and closed by one shared progress value that drives height, opacity and
 * offset together. The children are mounted before opening starts and unmounted only after closing
 * has ended.
 */
import { type ReactNode, useEffect, useState } from "react";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { Layout } from "~/ui/layout/Layout";

const slide = { duration: 200, easing: Easing.ease };
const USUAL_HEIGHT_PX = 72;

/** Slides its content out from under what stands above it. Closed, it holds nothing that a screen reader could find. */
export function SlidingSection({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [isDrawn, setDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setDrawn(true);

  // Large system letters make the content taller.
  const [contentHeight, setContentHeight] = useState(0);
  // Content measured at 60 still opens to 72, and content of 90 opens to 90.
  const openHeight = Math.max(USUAL_HEIGHT_PX, contentHeight);

  const progress = useSharedValue(isOpen ? 1 : 0);
  useEffect(() => {
    progress.set(
      withTiming(isOpen ? 1 : 0, slide, (isFinished) => {
        "worklet";
        // An interrupted animation reports false, so a quick reopening does not unmount the
        // content. The callback runs on the UI thread, hence the scheduling.
        if (isFinished) scheduleOnRN(setDrawn, isOpen);
      }),
    );
  }, [isOpen, progress]);

  const sliding = useAnimatedStyle(() => ({
    height: progress.get() * openHeight,
    opacity: progress.get(),
    transform: [{ translateY: (progress.get() - 1) * 16 }],
  }));

  // Absolute positioning lets the content be measured at its full height while the wrapper is
  // still short.
  return (
    <Animated.View pointerEvents={isOpen ? "auto" : "none"} style={[{ overflow: "hidden" }, sliding]}>
      <Layout
        position="absolute"
        left={0}
        right={0}
        onLayout={(event) => setContentHeight(event.nativeEvent.layout.height)}
      >
        {isDrawn && children}
      </Layout>
    </Animated.View>
  );
}
