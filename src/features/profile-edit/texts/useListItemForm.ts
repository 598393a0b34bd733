import { useForm } from "react-hook-form";
import { type ProfileItemWithScreeningType, useCreateProfileItemWithScreeningMutation } from "~/api/generated";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { useSaveAndLeave } from "../input-page/useSaveAndLeave";
import { useSaveInHeader } from "~/ui/press/useSaveInHeader";
import { filledTextsOf, type ListItemFields } from "./listItemFields";

export function useListItemForm(type: ProfileItemWithScreeningType, defaultValues: ListItemFields) {
  const { control, getValues } = useForm({ defaultValues });
  const [createItem] = useCreateProfileItemWithScreeningMutation();
  const saveAndLeave = useSaveAndLeave("エラーが発生しました");

  const send = () => createItem({ variables: { input: { type, values: filledTextsOf(getValues()) } } });
  useSaveInHeader({ onSave: () => withLoadingAndBackIgnored(() => saveAndLeave(send)) });

  return control;
}
