/*
 * Checks `lotteryAt` around the first start, in the gap between the rounds, and on both sides of
 * the last end.
 */
import { lotteryAt } from "./rounds";

test.each([
  ["2024-12-12T14:59:59", 0, false],
  ["2024-12-12T15:00:00", 1, false],
  ["2024-12-26T09:00:00", 0, false],
  ["2025-01-13T23:59:59", 2, false],
  ["2025-01-14T00:00:00", 0, true],
])("at %s the round is %d (over: %s)", (moment, nowRound, isOver) => {
  expect(lotteryAt(new Date(moment))).toEqual({ nowRound, isOver });
});
