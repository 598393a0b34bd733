import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import type { ViewProps } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

export type PopupProps = {
  children?: ReactNode;
  /** Its place and size. */
  style?: ViewProps["style"];
  fadeDuration?: number;
  /** Counted from the start of the fade in. */
  fadeOutStartDelay?: number;
  onFadeOut?(): void;
};

/** Fades in, stays and fades out. Its owner removes it in `onFadeOut`, and gives a new notice a new `key`. */
export function Popup({ children, style, fadeDuration = 500, fadeOutStartDelay = 3000, onFadeOut }: PopupProps) {
  const opacity = useSharedValue(0);
  const [hasFaded, setFaded] = useState(false);
  const finish = useEffectEvent(() => {
    setFaded(true);
    onFadeOut?.();
  });

  useEffect(() => {
    const fadeTo = (target: number) => opacity.set(withTiming(target, { duration: fadeDuration }));
    fadeTo(1);
    const timers = [
      setTimeout(() => fadeTo(0), fadeOutStartDelay),
      setTimeout(() => finish(), fadeOutStartDelay + fadeDuration),
    ];
    return () => {
      timers.forEach(clearTimeout);
      setFaded(false);
    };
  }, [fadeDuration, fadeOutStartDelay, opacity]);

  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // One that has faded still lies over whatever it covered, and must not take its touches.
  return (
    <Animated.View
      pointerEvents={hasFaded ? "none" : "auto"}
      aria-hidden={hasFaded}
      style={[{ position: "absolute" }, fading, style]}
    >
      {children}
    </Animated.View>
  );
}
