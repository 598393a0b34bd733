/*
 * Takes the six-character code for the address in the route's params. `useEmailVerify` owns the
 * form and the requests; the input joins it through `control` and the name `verificationCode`,
 * which must match the key in the hook's default values.
 */
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { ScrollView } from "react-native";
import type { RootStackParamList } from "~/core/navigation/routes";
import { EMAIL_CODE_REGEX } from "~/features/registration/result/email/emailCode";
import { ResendOffer } from "~/features/registration/result/email/ResendOffer";
import { useAutoFocus } from "~/features/registration/wizard/useAutoFocus";
import { SplitTextInput } from "~/ui/forms/SplitTextInput";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { PrimaryButton } from "~/ui/press/Button";
import { useEmailVerify } from "./useEmailVerify";

export function EmailVerify({ route }: NativeStackScreenProps<RootStackParamList, "EmailVerify">) {
  const { control, canSubmit, submit, hasResent, resend } = useEmailVerify(route.params.email);
  const { autoFocus } = useAutoFocus();
  // `handled` lets a tap on the resend offer count while the keyboard is up; by default the first
  // tap would merely close the keyboard. The button stands outside the scroll view and so does not
  // scroll away.
  return (
    <ScreenTemplate enableKeyboardAvoidingView>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ gap: 16, paddingVertical: 24 }}>
        <SplitTextInput
          control={control}
          name="verificationCode"
          rules={{ required: true, pattern: EMAIL_CODE_REGEX }}
          length={6}
          accessibilityLabel="認証コード"
          autoFocus={autoFocus}
        />
        <ResendOffer hasResent={hasResent} onResend={resend} />
      </ScrollView>
      <PrimaryButton buttonLabel="次へ進む" disabled={!canSubmit} onPress={submit} />
    </ScreenTemplate>
  );
}
