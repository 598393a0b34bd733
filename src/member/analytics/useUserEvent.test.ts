/*
 * Drives the event senders against mocked native services and compares what reaches each of them.
 * `logged` and `tracked` reduce the recorded calls to plain lists, one for analytics and one for
 * attribution, so a test can check names, tokens and their order together. The calls are cleared
 * before each test, because the senders and the mocks are shared by the whole module.
 */
import { logEvent } from "@react-native-firebase/analytics";
import { renderHook, waitFor } from "@testing-library/react-native";
import { NativeModules } from "react-native";
import { crashReporter } from "~/core/crash/crashReporter";
import { StgAdjustEventToken } from "./attribution/attributionTokens";
import { UserEvent, useUserEvent } from "./useUserEvent";

// Uses Node's real generator, because the order id test needs two calls to give two different
// values.
jest.mock("expo-crypto", () => ({ randomUUID: jest.requireActual("node:crypto").randomUUID }));

/**
 * Taking the senders out of the hook once is enough: `useUserEvent` returns a module-level object
 * that does not depend on a render.
 */
const { sendEvent, sendEventByGender } = renderHook(useUserEvent).result.current;
const trackEvent: jest.Mock = NativeModules.Adjust.trackEvent;
const notify = jest.spyOn(crashReporter, "notify");

/**
 * Drops the first argument of the modular `logEvent`, the analytics instance, and keeps the name
 * and parameters.
 */
const logged = () => jest.mocked(logEvent).mock.calls.map(([, name, params]) => [name, params]);
/**
 * Callback parameters are flattened behind the token: a plain event gives `[token]`, one with an
 * order id `[token, "order_id", id]`.
 */
const tracked = () => trackEvent.mock.calls.map(([event]) => [event.eventToken, ...event.callbackParameters]);
const fail = () => {
  throw new Error("broken");
};

beforeEach(() => jest.clearAllMocks());

test.each([
  { isMan: true, name: "swipe_by_man", token: StgAdjustEventToken.SwipeByMan },
  { isMan: false, name: "swipe_by_woman", token: StgAdjustEventToken.SwipeByWoman },
  { isMan: undefined, name: "swipe_by_woman", token: StgAdjustEventToken.SwipeByWoman },
])("a swipe goes out with its parameter, then as $name without (isMan: $isMan)", ({ isMan, name, token }) => {
  const { Swipe: event, SwipeByMan: eventByMan, SwipeByWoman: eventByWoman } = UserEvent;
  sendEventByGender({ isMan, event, eventByMan, eventByWoman, params: { swipe: "Like" } });

  expect(logged()).toEqual([
    ["swipe", { swipe: "Like" }],
    [name, undefined],
  ]);
  expect(tracked()).toEqual([[StgAdjustEventToken.Swipe], [token]]);
});

test("a service gets only the events that it knows in this environment", () => {
  sendEvent(UserEvent.LoginWithToken);
  sendEvent(UserEvent.WebRenewalGoldOneMonth);
  sendEvent(UserEvent.AppUpgradePlatinumOneMonth);
  // Only the man's form is given and `isMan` is false, so nothing is sent to either service.
  sendEventByGender({ isMan: false, eventByMan: UserEvent.SubmitJobCertificationByMan });

  expect(logged()).toEqual([["login_with_token", undefined]]);
  expect(tracked()).toEqual([[StgAdjustEventToken.WebRenewalGoldOneMonth]]);
});

test("each passed screening carries a new order id", () => {
  sendEvent(UserEvent.PassedScreeningByMan);
  sendEvent(UserEvent.PassedScreeningByMan);

  const [first, second] = tracked();
  expect(first).toEqual([StgAdjustEventToken.PassedScreeningByMan, "order_id", expect.any(String)]);
  expect(second).not.toEqual(first);
});

test.each([
  { from: "useFirebaseAnalytics.logEvent", broken: jest.mocked(logEvent), other: trackEvent },
  { from: "useUserEvent.sendAdjustEvent", broken: trackEvent, other: jest.mocked(logEvent) },
])("a throwing service is reported from $from, and the other one still gets the event", async (services) => {
  services.broken.mockImplementationOnce(fail);
  sendEvent(UserEvent.Like);

  expect(services.other).toHaveBeenCalledTimes(1);
  // Waits because `logEvent` reports from a promise's catch, after `sendEvent` has returned. The
  // nested array also demands exactly one report.
  await waitFor(() => expect(notify.mock.calls).toMatchObject([[{}, { values: { from: services.from } }]]));
});
