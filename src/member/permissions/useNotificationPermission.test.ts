/*
 * Runs the notification accessors against a faked expo-notifications, with pushPermission itself
 * left unmocked. The table sets what the phone says before and after the question, then checks the
 * enabled flag, the token and the number of questions. Two more tests cover the order of channel
 * and question, and a phone whose read fails.
 */
import { renderHook } from "@testing-library/react-native";
import * as Notifications from "expo-notifications";
import { useNotificationPermission } from "./useNotificationPermission";

jest.mock("expo-notifications", () => ({
  AndroidImportance: { MAX: 7 },
  setNotificationChannelAsync: jest.fn(),
  getPermissionsAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(),
  getExpoPushTokenAsync: jest.fn(),
}));
const phone = jest.mocked(Notifications);
/**
 * The hook hands out one module-level object and keeps no state, so a single render serves all the
 * tests.
 */
const { getPushTokenWithRequestPermission, isNotificationEnabledAsync } =
  renderHook(useNotificationPermission).result.current;

// As Android 13 words them.
const answers = {
  neverAsked: { status: "denied", granted: false, canAskAgain: true },
  refusedForGood: { status: "denied", granted: false, canAskAgain: false },
  switchedOff: { status: "denied", granted: true, canAskAgain: true },
  allowed: { status: "granted", granted: true, canAskAgain: true },
} as Record<"neverAsked" | "refusedForGood" | "switchedOff" | "allowed", Notifications.NotificationPermissionsStatus>;

beforeEach(() => {
  // Resetting drops implementations as well as calls, so the token answer has to be given again
  // before each test.
  jest.resetAllMocks();
  phone.getExpoPushTokenAsync.mockResolvedValue({ type: "expo", data: "token" });
});

// The status word alone does not decide: neverAsked says "denied" too, yet is asked because it can
// be asked again. With switchedOff, granted is true but the member still counts as refusing, so no
// question is put. For refusedForGood the phone would say yes, which shows that the question is
// never reached. A member who allowed it earlier still goes through one request.
test.each([
  { before: "neverAsked", after: "allowed", enabled: false, asked: 1, token: "token" },
  { before: "neverAsked", after: "neverAsked", enabled: false, asked: 1, token: undefined }, // a first refusal
  { before: "refusedForGood", after: "allowed", enabled: false, asked: 0, token: undefined },
  { before: "switchedOff", after: "switchedOff", enabled: false, asked: 0, token: undefined },
  { before: "allowed", after: "allowed", enabled: true, asked: 1, token: "token" },
] as const)("$before, then $after: the token is $token", async ({ before, after, enabled, asked, token }) => {
  phone.getPermissionsAsync.mockResolvedValue(answers[before]);
  phone.requestPermissionsAsync.mockResolvedValue(answers[after]);

  // Reading must not ask: the count below covers both calls, so a question here would raise it.
  expect(await isNotificationEnabledAsync()).toBe(enabled);
  expect(await getPushTokenWithRequestPermission()).toBe(token);
  expect(phone.requestPermissionsAsync).toHaveBeenCalledTimes(asked);
});

test("the member is asked only once the channel stands", async () => {
  const steps: string[] = [];
  phone.getPermissionsAsync.mockResolvedValue(answers.neverAsked);
  phone.setNotificationChannelAsync.mockImplementation(async () => {
    // Finishes the channel in a later task, so a missing await would let the question be recorded
    // first.
    await new Promise((resolve) => setTimeout(resolve));
    steps.push("channel");
    return null;
  });
  phone.requestPermissionsAsync.mockImplementation(async () => {
    steps.push("question");
    return answers.allowed;
  });

  await getPushTokenWithRequestPermission();
  expect(steps).toEqual(["channel", "question"]);
});

// The failed read is caught in both accessors, so the caller gets a plain no and no token instead
// of a rejection.
test("a failing phone counts as no permission", async () => {
  phone.getPermissionsAsync.mockRejectedValue(new Error("no such service"));
  expect(await isNotificationEnabledAsync()).toBe(false);
  expect(await getPushTokenWithRequestPermission()).toBeUndefined();
});
