import { HeaderHeightContext, HeaderShownContext } from "@react-navigation/elements";
import { ImageBackground, type ImageProps } from "expo-image";
import { type ReactNode, useContext } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";
import { KeyboardAvoidingView, KeyboardAwareScrollView } from "react-native-keyboard-controller";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isIos } from "~/core/settings/phone";
import { KEYBOARD_VERTICAL_OFFSET, SCREEN_PADDING_PX } from "../theme/sizes";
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

// The app draws edge to edge, so on Android too the window keeps its size when the keyboard comes.
function AboveKeyboard({ children }: { children: ReactNode }) {
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  const { bottom } = useSafeAreaInsets();
  const iosOffset = bottom > 0 ? 3.45 * bottom : KEYBOARD_VERTICAL_OFFSET;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={isIos ? iosOffset : headerHeight}
      style={{ flex: 1 }}
    >
      {children}
    </KeyboardAvoidingView>
  );
}
