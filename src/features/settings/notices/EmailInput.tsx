/*
 * Asks for a mail address to which a code is to be sent. The form and the sending live in
 * `useSendEmailCode`; this screen supplies the field with its rules and a callback that takes the
 * address on to `EmailVerify`.
 */
import { useNavigation } from "@react-navigation/native";
import { EMAIL_REGEX } from "~/core/text/textChecks";
import { emailField, useSendEmailCode } from "~/features/registration/result/email/emailCode";
import { useAutoFocus } from "~/features/registration/wizard/useAutoFocus";
import { TextInput } from "~/ui/forms/TextInput";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { PrimaryButton } from "~/ui/press/Button";

export function EmailInput() {
  const navigation = useNavigation();
  const { autoFocus } = useAutoFocus();
  const { control, canSubmit, submit } = useSendEmailCode((email) => {
    // The member may have gone back while the request ran. Without this check the late answer
    // would open the next screen over the one they are on by then.
    if (navigation.isFocused()) navigation.navigate("EmailVerify", { email });
  });

  return (
    <ScreenTemplate enableKeyboardAvoidingView>
      <Layout mt={32}>
        <TextInput
          {...emailField}
          control={control}
          name="email"
          rules={{ required: true, pattern: EMAIL_REGEX }}
          accessibilityLabel="メールアドレス"
          autoFocus={autoFocus}
          fontSize={18}
          h={48}
        />
      </Layout>
      <PrimaryButton buttonLabel="次へ進む" disabled={!canSubmit} onPress={submit} />
    </ScreenTemplate>
  );
}
