/*
 * Checks how stored photos and changes the record does not show yet are merged into places, when
 * the places hold enough photos, and which flagged ones are warned of. Photos are told apart by id
 * alone, and a larger id means a newer photo.
 */
import type { ResizedProfileImage } from "~/api/records";
import { hasEnoughPhotos, photosToWarnOf, placesOf } from "./photoPlaces";

/**
 * The cast allows a record with just the fields these tests need; `more` overrides the defaults.
 */
const sub = (id: number, more?: object) => ({ id, isMain: false, status: "Screening", ...more }) as ResizedProfileImage;
const main = (id: number, more?: object) => sub(id, { isMain: true, ...more });
const at = (place: number, id: number) => ({ place, photo: { id, imageUrlMedium: "" } });
const unchanged = { added: [], removedIds: [] };

// `ids` lists the places from the main one on, with "_" for an empty one. In the row of the taken
// place, photo 2 is already stored and its upload is skipped; photo 3 finds place 1 held by photo
// 2 and moves to place 2.
test.each([
  { when: "nothing is stored", stored: [], ids: "_ _ _ _ _ _" },
  { when: "the main photo was replaced", stored: [sub(4), main(3), sub(2), main(1)], ids: "3 2 4 _ _ _" },
  { when: "the record lacks an upload", stored: [main(1)], added: [at(5, 2), at(0, 3)], ids: "3 _ _ _ _ 2" },
  { when: "the record has caught up", stored: [main(1), sub(2)], added: [at(5, 2)], ids: "1 2 _ _ _ _" },
  { when: "a later main photo is stored", stored: [main(3)], added: [at(0, 2), at(0, 3)], ids: "3 _ _ _ _ _" },
  { when: "an upload's place got taken", stored: [sub(2)], added: [at(4, 2), at(1, 3)], ids: "_ 2 3 _ _ _" },
  { when: "the record lacks a removal", stored: [main(1), sub(2), sub(3)], removedIds: [2], ids: "1 3 _ _ _ _" },
  { when: "an upload is removed again", stored: [main(1)], added: [at(2, 2)], removedIds: [2], ids: "1 _ _ _ _ _" },
])("the places are $ids when $when", ({ stored, added = [], removedIds = [], ids }) => {
  const places = placesOf(stored, { added, removedIds });
  expect(places.map((photo) => photo?.id ?? "_").join(" ")).toBe(ids);
});

// Of two main photos only one gets a place, so they count as one. Seven photos count as seven
// although there are six slots.
test.each([
  { stored: [], required: undefined, isEnough: true },
  { stored: [main(1)], required: 1, isEnough: true },
  { stored: [sub(1), sub(2)], required: 1, isEnough: false },
  { stored: [main(1), main(2)], required: 2, isEnough: false },
  { stored: [main(1), ...[2, 3, 4, 5, 6, 7].map((id) => sub(id))], required: 7, isEnough: true },
])("$stored.length stored, $required required: $isEnough", ({ stored, required, isEnough }) => {
  expect(hasEnoughPhotos(placesOf(stored, unchanged), required)).toBe(isEnough);
});

test("the first two flagged photos are warned of, the main one first", () => {
  const flagged = { aiApproval: false };
  // Null is no verdict and does not flag photo 1. The flagged ones stand as 4, 2, 3, and the limit
  // of two drops 3.
  const stored = [sub(1, { aiApproval: null }), sub(2, flagged), sub(3, flagged), main(4, flagged)];
  expect(photosToWarnOf(placesOf(stored, unchanged)).map(({ id }) => id)).toEqual([4, 2]);
});
