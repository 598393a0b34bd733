/*
 * Shows a price struck through; its label says in words that this is the regular price, which the
 * line conveys by sight.
 */
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";

/** The price that a discount is measured against. */
export function StruckPrice({ text, fontSize = 12 }: { text: string; fontSize?: number }) {
  return (
    <Text
      aria-label={`通常価格 ${text}`}
      fontSize={fontSize}
      color={theme.colors.text.secondary}
      numberOfLines={1}
      style={{ textDecorationLine: "line-through" }}
    >
      {text}
    </Text>
  );
}
