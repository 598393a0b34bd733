/*
 * Owns the form of a list item and its saving. The header button runs `send`, which submits the
 * filled texts and then shows them in the held profile. The caller gets only the form's control.
 */
import { useApolloClient } from "@apollo/client";
import { useForm } from "react-hook-form";
import { type ProfileItemWithScreeningType, useCreateProfileItemWithScreeningMutation } from "~/api/generated";
import { useSaveInHeader } from "~/ui/press/useSaveInHeader";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { useSaveAndLeave } from "../input-page/useSaveAndLeave";
import { showInHeldProfile } from "../save/unreadSaves";
import { filledTextsOf, type ListItemFields } from "./listItemFields";
import { withSubmittedItem } from "./profileItemTypes";

export function useListItemForm(type: ProfileItemWithScreeningType, defaultValues: ListItemFields) {
  const client = useApolloClient();
  const { control, getValues } = useForm({ defaultValues });
  const [createItem] = useCreateProfileItemWithScreeningMutation();
  const saveAndLeave = useSaveAndLeave("エラーが発生しました");

  async function send() {
    // Read at the moment of saving, so typing needs no subscription here.
    const values = filledTextsOf(getValues());
    await createItem({ variables: { input: { type, values } } });
    // Must follow the awaited mutation: if that rejects, the held profile keeps its former item.
    showInHeldProfile(client, {}, (profile) => withSubmittedItem(profile, type, values));
  }
  useSaveInHeader({ onSave: () => withLoadingAndBackIgnored(() => saveAndLeave(send)) });

  return control;
}
