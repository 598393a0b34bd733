/*
 * Draws a text that has to pass a screening, either as an input or as a plain row. The item's
 * status decides between them, and its status label goes with both.
 */
import type { FieldPath, FieldValues } from "react-hook-form";
import type { ProfileItemWithScreening } from "~/api/records";
import { getStatusLabelProps } from "~/features/profile/model/profileTexts";
import type { Binding } from "~/ui/forms/field/binding";
import { FieldLabel } from "~/ui/forms/field/FieldLabel";
import { TextInput } from "~/ui/forms/TextInput";
import { Text } from "~/ui/layout/Text";
import { StatusLabel } from "~/ui/notices/StatusLabel";
import { Touchable } from "~/ui/press/Touchable";
import { ProfileItemBoxContainer, ruledBelow } from "../rows/ProfileItemBoxContainer";
import { showUnderCheckAlert } from "../rows/screeningAlerts";
import {
  getProfileItemWithScreeningFirstValue,
  getProfileItemWithScreeningTypeLabel,
  SCREENED_TEXT_MAX_LENGTH,
} from "../texts/profileItemTypes";

/**
 * The generics tie the name to a path in the form's values, so a misspelt field name does not
 * compile.
 */
type Props<Values extends FieldValues, Name extends FieldPath<Values>> = Binding<Values, Name> & {
  label: string;
  item: ProfileItemWithScreening | null | undefined;
};

/** The field of one screened text, which can only be read while it is being screened. */
export function ScreenedTextField<Values extends FieldValues, Name extends FieldPath<Values>>({
  item,
  ...field
}: Props<Values, Name>) {
  const status = getStatusLabelProps(item);
  // A missing item has no status and so gets the input, as does any status other than "Screening".
  if (item?.status !== "Screening") {
    return <TextInput {...field} maxLength={SCREENED_TEXT_MAX_LENGTH} statusLabelProps={status} h={45} />;
  }
  // The control and default value in field go unused here, so this row registers no input with the
  // form. It shows the text from the item, and a press explains the state in an alert.
  return (
    <Touchable onPress={showUnderCheckAlert}>
      <FieldLabel label={getProfileItemWithScreeningTypeLabel(item.type)} fontWeight="600" lineHeight={17} />
      <ProfileItemBoxContainer style={[ruledBelow, { gap: 8, paddingVertical: 8 }]}>
        {status && <StatusLabel {...status} />}
        <Text style={{ flex: 1 }}>{getProfileItemWithScreeningFirstValue(item)}</Text>
      </ProfileItemBoxContainer>
    </Touchable>
  );
}
