/*
 * Shows the job categories in sections and applies each press to a local copy of the choice. An
 * accepted change goes to the opener through the route's callback at once, so closing needs no
 * confirm step.
 */
import { useState } from "react";
import type { RootRouteProp } from "~/core/navigation/routes";
import { useMasterData } from "~/member/master/useMasterData";
import { WithMasterData } from "~/member/master/WithMasterData";
import { SectionedTagList } from "~/ui/forms/SectionedTagList";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { pressJobCategoryTag } from "./choiceRule";

/** Hands every change to the screen that opened it, which saves. */
export function TrustModeJobCategoryModal({ route }: { route: RootRouteProp<"TrustModeJobCategoryModal"> }) {
  const { jobCategory } = useMasterData();
  // The params only seed this state, which then drives the active tags.
  const [selectedIds, setSelectedIds] = useState(route.params.selectedIds);

  function pressTag(id: number) {
    const ids = pressJobCategoryTag(selectedIds, id);
    // Null is a press refused at the limit: the tags stay as they are and the opener hears
    // nothing.
    if (!ids) return;
    setSelectedIds(ids);
    route.params.onChangeSelectedIds(ids);
  }

  return (
    <WithMasterData>
      <ScreenTemplate enableScrollView enableScroll>
        <SectionedTagList
          sections={jobCategory.getJobCategorySections()}
          selectedIds={selectedIds}
          onPressTag={pressTag}
        />
      </ScreenTemplate>
    </WithMasterData>
  );
}
