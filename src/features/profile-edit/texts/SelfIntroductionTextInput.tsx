/*
 * Binds a multiline-capable text input to one field of whatever react-hook-form form the caller
 * passes in, leaving error display to the caller.
 */
import { type FieldPath, type FieldValues, useController } from "react-hook-form";
import type { TextInputProps } from "react-native";
import type { Binding } from "~/ui/forms/field/binding";
import { VLTextInput } from "~/ui/forms/VLTextInput";

type Props<Values extends FieldValues, Name extends FieldPath<Values>> = Binding<Values, Name> &
  Pick<TextInputProps, "multiline" | "maxLength" | "placeholder" | "style"> & { h?: number };

/** A bare field: its screen draws the lines around it and tells what is wrong with the text. */
export function SelfIntroductionTextInput<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  defaultValue,
  h,
  style,
  ...options
}: Props<Values, Name>) {
  // Registers the rules with the form, so its validity covers this field.
  const { field } = useController({ control, name, rules, defaultValue });
  // The caller's style comes last and therefore wins over the height and bottom margin set here.
  return (
    <VLTextInput
      {...options}
      aria-label="自己紹介"
      value={field.value}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
      style={[{ height: h, marginBottom: 24 }, style]}
    />
  );
}
