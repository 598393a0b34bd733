/*
 * Takes a code of fixed length through one unseen text field and draws its digits in separate
 * cells. Each edit is filtered and cut, kept as typed in local state, and written to the form as
 * plain digits. The cells are drawn from the form's value, so a value set from outside shows as
 * well.
 */
import { Fragment, useState } from "react";
import { type FieldErrors, type FieldPath, type FieldValues, useController } from "react-hook-form";
import { Keyboard } from "react-native";
import { CodeField, Cursor } from "react-native-confirmation-code-field";
import { Layout } from "../layout/Layout";
import { Text } from "../layout/Text";
import { theme } from "../theme/colors";
import { viewportWidth } from "../theme/sizes";
import { type Binding, errorMessageOf } from "./field/binding";
import { FieldError } from "./field/FieldError";
import { unseenFieldStyle } from "./field/fieldStyles";
import { useFieldFocus } from "./field/useFieldFocus";

type Props<Values extends FieldValues, Name extends FieldPath<Values>> = Binding<Values, Name> & {
  length: number;
  accessibilityLabel: string;
  errors?: FieldErrors<Values>;
  showErrorMessages?: boolean;
  h?: number;
  autoFocus?: boolean;
  /** Entry i stands before cell i, and entry `length` after the last cell. */
  separators?: Readonly<Record<number, string | undefined>>;
};

/**
 * Turns "１２" into "12", one character for one, so the length and the place of each digit stay the
 * same.
 */
const toPlainDigits = (digits: string) => digits.normalize("NFKC");

/** Digits, one to a cell. The field holds plain digits alone, whatever was typed or pasted. */
export function SplitTextInput<Values extends FieldValues, Name extends FieldPath<Values>>(props: Props<Values, Name>) {
  const { control, name, rules, defaultValue, length, errors, h = 52, autoFocus, separators } = props;
  const { field } = useController({ control, name, rules, defaultValue });
  const input = useFieldFocus(field.ref, autoFocus);
  const digits: string = field.value ?? "";

  // Full-width digits stay so in the unseen field: rewriting a text that is being composed makes keyboards repeat it.
  const [typed, setTyped] = useState("");

  function edit(text: string) {
    // Filtering has to come before cutting. With a length of 6, "Code: 12-34 56" gives "123456";
    // cut first, it would be "Code: " and leave no digit.
    const kept = text.replace(/[^0-9０-９]/g, "").slice(0, length);
    setTyped(kept);
    field.onChange(toPlainDigits(kept));
  }

  // The typed text goes back into the field only while it stands for the same digits as the form.
  // After a reset to "", a typed "１２" no longer matches, and the form's value takes over. A cell's
  // width is its share of the viewport less 20: 360 across 6 cells gives 40, and more cells leave
  // less.
  return (
    <Layout>
      <CodeField
        ref={input}
        aria-label={props.accessibilityLabel}
        cellCount={length}
        // A limit would cut a pasted message before its digits are picked out.
        maxLength={undefined}
        value={toPlainDigits(typed) === digits ? typed : digits}
        onChangeText={edit}
        onBlur={field.onBlur}
        autoFocus={autoFocus}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        returnKeyType="done"
        onSubmitEditing={() => Keyboard.dismiss()}
        rootStyle={{ alignItems: "center" }}
        textInputStyle={unseenFieldStyle}
        renderCell={({ index, isFocused }) => (
          <Fragment key={index}>
            {index === 0 && <Separator text={separators?.[0]} />}
            <Cell digit={digits[index]} isFocused={isFocused} w={viewportWidth / length - 20} h={h} />
            <Separator text={separators?.[index + 1]} />
          </Fragment>
        )}
      />
      {props.showErrorMessages && <FieldError message={errorMessageOf(errors, name)} />}
    </Layout>
  );
}

function Cell({ digit, isFocused, w, h }: { digit?: string; isFocused: boolean; w: number; h: number }) {
  const { border } = theme.colors;
  // Hidden from screen readers, since the one real field carries the label and the value. The
  // cursor stands only in a focused cell that has no digit yet.
  return (
    <Layout
      aria-hidden
      w={w}
      h={h}
      justifyContent="center"
      borderBottomWidth={1}
      borderColor={digit ? border.active : border.primary}
    >
      <Text fontSize={24} align="center">
        {digit ?? (isFocused && <Cursor />)}
      </Text>
    </Layout>
  );
}

function Separator({ text }: { text?: string }) {
  return text ? <Text aria-hidden>{text}</Text> : null;
}
