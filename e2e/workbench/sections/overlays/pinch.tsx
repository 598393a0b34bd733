/*
 * Shows a photo that grows under two fingers by handing the pinch to the zoom overlay. The start
 * of the gesture passes the photo, its place and a set of shared values to `show`; updates then
 * write only the scale, and the end resets the values and calls `hide`.
 */
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { usePinchZoom } from "~/ui/overlays/pinchZoomHost";
import { Image } from "~/ui/pictures/Image";
import { Caption } from "../../Bench";

/**
 * Used for the photo, for the view around it and for the position given to the overlay, so that
 * the enlarged copy begins exactly over the original.
 */
const size = { width: 160, height: 160 };
const photo = <Image source="/workbench/pictures/square" {...size} accessibilityLabel="拡大できる写真" hideLoading />;

/** The least that a caller of the overlay does: no first stage, no pan and no way back but at once. */
export function PinchablePhoto() {
  const { show, hide } = usePinchZoom();
  // Nothing here writes to these two. They fill the places where the overlay takes a shared value
  // but this caller has no movement to offer.
  const [one, zero] = [useSharedValue(1), useSharedValue(0)];
  const [focalX, focalY] = [useSharedValue(0), useSharedValue(0)];
  const [pinchScale, originalOpacity] = [useSharedValue(1), useSharedValue(1)];
  // The overlay receives the same `originalOpacity`, so a change made to it there shows on the
  // photo here.
  const originalStyle = useAnimatedStyle(() => ({ opacity: originalOpacity.get() }));

  // `runOnJS(true)` keeps the callbacks on the JavaScript thread, where `document` and `show` can
  // be reached.
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onStart((event) => {
      // Measured at each start, since scrolling moves the photo between two pinches.
      const { x, y } = document.getElementById("pinchable")!.getBoundingClientRect();
      // In the browser the gesture counts from the page's corner, not from the view's.
      focalX.set(event.focalX - x);
      // With the view's top at 100 and the fingers' centre at 130, the focal point becomes 30.
      focalY.set(event.focalY - y);
      show({
        element: photo,
        position: { x, y, ...size },
        ...{ baseScale: one, baseTranslateX: zero, baseTranslateY: zero, panTranslateX: zero, panTranslateY: zero },
        ...{ pinchScale, focalX, focalY, overlayOpacity: one, originalOpacity },
      });
    })
    .onUpdate(({ scale }) => pinchScale.set(scale))
    .onEnd(() => {
      // The scale goes back to 1 at once, without animation, so the next pinch starts from the
      // natural size.
      pinchScale.set(1);
      originalOpacity.set(1);
      hide();
    });

  return (
    <>
      <GestureDetector gesture={pinch}>
        <Animated.View id="pinchable" role="figure" aria-label="ピンチ" style={[size, originalStyle]}>
          {photo}
        </Animated.View>
      </GestureDetector>
      <Caption>二本の指で広げる</Caption>
    </>
  );
}
