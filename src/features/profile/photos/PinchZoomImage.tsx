import type { ReactNode } from "react";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { usePinchZoomGesture } from "./usePinchZoomGesture";

// Without it the browser scrolls nothing from a photo. The package's type lacks the pair, which is valid CSS.
const scrollBothWays = "pan-x pan-y" as "pan-x";

/** Two fingers lift the content out of its page, to look at it closely. One finger scrolls as usual. */
export function PinchZoomImage({ children, enabled = false }: { children: ReactNode; enabled?: boolean }) {
  return enabled ? <ZoomFrame>{children}</ZoomFrame> : children;
}

function ZoomFrame({ children }: { children: ReactNode }) {
  const { frameRef, frameStyle, pinch } = usePinchZoomGesture(children);
  return (
    <GestureDetector gesture={pinch} touchAction={scrollBothWays}>
      <Animated.View ref={frameRef} collapsable={false} style={[{ width: "100%", flex: 1 }, frameStyle]}>
        {children}
      </Animated.View>
    </GestureDetector>
  );
}
