/*
 * Draws a switch whose thumb slides while its check mark fades in. It shows the owner's `value`,
 * or its own state when none is given, and in both cases a press reports the opposite of what is
 * shown. One shared progress from 0 to 1 drives both animations.
 */
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { tick } from "~/platform/window/haptics";
import { CheckIcon } from "../icons/plain";
import { Touchable } from "../press/Touchable";
import { theme } from "../theme/colors";

const { background, icon, white } = theme.colors;
/**
 * The track's 51 less a padding of 2 at each side leaves 47, and less the thumb's 27 leaves 20. It
 * has to change along with those sizes.
 */
const THUMB_TRAVEL_PX = 20;

type Props = {
  /** When given, the switch shows it and moves only when its owner passes another. */
  value?: boolean;
  defaultValue?: boolean;
  disabled?: boolean;
  onChange?(value: boolean): void;
  /** In a row, the row's text. */
  accessibilityLabel: string;
};

export function Switch({ value, defaultValue = false, disabled, onChange, accessibilityLabel }: Props) {
  const [ownValue, setOwnValue] = useState(defaultValue);
  const isOn = value ?? ownValue;

  // Begins at the end that fits the first value, so a switch that starts on does not slide there
  // when it appears.
  const progress = useSharedValue(isOn ? 1 : 0);
  // Follows `isOn` rather than the press, so a change that comes from the owner slides too.
  useEffect(() => {
    progress.set(withTiming(isOn ? 1 : 0, { duration: 200 }));
  }, [isOn, progress]);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: progress.get() * THUMB_TRAVEL_PX }] }));
  const fading = useAnimatedStyle(() => ({ opacity: progress.get() }));

  function press() {
    tick();
    if (value === undefined) setOwnValue(!isOn);
    onChange?.(!isOn);
  }

  return (
    <Touchable
      role="switch"
      aria-checked={isOn}
      aria-label={accessibilityLabel}
      disabled={disabled}
      activeOpacity={1}
      hitSlop={6}
      onPress={press}
      style={[styles.track, { backgroundColor: isOn ? background.primary : background.disabled }]}
    >
      <Animated.View style={[styles.thumb, sliding]}>
        <Animated.View style={fading}>
          <CheckIcon size={16} color={icon.primary} />
        </Animated.View>
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  track: { width: 51, height: 31, padding: 2, borderRadius: 16 },
  thumb: {
    width: 27,
    height: 27,
    borderRadius: 14,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: white,
  },
});
