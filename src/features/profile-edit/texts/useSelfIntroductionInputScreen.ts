import { useApolloClient } from "@apollo/client";
import { useForm, useFormState, useWatch } from "react-hook-form";
import { writeIntoHeldMember } from "~/member/current/changeHeldMember";
import { useSaveInHeader } from "~/ui/press/useSaveInHeader";
import { useSaveAndLeave } from "../input-page/useSaveAndLeave";
import { useUpdateSelfIntroductionUsecase } from "./useUpdateSelfIntroductionUsecase";

const MIN_LENGTH = 20;

/** White space around the text does not help it over the minimum, but is counted and sent as typed. */
export const selfIntroductionRules = {
  validate: (text: string) => text.trim().length >= MIN_LENGTH || `${MIN_LENGTH}文字以上入力してください`,
};

export function useSelfIntroductionInputScreen(startingText: string) {
  const client = useApolloClient();
  const { control } = useForm({ mode: "onChange", defaultValues: { selfIntroduction: startingText } });
  const { isValid, errors } = useFormState({ control });
  const text = useWatch({ control, name: "selfIntroduction" });
  const { updateSelfIntroduction } = useUpdateSelfIntroductionUsecase();
  const saveAndLeave = useSaveAndLeave("自己紹介の更新に失敗しました");

  async function send() {
    await updateSelfIntroduction(text);
    // Opened again before the record has been read, this screen must not start from the old text.
    writeIntoHeldMember(client, ({ latestSelfIntroduction }) => ({
      latestSelfIntroduction: {
        __typename: "SelfIntroduction",
        id: 0,
        ...latestSelfIntroduction,
        selfIntroduction: text,
        status: "Screening",
        failedReason: null,
      },
    }));
  }
  useSaveInHeader({ isValid, onSave: () => saveAndLeave(send) });

  return { control, length: text.length, errorMessage: errors.selfIntroduction?.message };
}
