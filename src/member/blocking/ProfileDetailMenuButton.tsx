/*
 * Draws a round button that opens an action sheet with two choices. Blocking goes through
 * `useBlockUsecase`, which asks for confirmation, sends the mutation and runs `onBlocked` after
 * its notice; reporting navigates to `ReportUser` with the same member.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, type ViewProps } from "react-native";
import Animated, { type DerivedValue, useAnimatedStyle } from "react-native-reanimated";
import type { AnyUser } from "~/api/records";
import { MenuIcon } from "~/ui/icons/plain";
import { openActionSheet } from "~/ui/overlays/actionSheet";
import { Touchable } from "~/ui/press/Touchable";
import { useBlockUsecase } from "./useBlockUsecase";

type Props = {
  targetUser: AnyUser;
  /**
   * Side of the square, 32 by default. Half of it, 16, is the radius that makes the circle, and
   * the hit slop of 6 on each side widens the touch area to 44.
   */
  size?: number;
  iconColor?: string;
  iconSize?: number;
  /** The circle's colour, for a screen that fades it as it scrolls. */
  backgroundInterpolateColor?: DerivedValue<string>;
  buttonStyle?: ViewProps["style"];
  onBlocked(): void;
  /** Another member is about to come into view. */
  isLocked?(): boolean;
};

/** Offers to block or report the member who is on screen at the press. */
export function ProfileDetailMenuButton(props: Props) {
  const {
    targetUser,
    size = 32,
    iconColor,
    iconSize,
    backgroundInterpolateColor,
    buttonStyle,
    onBlocked,
    isLocked,
  } = props;
  const navigation = useNavigation();
  const { blockUser, loading } = useBlockUsecase();
  // Reading the derived value inside the animated style lets the colour follow the scroll without
  // a React render.
  const ground = useAnimatedStyle(() =>
    backgroundInterpolateColor ? { backgroundColor: backgroundInterpolateColor.get() } : {},
  );

  function openMenu() {
    // `isLocked` is a function so that it is asked at the press, not at the last render.
    if (loading || isLocked?.()) return;
    // Both actions keep the `targetUser` of the render in which the menu was opened, even if the
    // card changes while the sheet is up.
    const block = () => blockUser({ targetUserId: targetUser.id, onBlocked });
    const report = () => navigation.navigate("ReportUser", { targetUser, isInactive: false, from: "pickup" });
    openActionSheet([
      { label: "ブロックする", isDestructive: true, onPress: block },
      { label: "通報する", isDestructive: true, onPress: report },
    ]);
  }

  return (
    <Touchable aria-label="メニュー" hitSlop={6} onPress={openMenu} style={{ width: size, height: size }}>
      <Animated.View style={[styles.circle, { borderRadius: size / 2 }, ground, buttonStyle]}>
        <MenuIcon size={iconSize} color={iconColor} />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: { width: "100%", height: "100%", alignItems: "center", justifyContent: "center" },
});
