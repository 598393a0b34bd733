/*
 * Checks the viewer's pure rules with tables: which likes stay open after earlier ones, when the
 * list must scroll back, which page is in view, and when a pull closes the viewer.
 */
import { canSend, withSentLikes } from "./likeRules";
import { needsScrollBack } from "./scrollBack";
import { closesOnRelease, isPulledAfterScroll, pageInView } from "./scrolling";

/**
 * HyperLike is not among the kinds tried, so no row says whether it can be sent, though some hold
 * or send it.
 */
const kinds = ["NormalLike", "SuperLike", "UltraLike", "MessageLike"] as const;

test.each([
  { held: "None", sent: [], open: kinds },
  { held: "None", sent: [], isMatched: true, open: [] },
  { held: "None", sent: [{ userId: 2, kind: "UltraLike" }], open: kinds }, // somebody else's
  { held: "None", sent: [{ userId: 1, kind: "NormalLike" }], open: ["SuperLike", "UltraLike", "MessageLike"] },
  { held: "SuperLike", sent: [], open: ["UltraLike", "MessageLike"] },
  { held: "MessageLike", sent: [{ userId: 1, kind: "HyperLike" }], open: ["UltraLike"] }, // the message is not forgotten
  { held: "HyperLike", sent: [{ userId: 1, kind: "NormalLike" }], open: ["UltraLike", "MessageLike"] }, // nor the grade
  { held: "UltraMessageLike", sent: [], open: ["UltraLike"] },
] as const)("after $held and $sent a member can be sent $open", ({ held, sent, open, ...more }) => {
  // A held "None" means no approach yet, which leaves every kind open. The row's extra fields come
  // last so that isMatched can override the default.
  const user = { id: 1, isMatched: false, isApproachedFromLoginUser: held !== "None", approachStatus: held, ...more };
  // The filter keeps the order of kinds, so each open list must follow it.
  expect(kinds.filter((kind) => canSend(kind, withSentLikes(user, sent)))).toEqual(open);
});

test.each([
  { userId: 12, pages: [0, 1, 6] },
  { userId: 99, pages: [4, 5, 6] },
])("opened at member $userId, the pages $pages need a scroll back", ({ userId, pages }) => {
  // Member 12 stands at 2 and 4, and the first counts: pages 2 to 5 are in sight. The absent 99
  // falls back to index 0, leaving 0 to 3.
  const userIds = [10, 11, 12, 13, 12, 15, 16];
  expect([...userIds.keys()].filter((index) => needsScrollBack(index, { userIds, userId }))).toEqual(pages);
});

test.each([
  [411, 1], // a fraction short of the second page
  [150, 0],
  [205, undefined],
  [260, 1],
])("at the offset %d the page in view is %s", (offset, page) => {
  // 205 / 411.43 is about 0.498, more than 0.4 from either page, while 260 gives 0.632 and lies
  // within 0.4 of page 1.
  expect(pageInView(offset, 411.43)).toBe(page);
});

test.each([
  { y: -49, isDragging: true, wasPulled: false, isPulled: true },
  { y: -48, isDragging: true, wasPulled: true, isPulled: false },
  { y: -90, isDragging: false, wasPulled: false, isPulled: false }, // a fling
])("at $y (dragging: $isDragging) the page is pulled: $isPulled", ({ y, isDragging, wasPulled, isPulled }) => {
  expect(isPulledAfterScroll(y, { isDragging, isPulled: wasPulled })).toBe(isPulled);
});

test("letting go closes the viewer from 48 points on", () => {
  // The release includes -48 itself, whereas the drag above counts as pulled only beyond it.
  expect([-47, -48].map(closesOnRelease)).toEqual([false, true]);
});
