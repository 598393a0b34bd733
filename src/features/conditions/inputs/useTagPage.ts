import { useNavigation } from "@react-navigation/native";
import type { RootStackParamList } from "~/core/navigation/routes";
import type { Option } from "~/ui/forms/option";
import { useSteadyCallback } from "~/ui/layout/useSteadyCallback";

export type TagPage<Value> = {
  conditionName: RootStackParamList["PressableTagsConditionDetail"]["conditionName"];
  options: Option<Value>[];
  values: Value[];
  onChange(values: Value[]): void;
};

/** Gives the function that opens the page on which a long list is chosen. */
export function useTagPage<Value extends string | number>({ onChange, ...page }: TagPage<Value>) {
  const navigation = useNavigation();

  // The page keeps the function that it was opened with, however often the form is drawn beneath it.
  const latestOnChange = useSteadyCallback(onChange);

  return () =>
    navigation.navigate("PressableTagsConditionDetail", {
      ...page,
      fromScreenName: "ApproachFilterCondition",
      onChange: (values) => latestOnChange(values as Value[]),
    });
}
