import { isLocked, noFailures, withFailure } from "./attempts";

const minute = 60_000;

test.each([
  { failedAt: [0, 0, 0, 0], now: 0, locked: false },
  { failedAt: [0, 0, 0, 0, 0], now: 10 * minute - 1, locked: true },
  { failedAt: [0, 0, 0, 0, 0], now: 10 * minute, locked: false },
  { failedAt: [0, 9, 18, 27, 36], now: 45 * minute, locked: true }, // the wait runs from the last failure
  { failedAt: [0, 0, 0, 0, 10], now: 10 * minute, locked: false }, // after the wait the count starts again
])("failures at the minutes $failedAt lock the form at $now ms: $locked", ({ failedAt, now, locked }) => {
  const failures = failedAt.reduce((before, at) => withFailure(before, at * minute), noFailures);
  expect(isLocked(failures, now)).toBe(locked);
});
