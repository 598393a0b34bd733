/*
 * Checks that a range's text and its slider positions agree on which ends are open.
 */
import { type Pair, positionsOf, type RangeName, rangeText } from "./ranges";

test.each<[RangeName, Pair, string | undefined]>([
  ["age", [0, 1000], undefined],
  ["age", [25, 1000], "25歳〜"],
  ["age", [0, 30], "〜30歳"],
  ["age", [0, 18], "18歳"],
  ["age", [18, 1000], "18歳〜"],
  ["age", [17, 66], undefined],
  ["height", [129, 220], "〜220cm"],
  ["height", [130, 1000], "130cm〜"],
  ["income", [0, 999999], undefined],
  ["income", [0, 1000], "〜1000万"],
  ["income", [500, 10000], "500万〜1億"],
  ["income", [800, 5000], "〜5000万"],
])("%s %j reads %s", (range, ends, text) => {
  expect(rangeText(range, ends)).toBe(text);
});

// Positions are indexes into the stops. For income, 1000 is the fifth stop, index 4, while 800 is
// no stop and so goes to the open end, index 12.
test.each<[RangeName, Pair, Pair]>([
  ["age", [18, 65], [1, 48]],
  ["age", [70, 70], [0, 49]],
  ["age", [1000, 0], [0, 49]], // each end holds the other's open value
  ["income", [1000, 800], [4, 12]],
])("the thumbs of %s %j stand at %j, as its text says", (range, ends, positions) => {
  expect(positionsOf(range, ends)).toEqual(positions);
});
