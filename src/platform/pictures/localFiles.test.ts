import { deletePicture } from "./localFiles";

const mockDeleted: string[] = [];
jest.mock("expo-file-system", () => ({
  Paths: { cache: { uri: "file:///data/app/cache/" } },
  File: jest.fn((address) => ({ delete: () => mockDeleted.push(address) })),
}));

test.each([
  ["file:///data/app/cache/Camera/shot.jpg", true],
  ["file:///data/app/cache/../files/kept.jpg", false],
  ["file:///storage/DCIM/holiday.jpg", false],
  ["content://media/external/images/1", false],
])("%s is deleted: %s", (address, isDeleted) => {
  deletePicture(address);
  expect(mockDeleted.includes(address)).toBe(isDeleted);
});
