/*
 * Checks how ranks compare, what counts as a rise to the top ranks, and how text is read as a
 * rank.
 */
import { compareVelmoriaRankEnum, getVelmoriaRankNumber, isRankUpToTopVelmoria } from "./rank";

// Star4 to Star5 is no rise, since the member was at the top already.
test.each([
  ["Star3", "Star4", true],
  ["Star1", "Star5", true],
  ["Star2", "Star3", false],
  ["Star4", "Star5", false],
  ["Ashikiri", "Star4", false],
  ["None", "Star5", false],
] as const)("%s to %s is a rise to the top ranks: %s", (before, after, isRise) => {
  expect(isRankUpToTopVelmoria(before, after)).toBe(isRise);
});

test("ranks compare by their stars, of which two ranks have none", () => {
  expect(compareVelmoriaRankEnum("None", "Ashikiri")).toBe(0);
  expect(compareVelmoriaRankEnum("Star5", "Star1")).toBe(4);
  expect(compareVelmoriaRankEnum("Ashikiri", "Star1")).toBeLessThan(0);
});

// "constructor" is reachable on a plain object through its prototype, so this row fails if the
// own-property check becomes a plain lookup.
test.each(["Star6", "", "constructor"])("'%s' is no rank", (text) => {
  expect(getVelmoriaRankNumber(text)).toBeUndefined();
});
