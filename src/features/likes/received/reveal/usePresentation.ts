import { useState } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useOnFocus } from "~/core/navigation/useOnFocus";

const ANNOUNCEMENT_MS = 800;
const FADE_MS = 1000;

/**
 * The announcement stands for a moment, and then gives way to the message. It begins anew when another screen, such as
 * a match's, has covered it.
 */
export function usePresentation(onCompleted: () => void) {
  const progress = useSharedValue(0);
  const [isAnimationCompleted, setCompleted] = useState(false);

  useOnFocus(() => {
    if (isAnimationCompleted) return;
    progress.set(0);
    const timers = [
      setTimeout(() => progress.set(withTiming(1, { duration: FADE_MS })), ANNOUNCEMENT_MS),
      setTimeout(() => {
        setCompleted(true);
        onCompleted();
      }, ANNOUNCEMENT_MS + FADE_MS),
    ];
    return () => timers.forEach(clearTimeout);
  });

  return {
    backdropStyle: useAnimatedStyle(() => ({ opacity: 1 - 0.2 * progress.get() })),
    announcementStyle: useAnimatedStyle(() => ({ opacity: 1 - progress.get() })),
    messageStyle: useAnimatedStyle(() => ({ opacity: progress.get() })),
    isAnimationCompleted,
  };
}
