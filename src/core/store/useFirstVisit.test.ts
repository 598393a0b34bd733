/*
 * Runs the hook through repeated visits of two members while every setItem on the device fails, so
 * only the copy kept in memory can stop a second welcome.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, renderHook } from "@testing-library/react-native";
import { clearAuth, setAuth } from "../signIn/signInRecord";
import { forgetMemberOnDevice } from "./deviceStore";
import { useFirstVisit } from "./useFirstVisit";

jest.mock("@react-navigation/native", () => ({ useIsFocused: () => true }));

test("each member is welcomed once, also on a phone without free storage", async () => {
  jest.spyOn(AsyncStorage, "setItem").mockRejectedValue(new Error("disk full"));
  const welcome = jest.fn();
  const { rerender } = renderHook(
    ({ hasContent }: { hasContent: boolean }) =>
      useFirstVisit("SEARCH_USER_FIRST_VISITED_AT", { hasContent, delayMs: 0, welcome }),
    { initialProps: { hasContent: false } },
  );
  async function comeBack() {
    await act(() => rerender({ hasContent: true }));
    // Leaves time for the stored value to be read and for the timer of 0 ms to fire before the
    // visit ends.
    await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
    await act(() => rerender({ hasContent: false }));
  }

  // The ids double as the expected totals: one call after member 1's two visits, two after member
  // 2's.
  for (const userId of [1, 2]) {
    await setAuth({ userId, accessToken: "token" });
    await comeBack();
    await comeBack();
    expect(welcome).toHaveBeenCalledTimes(userId);
    // Forgetting also drops the remembered visit from memory, which lets the next member be
    // welcomed.
    await Promise.all([clearAuth(), forgetMemberOnDevice()]);
  }
});
