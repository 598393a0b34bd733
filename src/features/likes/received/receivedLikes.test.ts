import { deckWith } from "./receivedLikes";

const cards = (ids: number[], note = "old") => ids.map((id) => ({ id, note }));
const deck = { listId: 4, users: cards([1, 2, 3]), swipedIds: [1] };

test("the same members to come are only brought up to date", () => {
  expect(deckWith(deck, cards([2, 3], "new"))).toEqual({ ...deck, users: [...cards([1]), ...cards([2, 3], "new")] });
});

test.each([
  { why: "a failed swipe is back", ids: [1, 2, 3] },
  { why: "a higher like has come in front", ids: [3, 2] },
  { why: "a sender has gone", ids: [2] },
])("the deck starts afresh when $why", ({ ids }) => {
  expect(deckWith(deck, cards(ids))).toEqual({ listId: 5, users: cards(ids), swipedIds: [] });
});
