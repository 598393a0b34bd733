import { type CallEvents, joinCall } from "./videoCall";

const mockSteps: string[] = [];
let mockFailingStep: string | undefined;

jest.mock("react-native-agora", () => ({
  ChannelProfileType: {},
  ClientRoleType: {},
  createAgoraRtcEngine: () =>
    new Proxy(
      {},
      {
        get: (_, step: string) => () => {
          mockSteps.push(step);
          return step === mockFailingStep ? -2 : 0;
        },
      },
    ),
}));

function joinWith(failingStep?: string) {
  mockSteps.length = 0;
  mockFailingStep = failingStep;
  joinCall({ appId: "app", channel: "match-1", token: "token", uid: 1 }, {} as CallEvents);
}

test("the camera is muted before the channel is joined", () => {
  joinWith();
  expect(mockSteps.filter((step) => /^(mute|join)/.test(step))).toEqual(["muteLocalVideoStream", "joinChannel"]);
});

test.each(["initialize", "enableLocalAudio", "muteLocalVideoStream"])(
  "nothing is joined after %s has failed",
  (step) => {
    expect(() => joinWith(step)).toThrow(step);
    expect(mockSteps).not.toContain("joinChannel");
    expect(mockSteps.at(-1)).toBe("release");
  },
);
