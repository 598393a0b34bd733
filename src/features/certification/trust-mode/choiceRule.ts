import { toggled } from "~/core/toggled";
import { showAlert } from "~/ui/overlays/alerts";

export const MAX_SELECTABLE_JOB_CATEGORY_COUNT = 3;

export const OVER_LIMIT_MESSAGE = `職業は${MAX_SELECTABLE_JOB_CATEGORY_COUNT}つまでしか選択できません`;

/** The choice after a press. One category too many is refused with an alert, and gives null. */
export function pressJobCategoryTag(selectedIds: readonly number[], jobCategoryId: number) {
  if (selectedIds.includes(jobCategoryId) || selectedIds.length < MAX_SELECTABLE_JOB_CATEGORY_COUNT) {
    return toggled(selectedIds, jobCategoryId);
  }
  showAlert({ title: "選択上限", message: OVER_LIMIT_MESSAGE });
  return null;
}
