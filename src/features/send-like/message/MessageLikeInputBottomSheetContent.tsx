/*
 * Lets the member write the message that goes with a like. The form holds the text, starting from
 * `startText`; edits are reported through `onChangeText`, and the button passes the text to
 * `onPressSend` without sending anything itself. The layout follows the keyboard: as it rises, the
 * field is limited to the room left and the block of notes grows to lift everything above it.
 */
import { useForm, useWatch } from "react-hook-form";
import { useKeyboardState } from "react-native-keyboard-controller";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isEmptyStrAfterTrim } from "~/core/text/textChecks";
import { SendButton } from "~/ui/forms/SendButton";
import { TextInput } from "~/ui/forms/TextInput";
import { TextLengthCounter } from "~/ui/forms/TextLengthCounter";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { BulletText } from "~/ui/notices/BulletText";
import { SheetTitle } from "~/ui/overlays/sheet/SheetTitle";
import { theme } from "~/ui/theme/colors";
import { viewportHeight } from "~/ui/theme/sizes";

export const MESSAGE_SHEET_HEIGHT = 0.775 * viewportHeight;

/**
 * Limits the field and feeds the counter, and is tested again before the button is enabled, which
 * also covers a `startText` that is longer.
 */
const MAX_LENGTH = 100;
const SHEET_PADDING = 24;
/** All that has to stay above the keyboard with the field: the sheet's head, the titles and the row of the button. */
const AROUND_FIELD = 180;

/**
 * The texts serve as React keys too, so no two may be the same.
 */
const notes = [
  "メールアドレス、SNSアカウント、電話番号などの個人を特定できる情報は送れません",
  "メッセージは審査後に送信されます。運営で不適切な内容と判断した場合、メッセージは削除され、通常のいいねとして送信されます。この場合、使用したチケットは戻りません",
];

const small = { fontSize: 12, lineHeight: 18, color: theme.colors.text.secondary };

type Props = { startText: string; onChangeText(text: string): void; onPressSend(text: string): void };

export function MessageLikeInputBottomSheetContent({ startText, onChangeText, onPressSend }: Props) {
  const { control } = useForm({ defaultValues: { approachMessage: startText } });
  // Text of nothing but spaces disables the button, yet what is sent is the text as typed, not
  // trimmed.
  const text = useWatch({ control, name: "approachMessage" });
  // A hidden keyboard counts as 0, whatever height is still reported for it.
  const keyboardHeight = useKeyboardState((keyboard) => (keyboard.isVisible ? keyboard.height : 0));
  const insets = useSafeAreaInsets();
  // Space that lies under the content anyway, so it is taken off both the sheet's minimum height
  // and the keyboard's. With a bottom inset of 34 it is 58, and a keyboard of 300 makes the notes
  // at least 242 high.
  const belowContent = SHEET_PADDING + insets.bottom;
  // With a viewport of 800, a top inset of 50 and a keyboard of 300, 270 remain, and the field
  // keeps its range of 104 to 160. With 600, 20 and 320 only 80 remain, so both limits become 80.
  // Below 48 it shrinks no further, so that a line can still be read.
  const roomForField = Math.max(48, viewportHeight - insets.top - AROUND_FIELD - keyboardHeight);

  return (
    <Layout gap={16} style={{ minHeight: MESSAGE_SHEET_HEIGHT - SHEET_PADDING - belowContent }}>
      <Layout gap={8}>
        <SheetTitle fontSize={18}>メッセージを送る</SheetTitle>
        <Text align="center">共通点やお相手の魅力に触れましょう</Text>
      </Layout>
      <TextInput
        control={control}
        name="approachMessage"
        accessibilityLabel="メッセージ"
        placeholder="あいさつ、共通の趣味、質問などを入力"
        multiline
        maxLength={MAX_LENGTH}
        style={{
          minHeight: Math.min(104, roomForField),
          maxHeight: Math.min(160, roomForField),
          textAlignVertical: "top",
        }}
        onChange={onChangeText}
      />
      <Layout flexDirection="row" alignItems="center" justifyContent="space-between">
        <TextLengthCounter text={text} max={MAX_LENGTH} />
        <SendButton
          disabled={isEmptyStrAfterTrim(text) || text.length > MAX_LENGTH}
          onPress={() => onPressSend(text)}
        />
      </Layout>
      {/* No sheet moves for the keyboard. This block grows to its height, and so lifts the field and the button. */}
      <Layout gap={2} style={{ minHeight: Math.max(0, keyboardHeight - belowContent) }}>
        {notes.map((note) => (
          <BulletText key={note} {...small} renderBullet={() => <Text {...small}>・</Text>}>
            {note}
          </BulletText>
        ))}
      </Layout>
    </Layout>
  );
}
