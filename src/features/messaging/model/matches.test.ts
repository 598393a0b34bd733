/*
 * Checks how matches are named and sorted, how much of their time limit is left, and how days and
 * times are written. The moment to measure from is passed in by each test that needs one, so the
 * results do not hang on the day of the run.
 */
import type { User } from "~/api/records";
import { displayNameOf, sortConversations, sortMatchesByLastMatchedAt } from "./matches";
import { formatLimitLeft, getLeftHoursUntilMatchTimeLimit } from "./timeLimit";
import { dayLabelOf, rowTimeOf } from "./timeTexts";

/**
 * Takes a single digit only, since the zero before it is fixed.
 */
const day = (number: number) => `2026-06-0${number}T00:00:00Z`;
const HOUR = 3_600_000;

test.each([
  [null, "さくら"],
  ["", "さくら"],
  [" \u3000", "さくら"],
  ["さくちゃん", "さくちゃん"],
])("a partner whom the member calls %j is shown as %s", (assignedNickname, shown) => {
  expect(displayNameOf({ assignedNickname, opponentUser: { profile: { nickname: "さくら" } } as User })).toBe(shown);
});

test("matches are sorted by their renewal, else their first day; equal ones keep their order", () => {
  // The empty renewal of "twin" has to fall back to its first day, which ties it with "first".
  // "undated" has no readable time at all, counts as 0 and goes last.
  const matches = [
    { id: "undated", firstJudgedAt: "" },
    { id: "first", firstJudgedAt: day(2) },
    { id: "twin", firstJudgedAt: day(2), reMatchedAt: "" },
    { id: "renewed", firstJudgedAt: day(1), reMatchedAt: day(3) },
  ];
  expect(matches.sort(sortMatchesByLastMatchedAt).map(({ id }) => id)).toEqual(["renewed", "first", "twin", "undated"]);
});

test("pinned conversations come first, each group by the moment of its latest message", () => {
  const written = (id: string, createdAt: string | null, isFavorited = false) => ({
    id,
    isFavorited,
    latestMessage: { createdAt },
  });
  // "earlier" is 23:00 UTC on 1 June, an hour before "later", although its text shows the later
  // hour. Sorting the texts instead of the moments would swap the two.
  const matches = [
    written("undated", null),
    written("earlier", "2026-06-02T08:00:00+09:00"),
    written("later", day(2)),
    written("pinned", day(1), true),
  ];
  expect(matches.sort(sortConversations).map(({ id }) => id)).toEqual(["pinned", "later", "earlier", "undated"]);
});

// The limit is 24 hours: after 23.25 hours, 45 minutes are left, which is 0 whole hours. Both
// results stop at 0 once the limit is over, and at 24 for a match that seems to lie in the future.
test.each([
  { hoursAgo: 0.5, hours: 23, clock: "23:30" },
  { hoursAgo: 1 / 3600, hours: 23, clock: "23:59" },
  { hoursAgo: 23.25, hours: 0, clock: "00:45" },
  { hoursAgo: 25, hours: 0, clock: "00:00" },
  { hoursAgo: -0.01, hours: 24, clock: "24:00" }, // the phone's clock is behind
  { hoursAgo: -2, hours: 24, clock: "24:00" },
])("a match of $hoursAgo hours ago has $clock left", ({ hoursAgo, hours, clock }) => {
  // The first day is four days older than the renewal, so the hours come out right only if the
  // renewal is the one that counts.
  const match = { firstJudgedAt: day(1), reMatchedAt: day(5) };
  expect(getLeftHoursUntilMatchTimeLimit(match, Date.parse(day(5)) + hoursAgo * HOUR)).toBe(hours);
  expect(formatLimitLeft((24 - hoursAgo) * HOUR)).toBe(clock);
});

test.each([
  ["2026-01-02T00:01", "1月2日(金)", "00:01"],
  ["2026-01-01T23:59", "1月1日(木)", "1月1日"],
  ["2025-12-31T12:00", "2025年12月31日(水)", "12月31日"],
])("on 2 January, %s is labelled %s in a room and %s in a row", (time, inRoom, inRow) => {
  // Times without an offset are read as local, here and in the table, so the time zone of the
  // machine does not matter. 23:59 is only some nine hours back and still gets a date in the row:
  // the calendar day decides, not the hours passed.
  const now = Date.parse("2026-01-02T09:00");
  expect([dayLabelOf(Date.parse(time), now), rowTimeOf(Date.parse(time), now)]).toEqual([inRoom, inRow]);
});
