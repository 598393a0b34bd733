/*
 * Runs through the combinations of gender, plan and identification, and checks which blocks are
 * locked and whether searching is allowed.
 */
import { locksOf } from "./locks";

test.each([
  ["man", "none", true, { general: "plan", platinum: "platinum", canSearch: false }],
  ["man", "none", false, { general: "plan", platinum: "platinum", canSearch: false }],
  ["man", "gold", false, { general: "identity", platinum: "platinum", canSearch: true }],
  ["man", "gold", true, { platinum: "platinum", canSearch: true }],
  ["man", "platinum", false, { general: "identity", platinum: "identity", canSearch: true }],
  ["man", "platinum", true, { canSearch: true }],
  ["woman", "none", false, { general: "identity", platinum: "identity", canSearch: false }],
  ["woman", "none", true, { canSearch: true }],
])("a %s with the plan %s, identified: %s", (gender, plan, isIdentified, locks) => {
  const plans = { isGoldMember: plan === "gold", isPlatinumMember: plan === "platinum" };
  // toEqual ignores undefined properties, so a lock left out of a row is expected to be absent.
  expect(locksOf({ isMan: gender === "man", isIdentified, ...plans })).toEqual(locks);
});
