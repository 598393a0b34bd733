/*
 * Checks that the badge on the icon is set to 0 when the sign-in is cleared, and not before.
 */
import { renderHook } from "@testing-library/react-native";
import { clearAuth, setAuth } from "~/core/signIn/signInRecord";
import { setAppBadge } from "~/platform/push/notifications";
import { useNotificationBadge } from "./useNotificationBadge";

// Returns a promise because the hook chains catch onto the call.
jest.mock("~/platform/push/notifications", () => ({ setAppBadge: jest.fn(async () => {}) }));

test("the number on the app's icon leaves with the member", async () => {
  await setAuth({ userId: 1, accessToken: "access" });
  renderHook(useNotificationBadge);
  expect(setAppBadge).not.toHaveBeenCalled();
  await clearAuth();
  expect(setAppBadge).toHaveBeenCalledWith(0);
});
