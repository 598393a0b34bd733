/*
 * Draws its children in a rounded box with a small triangle centred under it, both in one colour.
 * The whole takes no touches, so whatever lies beneath it can still be pressed.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Layout, type LayoutProps } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";

const color = theme.colors.background.primary;

/** Points down at the composer or the template. */
export function Balloon({ children, ...box }: LayoutProps & { children: ReactNode }) {
  // The caller's props are spread last and can replace the box's radius or colour, but the pointer
  // keeps its own colour.
  return (
    <Layout alignItems="center" pointerEvents="none">
      <Layout borderRadius={4} backgroundColor={color} {...box}>
        {children}
      </Layout>
      <Layout style={styles.pointer} />
    </Layout>
  );
}

/**
 * The pointer is an empty view made of borders: the coloured top one, 7 high, between two
 * transparent ones of 6, leaves a triangle 12 wide with its tip down.
 */
const styles = StyleSheet.create({
  pointer: {
    // Overlaps the box, or Android leaves a seam.
    marginTop: -1,
    borderTopWidth: 7,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderTopColor: color,
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
  },
});
