/*
 * Draws the tinted layer that names an action over a profile or card. A table maps each action to
 * its tint, name and icon, and the component looks its action up there and lays the result out. It
 * keeps no state: the caller owns the opacity and passes it in as a style. The array of actions is
 * the source of the action type and also gives the stacking order to whoever draws several layers.
 */
import type { ComponentProps, ReactNode } from "react";
import { StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { HyperLikeIcon, MessageLikeIcon, SkipIcon, SuperLikeIcon, UltraLikeIcon } from "~/ui/icons/drawn/likes";
import { HeartIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";

const { colors } = theme;

/** From the lowest layer to the highest. */
export const overlayActions = ["messageLike", "superLike", "hyperLike", "ultraLike", "like", "skip"] as const;
export type OverlayAction = (typeof overlayActions)[number];

/**
 * A grade gets a bold 14 point name set 4 points below its icon; the others get 16 points and no
 * gap. The icon is a function so that the component decides its size.
 */
type Look = { tint: string; name: string; isGrade?: boolean; renderIcon(size: number): ReactNode };

const brown = "rgba(111, 58, 46, 0.7)";

/**
 * The Record type demands an entry for each action, so adding one to the array fails to compile
 * until its look is given here.
 */
const looks: Record<OverlayAction, Look> = {
  messageLike: { tint: brown, name: "メッセージ付きいいね", renderIcon: (size) => <MessageLikeIcon size={size} /> },
  superLike: {
    tint: brown,
    name: "スーパーいいね",
    isGrade: true,
    renderIcon: (size) => <SuperLikeIcon size={size} />,
  },
  hyperLike: {
    tint: "rgba(178, 74, 91, 0.7)",
    name: "ハイパーいいね",
    isGrade: true,
    renderIcon: (size) => <HyperLikeIcon size={size} />,
  },
  ultraLike: {
    tint: "rgba(167, 74, 128, 0.7)",
    name: "ウルトラいいね",
    isGrade: true,
    renderIcon: (size) => <UltraLikeIcon size={size} />,
  },
  like: {
    tint: colors.background.overlay,
    name: "いいね！",
    renderIcon: (size) => <HeartIcon size={size} color={colors.icon.primary} fillColor={colors.icon.primary} />,
  },
  skip: {
    tint: colors.background.overlay,
    name: "スキップ",
    renderIcon: (size) => <SkipIcon size={size} color={colors.disabled} fillColor={colors.disabled} />,
  },
};

type Props = {
  action: OverlayAction;
  /** The animated opacity. */
  style: ComponentProps<typeof Animated.View>["style"];
  /** From the layer's top to the icon. Without it, icon and name stand in the middle. */
  contentTop?: number;
};

/** Tints its parent and shows an action's icon and name. Touches go through it. */
export function ActionOverlay({ action, style, contentTop }: Props) {
  const { tint, name, isGrade, renderIcon } = looks[action];
  return (
    <Animated.View aria-hidden style={[styles.layer, { backgroundColor: tint }, style]}>
      <Layout
        alignItems="center"
        gap={isGrade ? 4 : 0}
        style={contentTop !== undefined && [styles.placed, { top: contentTop }]}
      >
        {renderIcon(40)}
        <Text bold={isGrade} fontSize={isGrade ? 14 : 16} align="center" color={colors.white}>
          {name}
        </Text>
      </Layout>
    </Animated.View>
  );
}

/**
 * The layer centres its content vertically. The placed style takes the content out of that flow,
 * and its left and right of 0 keep it full width, so that it stays centred horizontally.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: "center", pointerEvents: "none" },
  placed: { position: "absolute", left: 0, right: 0 },
});
