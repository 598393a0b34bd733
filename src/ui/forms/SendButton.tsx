/*
 * Draws a send button of fixed size, filled while it can be pressed and outlined when disabled.
 */
import { Text } from "../layout/Text";
import { Button } from "../press/Button";
import { theme } from "../theme/colors";

const { colors } = theme;

/** Stands under a text field, across from its `TextLengthCounter`. */
export function SendButton({ disabled, onPress }: { disabled?: boolean; onPress(): void }) {
  // The arrow around `onPress` keeps whatever Button passes, such as an event, from reaching the
  // caller's function, which expects no argument.
  return (
    <Button
      width={52}
      height={32}
      borderRadius={16}
      borderWidth={1}
      borderColor={colors.primary}
      backgroundColor={colors.primary}
      disabledBorderColor={colors.border.secondary}
      disabledBackgroundColor={colors.background.base}
      hitSlop={10}
      disabled={disabled}
      onPress={() => onPress()}
    >
      <Text fontSize={14} fontWeight="600" align="center" color={disabled ? colors.text.disable : colors.white}>
        送信
      </Text>
    </Button>
  );
}
