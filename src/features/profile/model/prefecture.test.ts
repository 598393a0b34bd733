/*
 * Checks that a prefecture's short label loses one final suffix and that null gives an empty
 * string.
 */
import { getPrefectureLabelWithoutSuffix } from "./prefecture";

test.each([
  ["Kyoto", "京都"],
  ["Tokyo", "東京"],
  ["Hokkaido", "北海道"],
  ["Other", "海外"],
  [null, ""],
] as const)("%s is '%s' on a card", (prefecture, label) => {
  expect(getPrefectureLabelWithoutSuffix(prefecture)).toBe(label);
});
