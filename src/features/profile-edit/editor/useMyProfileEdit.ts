import { useFormState } from "react-hook-form";
import { Keyboard } from "react-native";
import type { CurrentUser } from "~/api/records";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useUpdateProfileForm } from "../form/useUpdateProfileForm";
import { useSaveInHeader } from "../input-page/useSaveInHeader";
import { useUpdateProfile } from "../save/useUpdateProfile";

/** The editor's form, with its "保存" in the header. */
export function useMyProfileEdit(member: CurrentUser) {
  const { control, setValue, valuesToSend } = useUpdateProfileForm(member);
  const { isValid } = useFormState({ control });
  const updateProfile = useUpdateProfile(member);

  const submit = useOneAtATime(async () => {
    Keyboard.dismiss();
    await updateProfile(valuesToSend());
  });
  useSaveInHeader({ disabled: !isValid || submit.busy, onPress: submit.run });

  return { control, setValue };
}
