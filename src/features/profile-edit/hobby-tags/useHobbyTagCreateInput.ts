/*
 * Holds the form of a proposed tag and ties it to the save in the header, which asks for a
 * confirmation before anything is sent.
 */
import { useForm, useFormState } from "react-hook-form";
import type { CreateHobbyTagInput } from "~/api/generated";
import { askToConfirm } from "~/ui/overlays/alerts";
import { useSaveInHeader } from "~/ui/press/useSaveInHeader";
import { useCreateHobbyTagUsecase } from "./useCreateHobbyTagUsecase";

export function useHobbyTagCreateInput(startingName: string) {
  // The category has no default, so its required rule keeps the form invalid until one is chosen,
  // even with a starting name.
  const { control, getValues } = useForm<CreateHobbyTagInput>({
    mode: "onChange",
    defaultValues: { name: startingName },
  });
  const { isValid } = useFormState({ control });
  const { createHobbyTag } = useCreateHobbyTagUsecase();

  async function save() {
    const question = { title: "趣味・興味タグを作成しますか？", message: "作成には審査が必要となります" };
    if (await askToConfirm(question)) await createHobbyTag(getValues());
  }
  useSaveInHeader({ isValid, onSave: save });

  return control;
}
