import { useForm, useFormState, useWatch } from "react-hook-form";
import { useSaveAndLeave } from "../input-page/useSaveAndLeave";
import { useSaveInHeader } from "../input-page/useSaveInHeader";
import { useUpdateSelfIntroductionUsecase } from "./useUpdateSelfIntroductionUsecase";

const MIN_LENGTH = 20;

/** White space around the text does not help it over the minimum, but is counted and sent as typed. */
export const selfIntroductionRules = {
  validate: (text: string) => text.trim().length >= MIN_LENGTH || `${MIN_LENGTH}文字以上入力してください`,
};

export function useSelfIntroductionInputScreen(startingText: string) {
  const { control } = useForm({ mode: "onChange", defaultValues: { selfIntroduction: startingText } });
  const { isValid, errors } = useFormState({ control });
  const text = useWatch({ control, name: "selfIntroduction" });
  const { updateSelfIntroduction } = useUpdateSelfIntroductionUsecase();
  const saveAndLeave = useSaveAndLeave("自己紹介の更新に失敗しました");

  useSaveInHeader({ isValid, onSave: () => saveAndLeave(() => updateSelfIntroduction(text)) });

  return { control, length: text.length, errorMessage: errors.selfIntroduction?.message };
}
