import { ActionSheetProvider, type ActionSheetProviderRef } from "@expo/react-native-action-sheet";
import { createRef } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { theme } from "../theme/colors";

type SheetAction = { label: string; isDestructive?: boolean; onPress(): void };

const host = createRef<ActionSheetProviderRef>();

/**
 * Stands beside the screens, not around them. At every opening and closing the package changes whether the view around
 * its children is flattened, and Android would take all screens out of the window and put them back.
 */
export function ActionSheetHost() {
  return (
    <View style={{ position: "absolute" }}>
      <ActionSheetProvider ref={host} useNativeDriver={false}>
        <View />
      </ActionSheetProvider>
    </View>
  );
}

/** Gives the function that offers `actions`, with "キャンセル" under them. The chosen one runs once the sheet has gone. */
export function useOpenActionSheet() {
  const { bottom } = useSafeAreaInsets();

  return function openActionSheet(actions: readonly SheetAction[], { title }: { title?: string } = {}) {
    const signIn = currentSignIn();
    host.current?.showActionSheetWithOptions(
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
