import { useRef, useState } from "react";
import { pressJobCategoryTag } from "./choiceRule";
import { useSavedChoice } from "./useSavedChoice";

const DISPLAYED_OPTION_COUNT = 7;

/** The choice as a part of another screen, which saves it when it is left. */
export function useTrustModeJobCategorySelection() {
  const { isAvailable, options, savedIds, hasFailed, retry, save } = useSavedChoice();
  const [workingIds, setWorkingIds] = useState<number[]>();
  // A screen that is being taken down draws no more, so the save cannot rely on the state.
  const unsaved = useRef<number[]>(undefined);
  const selectedIds = workingIds ?? savedIds ?? [];

  function setSelectedIds(ids: number[]) {
    if (!savedIds) return;
    unsaved.current = ids;
    setWorkingIds(ids);
  }

  function handlePressTag(jobCategoryId: number) {
    const ids = pressJobCategoryTag(unsaved.current ?? selectedIds, jobCategoryId);
    if (ids) setSelectedIds(ids);
  }

  async function handleSubmit() {
    const ids = unsaved.current;
    if (!ids) return;
    unsaved.current = undefined;
    const isSaved = await save(ids);
    if (unsaved.current) return;
    if (isSaved) setWorkingIds(undefined);
    else unsaved.current = ids;
  }

  return {
    isAvailable,
    /** Until then presses are dropped, and the page with all categories should stay closed. */
    isLoaded: !!savedIds,
    hasFailed,
    retry,
    displayOptions: options.slice(0, DISPLAYED_OPTION_COUNT),
    selectedIds,
    setSelectedIds,
    handlePressTag,
    handleSubmit,
  };
}
