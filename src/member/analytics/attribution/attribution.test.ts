/*
 * Tests the start of the attribution service together with the fetching of the device id, on fake
 * timers. One hook joins the two because the id is not asked for until the first session's delay
 * has ended. The native module is mocked, so most checks count its calls.
 */
import { act, renderHook } from "@testing-library/react-native";
import { StrictMode } from "react";
import { AppState, NativeModules } from "react-native";
import { adjustDeviceIdVar, useSaveAttributionDeviceId } from "./attributionDeviceId";
import { hasEndedFirstSessionDelayVar, isAdjustInitializedVar, useAttributionInit } from "./useAttributionInit";

const service: Record<
  "initSdk" | "setExternalDeviceIdInDelay" | "endFirstSessionDelay" | "getAdidWithTimeout",
  jest.Mock
> = NativeModules.Adjust;

function useAttribution({ uuid }: { uuid?: string }) {
  useAttributionInit(uuid);
  useSaveAttributionDeviceId();
}

/**
 * StrictMode mounts effects twice, so the counts below also prove that a repeated effect does not
 * start the service again. The app begins without a uuid.
 */
const startApp = () => renderHook(useAttribution, { initialProps: {}, wrapper: StrictMode });
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Calls the change handler that was registered last, as if the app had become active.
 */
const returnToApp = () => act(async () => jest.mocked(AppState.addEventListener).mock.lastCall?.[1]("active"));
const fail = () => {
  throw new Error("broken");
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // These variables live in the module and outlast a test; left alone, the next test would find
  // its session already begun.
  isAdjustInitializedVar(false);
  hasEndedFirstSessionDelayVar(false);
  adjustDeviceIdVar("");
});

test("without a member the first session begins after five seconds, however often the app is drawn", async () => {
  const app = startApp();
  await pass(4999);
  app.rerender({});
  expect(service.endFirstSessionDelay).not.toHaveBeenCalled();
  expect(service.getAdidWithTimeout).not.toHaveBeenCalled();

  // This millisecond completes the 5000. The uuid that follows finds the delay over and is not
  // introduced.
  await pass(1);
  app.rerender({ uuid: "too late" });
  expect(service.initSdk.mock.calls).toMatchObject([[{ environment: "sandbox", isFirstSessionDelayEnabled: true }]]);
  expect(service.endFirstSessionDelay).toHaveBeenCalledTimes(1);
  expect(service.setExternalDeviceIdInDelay).not.toHaveBeenCalled();
});

test("a member who is known in time is introduced, and the first session begins at once", async () => {
  const app = startApp();
  await pass(1000);
  app.rerender({ uuid: "first" });
  expect(service.endFirstSessionDelay).toHaveBeenCalledTimes(1);

  app.rerender({ uuid: "second" });
  await pass(10_000);
  expect(service.setExternalDeviceIdInDelay.mock.calls).toEqual([["first"]]);
  expect(service.endFirstSessionDelay).toHaveBeenCalledTimes(1);
});

test("when the introduction fails, the five seconds count from there", async () => {
  service.setExternalDeviceIdInDelay.mockImplementationOnce(fail);
  const app = startApp();
  // The new uuid at 4000 ms clears the first timer and, as its introduction throws, starts another
  // full 5000, so the delay ends at 9000 ms.
  await pass(4000);
  app.rerender({ uuid: "first" });

  await pass(4999);
  expect(service.endFirstSessionDelay).not.toHaveBeenCalled();
  await pass(1);
  expect(service.endFirstSessionDelay).toHaveBeenCalledTimes(1);
});

test("the device id is asked for five times, again at each return, and no more once it is known", async () => {
  service.getAdidWithTimeout.mockImplementationOnce(fail);
  startApp().rerender({ uuid: "first" });
  // Attempts come at 0, 2000, 4000, 6000 and 8000 ms, so four have been made by 7999. The first
  // one throws and still counts.
  await pass(7999);
  expect(service.getAdidWithTimeout).toHaveBeenCalledTimes(4);
  await pass(60_000);
  expect(service.getAdidWithTimeout).toHaveBeenCalledTimes(5);

  // Both returns leave a question open, and the second cancels the first. The answer to the second
  // is stored, the late one to the first is dropped, and the last return asks nothing: five and
  // two make seven.
  const answers: ((id: string) => void)[] = [];
  const answerLater = (_timeout: unknown, answer: (id: string) => void) => answers.push(answer);
  service.getAdidWithTimeout.mockImplementationOnce(answerLater).mockImplementationOnce(answerLater);
  await returnToApp();
  await returnToApp();
  answers[1]?.("device");
  answers[0]?.("a late answer");
  await pass(60_000);
  await returnToApp();

  expect(adjustDeviceIdVar()).toBe("device");
  expect(service.getAdidWithTimeout).toHaveBeenCalledTimes(7);
});
