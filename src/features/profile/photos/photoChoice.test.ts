/*
 * Checks which photos of a member are chosen for a card and for a profile, once as others see them
 * and once as the member does, and which address suits a width. A table of photo lists is run
 * through both choosers and compared by id.
 */
import type { ResizedProfileImage } from "~/api/records";
import { detectResizedImageUrlByWidth, getMainProfileImageForDisplay, getProfileImagesForDisplay } from "./photoChoice";

const sub = (id: number, status: ResizedProfileImage["status"] = "Passed"): ResizedProfileImage => ({
  id,
  status,
  isMain: false,
  isPrivate: false,
  publicSetting: "All",
  imageUrlSmall: "small",
  imageUrlMedium: "medium",
  imageUrlMediumNonBlur: "clear",
});
/**
 * The status may be left out: undefined falls back to "Passed" in `sub`.
 */
const main: typeof sub = (id, status) => ({ ...sub(id, status), isMain: true });

// In the first case photo 3 is missing from `own`, because an outdated main photo counts neither
// as main nor as a sub photo.
test.each([
  {
    has: "a new main photo waiting",
    photos: [main(3), main(7, "Screening"), sub(5)],
    card: 3,
    ownCard: 7,
    others: [3, 5],
    own: [7, 5],
  },
  {
    has: "two passed main photos",
    photos: [main(9), sub(4), main(2)],
    card: 9,
    ownCard: 9,
    others: [9, 4],
    own: [9, 4],
  },
  {
    has: "a refused main photo",
    photos: [sub(4), main(1, "Failed"), sub(2)],
    card: 2,
    ownCard: 1,
    others: [2, 4],
    own: [1, 2, 4],
  },
  { has: "nothing passed", photos: [sub(6, "Rescreening")], card: undefined, ownCard: 6, others: [], own: [6] },
  { has: "no list", photos: undefined, card: undefined, ownCard: undefined, others: [], own: [] },
])("the photos of a member with $has", ({ has: _, photos, ...expected }) => {
  // Sorting a frozen array in place would throw, so this holds the choosers to working on a copy.
  const fromCache = Object.freeze(photos);
  expect({
    card: getMainProfileImageForDisplay(fromCache)?.id,
    ownCard: getMainProfileImageForDisplay(fromCache, false)?.id,
    others: getProfileImagesForDisplay(fromCache, false).allImages.map(({ id }) => id),
    own: getProfileImagesForDisplay(fromCache, true).allImages.map(({ id }) => id),
  }).toEqual(expected);
});

// The limit of the small picture is inclusive, and an unknown width gets the medium one.
test.each([
  [120, "small"],
  [121, "medium"],
  [undefined, "medium"],
])("at a width of %s the %s picture is loaded", (width, address) => {
  expect(detectResizedImageUrlByWidth(sub(1), width)).toBe(address);
});
