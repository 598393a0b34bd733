import { type CallEvents, joinCall } from "./videoCall";

const mockSteps: string[] = [];
let mockAnswers: Record<string, unknown> = {};

jest.mock("react-native-agora", () => ({
  ChannelProfileType: {},
  ClientRoleType: {},
  createAgoraRtcEngine: () =>
    new Proxy(
      {},
      {
        get: (_, step: string) => () => {
          mockSteps.push(step);
          return step in mockAnswers ? mockAnswers[step] : 0;
        },
      },
    ),
}));

function joinWith(answers: typeof mockAnswers = {}) {
  mockSteps.length = 0;
  mockAnswers = answers;
  joinCall({ appId: "app", channel: "match-1", token: "token", uid: 1 }, {} as CallEvents);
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
  expect(mockSteps.at(-1)).toBe("release");
});
