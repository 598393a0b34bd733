/*
 * Checks where cards land between members by drawing the grid as a string. `place` builds the
 * cells from a number of members, some letters and three settings, and the table compares them
 * once they are turned back into signs. Two further tests cover the numbering of cells and the
 * shuffling.
 */
import type { User } from "~/api/records";
import { insertPromotionsAndAds, shuffled } from "./placement";

/** A dot is a member, a small letter an advertisement, a capital a promotion. */
function place(
  members: number,
  cards: string,
  [startShowingIndex, showInterval, promotionOffset]: readonly [number, number, number],
) {
  // The character code serves as id, 97 for a, so a cell can be turned back into its letter.
  // `match` gives null when nothing fits, hence the empty list.
  const idsOf = (letters: RegExp) => (cards.match(letters) ?? []).map((letter) => letter.charCodeAt(0));
  return insertPromotionsAndAds(
    Array.from({ length: members }, (_, id) => ({ id }) as User),
    idsOf(/[A-Z]/g).map((id) => ({ id, cardImageUrl: "" })),
    idsOf(/[a-z]/g).map((id) => ({ id, name: "", imageUrl: "", targetUrl: "" })),
    { startShowingIndex, showInterval, promotionOffset },
  );
}

// The settings are start, interval and promotion offset. With [2, 4, 2], advertisements stand at
// 2, 6, 10 and 14 and promotions at 4, 8 and 12.
test.each([
  ["each kind takes turns", 9, "abP", [2, 4, 2], "..a.P.b.P.a.P.b."],
  ["no card follows the last member", 2, "aP", [2, 4, 2], ".."],
  ["no card stands alone", 0, "aP", [0, 4, 2], ""],
  ["a slot without a card goes to a member", 5, "P", [1, 3, 1], "..P..P."],
  ["an advertisement wins a shared slot", 4, "aP", [1, 3, 0], ".a..a."],
  ["without one the promotion has it", 4, "P", [1, 3, 0], ".P..P."],
  ["an offset beyond the interval is never reached", 4, "aP", [1, 3, 3], ".a..a."],
  ["an interval below 2 counts as 2", 3, "a", [1, 0, 25], ".a.a."],
  ["the members keep a cell in every interval", 3, "aP", [1, 2, 1], ".a.a."],
  ["two cards may be neighbours", 3, "aP", [1, 3, 1], ".aP.aP."],
] as const)("%s", (_, members, cards, settings, grid) => {
  const signs = place(members, cards, settings).map((cell) =>
    cell.__typename === "User" ? "." : String.fromCharCode(cell.id),
  );
  expect(signs.join("")).toBe(grid);
});

test("members are numbered among themselves, cards by their place in the grid", () => {
  // The cells run member, a, P, member: the second member stands at place 3 but has `userIndex` 1.
  expect(place(2, "aP", [1, 3, 1])).toMatchObject([
    { userIndex: 0 },
    { slotId: "97_1" },
    { position: 2 },
    { userIndex: 1 },
  ]);
});

test("every order of the advertisements comes up, and one seed keeps its order", () => {
  const orderOf = (seed: number) => shuffled(["a", "b", "c"], seed).join("");
  const seeds = Array.from({ length: 200 }, (_, step) => step / 200);
  // Three items have six orders, and 200 seeds from 0 to 0.995 must reach them all.
  expect([...new Set(seeds.map(orderOf))].sort()).toEqual(["abc", "acb", "bac", "bca", "cab", "cba"]);
  // The second run would differ if `shuffled` kept state between calls or drew random numbers
  // itself.
  expect(seeds.map(orderOf)).toEqual(seeds.map(orderOf));
});
