/*
 * Checks the pure functions of the day model on small hand-made days, with no server or rendering.
 * Most cases spread noDay and override only the fields that the function under test reads.
 */
import {
  cardsOf,
  isInVelmoriaTicketChance,
  isLikeLimitReached,
  isSetStale,
  noDay,
  type PickupSet,
  remainingCountOf,
  withLike,
  withoutMember,
  withSet,
  withSkip,
} from "./day";

/** Ids from 100 on are preload cards. */
const setOf = (ids: number[]) =>
  ({
    unSwipedEnablePickupUsers: ids.map((id) => ({ targetUser: { id }, isPreloadContinuousPickup: id >= 100 })),
    likedCount: 1,
    skippedCount: 2,
  }) as PickupSet;

// The set's own counts give 1 + 2 = 3 swipes and 1 like. Cards 2 and 3 are no longer open, which
// adds two swipes, and one like because only 2 was liked: 5 and 2. Member 1 is not in the set and
// adds nothing. Of the open cards 4 and 100, the preload one is not counted as remaining.
test("swipes that came too late for a set stay counted, and those that it knows count once", () => {
  const before = withSkip(withLike(withLike(noDay, 1), 2));
  const set = setOf([2, 3, 4, 100]);
  const day = withSet(before, set, cardsOf(set).slice(2));
  expect(day).toMatchObject({ likeCount: 2, swipeCount: 5, topIndex: 0 });
  expect(remainingCountOf(day)).toBe(1);
});

// Card 1 lies before topIndex and is cut off first, then 2 is filtered out, which leaves 3 under a
// new list id.
test("taking a member out brings nobody back who has been swiped", () => {
  const day = withoutMember({ ...noDay, listId: 1, cards: cardsOf(setOf([1, 2, 3])), topIndex: 1 }, 2);
  expect(day).toMatchObject({ listId: 2, cards: [{ id: 3 }], topIndex: 0 });
});

test.each([
  { isMan: true, isIdentified: false, likeCount: 2, isReached: false },
  { isMan: true, isIdentified: false, likeCount: 3, isReached: true },
  { isMan: true, isIdentified: true, likeCount: 9, isReached: false },
  { isMan: false, isIdentified: false, likeCount: 9, isReached: false },
])(
  "man $isMan, identified $isIdentified, $likeCount likes: limit $isReached",
  ({ likeCount, isReached, ...member }) => {
    expect(isLikeLimitReached({ ...noDay, likeCount }, member)).toBe(isReached);
  },
);

test.each([
  { bonusRule: "AfterStartForUrban", swipeCount: 9, isOn: true },
  { bonusRule: "AfterStart", swipeCount: 10, isOn: false },
  { bonusRule: "AfterPayment", swipeCount: 0, isOn: false },
] as const)("$bonusRule after $swipeCount of 10 swipes: ticket chance $isOn", ({ isOn, ...day }) => {
  expect(isInVelmoriaTicketChance({ ...noDay, ...day, totalNumberOfPickup: 10 })).toBe(isOn);
});

// An hour makes a set stale, and so does a change of date after only ten minutes. Times without an
// offset are read as local time, so midnight falls right in any time zone.
test.each([
  { fetched: "01T10:00", now: "01T10:59", isStale: false },
  { fetched: "01T10:00", now: "01T11:00", isStale: true },
  { fetched: "01T23:55", now: "02T00:05", isStale: true },
])("a set of $fetched at $now: stale $isStale", ({ fetched, now, isStale }) => {
  expect(isSetStale(new Date(`2026-06-${fetched}`), new Date(`2026-06-${now}`))).toBe(isStale);
});
