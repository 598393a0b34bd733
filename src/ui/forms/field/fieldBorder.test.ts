/*
 * Pins the order in which the states of a field win: an error, then focus together with a value,
 * then the caller's colour, then the two greys.
 */
import { getBorderColor } from "./fieldBorder";

test.each([
  [{}, "#E5E5E4"],
  [{ isFocus: true, hasInnerLabel: true }, "#AAA9A1"],
  [{ hasValue: true }, "#AAA9A1"],
  [{ hasValue: true, hasInnerLabel: true }, "#E5E5E4"],
  [{ borderColor: "gold" }, "gold"],
  [{ isFocus: true, borderColor: "gold" }, "gold"],
  [{ isFocus: true, hasValue: true, borderColor: "gold" }, "#3E3A39"],
  [{ isFocus: true, hasValue: true, hasErrorMessage: true, borderColor: "gold" }, "#DB4E3B"],
])("the line of a field with %j is %s", (state, colour) => {
  expect(getBorderColor(state)).toBe(colour);
});
