/*
 * Tests adding and removing areas, with each list written as a string of ids so that a case reads
 * as before and after.
 */
import { type ImageArea, withArea, withoutArea } from "./imageAreas";

const picture = { uri: "a.jpg", shown: { uri: "a.jpg", width: 1, height: 1 } };

/** One letter an area; a capital holds a picture. */
const areasOf = (ids: string): ImageArea[] => [...ids].map((id) => (id < "a" ? { id, picture } : { id }));
const idsOf = (areas: ImageArea[]) => areas.map(({ id }) => id).join("");

// "n" is the id given to the new area. "aBcd" has four areas and a picture, so a fifth fits;
// "Abcde" has a picture too but is already at the limit of five.
test.each([
  { before: "a", keepsFirstArea: true, after: "a" },
  { before: "a", keepsFirstArea: false, after: "an" },
  { before: "", keepsFirstArea: false, after: "n" },
  { before: "aBcd", keepsFirstArea: true, after: "aBcdn" },
  { before: "Abcde", keepsFirstArea: true, after: "Abcde" },
  { before: "abcde", keepsFirstArea: false, after: "abcde" },
])("adding to '$before' gives '$after' (keeps its first: $keepsFirstArea)", ({ before, after, ...rules }) => {
  expect(idsOf(withArea(areasOf(before), "n", rules))).toBe(after);
});

// Where the first area is kept, removing the last one leaves a fresh area with the new id;
// otherwise the list ends up empty.
test.each([
  { before: "A", keepsFirstArea: true, after: "n" },
  { before: "A", keepsFirstArea: false, after: "" },
  { before: "BAc", keepsFirstArea: true, after: "Bc" },
])("removing A from '$before' gives '$after' (keeps its first: $keepsFirstArea)", ({ before, after, ...rules }) => {
  expect(idsOf(withoutArea(areasOf(before), "A", rules, "n"))).toBe(after);
});
