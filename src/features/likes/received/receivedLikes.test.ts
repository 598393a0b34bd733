import { deckWith } from "./receivedLikes";

const cards = (ids: number[], note = "old") => ids.map((id) => ({ id, note }));
const deck = { listId: 4, users: cards([1, 2, 3]), swipedIds: [1] };

test.each([{ ids: [2, 3] }, { ids: [2, 3, 4, 5] }])(
  "the deck goes on while 2 and 3 come next, and takes up the rest of $ids",
  ({ ids }) => {
    expect(deckWith(deck, cards(ids, "new"))).toEqual({ ...deck, users: [...cards([1]), ...cards(ids, "new")] });
  },
);

test.each([
  { why: "a failed swipe is back", ids: [1, 2, 3] },
  { why: "a failed swipe is back behind the others", ids: [2, 3, 1] },
  { why: "a higher like has come in front", ids: [3, 2] },
  { why: "a sender has gone", ids: [2] },
])("the deck starts afresh when $why", ({ ids }) => {
  expect(deckWith(deck, cards(ids))).toEqual({ listId: 5, users: cards(ids), swipedIds: [] });
});

test("a deck that has ended takes no more cards", () => {
  const ended = { ...deck, swipedIds: [1, 2, 3] };
  expect(deckWith(ended, [])).toEqual(ended);
  expect(deckWith(ended, cards([4]))).toEqual({ listId: 5, users: cards([4]), swipedIds: [] });
});
