// How often the sheet that recommends a higher like may come.
import type { ApproachType } from "~/api/generated";
import type { AnyUser } from "~/api/records";

type CoolDown = { showedUserIds: readonly number[]; ignoreCount: number };

const SWIPES_AFTER_SHOWING = 5;

export const noCoolDown: CoolDown = { showedUserIds: [], ignoreCount: 0 };

export const isSheetDue = (
  { showedUserIds, ignoreCount }: CoolDown,
  user: Pick<AnyUser, "id" | "recommendHigherLikeWhenLikedByOthers">,
) => ignoreCount === 0 && !showedUserIds.includes(user.id) && !!user.recommendHigherLikeWhenLikedByOthers;

export const afterShowing = ({ showedUserIds }: CoolDown, userId: number): CoolDown => ({
  showedUserIds: [...showedUserIds, userId],
  ignoreCount: SWIPES_AFTER_SHOWING,
});

export const ended = (coolDown: CoolDown): CoolDown => ({ ...coolDown, ignoreCount: 0 });

export type SwipedRight = { userId: number; approachType?: ApproachType };

/** Who has taken the sheet's advice is offered it again at once. A skip is a swipe without a `like`. */
export function afterSwipe(coolDown: CoolDown, like?: SwipedRight): CoolDown {
  const isHigher = like?.approachType === "SuperLike" || like?.approachType === "MessageLike";
  if (isHigher && coolDown.showedUserIds.includes(like.userId)) return ended(coolDown);
  return { ...coolDown, ignoreCount: Math.max(0, coolDown.ignoreCount - 1) };
}
