import { clearAuth, setAuth } from "~/core/signIn/signInRecord";
import { findLostPhoto, notingSlot, takeLostPhoto } from "./lostPhoto";

const mockFiles: { name: string; uri: string; size: number; modificationTime: number }[] = [];
jest.mock("expo-file-system", () => ({ Paths: {}, Directory: jest.fn(() => ({ list: () => mockFiles })) }));

const write = (name: string, { size = 9, age = 0 } = {}) =>
  mockFiles.push({ name, uri: `file:///cache/ImagePicker/${name}`, size, modificationTime: Date.now() - age });
const appEndsBehindCamera = () => new Promise<never>(() => {});

beforeEach(async () => {
  mockFiles.length = 0;
  await setAuth({ userId: 1, accessToken: "first" });
});
afterEach(clearAuth);

test("a photo that was taken while the app had ended goes to the slot that asked for it, once", async () => {
  write("chosen-before.jpg", { age: 60_000 });
  void notingSlot("サブ写真2", appEndsBehindCamera);
  write("taken.jpg");
  write("crop-editor-never-came.jpg", { size: 0 });

  expect(await findLostPhoto()).toBe("file:///cache/ImagePicker/taken.jpg");
  expect(await Promise.all(["メイン写真", "サブ写真2", "サブ写真2"].map(takeLostPhoto))).toEqual([
    undefined,
    "file:///cache/ImagePicker/taken.jpg",
    undefined,
  ]);
});

test("neither a document's photo nor one of the former member is ever given to a slot", async () => {
  await notingSlot("メイン写真", async () => {});
  write("document.jpg");
  expect(await findLostPhoto()).toBeUndefined();

  void notingSlot("メイン写真", appEndsBehindCamera);
  write("taken.jpg");
  await findLostPhoto();
  await setAuth({ userId: 2, accessToken: "second" });
  expect(await takeLostPhoto("メイン写真")).toBeUndefined();
});
