import { useEffect, useState } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

const ANNOUNCEMENT_MS = 800;
const FADE_MS = 1000;

/** The announcement stands for a moment, and then gives way to the message. */
export function usePresentation() {
  const progress = useSharedValue(0);
  const [isAnimationCompleted, setCompleted] = useState(false);

  useEffect(() => {
    const timers = [
      setTimeout(() => progress.set(withTiming(1, { duration: FADE_MS })), ANNOUNCEMENT_MS),
      setTimeout(() => setCompleted(true), ANNOUNCEMENT_MS + FADE_MS),
    ];
    return () => timers.forEach(clearTimeout);
  }, [progress]);

  return {
    backdropStyle: useAnimatedStyle(() => ({ opacity: 1 - 0.2 * progress.get() })),
    announcementStyle: useAnimatedStyle(() => ({ opacity: 1 - progress.get() })),
    messageStyle: useAnimatedStyle(() => ({ opacity: progress.get() })),
    isAnimationCompleted,
  };
}
