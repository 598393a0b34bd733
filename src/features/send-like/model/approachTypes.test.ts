/*
 * Checks the tables in `approachTypes` from outside: what may follow each status, which higher
 * grade is offered next, and what several likes add up to. The first table has a row for each
 * status that `mayFollow` knows, so a change to one rule shows up in its own row.
 */
import { ApproachType } from "~/api/generated";
import { checkCanUserAdditionalApproach, combineApproaches, getNextHigherApproachType } from "./approachTypes";

test.each([
  { now: "None", next: "SuperLike", open: ["NormalLike", "SuperLike", "HyperLike", "UltraLike"] },
  { now: "NormalLike", next: "SuperLike", open: ["SuperLike", "HyperLike", "UltraLike", "MessageLike"] },
  { now: "SuperLike", next: "HyperLike", open: ["HyperLike", "UltraLike", "MessageLike"] },
  { now: "MessageLike", next: "HyperLike", open: ["HyperLike", "UltraLike"] },
  { now: "HyperLike", next: "UltraLike", open: ["UltraLike", "MessageLike"] },
  { now: "HyperMessageLike", next: "UltraLike", open: ["HyperLike", "UltraLike"] },
  { now: "UltraLike", next: "UltraLike", open: ["UltraLike", "MessageLike"] },
  { now: "UltraMessageLike", next: "UltraLike", open: ["UltraLike"] },
] as const)("after $now the sheet offers $next", ({ now, next, open }) => {
  expect(getNextHigherApproachType(now)).toBe(next);
  // The lists stand in the enum's order, not that of `mayFollow`, because the enum's values are
  // what gets filtered.
  expect(Object.values(ApproachType).filter((type) => checkCanUserAdditionalApproach(now, type))).toEqual(open);
});

// A message like ranks with a super like, hence `MessageLike` for that pair.
test.each([
  { sent: [undefined], sum: "None" },
  { sent: ["NormalLike", "SuperLike"], sum: "SuperLike" },
  { sent: ["MessageLike", "SuperLike"], sum: "MessageLike" },
  { sent: ["HyperLike", "MessageLike"], sum: "HyperMessageLike" },
  { sent: ["UltraLike", "HyperLike"], sum: "UltraLike" },
  { sent: ["HyperMessageLike", "UltraLike"], sum: "UltraMessageLike" },
] as const)("$sent add up to $sum", ({ sent, sum }) => {
  expect(combineApproaches(...sent)).toBe(sum);
});
