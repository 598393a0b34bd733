// What the sign-up and the settings share of registering an address: a code is mailed to it, and sent back with it.
import { useApolloClient } from "@apollo/client";
import { useState } from "react";
import { useForm } from "react-hook-form";
import { UpdateUserEmailDocument, useSendVerificationCodeToEmailMutation } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { sendOnce } from "~/core/requests/sendOnce";
import { EMAIL_MAX_LENGTH } from "~/core/text/textChecks";
import { changeHeldMember } from "~/member/current/changeHeldMember";
import { readChangedCurrentUser } from "~/member/current/serverReads";
import { showAlertDialog, showAlertDialogWithError, showFailureAlert } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useAppLoading } from "~/ui/waiting/loading";

export const EMAIL_CODE_REGEX = /^[0-9]{6}$/;

/** For every text field that takes an address. */
export const emailField = {
  placeholder: "sample@example.com",
  maxLength: EMAIL_MAX_LENGTH,
  keyboardType: "email-address",
  autoComplete: "email",
  textContentType: "emailAddress",
  autoCapitalize: "none",
  autoCorrect: false,
} as const;

/** The form of the address. `onSent` runs once the code is on its way. */
export function useSendEmailCode(onSent: (email: string) => void) {
  const [sendCode] = useSendVerificationCodeToEmailMutation();
  const { control, formState, handleSubmit } = useForm({ mode: "onChange", defaultValues: { email: "" } });

  const sending = useOneAtATime(async ({ email }: { email: string }) => {
    try {
      await sendCode({ variables: { emailInput: { email } } });
    } catch (error) {
      return showAlertDialogWithError(error);
    }
    onSent(email);
  });
  useAppLoading(sending.busy);

  return {
    control,
    errors: formState.errors,
    canSubmit: formState.isValid && !sending.busy,
    submit: handleSubmit(sending.run),
  };
}

export function useResendEmailCode(email: string) {
  const [sendCode] = useSendVerificationCodeToEmailMutation();
  const [hasResent, setHasResent] = useState(false);

  const { run: resend, busy: isResending } = useOneAtATime(async () => {
    setHasResent(true);
    try {
      await sendCode({ variables: { emailInput: { email } } });
    } catch (error) {
      reportError(error);
      return showFailureAlert(error, "エラー", "認証コードの送信に失敗しました。");
    }
    showAlertDialog("認証コードを再送信しました");
  });

  return { hasResent, isResending, resend };
}

/** Gives the function that tells a failure itself, and answers whether the server now holds the address. */
export function useStoreEmail(email: string) {
  const client = useApolloClient();
  return async function storeEmail(verificationCode: string) {
    const variables = { updateUserEmailInput: { email, verificationCode } };
    // A code works once: after a lost answer the server would call it wrong.
    const outcome = await sendOnce({
      name: `storeEmail ${email}`,
      send: () => client.mutate({ mutation: UpdateUserEmailDocument, variables }),
      hasArrived: async () => (await readChangedCurrentUser(client))?.email === email,
    });
    if (outcome.kind !== "done") {
      showAlertDialogWithError(outcome.error);
      return false;
    }
    changeHeldMember(client, () => ({ email }));
    return true;
  };
}
