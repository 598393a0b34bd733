import { EMAIL_MAX_LENGTH, EMAIL_REGEX } from "~/core/text/textChecks";
import { TextInput } from "~/ui/forms/TextInput";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { PrimaryButton } from "~/ui/press/Button";
import { useAutoFocus } from "../../wizard/useAutoFocus";
import { useEmailInputScreen } from "./useEmailInputScreen";

const message = "メールアドレスが不正です";

export function RegistrationEmailInput() {
  const { control, errors, canSubmit, submit } = useEmailInputScreen();
  const { autoFocus } = useAutoFocus();
  return (
    <ScreenTemplate enableKeyboardAvoidingView>
      <Layout mt={32}>
        <TextInput
          control={control}
          name="email"
          rules={{ required: message, pattern: { value: EMAIL_REGEX, message } }}
          errors={errors}
          showErrorMessages
          label="メールアドレス"
          required
          placeholder="sample@example.com"
          maxLength={EMAIL_MAX_LENGTH}
          keyboardType="email-address"
          autoComplete="email"
          textContentType="emailAddress"
          autoCapitalize="none"
          autoCorrect={false}
          autoFocus={autoFocus}
          fontSize={18}
          h={48}
        />
      </Layout>
      <PrimaryButton buttonLabel="次へ進む" disabled={!canSubmit} onPress={submit} />
    </ScreenTemplate>
  );
}
