/*
 * Checks that one to four lengths reach the right sides, with missing ones copied and extra spaces
 * ignored.
 */
import { toPadding } from "./length";

test.each([
  ["8px", [8, 8, 8, 8]],
  ["0 20px", [0, 20, 0, 20]],
  [" 1px  2.5px 3px", [1, 2.5, 3, 2.5]],
  ["1px 10% 3px 4px", [1, "10%", 3, 4]],
])("the padding '%s' reaches Android as %j", (text, [paddingTop, paddingRight, paddingBottom, paddingLeft]) => {
  expect(toPadding(text)).toEqual({ paddingTop, paddingRight, paddingBottom, paddingLeft });
});
