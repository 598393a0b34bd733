// Slows down the guessing of codes. An accepted code forgives no failure; only time does.
const MAX_FAILURES = 5;
const FORGIVEN_AFTER_MS = 600_000;

type Failures = { count: number; lastAt: number };

export const noFailures: Failures = { count: 0, lastAt: 0 };

const countAt = ({ count, lastAt }: Failures, now: number) => (now - lastAt >= FORGIVEN_AFTER_MS ? 0 : count);

export const isLocked = (failures: Failures, now: number) => countAt(failures, now) >= MAX_FAILURES;

export const withFailure = (failures: Failures, now: number): Failures => ({
  count: countAt(failures, now) + 1,
  lastAt: now,
});
