import { type ReactNode, useEffect, useState } from "react";
import { type LayoutRectangle, StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { theme } from "../theme/colors";
import { createOverlayStore, useHostedState } from "./overlayStore";

/** The caller owns the gesture and drives every value; the overlay only draws. */
export type ZoomState = {
  /** The same content that the caller draws in place. */
  element: ReactNode;
  /** Where the caller's view lies on the screen. */
  position: LayoutRectangle;
  /** The first stage: the view grows towards the screen's width. Its shift counts in units of the scaled copy. */
  baseScale: SharedValue<number>;
  baseTranslateX: SharedValue<number>;
  baseTranslateY: SharedValue<number>;
  pinchScale: SharedValue<number>;
  /** From the top left corner of the caller's view. */
  focalX: SharedValue<number>;
  focalY: SharedValue<number>;
  /** In pixels of the screen. */
  panTranslateX: SharedValue<number>;
  panTranslateY: SharedValue<number>;
  overlayOpacity: SharedValue<number>;
  /** Of the caller's own view. The overlay sets it to 0; the caller sets it back to 1 just before `hide`. */
  originalOpacity: SharedValue<number>;
};

// The copy gets this long to appear, so that no frame shows neither it nor the original.
const HANDOVER_MS = 10;

const store = createOverlayStore<{ key: number; zoom: ZoomState }>(letGo);
let lastKey = 0;

function show(zoom: ZoomState) {
  if (!store.isHosted()) return;
  store.get()?.zoom.originalOpacity.set(1);
  store.open({ key: ++lastKey, zoom });
}

function letGo() {
  store.get()?.zoom.originalOpacity.set(1);
  store.set(undefined);
}

/** Given a caller's values, it leaves alone a copy that somebody else has shown since. */
function hide(own?: Pick<ZoomState, "originalOpacity">) {
  if (!own || store.get()?.zoom.originalOpacity === own.originalOpacity) store.set(undefined);
}

export const usePinchZoom = () => ({ show, hide });

/** Draws a pinched view above the whole app, so that it can grow out of whatever holds it. */
export function PinchZoomOverlayProvider({ children }: { children: ReactNode }) {
  const held = useHostedState(store);
  return (
    <>
      {children}
      {held && <ZoomedCopy key={held.key} zoom={held.zoom} />}
    </>
  );
}

function ZoomedCopy({ zoom }: { zoom: ZoomState }) {
  // Taken apart here: `element` cannot be sent to the UI thread.
  const { baseScale, baseTranslateX, baseTranslateY, pinchScale, overlayOpacity } = zoom;
  const { focalX, focalY, panTranslateX, panTranslateY } = zoom;
  const { x, y, width, height } = zoom.position;
  const [isLaidOut, setLaidOut] = useState(false);

  useEffect(() => {
    if (!isLaidOut) return;
    const timer = setTimeout(() => {
      // A very short pinch may have ended since the last draw, and its photo would stay invisible for good.
      if (store.get()?.zoom === zoom) zoom.originalOpacity.set(0);
    }, HANDOVER_MS);
    return () => clearTimeout(timer);
  }, [isLaidOut, zoom]);

  const dimmingStyle = useAnimatedStyle(() => ({ opacity: overlayOpacity.get() }));
  const copyStyle = useAnimatedStyle(() => {
    const growth = pinchScale.get() - 1;
    const scale = baseScale.get() * pinchScale.get();
    return {
      transform: [
        { scale: baseScale.get() },
        { translateX: baseTranslateX.get() },
        { translateY: baseTranslateY.get() },
        { scale: pinchScale.get() },
        // The copy grows about its centre; this keeps the focal point under the fingers.
        { translateX: ((width / 2 - focalX.get()) * growth + panTranslateX.get()) / scale },
        { translateY: ((height / 2 - focalY.get()) * growth + panTranslateY.get()) / scale },
      ],
    };
  });

  return (
    <View style={styles.layer}>
      <Animated.View style={[styles.dimming, dimmingStyle]} />
      <Animated.View
        style={[{ position: "absolute", left: x, top: y, width, height }, copyStyle]}
        onLayout={() => setLaidOut(true)}
      >
        {zoom.element}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, overflow: "hidden", pointerEvents: "none" },
  dimming: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.background.overlay },
});
