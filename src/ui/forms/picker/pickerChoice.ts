import type { Option } from "../option";

export type PickerValue = string | number | null | undefined;

/** The value that the server's enumerations have for "not set". */
export const NONE = "None";

/** The selector's rows. With `excludeNone` a row without a value stands first, and none has the value "None". */
export function selectorRows<Value extends PickerValue>(
  items: readonly Option<Value>[],
  { excludeNone, placeholder }: { excludeNone?: boolean; placeholder: string },
): readonly Option<Value | null>[] {
  if (!excludeNone) return items;
  return [{ label: placeholder, value: null }, ...items.filter(({ value }) => value !== NONE)];
}

type Choice<Value> = {
  rows: readonly Option<Value>[];
  /** The field's value. */
  value: Value;
  /** The row that the member has turned to, if any. */
  turnedTo?: number;
  defaultValue?: Value;
};

/** A selector always shows a row: the first, when the field's value is none of them. */
export function shownPosition({ rows, value, turnedTo }: Choice<PickerValue>) {
  return (
    turnedTo ??
    Math.max(
      0,
      rows.findIndex((row) => row.value === value),
    )
  );
}

/** What "完了" means: the row that is shown. Turning to a row without a value (or with 0) asks for the default. */
export function chosenValue<Value extends PickerValue>(choice: Choice<Value>) {
  const shown = choice.rows[shownPosition(choice)]?.value;
  return shown || (choice.turnedTo === undefined ? choice.value : choice.defaultValue);
}
