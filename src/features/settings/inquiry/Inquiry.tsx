/*
 * Draws the inquiry form: notices on top, then category, content and contact address, then the
 * send button. The form's state, the categories and the sending come from `useInquiry`; the fields
 * join that state through `control` and their `name`. The rules stand on the fields here, and the
 * hook derives `canSubmit` from them, so loosening a rule also opens the button earlier.
 */
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import type { RootStackParamList } from "~/core/navigation/routes";
import { settings } from "~/core/settings/environment";
import { EMAIL_REGEX } from "~/core/text/textChecks";
import { emailField } from "~/features/registration/result/email/emailCode";
import { Picker } from "~/ui/forms/Picker";
import { TextInput } from "~/ui/forms/TextInput";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { ScreenTemplate } from "~/ui/layout/ScreenTemplate";
import { Text } from "~/ui/layout/Text";
import { PrimaryButton } from "~/ui/press/Button";
import { Link } from "~/ui/press/Link";
import { useInquiry } from "./useInquiry";

export function Inquiry({ route }: NativeStackScreenProps<RootStackParamList, "Inquiry">) {
  // Without params the hook falls back to its defaults, and the withdrawal is offered among the
  // categories.
  const { control, categories, completeCategory, canSubmit, submit, openHelp } = useInquiry(route.params);
  return (
    <ScreenTemplate enableKeyboardAvoidingView enableScrollView enableScroll>
      <Layout pt={20} gap={24}>
        <Notices onOpenHelp={openHelp} />
        <Picker
          control={control}
          name="category"
          rules={{ required: true }}
          items={categories}
          label="お問い合わせカテゴリ"
          labelStyle={{ fontWeight: "600" }}
          required
          onComplete={completeCategory}
        />
        <TextInput
          control={control}
          name="content"
          rules={{ required: true }}
          label="お問い合わせ内容"
          required
          placeholder="お問い合わせ内容を入力してください"
          multiline
          maxLength={1000}
          style={{ minHeight: 80, marginTop: 8 }}
        />
        <TextInput
          {...emailField}
          control={control}
          name="email"
          rules={{ required: true, pattern: EMAIL_REGEX }}
          label="連絡用メールアドレス"
          required
        />
        <PrimaryButton buttonLabel="送信する" disabled={!canSubmit} onPress={submit} />
      </Layout>
    </ScreenTemplate>
  );
}

/**
 * Shared by the link and the sentence around it, so that the inline link does not change the
 * height of its line.
 */
const letters = { fontSize: 14, lineHeight: 21 };
const smallLetters = { fontSize: 12, lineHeight: 18 };

/**
 * The text of a note doubles as its React key, so no two notes may be equal.
 */
const notes = [
  "対応時間外のお問い合わせへの回答につきましては、翌日以降の回答となります。",
  "内容により回答に3営業日程度お時間をいただく場合がございます。予めご了承ください。",
  "ご入力いただいたメールアドレス宛てに、メールにてご返答いたします。",
  `${settings.supportEmail}からのメールを受信出来るよう、設定をお願いいたします。`,
];

/**
 * In a note's row the bullet is a text of its own and the note takes the remaining width with
 * `flex: 1`. Wrapped lines therefore start under the note's first letter, not under the bullet.
 */
function Notices({ onOpenHelp }: { onOpenHelp(): void }) {
  return (
    <Layout gap={16}>
      <Text {...letters} style={brokenByPhrase}>
        <Link {...letters} inline text="ヘルプページ" onPress={onOpenHelp} />
        をご覧いただいても解決できない場合は、お手数ですが以下よりお問い合わせください。
      </Text>
      <Layout gap={4}>
        <Text {...letters} role="heading" bold>
          対応時間
        </Text>
        <Text {...letters}>全日 10:00〜18:00</Text>
      </Layout>
      <Layout gap={4}>
        <Text {...letters} role="heading" bold>
          注意事項
        </Text>
        {notes.map((note) => (
          <Layout key={note} flexDirection="row">
            <Text {...smallLetters}>・</Text>
            <Text {...smallLetters} style={[brokenByPhrase, { flex: 1 }]}>
              {note}
            </Text>
          </Layout>
        ))}
      </Layout>
    </Layout>
  );
}
