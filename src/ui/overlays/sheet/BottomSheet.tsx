import { NavigationContext } from "@react-navigation/native";
import { type ReactNode, useContext, useEffect, useEffectEvent, useId, useState } from "react";
import { StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isIos } from "~/core/settings/phone";
import { clipped } from "~/ui/layout/fitting/clipped";
import { Layout } from "~/ui/layout/Layout";
import { ArrivalCover } from "~/ui/press/covers/ArrivalCover";
import { PressCover } from "~/ui/press/covers/PressCover";
import { theme } from "~/ui/theme/colors";
import { AddBackListenerContext } from "../modal/Modal";
import { SheetDragContext } from "./SheetScrollView";
import { SheetTitle, SheetTitleIdContext } from "./SheetTitle";
import { useSheetMovement } from "./useSheetMovement";

export type BottomSheetProps = {
  open: boolean;
  /** The first sets how far the sheet slides and a third of it closes. The panel is as tall as its content. */
  snapPoints?: readonly number[];
  /** The member asks to close: by the backdrop, the back button or a drag. */
  onClose(): void;
  /** Runs once the sheet has gone. */
  onClosed?(): void;
  children?: ReactNode;
  /** Changes when other content takes the place of what is shown, which then has to come in too. */
  contentKey?: number;
  title?: string;
  titleGap?: number;
  noPadding?: boolean;
  /** The content reaches over the sheet's upper edge, and rounds its own corners. */
  overhangs?: boolean;
};

/** Covers its parent. What scrolls inside it is a `SheetScrollView`. */
export function BottomSheet(props: BottomSheetProps) {
  const [isDrawn, setDrawn] = useState(props.open);
  if (props.open && !isDrawn) setDrawn(true);

  function takeDown() {
    setDrawn(false);
    props.onClosed?.();
  }
  return isDrawn ? <DrawnSheet {...props} onGone={takeDown} /> : null;
}

function DrawnSheet(props: BottomSheetProps & { onGone(): void }) {
  const { open, snapPoints, onClose, onGone, children, title, titleGap = 20, noPadding } = props;
  const insets = useSafeAreaInsets();
  const sheetHeight = snapPoints?.[0] ?? (isIos ? 300 : 230) + insets.bottom;
  const padding = noPadding ? 0 : 24;
  const titleId = useId();

  const { offset, isLeaving, drag, onPanelLayout } = useSheetMovement({ open, sheetHeight, onClose, onGone });
  const backdropStyle = useAnimatedStyle(() => ({ opacity: Math.max(0, 1 - offset.get() / sheetHeight) }));
  const panelStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  function askToClose() {
    if (!isLeaving) onClose();
  }
  useBackButton(open, askToClose);

  return (
    <View style={[styles.layer, { paddingTop: insets.top }]}>
      <Animated.View
        style={[styles.backdrop, backdropStyle]}
        onStartShouldSetResponder={() => true}
        onResponderRelease={askToClose}
      />
      <GestureDetector gesture={drag.pan}>
        <Animated.View
          role="dialog"
          aria-labelledby={titleId}
          style={[styles.panel, panelStyle]}
          onLayout={onPanelLayout}
        >
          <Layout h={12} alignItems="center">
            <Layout w={40} h={4} borderRadius={100} backgroundColor={theme.colors.white} />
          </Layout>
          <Layout
            p={padding}
            pb={padding + insets.bottom}
            gap={titleGap}
            style={[styles.content, props.overhangs && { overflow: "visible" }]}
          >
            <SheetTitleIdContext value={titleId}>
              {!!title && <SheetTitle fontWeight={600}>{title}</SheetTitle>}
              <SheetDragContext value={drag}>{children}</SheetDragContext>
            </SheetTitleIdContext>
          </Layout>
        </Animated.View>
      </GestureDetector>
      {isLeaving ? <PressCover /> : <ArrivalCover key={props.contentKey} />}
    </View>
  );
}

function useBackButton(isListening: boolean, onBack: () => void) {
  const screen = useContext(NavigationContext);
  const addBackListener = useContext(AddBackListenerContext);
  const takePress = useEffectEvent(() => {
    // A screen's own sheet may stay open under the next screen.
    if (screen && !screen.isFocused()) return false;
    onBack();
    return true;
  });
  useEffect(() => (isListening ? addBackListener(() => takePress()) : undefined), [isListening, addBackListener]);
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, ...clipped, zIndex: 1, justifyContent: "flex-end" },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.3)" },
  panel: { flexShrink: 1 },
  content: {
    flexShrink: 1,
    overflow: "hidden",
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: theme.colors.background.base,
  },
});
