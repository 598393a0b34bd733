/*
 * Fake timers let a minute pass at once, and `fetch` is replaced by a line that hangs, stalls in
 * its body or fails. All three must end in the same bare error, with the signal aborted and one
 * call made.
 */
import { fetchInTime } from "./fetchInTime";

const never = () => new Promise<never>(() => {});

beforeEach(() => jest.useFakeTimers());

test.each([
  { what: "that is never answered", line: never, endsAfterMs: 60_000 },
  { what: "whose answer stalls half way", line: async () => ({ status: 200, text: never }), endsAfterMs: 60_000 },
  {
    what: "that fails in the phone's own words",
    line: () => Promise.reject(Object.assign(new Error("fetch failed: no route"), { cause: new Error("no route") })),
    endsAfterMs: 0,
  },
])("a request $what ends as a lost connection, and is not sent again", async ({ line, endsAfterMs }) => {
  const send = jest.fn<Promise<unknown>, [unknown, RequestInit?]>(line);
  globalThis.fetch = send as typeof fetch;
  const failed = jest.fn();
  fetchInTime("https://api.example").catch(failed);

  // Stops 1 ms short of the end: at 59,999 ms nothing may have failed, at 60,000 it must. With 0
  // the failure is already there before the clock moves.
  await jest.advanceTimersByTimeAsync(Math.max(endsAfterMs - 1, 0));
  expect(failed).toHaveBeenCalledTimes(endsAfterMs ? 0 : 1);
  await jest.advanceTimersByTimeAsync(1);

  // Any field beside the message would make a crash report of it.
  expect(failed.mock.calls.map(([error]) => [error.message, Object.keys(error)])).toEqual([
    ["Network request failed", []],
  ]);
  expect(send).toHaveBeenCalledTimes(1);
  expect(send.mock.calls[0]?.[1]?.signal?.aborted).toBe(true);
});
