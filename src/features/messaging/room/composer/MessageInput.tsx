/*
 * Draws the bar under a conversation, with its picture buttons, the growing text field and the
 * send button. The text never passes through the bar: the field reads and writes the draft held
 * for matchId, and onSend carries no text, so whoever handles it has to fetch the draft. The
 * loading, disabled and isLocked flags each hold back a different part of the bar.
 */
import type { Ref } from "react";
import { StyleSheet, type TextInput } from "react-native";
import { VLTextInput } from "~/ui/forms/VLTextInput";
import { CameraIcon, ImageIcon, SendIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { LONGEST_MESSAGE } from "../../model/messages";
import { updateDraftMessage, useDraftMessage } from "../../sending/drafts";

const { colors } = theme;

type Props = {
  /**
   * Handed on to the text field itself, so that a caller can focus it.
   */
  ref?: Ref<TextInput>;
  /**
   * Chooses the draft that the field shows and changes.
   */
  matchId: number;
  /** A send is under way. */
  loading?: boolean;
  /** The partner can no longer be reached. */
  disabled?: boolean;
  /** It looks as usual, but the field cannot be reached. */
  isLocked?: boolean;
  /**
   * Called for an empty draft too; the bar does not look at the text, so the handler has to.
   */
  onSend(): void;
  /**
   * Gets true from the library button and false from the camera button.
   */
  onPressImageAction(fromLibrary: boolean): void;
};

export function MessageInput({ ref, matchId, loading, disabled, isLocked, onSend, onPressImageAction }: Props) {
  // Follows disabled alone, so a locked bar keeps the usual colour of its picture buttons.
  const imageColor = disabled ? colors.icon.secondary : colors.icon.active;
  // While loading, only the send button stops, and the member can go on typing. With isLocked only
  // the field stops, and the buttons still call their handlers. With disabled all of them stop.
  return (
    <Layout style={styles.bar}>
      <Touchable
        aria-label="カメラで撮影"
        disabled={disabled}
        onPress={() => onPressImageAction(false)}
        style={styles.button}
      >
        <CameraIcon size={22} color={imageColor} />
      </Touchable>
      <Touchable
        aria-label="画像を選択"
        disabled={disabled}
        onPress={() => onPressImageAction(true)}
        style={styles.button}
      >
        <ImageIcon size={22} color={imageColor} />
      </Touchable>
      <CustomComposer ref={ref} matchId={matchId} editable={!disabled && !isLocked} />
      <Touchable aria-label="送信" disabled={loading || disabled} hitSlop={4} onPress={onSend} style={styles.button}>
        <SendIcon size={24} color={colors.icon.secondary} />
      </Touchable>
    </Layout>
  );
}

/** The only part of the room that a typed letter draws again. It grows with its text. */
function CustomComposer({ ref, matchId, editable }: Pick<Props, "ref" | "matchId"> & { editable: boolean }) {
  // Each change goes to the drafts and comes back through useDraftMessage, so text put there from
  // elsewhere, such as a template, appears in the field as well.
  return (
    <VLTextInput
      ref={ref}
      aria-label="メッセージ"
      multiline
      editable={editable}
      maxLength={LONGEST_MESSAGE}
      placeholder="メッセージを入力"
      value={useDraftMessage(matchId)}
      onChangeText={(text) => updateDraftMessage(matchId, text)}
      style={styles.field}
    />
  );
}

/**
 * The field stops growing at six lines: 6 × 21 of line height, 16 of padding and 2 of border make
 * 144. Its minHeight equals the height of the buttons, which stay level with the last line because
 * the bar aligns to its end.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "flex-end",
    padding: 6,
    backgroundColor: colors.white,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: "#b2b2b2",
  },
  button: { width: 36, height: 40, alignItems: "center", justifyContent: "center" },
  field: {
    flex: 1,
    minHeight: 40,
    maxHeight: 144,
    marginHorizontal: 4,
    paddingHorizontal: 12,
    paddingVertical: 8,
    lineHeight: 21,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: colors.border.secondary,
  },
});
