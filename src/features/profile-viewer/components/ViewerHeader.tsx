/*
 * Draws the floating header of the viewer: a close button on the left and, once the user is known,
 * the member's menu on the right. One animated value drives the circles behind both, so they fade
 * in and out together when isFilled changes.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { interpolateColor, useAnimatedStyle, useDerivedValue, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { OtherUser } from "~/api/records";
import { useLeaveWhen } from "~/core/navigation/useLeaveWhen";
import { ProfileDetailMenuButton } from "~/member/blocking/ProfileDetailMenuButton";
import { CloseIcon } from "~/ui/icons/plain";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";

const { white, background } = theme.colors;
/**
 * The ends for a fill of 0 and 1. The first is fully transparent, so the icons then stand bare on
 * the page.
 */
const circleColors = ["rgba(62, 58, 57, 0)", background.overlay];
const fillMs = 80;

type Props = { user: OtherUser | undefined; isFilled: boolean; isLocked(): boolean; onClose(): void };

/** The close button, and the menu of the member in view. */
export function ViewerHeader({ user, isFilled, isLocked, onClose }: Props) {
  // Blocking only sets this flag; the hook below acts on it in the render that follows.
  const [hasBlocked, setBlocked] = useState(false);
  useLeaveWhen(hasBlocked);
  const { top } = useSafeAreaInsets();
  // When isFilled flips midway, the timing starts from the value reached, so the circle does not
  // jump.
  const fill = useDerivedValue(() => withTiming(isFilled ? 1 : 0, { duration: fillMs }));
  // Kept apart from the style because the menu button needs the colour itself.
  const color = useDerivedValue<string>(() => interpolateColor(fill.get(), [0, 1], circleColors));
  const ground = useAnimatedStyle(() => ({ backgroundColor: color.get() }));

  return (
    <View style={[styles.header, { top: top + 4 }]}>
      <Touchable aria-label="閉じる" hitSlop={6} onPress={onClose}>
        <Animated.View style={[styles.circle, ground]}>
          <CloseIcon size={20} color={white} />
        </Animated.View>
      </Touchable>
      {user && (
        <ProfileDetailMenuButton
          targetUser={user}
          iconSize={20}
          iconColor={white}
          backgroundInterpolateColor={color}
          onBlocked={() => setBlocked(true)}
          isLocked={isLocked}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: "absolute",
    left: 12,
    right: 12,
    zIndex: 100,
    flexDirection: "row",
    justifyContent: "space-between",
    pointerEvents: "box-none",
  },
  circle: { width: 32, height: 32, borderRadius: 16, alignItems: "center", justifyContent: "center" },
});
