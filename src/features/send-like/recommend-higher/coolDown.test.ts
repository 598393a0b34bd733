/*
 * Plays swipes against a cool-down that has just begun with a showing to member 1, then asks
 * whether the sheet is due again.
 */
import { afterShowing, afterSwipe, isSheetDue, noCoolDown, type SwipedRight } from "./coolDown";

const popular = (id: number) => ({ id, recommendHigherLikeWhenLikedByOthers: true });
/**
 * Filled, because `reduce` passes over the holes of a bare `Array(count)`.
 */
const skips = (count: number) => Array<undefined>(count).fill(undefined);

test.each<{ swipes: (SwipedRight | undefined)[]; due: boolean }>([
  { swipes: skips(4), due: false },
  { swipes: skips(5), due: true },
  { swipes: skips(6), due: true },
  { swipes: [{ userId: 1, approachType: "NormalLike" }], due: false },
  { swipes: [{ userId: 1, approachType: "MessageLike" }], due: true },
  { swipes: [{ userId: 3, approachType: "SuperLike" }], due: false },
])("after a showing and $swipes, the next is due: $due", ({ swipes, due }) => {
  const coolDown = swipes.reduce(afterSwipe, afterShowing(noCoolDown, 1));
  expect(isSheetDue(coolDown, popular(2))).toBe(due);
  // Member 1 stays among those shown, so even a count of 0 brings no second showing.
  expect(isSheetDue(coolDown, popular(1))).toBe(false);
});
