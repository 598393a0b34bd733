/*
 * Registers the optional part of the profile during the sign-up, on top of the form hook of the
 * profile editing. A submit takes the form's values, drops the keys that this step leaves out,
 * runs the mutation and opens the photo step.
 */
import { useNavigation } from "@react-navigation/native";
import { useRegisterOptionalProfileMutation } from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { serverMessage } from "~/core/serverErrors";
import { useUpdateProfileForm } from "~/features/profile-edit/form/useUpdateProfileForm";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { omitKeys } from "./omitKeys";

/**
 * The form's values can hold these keys as well, so both lists are taken out before the mutation.
 */
const answeredInWizard = ["nickname", "graduation", "residencePrefecture", "jobCategoryId", "income"] as const;
const notAskedHere = ["profileImagePublicSetting", "referralCommentVisibility", "isCelebrityBadgeVisible"] as const;

export function useOptionalProfileForm(member: CurrentUser) {
  const navigation = useNavigation();
  const { control, valuesToSend } = useUpdateProfileForm(member);
  const [registerOptionalProfile] = useRegisterOptionalProfileMutation();

  const submit = useOneAtATime(async () => {
    const input = omitKeys(valuesToSend(), [...answeredInWizard, ...notAskedHere]);
    try {
      await registerOptionalProfile({ variables: { input } });
    } catch (error) {
      // Ends the run before the navigation, so that the person stays on the form.
      return showFailureAlert(error, "通信に失敗しました。", serverMessage(error));
    }
    // The person may have left the form while the request ran, and the photo step must not open
    // over another screen.
    if (navigation.isFocused()) navigation.navigate("RegistrationPhoto");
  });

  return { control, submit };
}
