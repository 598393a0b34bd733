/*
 * Shows a text's length against its limit; null or undefined counts as 0.
 */
import { Text } from "../layout/Text";
import { theme } from "../theme/colors";

export function TextLengthCounter({ text, max }: { text?: string | null; max: number }) {
  return <Text fontSize={14} color={theme.colors.text.secondary}>{`${text?.length ?? 0} / ${max}文字`}</Text>;
}
