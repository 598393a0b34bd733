import { useState } from "react";
import { useForm } from "react-hook-form";
import { useSendVerificationCodeToEmailMutation, useUpdateUserEmailMutation } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import {
  showAlertDialog,
  showAlertDialogWithError,
  showConfirmDialogOnlyOk,
  showFailureAlert,
} from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useAppLoading } from "~/ui/waiting/loading";
import { useGetStartUsecase } from "../passed/useGetStartUsecase";

export function useEmailVerifyScreen(email: string) {
  const { refetchCurrentUser } = useCurrentUser();
  const { sendEvent } = useUserEvent();
  const { getStart, loading: isStarting } = useGetStartUsecase();
  const [updateEmail] = useUpdateUserEmailMutation();
  const [sendCode] = useSendVerificationCodeToEmailMutation();
  const { control, formState, handleSubmit } = useForm({ mode: "onChange", defaultValues: { verificationCode: "" } });
  const [isEmailStored, setEmailStored] = useState(false);
  const [hasResent, setHasResent] = useState(false);

  const storing = useOneAtATime(async ({ verificationCode }: { verificationCode: string }) => {
    sendEvent(UserEvent.SendEmailVerificationCode);
    try {
      await updateEmail({ variables: { updateUserEmailInput: { email, verificationCode } } });
    } catch (error) {
      sendEvent(UserEvent.EmailVerificationFailed);
      return showAlertDialogWithError(error);
    }
    await refetchCurrentUser().catch(reportError);
    setEmailStored(true);
    sendEvent(UserEvent.EmailVerificationSucceeded);
    showConfirmDialogOnlyOk("メールアドレスを設定しました", "", getStart);
  });

  const resending = useOneAtATime(async () => {
    setHasResent(true);
    try {
      await sendCode({ variables: { emailInput: { email } } });
    } catch (error) {
      reportError(error);
      return showFailureAlert(error, "エラー", "認証コードの送信に失敗しました。");
    }
    showAlertDialog("認証コードを再送信しました");
  });

  const isBusy = storing.busy || resending.busy || isStarting;
  useAppLoading(isBusy);

  return {
    control,
    errors: formState.errors,
    autoFocus: formState.submitCount === 0,
    canSubmit: formState.isValid && !isBusy,
    // A code works once: when only the start has failed, only the start is tried again.
    submit: isEmailStored ? getStart : handleSubmit(storing.run),
    hasResent,
    resend: resending.run,
  };
}
