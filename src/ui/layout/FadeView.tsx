/*
 * Keeps the children mounted through the fade-out by running a timer beside the opacity animation,
 * both lasting `fadeDuration`.
 */
import { type ReactNode, useEffect, useState } from "react";
import type { ViewProps } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

type Props = { isVisible: boolean; fadeDuration?: number; style?: ViewProps["style"]; children: ReactNode };

/** Fades its children in and out. Once faded out it takes no space; while it fades out, no press. */
export function FadeView({ isVisible, fadeDuration = 500, style, children }: Props) {
  const [isMounted, setMounted] = useState(isVisible);
  // Set during the render, so the children are back before the effect starts to fade them in.
  if (isVisible && !isMounted) setMounted(true);

  const opacity = useSharedValue(isVisible ? 1 : 0);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    opacity.set(withTiming(isVisible ? 1 : 0, { duration: fadeDuration }));
    if (isVisible) return;
    const timer = setTimeout(() => setMounted(false), fadeDuration);
    // Showing again in mid-fade cancels the timer, which would otherwise unmount children that are
    // visible again.
    return () => clearTimeout(timer);
  }, [isVisible, fadeDuration, opacity]);

  if (!isMounted) return null;
  return (
    <Animated.View pointerEvents={isVisible ? "box-none" : "none"} style={[fading, style]}>
      {children}
    </Animated.View>
  );
}
