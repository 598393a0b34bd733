import { ActionSheetProvider } from "@expo/react-native-action-sheet";
import type { ReactNode } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { ReducedMotionConfig, ReduceMotion } from "react-native-reanimated";
import { GlobalLoadingOverLay } from "../waiting/LoadingOverLay";
import { ModalProvider } from "./modalHost";

/** Everything that can be raised over a screen. Mount it once, around all screens. */
export function OverlayHosts({ children }: { children: ReactNode }) {
  return (
    <GestureHandlerRootView style={{ width: "100%", height: "100%" }}>
      <ReducedMotionConfig mode={ReduceMotion.Never} />
      <GlobalLoadingOverLay />
      <ActionSheetProvider>
        <ModalProvider>{children}</ModalProvider>
      </ActionSheetProvider>
    </GestureHandlerRootView>
  );
}
