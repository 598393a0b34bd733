/*
 * Draws a bordered box with two groups of advice: what to check first, then what to do if that
 * does not help, ending in a link that writes to support. It takes no props and holds no state, so
 * whoever renders it decides when it appears.
 */
import { writeToSupport } from "~/core/links/writeToSupport";
import { settings } from "~/core/settings/environment";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Link } from "~/ui/press/Link";
import { theme } from "~/ui/theme/colors";

/**
 * `fontSize` also serves as the left margin of the support link. The bullet ・ is one full-width
 * letter, so 14 points of margin line the address up with the text after the bullet.
 */
const letters = { fontSize: 14, lineHeight: 22, color: theme.colors.text.secondary };
const sentence = { ...letters, style: brokenByPhrase };

/** What to try when the mail with the code does not arrive. */
export function EmailCaution() {
  return (
    <Layout p={16} gap={16} borderWidth={1} borderRadius={4} borderColor={theme.colors.border.secondary}>
      <Layout>
        <Text {...sentence}>再送信後も届かない場合、下記をご確認ください</Text>
        <Text {...letters}>・メールアドレスが正しいか</Text>
        <Text {...letters}>・迷惑メールフォルダに入っていないか</Text>
      </Layout>
      <Layout alignItems="flex-start">
        <Text {...sentence}>上記で解決しない場合、下記をお願いします</Text>
        <Text {...letters}>・別のアドレスで再度お試しください</Text>
        <Text {...letters}>・サポートまでお問い合わせください</Text>
        <Link
          {...letters}
          text={settings.supportEmail}
          hitSlop={12}
          onPress={writeToSupport}
          touchableOpacityStyleProps={{ marginLeft: letters.fontSize }}
        />
      </Layout>
    </Layout>
  );
}
