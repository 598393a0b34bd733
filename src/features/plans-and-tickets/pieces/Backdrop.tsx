import { Image as NativeImage } from "expo-image";
import { StyleSheet } from "react-native";
import type { PictureSource } from "~/ui/pictures/Image";

/** A delivered picture that fills its parent, under the children that follow. */
export function Backdrop({ source, contentFit = "cover" }: { source: PictureSource; contentFit?: "cover" | "fill" }) {
  return <NativeImage aria-hidden source={source} contentFit={contentFit} style={StyleSheet.absoluteFill} />;
}
