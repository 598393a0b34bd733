/*
 * Lays its children on a gradient that runs from the top left corner to the bottom right, palest
 * between 20% and 70% of the way; size and shape come from `style`.
 */
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import type { ViewProps } from "react-native";

/** The pale gold ground of a certification. */
export function CertifiedChip({ style, children }: { style: ViewProps["style"]; children: ReactNode }) {
  return (
    <LinearGradient
      colors={["#F0EBD9", "#FAF9F0", "#FAF9F0", "#F0EBD9"]}
      locations={[0, 0.2, 0.7, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={style}
    >
      {children}
    </LinearGradient>
  );
}
