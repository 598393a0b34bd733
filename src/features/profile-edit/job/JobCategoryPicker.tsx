/*
 * Shows the chosen job category as a row and opens the SectionedTagSelect page to change it. The
 * row holds no choice of its own: the page reports an id, the id goes to onChange, and the parent
 * hands it back as value.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { Keyboard } from "react-native";
import { FieldLabel } from "~/ui/forms/field/FieldLabel";
import type { OptionSection } from "~/ui/forms/option";
import { RightIcon } from "~/ui/icons/plain";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { ProfileItemBoxContainer, ruledBelow } from "../rows/ProfileItemBoxContainer";

const { icon, text } = theme.colors;

type Props = {
  label?: string;
  /** Of the page on which the category is chosen. */
  pageTitle?: string;
  sections: readonly OptionSection<number>[];
  value: number | null | undefined;
  onChange(id: number): void;
};

export function JobCategoryPicker({ label, pageTitle = "職業", sections, value, onChange }: Props) {
  const navigation = useNavigation();
  // The sections are flattened to find the label. A value that is null, undefined or in no section
  // finds nothing, and the row shows the prompt in the placeholder colour.
  const chosen = sections.flatMap(({ options }) => options).find((option) => option.value === value);

  // The page keeps the function that it was opened with, however often this screen is drawn beneath it.
  const latestOnChange = useRef(onChange);
  // Without a dependency list this runs after each draw, so a choice made on the page reaches the
  // newest onChange.
  useEffect(() => {
    latestOnChange.current = onChange;
  });

  function openPage() {
    // Closes a keyboard left open by a text field before the page opens.
    Keyboard.dismiss();
    navigation.navigate("SectionedTagSelect", {
      title: pageTitle,
      sections,
      selectedId: value ?? null,
      onSelect: (id) => latestOnChange.current(id),
    });
  }

  return (
    <Touchable onPress={openPage}>
      <FieldLabel label={label} fontWeight="600" lineHeight={17} />
      <ProfileItemBoxContainer style={[ruledBelow, { gap: 8 }]}>
        <Text color={chosen ? text.primary : text.placeholder} style={{ flex: 1 }}>
          {chosen?.label ?? "選択してください"}
        </Text>
        <RightIcon size={16} color={icon.secondary} />
      </ProfileItemBoxContainer>
    </Touchable>
  );
}
