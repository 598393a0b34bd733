import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { UNSEEN_GROUND } from "../../theme/colors";

/** As the last child, it takes every touch aimed at its parent: where a second press would send or pay twice. */
export function PressCover(): ReactNode {
  return <View style={[StyleSheet.absoluteFill, { backgroundColor: UNSEEN_GROUND }]} />;
}
