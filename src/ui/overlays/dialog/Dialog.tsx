/*
 * Draws a dialog as a card in a `Modal`: the texts in a scroll area, the buttons under it. It
 * keeps no state of its own. The owner switches `visible` and hears through `onHide` when the
 * window has gone; a press only calls the button's `onPress`, which has to see to the closing.
 */
import { ScrollView, StyleSheet } from "react-native";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text, type TextProps } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { Modal, type ModalProps } from "../modal/Modal";

/**
 * `color` and `style` go to the label's text, not to the area that is pressed.
 */
type DialogButton = { label: string; color?: string; style?: TextProps["style"]; onPress(): void };
export type DialogContent = { title: string; description?: string; buttons: DialogButton[] };

/**
 * `Modal` keys its `ArrivalCover` by `contentKey`, so new content in a window that stays up gets a
 * fresh cover.
 */
type Props = DialogContent & Pick<ModalProps, "contentKey"> & { visible: boolean; onHide?(): void };

/**
 * `onHide` can come later than this, as `Modal` holds it back until `DOUBLE_TAP_MS` have passed
 * since the hide began.
 */
const FADE_MS = 200;

/** Neither a tap outside nor the back button closes it. */
export function Dialog({ visible, title, description, buttons, contentKey, onHide }: Props) {
  const isStacked = buttons.length > 2;
  return (
    <Modal
      isVisible={visible}
      contentKey={contentKey}
      animationInTiming={FADE_MS}
      animationOutTiming={FADE_MS}
      backdropOpacity={0.5}
      onModalHide={onHide}
      style={styles.window}
    >
      <Layout role="alertdialog" aria-label={title} style={styles.card}>
        <ScrollView contentContainerStyle={styles.texts}>
          <Text bold align="center" lineHeight={23} style={brokenByPhrase}>
            {title}
          </Text>
          {!!description && (
            <Text align="center" fontSize={13} lineHeight={19} style={brokenByPhrase}>
              {description}
            </Text>
          )}
        </ScrollView>
        <Layout flexDirection={isStacked ? "column" : "row"}>
          {buttons.map(({ label, color = theme.colors.lightblue, style, onPress }, position) => (
            <Touchable
              key={position}
              onPress={() => onPress()}
              style={[styles.button, !isStacked && { flex: 1, borderLeftWidth: position && StyleSheet.hairlineWidth }]}
            >
              <Text align="center" color={color} style={style}>
                {label}
              </Text>
            </Touchable>
          ))}
        </Layout>
      </Layout>
    </Modal>
  );
}

/**
 * The card can shrink to what the window's padding leaves, so a long text scrolls while the
 * buttons stay in view.
 */
const styles = StyleSheet.create({
  window: { alignItems: "center", paddingHorizontal: 24, paddingVertical: 64 },
  card: { width: "100%", maxWidth: 300, flexShrink: 1, borderRadius: 14, backgroundColor: "#F2F2F2" },
  texts: { paddingHorizontal: 16, paddingVertical: 20, gap: 8 },
  button: {
    minHeight: 48,
    padding: 8,
    justifyContent: "center",
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.disabled,
  },
});
