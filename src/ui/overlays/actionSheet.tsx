/*
 * Shows a list of choices at the bottom of the screen by way of the modal host. Each row closes
 * the modal and hands its own action over as `onClosed`, so an action may itself open the next
 * modal.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { Touchable } from "../press/Touchable";
import { theme } from "../theme/colors";
import { closeModal, openModal } from "./modal/modalHost";

/**
 * The label is also the row's React key, so labels must differ from each other and from "キャンセル".
 */
type SheetAction = { label: string; isDestructive?: boolean; onPress(): void };

/** Offers `actions`, with "キャンセル" under them. The chosen one runs once the sheet has gone. */
export function openActionSheet(actions: readonly SheetAction[]) {
  openModal({
    modalStyle: { justifyContent: "flex-end" },
    modalProps: { animationType: "slideUp", backdropOpacity: 0.3, onBackdropPress: () => closeModal() },
    renderContent: () => <ActionSheet actions={actions} />,
  });
}

/**
 * With its empty `onPress` this row closes the sheet and does nothing more.
 */
const cancel: SheetAction = { label: "キャンセル", onPress() {} };

function ActionSheet({ actions }: { actions: readonly SheetAction[] }) {
  return (
    <Layout pb={useSafeAreaInsets().bottom} backgroundColor={theme.colors.white}>
      {[...actions, cancel].map(({ label, isDestructive, onPress }) => (
        <Touchable
          key={label}
          onPress={() => closeModal({ onClosed: onPress })}
          style={{ minHeight: 56, paddingHorizontal: 16, justifyContent: "center" }}
        >
          <Text color={isDestructive ? theme.colors.text.error : undefined}>{label}</Text>
        </Touchable>
      ))}
    </Layout>
  );
}
