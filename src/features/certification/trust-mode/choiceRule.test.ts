/*
 * Checks presses below, at and above the limit of three, including a list with a duplicate.
 */
import { showAlert } from "~/ui/overlays/alerts";
import { pressJobCategoryTag } from "./choiceRule";

jest.mock("~/ui/overlays/alerts");

test.each([
  { before: [5, 1], pressed: 3, after: [5, 1, 3] },
  { before: [1, 2, 1], pressed: 1, after: [2] },
  { before: [1, 2, 3], pressed: 4, after: null },
  { before: [1, 2, 3, 4], pressed: 4, after: [1, 2, 3] },
])("$pressed pressed in $before gives $after", ({ before, pressed, after }) => {
  // The rows share one mock, so calls from an earlier row would be counted.
  jest.mocked(showAlert).mockClear();
  expect(pressJobCategoryTag(before, pressed)).toEqual(after);
  expect(showAlert).toHaveBeenCalledTimes(after ? 0 : 1);
});
