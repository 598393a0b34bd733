/*
 * Checks what becomes of a photo whose picking was cut short because the app ended behind the
 * camera. `notingSlot` records which slot asked, `findLostPhoto` looks for the file in the
 * picker's cache, and the slot of that name sends it when it opens. The file system and the upload
 * are replaced, while the sign-in record and the search are real.
 */
import { renderHook, waitFor } from "@testing-library/react-native";
import { clearAuth, setAuth } from "~/core/signIn/signInRecord";
import { findLostPhoto, notingSlot, takeLostPhoto } from "~/member/pictures/lostPhoto";
import { useProfilePhotoUpload } from "./useProfilePhotoUpload";

jest.mock("~/member/pictures/uploadImage", () => ({
  ...jest.requireActual("~/member/pictures/uploadImage"),
  // The record handed to `onUploadedImage` is read from this body, hence the `{ id: 7 }` expected
  // below.
  uploadImage: async () => new Response('{"id":7}'),
  jpegToSend: async (address: string) => address,
}));

/**
 * Jest lifts `jest.mock` above the declarations and lets its factory refer to outer variables only
 * if their names begin with `mock`.
 */
const mockFiles: { name: string; uri: string; size: number; modificationTime: number }[] = [];
jest.mock("expo-file-system", () => ({ Paths: {}, Directory: jest.fn(() => ({ list: () => mockFiles })) }));

/**
 * `age` is in milliseconds before now.
 */
const write = (name: string, { size = 9, age = 0 } = {}) =>
  mockFiles.push({ name, uri: `file:///cache/ImagePicker/${name}`, size, modificationTime: Date.now() - age });
/**
 * Never settles, so the picking neither succeeds nor fails. For that reason the tests do not await
 * it.
 */
const appEndsBehindCamera = () => new Promise<never>(() => {});

beforeEach(async () => {
  // Emptied in place, since the mocked directory lists this very array.
  mockFiles.length = 0;
  await setAuth({ userId: 1, accessToken: "first" });
});
afterEach(clearAuth);

test("a photo that was taken while the app had ended goes out from the slot that asked for it, once", async () => {
  // A minute older than the picking, so it cannot be its result; the empty file below is passed
  // over as well.
  write("chosen-before.jpg", { age: 60_000 });
  void notingSlot("サブ写真2", appEndsBehindCamera);
  write("taken.jpg");
  write("crop-editor-never-came.jpg", { size: 0 });
  expect(await findLostPhoto()).toBe("file:///cache/ImagePicker/taken.jpg");

  const uploaded = jest.fn();
  const openSlot = (name: string) =>
    renderHook(() =>
      useProfilePhotoUpload(name, {
        formData: { isMain: "false", isAIScreening: "false" },
        onUploadedImage: (record, address) => uploaded(name, record, address),
        onUploadFailed() {},
      }),
    );
  // The second "サブ写真2" stands for the slot being opened again, and must get nothing.
  ["メイン写真", "サブ写真2", "サブ写真2"].forEach(openSlot);
  await waitFor(() => expect(uploaded).toHaveBeenCalled());
  expect(uploaded.mock.calls).toEqual([["サブ写真2", { id: 7 }, "file:///cache/ImagePicker/taken.jpg"]]);
});

test("neither a document's photo nor one of the former member is ever given to a slot", async () => {
  // This picking comes to its end, so no slot is waiting when the next file appears.
  await notingSlot("メイン写真", async () => {});
  write("document.jpg");
  expect(await findLostPhoto()).toBeUndefined();

  void notingSlot("メイン写真", appEndsBehindCamera);
  write("taken.jpg");
  await findLostPhoto();
  // The photo was found for user 1; the change of member must keep it from the same slot of user
  // 2.
  await setAuth({ userId: 2, accessToken: "second" });
  expect(await takeLostPhoto("メイン写真")).toBeUndefined();
});
