/*
 * Checks in a table which plan end, store payment and web renewal are reported for different
 * payment records at one fixed moment. Each row names just what differs from a member with nothing
 * running.
 */
import { type Payments, whatStillRuns } from "./whatStillRuns";

const [past, now, soon, later] = ["2026-05-31", "2026-06-01", "2026-06-02", "2026-07-01"] as const;
const nothing = { planEnd: undefined, isPaidInStore: false, isWebRenewalPending: false };

// The second row ends exactly at `now` and has no planEnd, because an end must lie strictly ahead.
// In the last row the store subscription's end wins over the later web one.
test.each<[Payments | undefined, object]>([
  [undefined, {}],
  [{ currentPaymentPlatform: "Ios", latestSubscription: { expiredAt: now } }, { isPaidInStore: true }],
  [{ currentPaymentPlatform: "Web", activeWebSubscription: { expiredAt: past } }, {}],
  [{ activeWebSubscription: { expiredAt: later, isCanceled: true } }, { planEnd: later }],
  [
    { latestSubscription: { expiredAt: past }, activeWebSubscription: { expiredAt: later, isCanceled: null } },
    { planEnd: later, isWebRenewalPending: true },
  ],
  [
    {
      currentPaymentPlatform: "Android",
      latestSubscription: { expiredAt: soon },
      activeWebSubscription: { expiredAt: later },
    },
    { planEnd: soon, isPaidInStore: true, isWebRenewalPending: true },
  ],
])("of %j there still runs %j", (member, running) => {
  expect(whatStillRuns(member, Date.parse(now))).toEqual({ ...nothing, ...running });
});
