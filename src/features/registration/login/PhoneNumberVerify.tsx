/*
 * Draws the login step where the code from the SMS is typed in. The phone number comes with the
 * route and goes to usePhoneNumberVerifyScreen, which logs in with it and can have the code sent
 * again. The field accepts exactly six digits: 012345 enables the button, 12345 does not.
 */
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import type { RootStackParamList } from "~/core/navigation/routes";
import { formatPhoneNumber } from "~/core/text/formats";
import { SplitTextInput } from "~/ui/forms/SplitTextInput";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { PrimaryButton } from "~/ui/press/Button";
import { Link } from "~/ui/press/Link";
import { theme } from "~/ui/theme/colors";
import { RegistrationTemplate } from "../wizard/RegistrationTemplate";
import { usePhoneNumberVerifyScreen } from "./usePhoneNumberVerifyScreen";

export function PhoneNumberVerify({ route }: NativeStackScreenProps<RootStackParamList, "PhoneNumberVerify">) {
  // The number stays as the step before passed it, and formatting is applied just for the notice.
  // The login and the resending therefore name the same number.
  const { phoneNumber } = route.params;
  // The link follows resend.busy and the button follows canSubmit, so a running resend does not
  // disable the button.
  const { control, autoFocus, canSubmit, submit, resend } = usePhoneNumberVerifyScreen(phoneNumber);
  return (
    <RegistrationTemplate
      title={"認証コードを\n入力してください"}
      notice={`${formatPhoneNumber(phoneNumber)}宛にSMSで認証コードを送りました`}
    >
      <Layout gap={16}>
        <SplitTextInput
          control={control}
          name="verificationCode"
          rules={{ required: true, pattern: /^[0-9]{6}$/ }}
          length={6}
          accessibilityLabel="認証コード"
          autoFocus={autoFocus}
        />
        <Layout flexDirection="row" alignItems="center" gap={8}>
          <Text fontSize={14} color={theme.colors.text.secondary} style={{ flexShrink: 1 }}>
            SMSが届きませんでしたか？
          </Text>
          <Link text="再送信" fontSize={14} hitSlop={12} disabled={resend.busy} onPress={resend.run} />
        </Layout>
      </Layout>
      <PrimaryButton buttonLabel="次へ進む" disabled={!canSubmit} onPress={submit} />
    </RegistrationTemplate>
  );
}
