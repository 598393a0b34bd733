import { useActionSheet } from "@expo/react-native-action-sheet";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { theme } from "../theme/colors";

export type SheetAction = { label: string; isDestructive?: boolean; onPress(): void };

/** Gives the function that offers `actions`, with "キャンセル" under them. The chosen one runs once the sheet has gone. */
export function useOpenActionSheet() {
  const { showActionSheetWithOptions } = useActionSheet();
  const { bottom } = useSafeAreaInsets();

  return function openActionSheet(actions: readonly SheetAction[], { title }: { title?: string } = {}) {
    const signIn = currentSignIn();
    showActionSheetWithOptions(
      {
        title,
        options: [...actions.map(({ label }) => label), "キャンセル"],
        cancelButtonIndex: actions.length,
        destructiveButtonIndex: actions.flatMap(({ isDestructive }, index) => (isDestructive ? [index] : [])),
        // In a window of its own, neither the back button nor a gesture reaches the screen underneath.
        useModal: true,
        tintColor: theme.colors.text.primary,
        destructiveColor: theme.colors.text.error,
        containerStyle: { paddingBottom: bottom },
      },
      (index) => {
        // The sheet cannot be taken down, so it may outlast the member for whom it was opened.
        if (index !== undefined && currentSignIn() === signIn) actions[index]?.onPress();
      },
    );
  };
}
