/*
 * Fades its children in once, on mounting: the effect runs the opacity from 0 to 1, and as the
 * shared value stays the same object, later renders do not start it again.
 */
import { type ReactNode, useEffect } from "react";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

export function FadingIn({ children }: { children: ReactNode }) {
  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(withTiming(1)), [opacity]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={style}>{children}</Animated.View>;
}
