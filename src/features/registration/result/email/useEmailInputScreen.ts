import { useNavigation } from "@react-navigation/native";
import { useForm } from "react-hook-form";
import { useSendVerificationCodeToEmailMutation } from "~/api/generated";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { showAlertDialogWithError } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useAppLoading } from "~/ui/waiting/loading";

export function useEmailInputScreen() {
  const navigation = useNavigation<RootNavigationProp>();
  const { sendEvent } = useUserEvent();
  const [sendCode] = useSendVerificationCodeToEmailMutation();
  const { control, formState, handleSubmit } = useForm({ mode: "onChange", defaultValues: { email: "" } });

  const sending = useOneAtATime(async ({ email }: { email: string }) => {
    try {
      await sendCode({ variables: { emailInput: { email } } });
    } catch (error) {
      return showAlertDialogWithError(error);
    }
    if (navigation.isFocused()) navigation.navigate("RegistrationEmailVerify", { email });
    sendEvent(UserEvent.SendEmailVerificationMail);
  });
  useAppLoading(sending.busy);

  return {
    control,
    errors: formState.errors,
    canSubmit: formState.isValid && !sending.busy,
    submit: handleSubmit(sending.run),
  };
}
