/*
 * Runs the step that has a code sent to a phone number. A thrown error goes to handleLoginError,
 * the answer that nothing was sent asks for a correct number, and a sent code opens the
 * verification with the same number.
 */
import { useNavigation } from "@react-navigation/native";
import { useForm } from "react-hook-form";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useAppLoading } from "~/ui/waiting/loading";
import { handleLoginError } from "./loginError";
import { useSendVerificationCode } from "./useSendVerificationCode";

export function usePhoneNumberInputScreen() {
  const navigation = useNavigation<RootNavigationProp>();
  const sendCode = useSendVerificationCode();
  const { control, formState, handleSubmit } = useForm({ mode: "onChange", defaultValues: { phoneNumber: "" } });

  const sending = useOneAtATime(async ({ phoneNumber }: { phoneNumber: string }) => {
    let isSent: boolean;
    try {
      isSent = await sendCode(phoneNumber);
    } catch (error) {
      return handleLoginError(error);
    }
    // The next step opens only if this one is still in front, as the person may have gone back
    // during the request.
    if (!isSent) showAlertDialog("電話番号を正しく入力してください。");
    else if (navigation.isFocused()) navigation.navigate("PhoneNumberVerify", { phoneNumber });
  });
  useAppLoading(sending.busy);

  // The first submit ends autoFocus for good, since nothing here resets the count.
  return {
    control,
    autoFocus: formState.submitCount === 0,
    canSubmit: formState.isValid && !sending.busy,
    submit: handleSubmit(sending.run),
  };
}
