import { BlurTargetView, BlurView } from "expo-blur";
import { type ReactNode, useRef } from "react";
import { Platform, StyleSheet, type View, type ViewProps } from "react-native";
import { Layout } from "../layout/Layout";
import { PictureBlurContext } from "./Image";

type Props = {
  intensity: number;
  /** For the frame, which is as large as its content unless told otherwise. Give it the card's corner radius. */
  style?: ViewProps["style"];
  children: ReactNode;
};

/** Shows its content out of focus. Presses go through to it. */
export function BlurredCard(props: Props) {
  // Before Android 12 a blur is painted in software, which cannot draw our pictures' bitmaps: they blur themselves.
  const isBlurSoftware = Platform.OS === "android" && Platform.Version < 31;
  if (!isBlurSoftware) return <CardUnderBlur {...props} />;
  return (
    <Layout testID="BlurredCard" style={[{ overflow: "hidden" }, props.style]}>
      <PictureBlurContext value={props.intensity / 2}>{props.children}</PictureBlurContext>
    </Layout>
  );
}

function CardUnderBlur({ intensity, style, children }: Props) {
  // Android blurs only a view that it is pointed at; a blur that is merely laid over a card is a pale veil.
  const target = useRef<View>(null);
  return (
    <Layout testID="BlurredCard" style={[{ overflow: "hidden" }, style]}>
      <BlurTargetView ref={target} style={{ flexGrow: 1 }}>
        {children}
      </BlurTargetView>
      <BlurView
        pointerEvents="none"
        intensity={intensity}
        blurTarget={target}
        blurMethod="dimezisBlurView"
        style={StyleSheet.absoluteFill}
      />
    </Layout>
  );
}
