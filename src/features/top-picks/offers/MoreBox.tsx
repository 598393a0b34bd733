import { useEffect, useState } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { type Offer, TopPicksModalContentTemplate } from "./TopPicksModalContentTemplate";

const fade = { duration: 300 };

/** Give `onScroll` to a grid to learn whether the last sixth of it has come into view. */
export function useNearEnd() {
  const [isNearEnd, setNearEnd] = useState(false);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
    setNearEnd(contentOffset.y + layoutMeasurement.height >= contentSize.height / 1.2);
  }

  return { isNearEnd, onScroll };
}

/** Fades in over the foot of a grid that withholds its last cards. The grid stays usable around it. */
export function MoreBox({ show, ...offer }: Offer & { show: boolean }) {
  const [isDrawn, setDrawn] = useState(show);
  if (show && !isDrawn) setDrawn(true);

  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.set(
      withTiming(show ? 1 : 0, fade, (isFinished) => {
        "worklet";
        if (isFinished && !show) scheduleOnRN(setDrawn, false);
      }),
    );
  }, [show, opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  if (!isDrawn) return null;
  return (
    <Animated.View style={[styles.box, fading]}>
      <TopPicksModalContentTemplate {...offer} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: "absolute",
    bottom: 24,
    left: SCREEN_PADDING_PX + 4,
    right: SCREEN_PADDING_PX + 4,
    borderRadius: 8,
    boxShadow: "0 4px 16px rgba(62, 58, 57, 0.25)",
  },
});
