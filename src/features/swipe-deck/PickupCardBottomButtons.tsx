/*
 * Lays the skip and like buttons, with the super like between them if offered, in a row over the
 * lower edge of the parent. It keeps no state: what is shown and whether it can be pressed come
 * from the props, and presses go back through the callbacks.
 */
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { HeartButton, SkipButton, SuperLikeButton } from "~/features/profile-viewer/actions/ActionButtons";
import { Image } from "~/ui/pictures/Image";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import freeLabel from "../../../assets/icons/label/free-super-like.webp";

type Props = {
  disabled?: boolean;
  showSuperLike: boolean;
  isSuperLikeFree?: boolean;
  /** The row stands at the screen's lower edge, not on a tab bar. */
  hasBottomSpace: boolean;
  onPressSkip(): void;
  onPressLike(): void;
  onPressSuperLike(): void;
};

export function PickupCardBottomButtons({ disabled, showSuperLike, isSuperLikeFree, ...props }: Props) {
  const insets = useSafeAreaInsets();
  // At the screen's edge the device's inset is added, so an inset of 34 gives 24 + 34 = 58.
  return (
    <View style={[styles.row, { bottom: props.hasBottomSpace ? 24 + insets.bottom : 12 }]}>
      <SkipButton disabled={disabled} onPress={props.onPressSkip} />
      {showSuperLike && (
        <View style={styles.middle}>
          <SuperLikeButton size="small" disabled={disabled} onPress={props.onPressSuperLike} />
          {isSuperLikeFree && !disabled && <FreeSuperLikeLabel />}
        </View>
      )}
      <HeartButton disabled={disabled} onPress={props.onPressLike} />
    </View>
  );
}

/**
 * Placed absolutely, it hangs over the button's top without moving the row, and lets touches
 * through to the button where the two overlap.
 */
function FreeSuperLikeLabel() {
  return (
    <Image
      source={freeLabel}
      accessibilityLabel="無料"
      width={60}
      height={40}
      hideLoading
      layoutProps={{ position: "absolute", top: -25, w: 60, style: { pointerEvents: "none" } }}
    />
  );
}

/**
 * With `box-none` the row itself takes no touch but its buttons do, so a drag that begins between
 * them reaches the card beneath.
 */
const styles = StyleSheet.create({
  row: {
    position: "absolute",
    left: SCREEN_PADDING_PX,
    right: SCREEN_PADDING_PX,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-evenly",
    pointerEvents: "box-none",
  },
  middle: { alignItems: "center" },
});
