import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { SaveButton } from "~/ui/press/SaveButton";

/** Keeps "保存" at the right of the screen's header, always with the `onPress` of the latest draw. */
export function useSaveInHeader({ disabled, onPress }: { disabled: boolean; onPress(): void }) {
  const navigation = useNavigation<RootNavigationProp>();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <SaveButton label="保存" disabled={disabled} onPress={() => onPress()} />,
    });
  }, [navigation, disabled, onPress]);
}
