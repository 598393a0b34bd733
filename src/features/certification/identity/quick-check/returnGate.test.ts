/*
 * Tests when createReturnGate records a return anew and when a link only waits or passes. Fake
 * timers drive the clock as well, so the limits can be met to the millisecond.
 */
import { createReturnGate } from "./returnGate";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The two delays lie on either side of the gate's 3000 ms. At 4000 ms that time is over, and only
// the recording still under way prevents a second call.
test.each([500, 4000])("a second link after %i ms waits for the slow answer, and sends nothing", async (later) => {
  const record = jest.fn(() => new Promise((resolve) => setTimeout(resolve, 5000)));
  const gate = createReturnGate(record);
  const passed = jest.fn();
  void gate().then(passed);
  await jest.advanceTimersByTimeAsync(later);
  void gate().then(passed);

  await jest.advanceTimersByTimeAsync(4999 - later);
  expect(passed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(passed).toHaveBeenCalledTimes(2);
  expect(record).toHaveBeenCalledTimes(1);
});

// The time counts from the start of a recording, and 3000 ms is already outside it. A failure
// resets it, so even a link 0 ms later tries again.
test.each([
  { first: "recorded", later: 2999, calls: 1 },
  { first: "recorded", later: 3000, calls: 2 },
  { first: "failed", later: 0, calls: 2 },
])("$later ms after a return that was $first, a link makes it $calls calls", async ({ first, later, calls }) => {
  const record = jest.fn(() => (first === "failed" ? Promise.reject(new Error("no line")) : Promise.resolve()));
  const gate = createReturnGate(record);
  await gate();
  jest.advanceTimersByTime(later);
  await gate();
  expect(record).toHaveBeenCalledTimes(calls);
});
