/*
 * Checks how a deck takes in a newly read list of likes, and when a sender missing from the first
 * page counts as pushed off it.
 */
import { deckWith, isPushedOff } from "./receivedLikes";

/**
 * `note` tells old copies from new: waiting cards are replaced by fresh data, while answered ones
 * stay as they were.
 */
const cards = (ids: number[], note = "old") => ids.map((id) => ({ id, note }));
/**
 * Card 1 is answered, 2 is in front and 3 waits behind.
 */
const deck = { listId: 4, users: cards([1, 2, 3]), swipedIds: [1] };

test.each([
  { why: "more have come", ids: [2, 3, 4, 5], users: [2, 3, 4, 5] },
  { why: "a higher like has come", ids: [4, 3, 2], users: [2, 4, 3] },
  { why: "a sender behind has gone", ids: [2], users: [2] },
])("the deck goes on behind the one in front when $why", ({ ids, users }) => {
  expect(deckWith(deck, cards(ids, "new"))).toEqual({ ...deck, users: [...cards([1]), ...cards(users, "new")] });
});

test.each([
  { why: "a failed swipe is back", ids: [1, 2, 3], users: [2, 1, 3] },
  { why: "the one in front has gone", ids: [4, 3], users: [4, 3] },
])("the deck starts afresh when $why", ({ ids, users }) => {
  expect(deckWith(deck, cards(ids))).toEqual({ listId: 5, users: cards(users), swipedIds: [] });
});

// An ended deck has nobody in front, which an empty list matches; card 4 does not, and starts list
// 5.
test("a deck that has ended takes no more cards", () => {
  const ended = { ...deck, swipedIds: [1, 2, 3] };
  expect(deckWith(ended, [])).toEqual(ended);
  expect(deckWith(ended, cards([4]))).toEqual({ listId: 5, users: cards([4]), swipedIds: [] });
});

test("a card thrown out of its turn counts as answered before the one that it has passed", () => {
  expect(deckWith({ ...deck, swipedIds: [1, 3] }, cards([2])).users).toEqual(cards([1, 3, 2]));
});

// From 2 onwards the order holds 2 and 3, so a page that names either shows that 2 was not pushed
// off.
test.each([
  { page: [8, 9], isOff: true },
  { page: [8, 2], isOff: false }, // still listed
  { page: [8, 3], isOff: false }, // gone: 3 stood behind
  { page: [8, 1], isOff: true }, // 1 stood before
])("2 is only pushed off by the page $page: $isOff", ({ page, isOff }) => {
  expect(isPushedOff(2, page, [1, 2, 3])).toBe(isOff);
});
