import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { ScrollView } from "react-native";
import type { RootStackParamList } from "~/core/navigation/routes";
import { SplitTextInput } from "~/ui/forms/SplitTextInput";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { PrimaryButton } from "~/ui/press/Button";
import { Link } from "~/ui/press/Link";
import { theme } from "~/ui/theme/colors";
import { RegistrationTemplate } from "../../wizard/RegistrationTemplate";
import { EmailCaution } from "./EmailCaution";
import { useEmailVerifyScreen } from "./useEmailVerifyScreen";

const message = "認証コードが不正です";

export function RegistrationEmailVerify({
  route,
}: NativeStackScreenProps<RootStackParamList, "RegistrationEmailVerify">) {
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
          rules={{ required: message, pattern: { value: /^[0-9]{6}$/, message } }}
          errors={errors}
          showErrorMessages
          length={6}
          accessibilityLabel="認証コード"
          autoFocus={autoFocus}
        />
        <Layout flexDirection="row" alignItems="center" gap={8}>
          <Text fontSize={14} color={theme.colors.text.secondary} style={{ flexShrink: 1 }}>
            メールが届きませんでしたか？
          </Text>
          <Link text="再送信" fontSize={14} hitSlop={12} onPress={resend} />
        </Layout>
        {hasResent && <EmailCaution />}
      </ScrollView>
      <PrimaryButton buttonLabel="次へ進む" disabled={!canSubmit} onPress={submit} />
    </RegistrationTemplate>
  );
}
