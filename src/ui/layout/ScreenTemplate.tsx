import { HeaderShownContext } from "@react-navigation/elements";
import { ImageBackground, type ImageProps } from "expo-image";
import { type ReactNode, useContext } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";
import { KeyboardAwareScrollView } from "react-native-keyboard-controller";
import { ArrivalCover } from "../press/covers/ArrivalCover";
import { SCREEN_PADDING_PX } from "../theme/sizes";
import { AboveKeyboard } from "./AboveKeyboard";
import { Layout } from "./Layout";
import { SafeAreaContainer } from "./SafeAreaContainer";

type ContentProps = {
  children?: ReactNode;
  enableKeyboardAvoidingView?: boolean;
  enableScrollView?: boolean;
  /** Without it the scroll view stands still and its content fills the screen. */
  enableScroll?: boolean;
  /** How far the scroll view keeps the focused field above the keyboard. */
  bottomOffset?: number;
};

type Props = ContentProps & { enableSafeAreaView?: boolean; backgroundImageSourceProp?: ImageProps["source"] };

const column = { justifyContent: "space-between", paddingHorizontal: SCREEN_PADDING_PX } as const;

/** The frame of a plain screen: one column, its first item at the top and its last at the bottom. */
export function ScreenTemplate({ enableSafeAreaView = true, backgroundImageSourceProp, ...content }: Props) {
  // A navigation header has used up the top inset already.
  const isUnderHeader = useContext(HeaderShownContext);

  const body = (
    <>
      <Content {...content} />
      <Layout h={SCREEN_PADDING_PX} />
      {/* A screen's button often stands where the last screen's did. */}
      <ArrivalCover />
    </>
  );
  const frame = enableSafeAreaView ? (
    <SafeAreaContainer edges={isUnderHeader ? ["left", "right", "bottom"] : undefined}>{body}</SafeAreaContainer>
  ) : (
    body
  );

  if (!backgroundImageSourceProp) return frame;
  return (
    <ImageBackground source={backgroundImageSourceProp} style={{ width: "100%", height: "100%" }}>
      {frame}
    </ImageBackground>
  );
}

function Content(props: ContentProps) {
  const { children, enableKeyboardAvoidingView, enableScrollView, enableScroll = false, bottomOffset = 40 } = props;
  if (!enableScrollView) {
    const plain = (
      <Layout flex={1} style={column}>
        {children}
      </Layout>
    );
    return enableKeyboardAvoidingView ? <AboveKeyboard>{plain}</AboveKeyboard> : plain;
  }

  const scrolling: ScrollViewProps = {
    children,
    scrollEnabled: enableScroll,
    keyboardShouldPersistTaps: "handled",
    contentContainerStyle: [column, !enableScroll && { flex: 1 }],
  };
  return enableKeyboardAvoidingView ? (
    <KeyboardAwareScrollView bottomOffset={bottomOffset} {...scrolling} />
  ) : (
    <ScrollView {...scrolling} />
  );
}
