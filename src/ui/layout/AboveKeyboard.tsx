import { HeaderHeightContext } from "@react-navigation/elements";
import { type ReactNode, useContext } from "react";
import { KeyboardAvoidingView } from "react-native-keyboard-controller";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isIos } from "~/core/settings/phone";
import { KEYBOARD_VERTICAL_OFFSET } from "../theme/sizes";

// The app draws edge to edge, so on Android too the window keeps its size when the keyboard comes.
export function AboveKeyboard({ children }: { children: ReactNode }) {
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
