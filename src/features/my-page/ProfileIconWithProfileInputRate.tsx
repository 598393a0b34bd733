/*
 * Draws the profile picture inside a progress ring, with the percentage on a small label that
 * overlaps the bottom of the ring. A pale full circle lies beneath, and a coloured arc over it
 * grows clockwise with `profileInputRate`. The whole is one press target, and its spoken label
 * carries the same percentage as the visible one.
 */
import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { ProfileIcon } from "~/features/profile/photos/ProfileIcon";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";

const { colors } = theme;

const SIZE = 82;
/**
 * The stroke straddles the radius, so the line reaches 39 + 1.5 = 40.5 from the centre and just
 * fits within the 41 that the box allows.
 */
const ring = { cx: SIZE / 2, cy: SIZE / 2, r: 39, fill: "none", strokeWidth: 3 };
/** Shorter than the ring, so that even a full arc leaves the label its place at the bottom. */
const FULL_ARC = 2 * Math.PI * 30;
/** At the lower left. A circle's own line begins at three o'clock. */
const START_DEGREES = 222 - 90;

type Props = {
  /**
   * `size` is left out on purpose: the picture is fixed at 72 to sit inside the ring.
   */
  profileIconProps: Pick<ComponentProps<typeof ProfileIcon>, "profileImage" | "isPrivate">;
  /** From 0 to 100. */
  profileInputRate: number;
  onPress(): void;
};

export function ProfileIconWithProfileInputRate({ profileIconProps, profileInputRate, onPress }: Props) {
  // Used twice, for the eye and in the spoken label, so the two cannot differ.
  const label = `${profileInputRate}%完了`;
  // At 100 the dash is about 188 long on a circumference of about 245, which is some 277 degrees.
  // From 132 degrees it ends near 49, leaving the gap centred at the bottom. The blank part of the
  // dash pattern is a whole circumference, so no second dash appears. At 0 the coloured circle is
  // not rendered.
  return (
    <Touchable aria-label={`プロフィール ${label}`} onPress={onPress} style={{ alignItems: "center" }}>
      <Layout w={SIZE} h={SIZE} alignItems="center" justifyContent="center">
        <ProfileIcon {...profileIconProps} size={72} />
        <Svg aria-hidden width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
          <Circle {...ring} stroke={colors.border.secondary} />
          {profileInputRate > 0 && (
            <Circle
              {...ring}
              stroke={colors.primary}
              strokeDasharray={[(FULL_ARC * profileInputRate) / 100, 2 * Math.PI * ring.r]}
              transform={`rotate(${START_DEGREES} ${ring.cx} ${ring.cy})`}
            />
          )}
        </Svg>
      </Layout>
      <Layout mt={-14} px={8} borderRadius={9} backgroundColor={colors.background.primary}>
        <Text bold fontSize={10} lineHeight={18} color={colors.white}>
          {label}
        </Text>
      </Layout>
    </Touchable>
  );
}
