/*
 * Runs the last step of registering an address: store it with the code, confirm, then start the
 * membership. `storeEmail` also writes the address into the held member, and that is what `submit`
 * looks at on the next render. From then on a press goes straight to `getStart` and the code is
 * not sent again.
 */
import { useForm } from "react-hook-form";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { showConfirmDialogOnlyOk } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useAppLoading } from "~/ui/waiting/loading";
import { useGetStartUsecase } from "../passed/useGetStartUsecase";
import { useResendEmailCode, useStoreEmail } from "./emailCode";

export function useEmailVerifyScreen(email: string) {
  const { currentUser } = useCurrentUser();
  const { sendEvent } = useUserEvent();
  const { getStart, loading: isStarting } = useGetStartUsecase();
  const storeEmail = useStoreEmail(email);
  const { hasResent, isResending, resend } = useResendEmailCode(email);
  const { control, formState, handleSubmit } = useForm({ mode: "onChange", defaultValues: { verificationCode: "" } });

  const storing = useOneAtATime(async ({ verificationCode }: { verificationCode: string }) => {
    sendEvent(UserEvent.SendEmailVerificationCode);
    // `storeEmail` has already shown its own alert when it gives false, so only the event is left
    // to send.
    if (!(await storeEmail(verificationCode))) return sendEvent(UserEvent.EmailVerificationFailed);
    sendEvent(UserEvent.EmailVerificationSucceeded);
    // The start waits for the person to press OK.
    showConfirmDialogOnlyOk("メールアドレスを設定しました", "", getStart);
  });

  // Storing, resending and starting each have their own lock. Joined here, any one of them
  // disables the button and shows the loading.
  const isBusy = storing.busy || isResending || isStarting;
  useAppLoading(isBusy);

  return {
    control,
    errors: formState.errors,
    autoFocus: formState.submitCount === 0,
    canSubmit: formState.isValid && !isBusy,
    // A code works once: when only the start has failed, only the start is tried again.
    submit: currentUser?.email === email ? getStart : handleSubmit(storing.run),
    hasResent,
    resend,
  };
}
