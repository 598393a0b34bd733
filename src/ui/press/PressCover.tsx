import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/** The last child of an overlay on its way out, where a second press would send or pay twice. */
export function LeavingCover(): ReactNode {
  return <View style={StyleSheet.absoluteFill} collapsable={false} />;
}
