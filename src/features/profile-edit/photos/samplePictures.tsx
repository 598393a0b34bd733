/*
 * Shows the sample pictures that help a member choose a photo, each in a version for men and one
 * for women picked by `isMan`. `PhotoHint` goes with the action sheet, `Silhouette` with the empty
 * main slot.
 */
import { Image } from "expo-image";
import { StyleSheet } from "react-native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { theme } from "~/ui/theme/colors";
import { viewportWidth } from "~/ui/theme/sizes";
import manSilhouette from "../../../../assets/images/profile-edit/default_main_image_man.webp";
import womanSilhouette from "../../../../assets/images/profile-edit/default_main_image_woman.webp";
import manMainHint from "../../../../assets/images/profile-edit/hint_for_man.webp";
import manSubHint from "../../../../assets/images/profile-edit/hint_for_man_sub.webp";
import womanMainHint from "../../../../assets/images/profile-edit/hint_for_woman.webp";
import womanSubHint from "../../../../assets/images/profile-edit/hint_for_woman_sub.webp";

/**
 * `heightRatio` is height divided by width, so that the box can be sized from the screen's width.
 */
const hints = {
  main: { man: manMainHint, woman: womanMainHint, heightRatio: 388 / 377, label: "メイン写真の良い例と悪い例" },
  sub: { man: manSubHint, woman: womanSubHint, heightRatio: 210 / 377, label: "サブ写真の良い例" },
};

/** What makes a good photo. It stands above the action sheet, and gives way to it on a short screen. */
export function PhotoHint({ isMainImage }: { isMainImage?: boolean }) {
  // The 16 is the sheet window's padding of 8 on either side. At a width of 390 the main hint is
  // 374 * 388 / 377, about 385 high, and the sub hint about 208.
  const { isMan } = useCurrentUser();
  const hint = isMainImage ? hints.main : hints.sub;
  return (
    <Image
      source={isMan ? hint.man : hint.woman}
      accessibilityLabel={hint.label}
      contentFit="contain"
      style={[styles.hint, { height: (viewportWidth - 16) * hint.heightRatio }]}
    />
  );
}

/** Fills the main slot while it is empty. */
export function Silhouette() {
  const { isMan } = useCurrentUser();
  return <Image source={isMan ? manSilhouette : womanSilhouette} style={StyleSheet.absoluteFill} />;
}

/**
 * `flexShrink` lets the hint get lower than that height when space runs out, and `contain` then
 * still shows the whole picture.
 */
const styles = StyleSheet.create({
  hint: { flexShrink: 1, borderRadius: 14, backgroundColor: theme.colors.background.base },
});
