import { useState } from "react";
import { type FieldPath, type FieldValues, useController } from "react-hook-form";
import { Keyboard } from "react-native";
import { tick } from "~/platform/window/haptics";
import { Layout } from "../layout/Layout";
import { theme } from "../theme/colors";
import type { Binding } from "./field/binding";
import { FieldError } from "./field/FieldError";
import { FieldLabel, type LabelStyle } from "./field/FieldLabel";
import type { Option } from "./option";
import { chosenValue, type PickerValue, selectorRows, shownPosition } from "./picker/pickerChoice";
import { PickerRow, type PickerRowLook } from "./picker/PickerRow";
import { PickerSheet } from "./picker/PickerSheet";

/** Lets the keyboard start to leave before the sheet comes. */
const OPEN_DELAY_MS = 100;

type Props<Values extends FieldValues, Name extends FieldPath<Values>, Value> = Binding<Values, Name> &
  PickerRowLook & {
    /** An option whose value is empty or 0 means `defaultValue`. To let "未設定" be chosen, give it -1. */
    items: readonly Option<Value>[];
    excludeNone?: boolean;
    label?: string;
    labelStyle?: LabelStyle;
    required?: boolean;
    placeholder?: string;
    showErrorMessages?: boolean;
    /** Lets a confirmation come first: the sheet opens only when `startEdit` is called. */
    onBeforeStartEdit?(startEdit: () => void): void;
    /** Called after "完了", whether or not the field changed. */
    onComplete?(value: Value | null | undefined): void;
  };

export function Picker<Values extends FieldValues, Name extends FieldPath<Values>, Value extends PickerValue>({
  control,
  name,
  rules,
  defaultValue,
  items,
  excludeNone,
  label,
  labelStyle,
  required,
  placeholder = "選択してください",
  showErrorMessages,
  onBeforeStartEdit,
  onComplete,
  ...look
}: Props<Values, Name, Value>) {
  const { field, fieldState } = useController({ control, name, rules, defaultValue });
  const [isOpen, setOpen] = useState(false);

  // A turn holds only over the value that it started from: after a reset it would bring an old choice back.
  const [turn, setTurn] = useState<{ from: PickerValue; position: number }>();
  if (turn && !Object.is(turn.from, field.value)) setTurn(undefined);

  const rows = selectorRows(items, { excludeNone, placeholder });
  const choice = { rows, value: field.value, turnedTo: turn?.position, defaultValue };

  function startEdit() {
    Keyboard.dismiss();
    setTimeout(() => setOpen(true), OPEN_DELAY_MS);
  }

  function pressRow() {
    tick();
    if (onBeforeStartEdit) onBeforeStartEdit(startEdit);
    else startEdit();
  }

  function closeAndForgetTurn() {
    setOpen(false);
    setTurn(undefined);
  }

  function complete() {
    const chosen = chosenValue<Value | null>(choice);
    if (chosen) field.onChange(chosen);
    closeAndForgetTurn();
    onComplete?.(chosen);
  }

  return (
    <Layout>
      <FieldLabel {...labelStyle} label={label} required={required} lineHeight={labelStyle?.lineHeight || 17} />
      <PickerRow
        {...look}
        label={label}
        placeholder={placeholder}
        value={field.value}
        valueLabel={rows.find(({ value }) => value === field.value)?.label ?? ""}
        onPress={pressRow}
      />
      {showErrorMessages && <FieldError message={fieldState.error?.message} color={theme.colors.red} />}
      <PickerSheet
        isVisible={isOpen}
        title={label ?? look.innerLabel ?? placeholder}
        rows={rows}
        isFirstRowPlaceholder={excludeNone}
        position={shownPosition(choice)}
        onTurn={(position) => setTurn({ from: field.value, position })}
        onBlur={field.onBlur}
        onDone={complete}
        onCancel={closeAndForgetTurn}
        onDismiss={() => setOpen(false)}
      />
    </Layout>
  );
}
