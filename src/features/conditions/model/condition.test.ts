/*
 * Pins down how a partly empty stored condition is filled with defaults, compared with another,
 * and judged as narrowing or not.
 */
import {
  conditionDefault,
  isConditionNarrowing,
  isSameCondition,
  type StoredCondition,
  withDefaults,
} from "./condition";

// A null field counts as its default, and the payment preference and the approached-users switch
// leave the button dark even when changed.
test.each<[StoredCondition, boolean]>([
  [null, false],
  [conditionDefault, false],
  [{ ageFrom: null, mbtis: null, isHighDatingIntent: null }, false],
  [{ firstDatePaymentPreferences: ["Split"], shouldShowApproachedUsers: false }, false],
  [{ ageFrom: 20 }, true],
  [{ incomeTo: 1000 }, true],
  [{ mbtis: ["INTJ"] }, true],
  [{ hasSubProfileImages: true }, true],
])("the filter button for %j is lit: %s", (stored, isLit) => {
  expect(isConditionNarrowing(stored)).toBe(isLit);
});

// False survives because only null and undefined fall back to a default; the foreign __typename is
// dropped.
test("a stored record keeps a switch that is off, and loses what the server would refuse to take back", () => {
  const stored = { __typename: "ProfileCondition", shouldShowApproachedUsers: false, ageTo: null };
  expect(withDefaults(stored)).toEqual({ ...conditionDefault, shouldShowApproachedUsers: false });
});

// Lists are equal in any order, but not when an entry is lacking.
test.each<[StoredCondition, StoredCondition, boolean]>([
  [null, { ageFrom: null, mbtis: [], shouldShowApproachedUsers: true }, true],
  [{ mbtis: ["INTJ", "ENFP"] }, { mbtis: ["ENFP", "INTJ"] }, true],
  [{ mbtis: ["INTJ", "ENFP"] }, { mbtis: ["ENFP"] }, false],
  [{ shouldShowApproachedUsers: false }, null, false],
])("%j and %j are the same condition: %s", (one, other, isSame) => {
  expect(isSameCondition(one, other)).toBe(isSame);
});
