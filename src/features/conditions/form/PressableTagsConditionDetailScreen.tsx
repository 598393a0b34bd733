/*
 * Shows one list of options as tags on a page of its own and reports each press to whoever opened
 * it. The route's params bring the options, the starting values and the callback. A press goes
 * through `choose`, which updates the page's own copy and then calls `onChange`. Job categories
 * are drawn in sections from the master data, any other list as plain tags.
 */
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useState } from "react";
import type { RootRouteProp } from "~/core/navigation/routes";
import { toggled } from "~/core/toggled";
import { useMasterData } from "~/member/master/useMasterData";
import { SectionedTagList } from "~/ui/forms/SectionedTagList";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { Tags } from "../inputs/ConditionTagSelector";

/** Has no button that confirms: every press is handed back to the form at once. */
export function PressableTagsConditionDetailScreen({
  route,
}: {
  route: RootRouteProp<"PressableTagsConditionDetail">;
}) {
  const navigation = useNavigation();
  const { jobCategory } = useMasterData();
  const { conditionName, options, values = [], onChange } = route.params;
  // The page draws from this copy, because `values` stays as the route brought it. The job
  // sections are still asked for with `values`, so a press does not change that request.
  const [chosen, setChosen] = useState(values);
  const isForJobs = conditionName === "jobCategoryIds";

  useLayoutEffect(() => {
    if (isForJobs) navigation.setOptions({ title: "職業" });
  }, [navigation, isForJobs]);

  // `next` is the whole new list, not the one tag that was pressed, so the receiver can replace
  // its value with it.
  function choose(next: typeof chosen) {
    setChosen(next);
    onChange(next);
  }

  return (
    <ScreenTemplate enableScrollView enableScroll>
      {isForJobs ? (
        <SectionedTagList
          sections={jobCategory.getJobCategorySections(...values.map(Number))}
          selectedIds={chosen}
          onPressTag={(id) => choose(toggled(chosen, id))}
        />
      ) : (
        <Layout pt={SCREEN_PADDING_PX}>
          <Tags options={options} values={chosen} onChange={choose} />
        </Layout>
      )}
    </ScreenTemplate>
  );
}
