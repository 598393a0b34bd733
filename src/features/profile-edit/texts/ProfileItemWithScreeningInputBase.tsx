/*
 * Lays out the input page for a profile item that holds a list of texts. The stored item is turned
 * into named starting values, and a "Failed" status puts the refusal notice above the fields. The
 * inner form hands those values to its hook and draws one field per entry. Nothing here submits,
 * because the hook places saving in the header.
 */
import type { ProfileItemWithScreeningType } from "~/api/generated";
import type { ProfileItemWithScreening } from "~/api/records";
import { TextInput } from "~/ui/forms/TextInput";
import { Layout } from "~/ui/layout/Layout";
import { InputPage } from "../input-page/InputPage";
import { type ListItemFields, listItemFieldsOf } from "./listItemFields";
import { getProfileItemWithScreeningTypeLabel, SCREENED_TEXT_MAX_LENGTH } from "./profileItemTypes";
import { RefusalBox } from "./RefusalBox";
import { useListItemForm } from "./useListItemForm";

type Props = {
  type: ProfileItemWithScreeningType;
  numberOfItems: number;
  item: ProfileItemWithScreening | null | undefined;
};

export function ProfileItemWithScreeningInputBase({ type, numberOfItems, item }: Props) {
  return (
    <InputPage>
      <Layout gap={16}>
        {item?.status === "Failed" && <RefusalBox />}
        <ProfileItemWithScreeningForm
          profileItemWithScreeningType={type}
          defaultValues={listItemFieldsOf(type, numberOfItems, item?.values)}
        />
      </Layout>
    </InputPage>
  );
}

type FormProps = { profileItemWithScreeningType: ProfileItemWithScreeningType; defaultValues: ListItemFields };

function ProfileItemWithScreeningForm({ profileItemWithScreeningType: type, defaultValues }: FormProps) {
  const control = useListItemForm(type, defaultValues);
  // Fields follow the starting values and not what is typed, so an emptied field stays on the
  // page. Place 0 of Hobby reads "趣味 1" to a screen reader.
  return Object.entries(defaultValues).map(([name, text], place) => (
    <TextInput
      key={name}
      control={control}
      name={name}
      defaultValue={text}
      accessibilityLabel={`${getProfileItemWithScreeningTypeLabel(type)} ${place + 1}`}
      placeholder="タップして編集"
      maxLength={SCREENED_TEXT_MAX_LENGTH}
      h={44}
    />
  ));
}
