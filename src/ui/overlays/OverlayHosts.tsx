/*
 * Puts the screens inside the hosts for pinch zoom, dialogs, modals and bottom sheets, with the
 * loading overlay mounted beside them. The whole tree sits in one full-size gesture root.
 */
import type { ReactNode } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { ReducedMotionConfig, ReduceMotion } from "react-native-reanimated";
import { GlobalLoadingOverLay } from "../waiting/LoadingOverLay";
import { BottomSheetProvider } from "./sheet/bottomSheetHost";
import { DialogProvider } from "./dialog/dialogHost";
import { ModalProvider } from "./modal/modalHost";
import { PinchZoomOverlayProvider } from "./pinchZoomHost";

/** Everything that can be raised over a screen. Mount it once, around all screens. */
export function OverlayHosts({ children }: { children: ReactNode }) {
  // `ReduceMotion.Never` makes Reanimated play its animations in full even where the device asks
  // for reduced motion.
  return (
    <GestureHandlerRootView style={{ width: "100%", height: "100%" }}>
      <ReducedMotionConfig mode={ReduceMotion.Never} />
      <GlobalLoadingOverLay />
      <PinchZoomOverlayProvider>
        <DialogProvider>
          <ModalProvider>
            <BottomSheetProvider>{children}</BottomSheetProvider>
          </ModalProvider>
        </DialogProvider>
      </PinchZoomOverlayProvider>
    </GestureHandlerRootView>
  );
}
