/*
 * Tests `joinCall` against a Proxy in place of the engine, which records each called method in
 * `mockSteps` and answers from `mockAnswers`. `joinWith` resets both and joins. The handler
 * registered on the way is kept in `mockHandler`, so a test can play the engine's later events.
 */
import type { IRtcEngineEventHandler } from "react-native-agora";
import { type CallEvents, joinCall } from "./videoCall";

/**
 * Jest lifts `jest.mock` above these lines, and lets its factory use outer variables whose names
 * begin with `mock`.
 */
const mockSteps: string[] = [];
let mockAnswers: Record<string, unknown> = {};
let mockHandler: IRtcEngineEventHandler = {};

jest.mock("react-native-agora", () => ({
  ChannelProfileType: {},
  ClientRoleType: {},
  ConnectionStateType: { ConnectionStateFailed: 5 },
  createAgoraRtcEngine: () =>
    new Proxy(
      {},
      {
        get: (_, step: string) => (argument: object) => {
          mockSteps.push(step);
          if (step === "registerEventHandler") mockHandler = argument;
          // `in` lets a test answer undefined on purpose. Other steps answer 0, which `check`
          // accepts.
          return step in mockAnswers ? mockAnswers[step] : 0;
        },
      },
    ),
}));

function joinWith(answers: typeof mockAnswers = {}, events: Partial<CallEvents> = {}) {
  mockSteps.length = 0;
  mockAnswers = answers;
  joinCall({ appId: "app", channel: "match-1", token: "token", uid: 1 }, events as CallEvents);
}

test("the camera is muted before the channel is joined", () => {
  joinWith();
  expect(mockSteps.filter((step) => /^(mute|join)/.test(step))).toEqual(["muteLocalVideoStream", "joinChannel"]);
});

test.each([
  ["initialize", -2],
  ["enableLocalAudio", "no library"],
  ["muteLocalVideoStream", undefined],
])("nothing is joined after %s has answered %s", (step, answer) => {
  expect(() => joinWith({ [step]: answer })).toThrow(step);
  expect(mockSteps).not.toContain("joinChannel");
  // `release` is the last step of `leave`, so the engine is given up after a failure too.
  expect(mockSteps.at(-1)).toBe("release");
});

test("a channel that refuses the member after the join is told as a failure", () => {
  const onFailed = jest.fn();
  joinWith({}, { onFailed });
  for (const state of [2, 3, 4]) mockHandler.onConnectionStateChanged?.({}, state, 0);
  expect(onFailed).not.toHaveBeenCalled();
  mockHandler.onConnectionStateChanged?.({}, 5, 8);
  expect(onFailed).toHaveBeenCalledTimes(1);
});
