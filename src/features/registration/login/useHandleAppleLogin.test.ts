/*
 * Runs the Apple login against faked answers of Apple's dialog, and checks what reaches the login
 * and whether an alert appears. Fixed random bytes make the state predictable, so that a row can
 * return the right one or a foreign one. A cancellation has to end without a login and without an
 * alert.
 */
import { act, renderHook } from "@testing-library/react-native";
import { signInAsync } from "expo-apple-authentication";
import { showAlert } from "~/ui/overlays/alerts";
import { loadingVar } from "~/ui/waiting/loading";
import { useHandleAppleLogin } from "./useHandleAppleLogin";

/**
 * Jest hoists the mocks above this line and lets their factories name outer variables that begin
 * with "mock". The value is read when the hook runs, after it has been set.
 */
const mockLoginWithApple = jest.fn();
jest.mock("./useLoginUsecase", () => ({ useLoginUsecase: () => ({ loginWithApple: mockLoginWithApple }) }));
jest.mock("expo-apple-authentication", () => ({ AppleAuthenticationScope: {}, signInAsync: jest.fn() }));
jest.mock("expo-crypto", () => ({ getRandomBytes: (count: number) => new Uint8Array(count).fill(10) }));
jest.mock("~/ui/overlays/alerts");

beforeEach(() => jest.clearAllMocks());

/**
 * The mocked byte 10 is 0a in hex, and 32 of them make 64 characters.
 */
const state = "0a".repeat(32);

test.each([
  { apple: { identityToken: "token", state }, logins: [["token"]], alerts: 0 },
  { apple: { identityToken: "token", state: "another request's" }, logins: [], alerts: 1 },
  { apple: { identityToken: null, state }, logins: [], alerts: 1 },
  { apple: new Error("The user canceled the authorization attempt"), logins: [], alerts: 0 },
  { apple: new Error("The authorization request received an invalid response"), logins: [], alerts: 1 },
])("Apple's answer $apple leads to the logins $logins and $alerts alert", async ({ apple, logins, alerts }) => {
  (signInAsync as jest.Mock).mockImplementation(() =>
    apple instanceof Error ? Promise.reject(apple) : Promise.resolve(apple),
  );
  const { result } = renderHook(useHandleAppleLogin);
  await act(() => result.current.handleAppleLogin());

  // One inner list stands for the arguments of one call, so an empty outer list means no login at
  // all.
  expect(mockLoginWithApple.mock.calls).toEqual(logins);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
  // The loading state must be off again after a rejection too.
  expect(loadingVar()).toBe(false);
});
