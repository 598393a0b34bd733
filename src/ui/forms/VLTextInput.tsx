import type { Ref } from "react";
import { TextInput, type TextInputProps } from "react-native";
import { theme } from "../theme/colors";
import { bareFieldStyle } from "./field/fieldStyles";

const { text } = theme.colors;

/**
 * The plain text field, bound to no form.
 * Japanese text may be longer than `maxLength` while it is being composed: never cut it in a change handler.
 */
export function VLTextInput({ maxLength, style, ...rest }: TextInputProps & { ref?: Ref<TextInput> }) {
  return (
    <TextInput
      placeholderTextColor={text.placeholder}
      {...rest}
      maxLength={maxLength ?? (rest.multiline ? 1000 : 255)}
      style={[bareFieldStyle(rest), { color: text.primary, fontSize: 16 }, style]}
    />
  );
}
