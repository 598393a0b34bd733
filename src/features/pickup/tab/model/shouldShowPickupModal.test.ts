/*
 * Checks the rule by which the pickup opens by itself, one row for each deciding combination.
 */
import { shouldShowPickupModal } from "./shouldShowPickupModal";

// In the second row a failed selection wins over a first check with 3 unread cards; in the third,
// the same failure no longer matters because the set is already selected.
test.each([
  { isNotSelectedYet: true, isSelectFailed: false, isInitial: false, unreadPickupCount: 0, opens: true },
  { isNotSelectedYet: true, isSelectFailed: true, isInitial: true, unreadPickupCount: 3, opens: false },
  { isNotSelectedYet: false, isSelectFailed: true, isInitial: true, unreadPickupCount: 3, opens: true },
  { isNotSelectedYet: false, isSelectFailed: false, isInitial: true, unreadPickupCount: 0, opens: false },
  { isNotSelectedYet: false, isSelectFailed: false, isInitial: false, unreadPickupCount: 3, opens: false },
])("%j", ({ opens, ...circumstances }) => {
  expect(shouldShowPickupModal(circumstances)).toBe(opens);
});
