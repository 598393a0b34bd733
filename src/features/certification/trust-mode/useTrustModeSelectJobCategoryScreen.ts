/*
 * Holds the unsaved choice for the category screen and offers one save to both the header and the
 * button. Until the first press the saved list is shown; after that the working copy wins.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { goBackIfInFront } from "~/core/navigation/go";
import { toggled } from "~/core/toggled";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useSaveInHeader } from "~/ui/press/useSaveInHeader";
import { MAX_SELECTABLE_JOB_CATEGORY_COUNT } from "./choiceRule";
import { useSavedChoice } from "./useSavedChoice";

export function useTrustModeSelectJobCategoryScreen() {
  const navigation = useNavigation();
  const { options, savedIds, hasFailed, retry, save } = useSavedChoice();
  const [workingIds, setWorkingIds] = useState<number[]>();
  const selectedIds = workingIds ?? savedIds ?? [];

  const saving = useOneAtATime(async () => {
    // A failed save leaves the screen open with the choice intact.
    if (await save(selectedIds)) goBackIfInFront(navigation);
  });
  const isOverMax = selectedIds.length > MAX_SELECTABLE_JOB_CATEGORY_COUNT;
  const isDisabledButton = !savedIds || isOverMax || saving.busy;
  useSaveInHeader({ isValid: !isDisabledButton, onSave: saving.run });

  return {
    options,
    selectedIds,
    isLoaded: !!savedIds,
    hasFailed,
    retry,
    isOverMax,
    isDisabledButton,
    // The updater form keeps quick presses from losing each other: with [5] saved, pressing 1 and
    // 3 gives [5, 1, 3].
    handlePressTag: (id: number) => setWorkingIds((ids) => toggled(ids ?? selectedIds, id)),
    handlePressSubmit: () => saving.run(),
  };
}
