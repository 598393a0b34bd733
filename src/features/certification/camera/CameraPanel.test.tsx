/*
 * Drives the camera panel from the permission question to the captured picture. The permission
 * hook, the viewfinder and the taking of the picture run for real; only the edges are replaced,
 * namely expo-camera, the photo and file helpers, the dialogs and the foreground hook. Each test
 * sets the phone's answers through `open`, then acts on the fake camera by its test id and on the
 * shutter by its label.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { useOnForeground } from "~/core/foreground/useOnForeground";
import { deletePicture } from "~/platform/pictures/localFiles";
import { cropPhoto } from "~/platform/pictures/photos";
import { showAlertDialog, showConfirm } from "~/ui/overlays/alerts";
import { CameraPanel } from "./CameraPanel";

// The walks run a development build, which never opens the camera.
jest.mock("~/core/settings/environment", () => ({
  ...jest.requireActual("~/core/settings/environment"),
  isDevelopmentAppEnv: false,
}));
// Mocked without a factory, the hook only records the callback it is given; a test has to call
// that callback itself.
jest.mock("~/core/foreground/useOnForeground");
jest.mock("~/platform/pictures/localFiles");
jest.mock("~/platform/pictures/photos");
jest.mock("~/ui/overlays/alerts");

/**
 * Jest lifts `jest.mock` above the imports and lets a factory use outer variables only if their
 * names begin with `mock`. The factory below reaches this object only inside functions that run
 * later, when it exists.
 */
const mockPhone = { read: jest.fn(), ask: jest.fn(), mounted: jest.fn() };
jest.mock("expo-camera", () => {
  // Required here because the lifted factory runs before the imports of this module could serve
  // it.
  const { Component, createElement } = require("react");
  class CameraView extends Component {
    takePictureAsync = async () => ({ uri: "shot.jpg" });
    /**
     * Counts mounts, not renders, so a test can tell a new attempt from a mere redraw.
     */
    componentDidMount = () => mockPhone.mounted();
    /**
     * The props are passed on to the element so that `fireEvent` finds the camera's handlers, such
     * as the one for "cameraReady", on what the test id finds.
     */
    render = () => createElement("View", { ...this.props, testID: "camera" });
  }
  const Camera = {
    getCameraPermissionsAsync: () => mockPhone.read(),
    requestCameraPermissionsAsync: () => mockPhone.ask(),
  };
  return { Camera, CameraView };
});

const granted = { granted: true };
const undecided = { granted: false, canAskAgain: true };
const refusedForGood = { granted: false, canAskAgain: false };

// Clears the recorded calls but keeps implementations, so `open` sets both permission answers anew
// each time.
beforeEach(() => jest.clearAllMocks());

async function open({ permission = granted, answer = granted, isVisible = true, isSelfie = false } = {}) {
  mockPhone.read.mockResolvedValue(permission);
  mockPhone.ask.mockResolvedValue(answer);
  const events = { onCaptured: jest.fn(), onClose: jest.fn() };
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <CameraPanel isVisible={isVisible} isSelfie={isSelfie} {...events} />
    </SafeAreaInsetsContext>,
  );
  // Lets the pending permission promises settle, so the tests see the decided state and not the
  // blank one before it.
  await act(async () => {});
  return events;
}

const camera = () => screen.queryByTestId("camera");
const shutter = () => screen.getByLabelText("撮影");

// `permission` is what the phone reports at first, `answer` what it reports after the question,
// which is put only while it may be. An answer that is refused but may be asked again offers no
// settings.
test.each([
  { state: "closed", given: { permission: undecided, isVisible: false }, asks: 0, offers: 0, isLive: false },
  { state: "granted", given: {}, asks: 0, offers: 0, isLive: true },
  { state: "undecided, then granted", given: { permission: undecided }, asks: 1, offers: 0, isLive: true },
  {
    state: "undecided, then refused",
    given: { permission: undecided, answer: undecided },
    asks: 1,
    offers: 0,
    isLive: false,
  },
  {
    state: "refused for good elsewhere",
    given: { permission: undecided, answer: refusedForGood },
    asks: 1,
    offers: 1,
    isLive: false,
  },
  { state: "refused for good", given: { permission: refusedForGood }, asks: 0, offers: 1, isLive: false },
])(
  "$state: the system asks $asks times, the settings are offered $offers times",
  async ({ given, asks, offers, isLive }) => {
    await open(given);
    expect(mockPhone.ask).toHaveBeenCalledTimes(asks);
    expect(showConfirm).toHaveBeenCalledTimes(offers);
    expect(!!camera()).toBe(isLive);
  },
);

test("a permission given in the settings counts on the return", async () => {
  await open({ permission: refusedForGood });
  expect(screen.getByText("カメラの権限がありません。")).toBeTruthy();
  mockPhone.read.mockResolvedValue(granted);
  // The hook gets a new callback at every render, so the latest one is called.
  await act(async () => jest.mocked(useOnForeground).mock.lastCall![0]());
  expect(camera()).toBeTruthy();
});

test("the shutter waits for the camera; a failed crop is told and leaves no shot behind", async () => {
  const { onCaptured, onClose } = await open();
  expect(shutter()).toBeDisabled();
  fireEvent(camera()!, "cameraReady");

  jest.mocked(cropPhoto).mockRejectedValueOnce(new Error("out of memory"));
  await act(async () => fireEvent.press(shutter()));
  expect(showAlertDialog).toHaveBeenCalledWith("写真撮影に失敗しました");
  expect(deletePicture).toHaveBeenCalledWith("shot.jpg");
  expect(onClose).not.toHaveBeenCalled();

  const shown = { uri: "crop.jpg", width: 3, height: 2 };
  jest.mocked(cropPhoto).mockResolvedValue(shown);
  // Both presses come before the first shot is finished; the single `onCaptured` call shows that
  // the second was dropped.
  await act(async () => [1, 2].forEach(() => fireEvent.press(shutter())));
  expect(onCaptured.mock.calls).toEqual([[{ uri: "shot.jpg", shown }]]);
});

test("a selfie camera that does not start is tried five times, and then not blamed on the permission", async () => {
  await open({ isSelfie: true });
  // The bound of nine lies above the expected five, so a camera that is tried too often fails the
  // count instead of looping for ever.
  for (let failures = 0; failures < 9 && camera(); failures++) fireEvent(camera()!, "mountError", { message: "busy" });
  expect(mockPhone.mounted).toHaveBeenCalledTimes(5);
  expect(screen.getByText(/^カメラを起動できませんでした。/)).toBeTruthy();
});
