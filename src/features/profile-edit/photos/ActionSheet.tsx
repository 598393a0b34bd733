/*
 * Draws a sheet of actions at the bottom of the window, with the cancel button in a group of its
 * own. `ActionSheetModal` supplies the window and `ActionSheet` its content; they are separate so
 * that a caller can put something else above the actions. Neither closes anything: each tap only
 * calls back, and the owner changes `isVisible`.
 */
import { Fragment } from "react";
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Modal, type ModalProps } from "~/ui/overlays/modal/Modal";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";

/**
 * The label serves as the React key too, so it must be unique within a sheet.
 */
type ActionItem = { label: string; onPress(): void };

export function ActionSheet({ actionItems, onCancel }: { actionItems: ActionItem[]; onCancel(): void }) {
  return (
    <Layout gap={8}>
      <Layout style={styles.group}>
        {actionItems.map((item, position) => (
          <Fragment key={item.label}>
            {position > 0 && <Divider />}
            <Action {...item} />
          </Fragment>
        ))}
      </Layout>
      <Layout style={styles.group}>
        <Action bold label="キャンセル" onPress={onCancel} />
      </Layout>
    </Layout>
  );
}

/**
 * The wrapper around `onPress` keeps the press event from reaching the callback as an argument.
 */
function Action({ label, bold, onPress }: ActionItem & { bold?: boolean }) {
  return (
    <Touchable onPress={() => onPress()} style={styles.action}>
      <Text bold={bold} fontSize={20} allowFontScaling={false} color={theme.colors.lightblue}>
        {label}
      </Text>
    </Touchable>
  );
}

type SheetProps = Pick<ModalProps, "isVisible" | "onModalHide" | "children"> & { onClose(): void };

/** The window in which an `ActionSheet` slides up. The backdrop and the back button ask to close it. */
export function ActionSheetModal({ onClose, ...modal }: SheetProps) {
  // A bottom inset of 34 is used as it is, while one of 0 becomes 20, so the sheet never touches
  // the screen's edge. The top gets 8 on top of its inset.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Modal
      {...modal}
      animationType="slideUp"
      backdropOpacity={0.3}
      onBackdropPress={onClose}
      style={[styles.window, { paddingTop: top + 8, paddingBottom: bottom || 20 }]}
    />
  );
}

const styles = StyleSheet.create({
  window: { justifyContent: "flex-end", paddingHorizontal: 8, gap: 8 },
  group: { borderRadius: 14, backgroundColor: theme.colors.background.base },
  action: { height: 56, alignItems: "center", justifyContent: "center" },
});
