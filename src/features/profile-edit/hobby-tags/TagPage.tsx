import type { ReactNode } from "react";
import { KeyboardAwareScrollView } from "react-native-keyboard-controller";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

/** The frame of the screens with chips, which take a tap also while the keyboard is open. */
export function TagPage({ gap, children }: { gap: number; children: ReactNode }) {
  return (
    <KeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingTop: 16, paddingHorizontal: SCREEN_PADDING_PX, paddingBottom: 160, gap }}
    >
      {children}
    </KeyboardAwareScrollView>
  );
}
