/*
 * Tests what the chooser does when the system's camera rejects, with the picker and the dialogs
 * mocked. The error's code decides between offering the settings and telling of an unreadable
 * picture, and in neither case may the chooser close.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { launchCameraAsync } from "expo-image-picker";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { showAlertDialog, showConfirm } from "~/ui/overlays/alerts";
import { PictureChooser } from "./PictureChooser";

// A browser's chooser needs no permission, so no walk gets here.
jest.mock("expo-image-picker", () => ({ launchCameraAsync: jest.fn() }));
// The dialogs are replaced so that the expectations below can read their recorded calls.
jest.mock("~/ui/overlays/alerts");

// Without this, the dialogs of the first case would still be counted in the second.
beforeEach(() => jest.clearAllMocks());

test.each([
  { code: "ERR_USER_REJECTED_PERMISSIONS", offers: ["写真を撮る"], alerts: [] },
  { code: "ERR_FAILED_TO_PICK_MEDIA", offers: [], alerts: ["画像が読み取れません"] },
])("the system's camera fails with $code: it is told, and the chooser stays", async ({ code, offers, alerts }) => {
  jest.mocked(launchCameraAsync).mockRejectedValue(Object.assign(new Error("rejected"), { code }));
  const onClose = jest.fn();
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <PictureChooser isVisible onPicked={jest.fn()} onClose={onClose} />
    </SafeAreaInsetsContext>,
  );
  // The press starts a chain of promises; the async act lets it run on before the expectations
  // look.
  await act(async () => fireEvent.press(screen.getByText("写真を撮る")));

  expect(jest.mocked(showConfirm).mock.calls.map(([{ title }]) => title)).toEqual(offers);
  expect(jest.mocked(showAlertDialog).mock.calls.flat()).toEqual(alerts);
  expect(onClose).not.toHaveBeenCalled();
});
