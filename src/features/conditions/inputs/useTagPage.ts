import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import type { RootStackParamList } from "~/core/navigation/routes";
import type { Option } from "~/ui/forms/option";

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
  const latestOnChange = useRef(onChange);
  useEffect(() => {
    latestOnChange.current = onChange;
  });

  return () =>
    navigation.navigate("PressableTagsConditionDetail", {
      ...page,
      fromScreenName: "ApproachFilterCondition",
      onChange: (values) => latestOnChange.current(values as Value[]),
    });
}
