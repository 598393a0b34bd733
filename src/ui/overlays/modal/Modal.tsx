import { createContext, type ReactNode, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { Dimensions, Modal as NativeModal, StyleSheet, View, type ViewProps } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useIsScreenInFront } from "~/core/navigation/useIsScreenInFront";
import { addBackListener } from "~/platform/window/backButton";
import { createBackListeners } from "~/platform/window/backListeners";
import { ArrivalCover, DOUBLE_TAP_MS } from "~/ui/press/covers/ArrivalCover";
import { PressCover } from "~/ui/press/covers/PressCover";
import { theme } from "~/ui/theme/colors";
import type { Reach } from "../overlayStore";

export type ModalProps = Reach & {
  isVisible: boolean;
  children?: ReactNode;
  /** Changes when other content takes the place of what is shown, which then has to come in too. */
  contentKey?: number;
  animationType?: "fade" | "slideUp" | "slideRight";
  animationInTiming?: number;
  animationOutTiming?: number;
  backdropColor?: string;
  backdropOpacity?: number;
  onBackdropPress?(): void;
  /** The back button; without it, that counts as a press on the backdrop. */
  onRequestClose?(): void;
  /** Runs once the modal that its owner has closed is gone. Whatever follows a modal hangs on this. */
  onModalHide?(): void;
  style?: ViewProps["style"];
};

/** How to listen to the back button from here: a modal window keeps the press from the app's own listeners. */
export const AddBackListenerContext = createContext(addBackListener);

const { width: screenWidth, height: screenHeight } = Dimensions.get("screen");

/** One that stands in a screen hides while another screen is in front. */
export function Modal(props: ModalProps) {
  const isScreenInFront = useIsScreenInFront();
  const isVisible = props.isVisible && (isScreenInFront || !!props.isForWholeApp);
  const [isWindowUp, setWindowUp] = useState(isVisible);
  if (isVisible && !isWindowUp) setWindowUp(true);

  const isOpen = useRef(false);
  const tellClosed = useEffectEvent(() => props.onModalHide?.());
  useLayoutEffect(() => {
    if (!props.isVisible && !isWindowUp && isOpen.current) tellClosed();
    isOpen.current = props.isVisible || isWindowUp;
  }, [props.isVisible, isWindowUp]);

  // The browser stacks windows by when they were mounted: a hidden one would later open under a younger one.
  return isWindowUp ? <ModalWindow {...props} isVisible={isVisible} onModalHide={() => setWindowUp(false)} /> : null;
}

function ModalWindow(props: ModalProps) {
  const { isVisible, animationType = "fade", backdropColor = theme.colors.text.primary, backdropOpacity = 0.8 } = props;
  const progress = useProgress(props);
  const [backListeners] = useState(createBackListeners);

  const backdropStyle = useAnimatedStyle(() => ({ opacity: progress.get() * backdropOpacity }));
  const contentStyle = useAnimatedStyle(() => {
    if (animationType === "slideUp") return { transform: [{ translateY: (1 - progress.get()) * screenHeight }] };
    if (animationType === "slideRight") return { transform: [{ translateX: (1 - progress.get()) * screenWidth }] };
    return { opacity: progress.get() };
  });

  function pressBack() {
    if (isVisible && !backListeners.press()) (props.onRequestClose ?? props.onBackdropPress)?.();
  }

  return (
    <NativeModal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={pressBack}
    >
      {/* On Android a window's gestures need a root of their own. */}
      <GestureHandlerRootView style={styles.window}>
        {/* A browser focuses the first thing in the window that it can. Were that a button, it would wear a ring. */}
        <Animated.View tabIndex={-1} style={[styles.backdrop, { backgroundColor: backdropColor }, backdropStyle]} />
        {/* Not a Pressable: in the browser that takes the focus, and Enter would close the modal. */}
        <View
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => true}
          onResponderRelease={props.onBackdropPress}
        />
        {/* As a property: in the browser an animated view writes its styles inline, where "box-none" means nothing. */}
        <Animated.View pointerEvents="box-none" style={[styles.content, contentStyle, props.style]}>
          <AddBackListenerContext value={backListeners.add}>{props.children}</AddBackListenerContext>
        </Animated.View>
        {isVisible ? <ArrivalCover key={props.contentKey} /> : <PressCover />}
      </GestureHandlerRootView>
    </NativeModal>
  );
}

/** Runs from 0 (hidden) to 1 (shown) and back, and tells when a hide has run to its end. */
function useProgress({ isVisible, animationInTiming = 300, animationOutTiming = 300, onModalHide }: ModalProps) {
  const progress = useSharedValue(0);
  const durationOf = useEffectEvent((isShowing: boolean) => (isShowing ? animationInTiming : animationOutTiming));
  const tellHidden = useEffectEvent(() => onModalHide?.());

  useLayoutEffect(() => {
    let isLatest = true;
    const duration = durationOf(isVisible);
    function finish() {
      if (!isVisible) setTimeout(() => isLatest && tellHidden(), Math.max(0, DOUBLE_TAP_MS - duration));
    }
    progress.set(
      withTiming(isVisible ? 1 : 0, { duration }, (isFinished) => {
        "worklet";
        if (isFinished) scheduleOnRN(finish);
      }),
    );
    return () => {
      isLatest = false;
    };
  }, [isVisible, progress]);

  return progress;
}

const styles = StyleSheet.create({
  // Not clipped: the browser would scroll a clipped window to the focused button, and the slide would not be seen.
  window: { flex: 1 },
  // Hiding the back gives it a layer of its own. Without one, the browser paints it twice behind a card that has faded in.
  backdrop: { ...StyleSheet.absoluteFill, backfaceVisibility: "hidden", outlineStyle: "solid", outlineWidth: 0 },
  content: { flex: 1, justifyContent: "center" },
});
