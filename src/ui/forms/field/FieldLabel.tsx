/*
 * Draws a control's title and, when the field is required, a mark right after it in the same
 * centred row. A long title shrinks and wraps.
 */
import type { TextStyle } from "react-native";
import { Layout } from "../../layout/Layout";
import { Text, type TextProps } from "../../layout/Text";
import { RequiredLabel } from "../RequiredLabel";

export type LabelStyle = Pick<TextStyle, "fontSize" | "fontWeight" | "color" | "lineHeight">;

type Props = LabelStyle & Pick<TextProps, "style"> & { label?: string; required?: boolean };

/** The title above a control; nothing without a `label`. */
export function FieldLabel({ label, required, fontSize, style, ...look }: Props) {
  // An empty string returns here too, so a required field without a title shows no mark either.
  if (!label) return null;
  return (
    <Layout flexDirection="row" alignItems="center">
      <Text {...look} fontSize={fontSize || 14} style={[{ flexShrink: 1 }, style]}>
        {label}
      </Text>
      {required && <RequiredLabel />}
    </Layout>
  );
}
