/*
 * Checks on a rendered hook that a second call is dropped and a failed one still frees the lock.
 */
import { act, renderHook } from "@testing-library/react-native";
import { useOneAtATime } from "./useOneAtATime";

test("two presses before the next draw send once, and a failure opens the lock again", async () => {
  const send = jest.fn<Promise<void>, [string]>().mockRejectedValueOnce(new Error("refused"));
  const { result } = renderHook(() => useOneAtATime(send));

  // Both calls come from one draw, so only the ref can stop the second.
  await act(() => Promise.allSettled([result.current.run("first"), result.current.run("second")]));
  await act(() => result.current.run("third"));

  expect(send.mock.calls).toEqual([["first"], ["third"]]);
  expect(result.current.busy).toBe(false);
});
