/*
 * Logs in with the phone number and the typed code, or has a new code sent. The login shows its
 * own failures and changes the screen itself, while the resending shows its result here and has
 * its own busy state.
 */
import { useNavigation } from "@react-navigation/native";
import { useForm } from "react-hook-form";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useAppLoading } from "~/ui/waiting/loading";
import { showLoginFailure } from "./loginError";
import { useLoginUsecase } from "./useLoginUsecase";
import { useSendVerificationCode } from "./useSendVerificationCode";

export function usePhoneNumberVerifyScreen(phoneNumber: string) {
  const navigation = useNavigation();
  const { loginWithPhone, loading } = useLoginUsecase();
  const sendCode = useSendVerificationCode();
  const { control, formState, handleSubmit } = useForm({ mode: "onChange", defaultValues: { verificationCode: "" } });
  useAppLoading(loading);

  const resend = useOneAtATime(async () => {
    // An error and the answer that nothing was sent both become false, and so end in the same
    // alert.
    const isSent = await sendCode(phoneNumber).catch(() => false);
    // No dialog appears over another screen, such as the one that a login has opened meanwhile.
    if (!navigation.isFocused()) return;
    if (isSent) showAlertDialog("認証コードを再送信しました");
    else showLoginFailure();
  });

  return {
    control,
    autoFocus: formState.submitCount === 0,
    canSubmit: formState.isValid && !loading,
    submit: handleSubmit(({ verificationCode }) => loginWithPhone(phoneNumber, verificationCode)),
    resend,
  };
}
