/*
 * Lets one tag be picked from a sectioned list: the route params bring the sections, the marked id
 * and the callback that receives the pick.
 */
import { useNavigation } from "@react-navigation/native";
import type { RootRouteProp } from "~/core/navigation/routes";
import { SectionedTagList } from "~/ui/forms/SectionedTagList";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";

export function SectionedTagSelectScreen({ route }: { route: RootRouteProp<"SectionedTagSelect"> }) {
  const navigation = useNavigation();
  const { sections, selectedId, onSelect } = route.params;

  function choose(value: number) {
    // A second tap can land while the page slides away.
    if (!navigation.isFocused()) return;
    // The callback runs before the screen is left, and nothing is stored here, so keeping the
    // value is the callback's task.
    onSelect(value);
    navigation.goBack();
  }

  return (
    <ScreenTemplate enableScrollView enableScroll>
      <SectionedTagList
        sections={sections}
        selectedIds={selectedId === null ? [] : [selectedId]}
        showRadio
        onPressTag={choose}
      />
    </ScreenTemplate>
  );
}
