/*
 * Runs the introduction's hook against a fake server and checks that the check's page opens
 * whatever comes of the question for the camera. Permission given, permission refused and a
 * question that throws must all end alike: one question, one session, and QuickTrustWebView in
 * front.
 */
import { act, renderHook } from "@testing-library/react-native";
import { Camera } from "expo-camera";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { fakeServer, pass, ScreenTestBed, signIn } from "~/member/testBed";
import { useIdentificationIntro } from "./useIdentificationIntro";

jest.mock("react-native-webview", () => ({}));
jest.mock("expo-camera", () => ({ Camera: { requestCameraPermissionsAsync: jest.fn() } }));

test.each([
  ["is given", async () => ({ granted: true })],
  ["is refused", async () => ({ granted: false })],
  ["cannot be asked for", () => Promise.reject(new Error("no activity"))],
])("the check's page opens after the question for the camera, which %s", async (_, answer) => {
  const server = fakeServer({
    currentUser: { id: 1 },
    userInfoForIdentify: { birthday: "1990-12-01T00:00:00+09:00" },
    createQuickTrustVerificationSession: { verificationUrl: "https://check.example/" },
  });
  // The cast is needed because the answers carry only `granted`, not a full permission response.
  const ask = jest.mocked(Camera.requestCameraPermissionsAsync).mockImplementation(answer as never);
  const { result } = renderHook(useIdentificationIntro, { wrapper: ScreenTestBed });
  await signIn(1);

  // `void` keeps act from waiting for the whole run; the next line gives it the time to finish.
  await act(async () => void result.current.run());
  await pass(1000);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(server.sent("CreateQuickTrustVerificationSession")).toHaveLength(1);
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe("QuickTrustWebView");
});
