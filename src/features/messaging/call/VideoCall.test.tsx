/*
 * Checks that the call screen blocks captures while it still waits for its call.
 */
import { render } from "@testing-library/react-native";
import { fakeServer, pass, ScreenTestBed } from "~/member/testBed";
import { blockScreenCapture } from "~/platform/pictures/screenCapture";
import { VideoCall } from "./VideoCall";

jest.mock("~/core/settings/environment", () => ({
  ...jest.requireActual("~/core/settings/environment"),
  isProductionAppEnv: true,
}));
jest.mock("~/platform/pictures/screenCapture", () => ({
  blockScreenCapture: jest.fn(() => () => {}),
  onScreenshot: () => () => {},
}));
// An empty module is enough here: without a call, the view that uses the video parts is not drawn.
jest.mock("~/platform/outside/videoCall", () => ({}));
// Without a call, the screen stays at its loading overlay.
jest.mock("./useVideoCall", () => ({ useVideoCall: () => undefined }));

test("captures are blocked before the call has begun", async () => {
  fakeServer({});
  render(<VideoCall />, { wrapper: ScreenTestBed });
  await pass();
  expect(blockScreenCapture).toHaveBeenCalled();
});
