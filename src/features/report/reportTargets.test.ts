/*
 * Checks the order in which matches are offered for a report.
 */
import { latestActivityFirst } from "./reportTargets";

const day = (number: number) => `2026-06-0${number}T00:00:00Z`;

// The frozen array makes an in-place sort throw. A message from day 2 counts even though the
// re-match came on day 9, so that match falls below the one of day 3.
test("the latest message counts, else the re-match, else the match", () => {
  const matches = Object.freeze([
    { id: "undated" },
    { id: "matched", firstJudgedAt: day(3) },
    { id: "written before its re-match", reMatchedAt: day(9), latestMessage: { createdAt: day(2) } },
    { id: "re-matched", firstJudgedAt: day(1), reMatchedAt: day(4) },
    { id: "written", firstJudgedAt: day(1), latestMessage: { createdAt: day(5) } },
  ]);
  expect(latestActivityFirst(matches).map(({ id }) => id)).toEqual([
    "written",
    "re-matched",
    "matched",
    "written before its re-match",
    "undated",
  ]);
});
