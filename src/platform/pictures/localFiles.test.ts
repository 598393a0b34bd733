import { launchImageLibraryAsync } from "expo-image-picker";
import { deleteAllPictures, deletePicture } from "./localFiles";
import { chooseSizedPhoto } from "./photos";

const cache = "file:///data/app/cache/";
const mockDisk = new Set<string>();

jest.mock("expo-image-picker", () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock("expo-file-system", () => {
  const fileAt = (address: string) => ({ name: address.split("/").pop(), delete: () => mockDisk.delete(address) });
  function folderAt({ uri }: { uri: string }, name: string) {
    function list() {
      const addresses = [...mockDisk].filter((address) => address.startsWith(`${uri}${name}/`));
      if (addresses.length === 0) throw new Error("does not exist");
      return addresses.map(fileAt);
    }
    return { list, delete: () => list().forEach((file) => file.delete()) };
  }
  return { Paths: { cache: { uri: "file:///data/app/cache/" } }, File: jest.fn(fileAt), Directory: jest.fn(folderAt) };
});

const write = (...names: string[]) => names.forEach((name) => mockDisk.add(cache + name));
const cached = () => [...mockDisk].map((address) => address.replace(cache, ""));

beforeEach(() => mockDisk.clear());

test.each([
  ["file:///data/app/cache/Camera/shot.jpg", true],
  ["file:///data/app/cache/../files/kept.jpg", false],
  ["file:///storage/DCIM/holiday.jpg", false],
  ["content://media/external/images/1", false],
])("%s is deleted: %s", (address, isDeleted) => {
  mockDisk.add(address);
  deletePicture(address);
  expect(mockDisk.has(address)).toBe(!isDeleted);
});

test("the sweep goes on past a folder that was never made, and leaves the rest of the cache", () => {
  write("ImagePicker/slip.jpg", "ImageManipulator/crop.jpg", "fonts/noto.ttf");
  deleteAllPictures();
  expect(cached()).toEqual(["fonts/noto.ttf"]);
});

test.each([[[]], [["ImagePicker/in-another-slot.jpg"]]])("the crop editor's own copy goes, %j stays", async (held) => {
  write(...held);
  jest.mocked(launchImageLibraryAsync).mockImplementation(async () => {
    write("ImagePicker/edited.jpg", "ImagePicker/chosen.jpg");
    return { canceled: false, assets: [{ uri: `${cache}ImagePicker/chosen.jpg`, width: 4, height: 3 }] };
  });
  await chooseSizedPhoto({ fromLibrary: true, allowsEditing: true });
  expect(cached()).toEqual([...held, "ImagePicker/chosen.jpg"]);
});
