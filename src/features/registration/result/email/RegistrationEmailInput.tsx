/*
 * Draws the form for the address: one field and one button. `useEmailInputScreen` owns the form
 * state and the sending, while the validation rules are given here on the field. The hook's
 * `canSubmit` depends on those rules, so loosening them also enables the button sooner.
 */
import { EMAIL_REGEX } from "~/core/text/textChecks";
import { TextInput } from "~/ui/forms/TextInput";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { PrimaryButton } from "~/ui/press/Button";
import { useAutoFocus } from "../../wizard/useAutoFocus";
import { emailField } from "./emailCode";
import { useEmailInputScreen } from "./useEmailInputScreen";

/**
 * Serves both rules, so an empty field and a malformed address read the same.
 */
const message = "メールアドレスが不正です";

export function RegistrationEmailInput() {
  const { control, errors, canSubmit, submit } = useEmailInputScreen();
  const { autoFocus } = useAutoFocus();
  return (
    <ScreenTemplate enableKeyboardAvoidingView>
      <Layout mt={32}>
        <TextInput
          {...emailField}
          control={control}
          name="email"
          rules={{ required: message, pattern: { value: EMAIL_REGEX, message } }}
          errors={errors}
          showErrorMessages
          label="メールアドレス"
          required
          autoFocus={autoFocus}
          fontSize={18}
          h={48}
        />
      </Layout>
      <PrimaryButton buttonLabel="次へ進む" disabled={!canSubmit} onPress={submit} />
    </ScreenTemplate>
  );
}
