// The phone's side, which no walk reaches: the form is encoded as the phone's own `fetch` encodes it.
import { act, renderHook } from "@testing-library/react-native";
import { clearAuth, setAuth } from "~/core/signIn/signInRecord";
import { choosePhoto, scaleToJpeg } from "~/platform/pictures/photos";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { usePickImage } from "./usePickImage";

// Choosing gives a PNG and scaling a JPEG under another name, so the tests can tell the picked
// file from the copy that is sent.
jest.mock("~/platform/pictures/photos", () => ({
  choosePhoto: jest.fn(async () => "file:///cache/picked.png"),
  scaleToJpeg: jest.fn(async () => "file:///cache/scaled.jpg"),
}));
jest.mock("~/ui/overlays/alerts");
/**
 * The name needs its mock prefix: jest.mock is hoisted, and its factory may refer only to outer
 * variables named so.
 */
const mockDelete = jest.fn();
jest.mock("expo-file-system", () => ({
  Paths: { cache: { uri: "file:///cache/" } },
  File: jest.fn((address: string) => ({
    // The call itself brings no argument, so the wrapper passes the address on and the test can
    // see which file was deleted.
    delete: () => mockDelete(address),
    exists: !address.includes("gone"),
    type: address.endsWith(".png") ? "image/png" : "image/jpeg",
    // The bytes spell out the address, which lets the form test prove whose content was sent.
    bytes: async () => new TextEncoder().encode(`bytes of ${address}`),
  })),
}));

const { convertFormDataAsync } = jest.requireActual("expo/src/winter/fetch/convertFormData");
const { installFormDataPatch } = jest.requireActual("expo/src/winter/FormData");
// Puts React Native's FormData, with Expo's patch, in place of the test runtime's own, to match
// the encoder taken from Expo above.
Object.assign(globalThis, {
  FormData: installFormDataPatch(jest.requireActual("react-native/Libraries/Network/FormData").default),
});

const uploadUrl = "https://api.example/upload";
/**
 * A Response made this way has status 200 and no HTML content type, so isAccepted holds for it.
 */
const send = jest.fn(async (_url: unknown, _request?: RequestInit) => new Response("{}"));
const routine = () => renderHook(() => usePickImage()).result.current;

beforeEach(async () => {
  // Clears the recorded calls but keeps the implementations given above, such as the picked and
  // scaled addresses.
  jest.clearAllMocks();
  globalThis.fetch = send;
  await setAuth({ userId: 1, accessToken: "first" });
});
afterEach(clearAuth);

test("the scaled picture goes first, under the picked file's name and type", async () => {
  await routine().uploadImage({ imageUri: "file:///cache/picked.png", uploadUrl, formData: { b: "2", a: "1" } });

  const request = send.mock.calls[0]?.[1];
  expect(request?.headers).toEqual({ Authorization: "Bearer first" });
  const { body } = await convertFormDataAsync(request?.body as FormData, "B");
  // The encoded text opens with a boundary and closes with "--B--", so the slice drops the empty
  // start and the final dashes. Comparing the whole array fixes the order as well: the file, then
  // the fields as formData lists them, b before a.
  expect(new TextDecoder().decode(body).split("--B").slice(1, -1)).toEqual([
    expect.stringMatching(/name="file"; filename="picked.png"\s+content-type: image\/png\s+bytes of \S+scaled.jpg/),
    expect.stringMatching(/name="b"\s+2/),
    expect.stringMatching(/name="a"\s+1/),
  ]);
  // Only the scaled copy is deleted; the picked file must stay.
  expect(mockDelete.mock.calls).toEqual([["file:///cache/scaled.jpg"]]);
});

test("a file that has gone fails with a text for the member", async () => {
  // "gone" in the address makes the fake file report that it does not exist.
  const upload = routine().uploadImage({ imageUri: "file:///cache/gone.png", uploadUrl });
  await expect(upload).rejects.toThrow("画像を処理できませんでした。");
});

test("a caller's fault after the server has accepted is not told as a failure", async () => {
  const { pickAndUploadImage } = routine();
  const onPickedImage = jest.fn();
  function onUploadedImage() {
    // Thrown once the upload has been accepted. The call below must still resolve, and no dialog
    // may appear.
    throw new Error("A caller's fault");
  }
  await act(() => pickAndUploadImage({ uploadUrl, onUploadedImage, onPickedImage }));
  expect(onPickedImage).toHaveBeenCalledWith("file:///cache/picked.png");
  expect(showAlertDialog).not.toHaveBeenCalled();
});

test.each([
  { step: "chosen", during: choosePhoto },
  { step: "scaled", during: scaleToJpeg },
])("a picture never goes out as the member who signs in while it is $step", async ({ during }) => {
  const { pickAndUploadImage } = routine();
  // Replaces the step for one call only, and signs another member in before that step resolves.
  jest.mocked(during).mockImplementationOnce(async () => {
    await setAuth({ userId: 2, accessToken: "second" });
    return "file:///cache/picked.png";
  });
  await act(() => pickAndUploadImage({ uploadUrl }));
  // For the scaling row, uploadImage notes the sign-in before it builds the form and compares it
  // before posting, so the change in between makes it throw. Without that comparison, the first
  // member's picture would go out with the token "second".
  expect(send).not.toHaveBeenCalled();
  // The member who is signed in by now did not pick this picture, so no alert may reach them.
  expect(showAlertDialog).not.toHaveBeenCalled();
});
