/*
 * Tests how the selector's rows are built and what a turn of it comes to mean. Each case of the
 * table goes through `shownPosition` and `chosenValue` with the same choice, so the row on the
 * screen and the value taken from it are checked together.
 */
import { chosenValue, type PickerValue, selectorRows, shownPosition } from "./pickerChoice";

const rowsOf = (...values: PickerValue[]) => values.map((value) => ({ label: String(value), value }));

test('without "None" the placeholder heads the rows', () => {
  const items = rowsOf("A", "None", "B");
  expect(selectorRows(items, { placeholder: "選択" })).toEqual(items);
  expect(selectorRows(items, { placeholder: "選択", excludeNone: true })).toEqual([
    { label: "選択", value: null },
    ...rowsOf("A", "B"),
  ]);
});

// `turnedTo` decides what an empty row means. Turned to null at row 0, the default "A" is chosen;
// with no turn, a field holding "" also shows row 0 but keeps its "".
test.each([
  { when: "nothing was turned", rows: rowsOf(160, 170), value: 170, defaultValue: 160, shown: 1, chosen: 170 },
  { when: "the first row was turned to", rows: rowsOf(160, 170), value: 170, turnedTo: 0, shown: 0, chosen: 160 },
  { when: "the field is empty", rows: rowsOf("A", "B"), value: undefined, shown: 0, chosen: "A" },
  { when: "the row is negative", rows: rowsOf(-1, 170), value: 170, turnedTo: 0, shown: 0, chosen: -1 },
  { when: "the row is 0", rows: rowsOf(0, 170), value: 170, turnedTo: 0, shown: 0, chosen: undefined },
  {
    when: "the row is empty",
    rows: rowsOf(null, "A", "B"),
    value: "B",
    defaultValue: "A",
    turnedTo: 0,
    shown: 0,
    chosen: "A",
  },
  { when: "the form cleared the field", rows: rowsOf(null, "A"), value: "", defaultValue: "A", shown: 0, chosen: "" },
  { when: "the options have not come yet", rows: [], value: "A", shown: 0, chosen: "A" },
])("when $when, row $shown is shown and 完了 means $chosen", ({ shown, chosen, ...choice }) => {
  expect(shownPosition(choice)).toBe(shown);
  expect(chosenValue<PickerValue>(choice)).toBe(chosen);
});
