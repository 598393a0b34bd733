import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ArrivalCover } from "../press/covers/ArrivalCover";
import { theme } from "../theme/colors";
import { SCREEN_PADDING_PX } from "../theme/sizes";
import { Layout } from "./Layout";

const { base } = theme.colors.background;

/** Holds a button over the foot of a scrolling screen, which fades out behind it. Touches beside the button go through. */
export function FloatingBand({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Layout
      pointerEvents="box-none"
      position="absolute"
      left={0}
      right={0}
      bottom={0}
      p={SCREEN_PADDING_PX}
      pb={SCREEN_PADDING_PX + bottom}
    >
      <LinearGradient pointerEvents="none" colors={[`${base}00`, `${base}CC`, base]} style={StyleSheet.absoluteFill} />
      {children}
      <ArrivalCover />
    </Layout>
  );
}
