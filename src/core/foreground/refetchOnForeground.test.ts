/*
 * Plays returns to the app through the hook and counts the refetches. The flag is shared by the
 * whole module, so each case that raises it has to let the refetch settle, which lowers it again
 * for the next.
 */
import { act, renderHook } from "@testing-library/react-native";
import { useRefetchOnForeground } from "./refetchOnForeground";

const at = (time: string) => new Date(`2026-04-${time}:00+09:00`);

// 59 minutes make 0 whole hours and 60 make 1; the 20 minutes count because midnight lies between.
test.each([
  { left: "01T10:00", back: "01T10:59", refetches: 0 },
  { left: "01T10:00", back: "01T11:00", refetches: 1 },
  { left: "01T23:50", back: "02T00:10", refetches: 1 },
  { left: undefined, back: "02T00:10", refetches: 0 },
])("away from $left to $back, a screen refetches $refetches times", async ({ left, back, refetches }) => {
  jest.useFakeTimers({ now: at(back) });
  const refetch = jest.fn(async () => {});
  const { result } = renderHook(() => useRefetchOnForeground(refetch));

  await act(async () => result.current.checkAndSetRefetchFlag(left && at(left).toISOString()));
  expect(refetch).toHaveBeenCalledTimes(refetches);
});

test("a slow refetch runs once however often the screen is drawn, and its failure lowers the flag", async () => {
  // The promises stay open until the test rejects one, and each drawing passes a new function.
  const failures: (() => void)[] = [];
  const { result, rerender } = renderHook(() =>
    useRefetchOnForeground(() => new Promise((_, reject) => failures.push(reject))),
  );

  act(() => result.current.checkAndSetRefetchFlag("2000-01-01T00:00:00.000Z"));
  rerender({});
  expect(failures).toHaveLength(1);

  await act(async () => failures[0]?.());
  expect(result.current.shouldRefetchOnAppStateChange).toBe(false);
});
