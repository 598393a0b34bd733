/*
 * Checks which alert `listAlertOf` picks, and the edges of the renewal warning.
 */
import { listAlertOf } from "./listAlert";

/**
 * The tests pass 0 as the current time, so `hours` is the time left: 77 hours floor to 3 days and
 * warn, while 96 make 4 and do not.
 */
const ending = (hours: number, cancelledAt: string | null = "2026-01-01") => ({
  latestSubscription: { cancelledAt, expiredAt: new Date(hours * 3_600_000).toISOString() },
});

test.each([
  [{ isIdentified: false, isPaidContentsAvailable: false }, { kind: "identity" }],
  [{ isPaidContentsAvailable: false, ...ending(10) }, { kind: "plan" }],
  [ending(77), { kind: "renewal", daysLeft: 3 }],
  [ending(10), { kind: "renewal", daysLeft: 0 }],
  [ending(96), undefined],
  [ending(-1), undefined],
  [ending(10, null), undefined],
  [{ ...ending(10), currentUser: { currentPaymentPlatform: "Web" } }, undefined],
])("a member with %j sees %j", (member, alert) => {
  expect(listAlertOf({ isIdentified: true, isPaidContentsAvailable: true, ...member }, 0)).toEqual(alert);
});
