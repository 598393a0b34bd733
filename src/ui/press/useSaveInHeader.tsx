import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { Keyboard } from "react-native";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { SaveButton } from "~/ui/press/SaveButton";
import { useOneAtATime } from "~/ui/press/useOneAtATime";

type Save = {
  isValid?: boolean;
  /** One attempt from the press to its end, questions included. No other begins meanwhile. */
  onSave(): Promise<void>;
};

/** Keeps "保存" at the right of the screen's header, always with the `onSave` of the latest draw. */
export function useSaveInHeader({ isValid = true, onSave }: Save) {
  const navigation = useNavigation<RootNavigationProp>();
  const { run, busy } = useOneAtATime(() => {
    // The overlay does not cover the keyboard, and what is typed from now on would be lost.
    Keyboard.dismiss();
    return onSave();
  });

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <SaveButton label="保存" disabled={!isValid || busy} onPress={() => run()} />,
    });
  }, [navigation, isValid, busy, run]);
}
