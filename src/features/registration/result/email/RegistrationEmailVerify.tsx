/*
 * Takes the code that was mailed to the address and lets the person ask for another. The screen
 * only lays things out: `useEmailVerifyScreen` checks the form, stores the address and starts the
 * membership. The cells and the resend link scroll, while the button stays outside the scroll view
 * and so remains in reach.
 */
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { ScrollView } from "react-native";
import type { RootStackParamList } from "~/core/navigation/routes";
import { SplitTextInput } from "~/ui/forms/SplitTextInput";
import { PrimaryButton } from "~/ui/press/Button";
import { RegistrationTemplate } from "../../wizard/RegistrationTemplate";
import { EMAIL_CODE_REGEX } from "./emailCode";
import { ResendOffer } from "./ResendOffer";
import { useEmailVerifyScreen } from "./useEmailVerifyScreen";

/**
 * Shown for an empty and for an incomplete code: 12345 fails the pattern of six digits, 123456
 * passes it.
 */
const message = "認証コードが不正です";

export function RegistrationEmailVerify({
  route,
}: NativeStackScreenProps<RootStackParamList, "RegistrationEmailVerify">) {
  // The address travels with the route because the server needs it again beside the code, and a
  // resend goes to it too.
  const { email } = route.params;
  const { control, errors, autoFocus, canSubmit, submit, hasResent, resend } = useEmailVerifyScreen(email);
  return (
    <RegistrationTemplate
      title={"認証コードを\n入力してください"}
      notice={`${email} 宛にメールで認証コードを送りました`}
    >
      {/* With the keyboard up there is no room for all of the advice. */}
      <ScrollView
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ gap: 16, paddingBottom: 16 }}
      >
        <SplitTextInput
          control={control}
          name="verificationCode"
          rules={{ required: message, pattern: { value: EMAIL_CODE_REGEX, message } }}
          errors={errors}
          showErrorMessages
          length={6}
          accessibilityLabel="認証コード"
          autoFocus={autoFocus}
        />
        <ResendOffer hasResent={hasResent} onResend={resend} />
      </ScrollView>
      <PrimaryButton buttonLabel="次へ進む" disabled={!canSubmit} onPress={submit} />
    </RegistrationTemplate>
  );
}
