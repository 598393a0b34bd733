/*
 * Stores a mail address once its code is accepted, then returns to the mail settings. Submitting
 * runs `storeEmail`; a truthy result brings up the notice, and when that resolves, `isTold` lets
 * the member leave. While the storing runs, the button is shut and the app's loading state is on.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { useForm } from "react-hook-form";
import { useLeaveWhen } from "~/core/navigation/useLeaveWhen";
import { useResendEmailCode, useStoreEmail } from "~/features/registration/result/email/emailCode";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { tellUntilRead } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useAppLoading } from "~/ui/waiting/loading";
import { emailSwitchesOf } from "./emailSwitchesOf";

export function useEmailVerify(email: string) {
  const navigation = useNavigation();
  const { currentUser } = useCurrentUser();
  const storeEmail = useStoreEmail(email);
  const { hasResent, resend } = useResendEmailCode(email);
  const { control, formState, handleSubmit } = useForm({ mode: "onChange", defaultValues: { verificationCode: "" } });

  const [isTold, setTold] = useState(false);
  // `pop` returns to a `NotificationEmail` already in the stack and drops the screens above it,
  // where a plain navigate would push a second one.
  useLeaveWhen(isTold, () =>
    navigation.navigate("NotificationEmail", { defaultValues: emailSwitchesOf(currentUser) }, { pop: true }),
  );

  const storing = useOneAtATime(async ({ verificationCode }: { verificationCode: string }) => {
    // Otherwise the screen and the typed code stay, for another try.
    if (await storeEmail(verificationCode)) {
      void tellUntilRead({ title: "メールアドレスを設定しました" }).then(() => setTold(true));
    }
  });
  useAppLoading(storing.busy);

  return {
    control,
    canSubmit: formState.isValid && !storing.busy,
    submit: handleSubmit(storing.run),
    hasResent,
    resend,
  };
}
