/*
 * Lays the skip, higher-like and like buttons in a row that floats above the bottom safe area.
 * Each button's props come from the caller and are passed on untouched, except that the higher
 * like is forced to the small size.
 */
import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Layout } from "~/ui/layout/Layout";
import { ArrivalCover } from "~/ui/press/covers/ArrivalCover";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { HeartButton, SkipButton, SuperLikeButton } from "../actions/ActionButtons";

const aboveEdge = 32;
/**
 * Also the diameter of a medium button, which sets the height of the row. The reach below relies
 * on that: 32 + 64 = 96 points.
 */
const buttonBox = 64;

/** From the bottom inset to the top of the buttons. */
export const actionBarReach = aboveEdge + buttonBox;

type Props = {
  skip: ComponentProps<typeof SkipButton>;
  /**
   * Without it the slot is left out and the other two spread evenly.
   */
  higherLike?: ComponentProps<typeof SuperLikeButton>;
  like: ComponentProps<typeof HeartButton>;
};

export function ActionBar({ skip, higherLike, like }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { bottom: aboveEdge + bottom }]}>
      <Box>
        <SkipButton {...skip} />
      </Box>
      {higherLike && (
        <Box>
          <SuperLikeButton {...higherLike} size="small" />
        </Box>
      )}
      <Box>
        <HeartButton {...like} />
      </Box>
      {/* The second tap on the card that opened the viewer must not send a like. */}
      <ArrivalCover />
    </View>
  );
}

/**
 * Equal widths keep the spacing even although the small circle is narrower.
 */
function Box({ children }: { children: ReactNode }) {
  return (
    <Layout w={buttonBox} alignItems="center">
      {children}
    </Layout>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    left: SCREEN_PADDING_PX,
    right: SCREEN_PADDING_PX,
    zIndex: 100,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-evenly",
    pointerEvents: "box-none",
  },
});
