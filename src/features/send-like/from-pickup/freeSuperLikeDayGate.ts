// The notice of the free super like comes at most once a calendar day while the app runs.
import { isToday } from "~/core/dates/dates";
import { memberVar } from "~/core/signIn/memberVar";

const shownAtVar = memberVar<number | undefined>(undefined);

/** It goes by the clock, so ask at the moment of the decision, not while drawing. */
export function canShowFreeSuperLikeModalToday() {
  return !isToday(shownAtVar());
}

export const markFreeSuperLikeModalShownToday = () => void shownAtVar(Date.now());
