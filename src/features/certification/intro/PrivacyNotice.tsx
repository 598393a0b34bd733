/*
 * Tells members how their information is handled, in three bullets, the second of which links to
 * the privacy policy. Two optional flags adapt it to its surroundings; with neither set it has the
 * wording and icon size used on the introduction pages.
 */
import { reportError } from "~/core/crash/crashReporter";
import { openURL } from "~/core/links/openURL";
import { PRIVACY_PAGE_URL } from "~/core/settings/webAddresses";
import { InformationShieldIcon } from "~/ui/icons/plain";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { BulletText } from "~/ui/notices/BulletText";
import { Link } from "~/ui/press/Link";
import { theme } from "~/ui/theme/colors";
import { NOTE_FONT_SIZE } from "./fontSizes";

const { background, text } = theme.colors;

/**
 * Shared by the three bullets so that their size and line breaking stay alike.
 */
const bullet = { fontSize: NOTE_FONT_SIZE, style: brokenByPhrase };

type Props = {
  /**
   * Only makes the icon slightly smaller, 30 instead of 32.
   */
  isUnderForm?: boolean;
  /** The documents go to the outside service. */
  isForQuickTrust?: boolean;
};

export function PrivacyNotice({ isUnderForm, isForQuickTrust }: Props) {
  // The last bullet must match where the documents really go: the default text denies any passing
  // on to third parties, so a page that sends them outside has to set isForQuickTrust.
  return (
    <Layout px={8} py={16} gap={8} borderRadius={4} backgroundColor={background.base}>
      <Layout alignItems="center">
        <InformationShieldIcon size={isUnderForm ? 30 : 32} />
      </Layout>
      <Text fontWeight="600" align="center">
        会員様情報は厳重に管理します
      </Text>
      <Layout gap={2}>
        <BulletText {...bullet}>取得情報は確認目的のみに利用します</BulletText>
        <BulletText {...bullet}>
          情報は
          <Link
            inline
            text="プライバシーポリシー"
            fontSize={NOTE_FONT_SIZE}
            lineHeight={20}
            color={text.primary}
            onPress={() => openURL(PRIVACY_PAGE_URL).catch(reportError)}
          />
          に従い管理します
        </BulletText>
        <BulletText {...bullet}>
          {isForQuickTrust
            ? "本人確認のため、QuickTrustへ情報を送信します。他の目的には利用しません"
            : "外部公開や第三者提供はありません"}
        </BulletText>
      </Layout>
    </Layout>
  );
}
