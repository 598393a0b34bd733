/*
 * Shows the small print on prices, the paid service and cancelling, as three headed sections. Each
 * list of sentences is joined with line breaks into one text, and the last section continues that
 * text with a link to the store's help page.
 */
import type { ReactNode } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { openURL } from "~/core/links/openURL";
import { STORE_CANCEL_HELP_URL } from "~/core/settings/webAddresses";
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Link } from "~/ui/press/Link";
import { theme } from "~/ui/theme/colors";

/**
 * Shared by body text and link, so that the link keeps the size and line height of the sentence
 * around it.
 */
const smallPrint = { fontSize: 12, lineHeight: 19, color: theme.colors.text.secondary };

const onPrices = [
  "・割引前の価格は、1ヶ月プランを当該プランの契約期間（月数）分ご利用した場合の合計金額です。",
  "・定率割引（〇〇%OFF）の割引率表示は、小数点以下を四捨五入して算出しています。",
];
const onService = [
  "・マッチングしたお相手とのメッセージのやりとりが可能になります。",
  "・本サービスはサブスクリプション（自動更新）です。契約期間終了日の24時間以内に解約手続を行わない場合、同一期間で自動更新されます。",
];
/**
 * The last entry stops in mid-sentence: the link and the closing words follow it directly. It has
 * to stay last.
 */
const onCancelling = [
  "・購入手続き完了後のお客様都合によるキャンセル（中途退会を含む）はできません。",
  "・解約手続（自動更新の停止）を行わない限り、サブスクリプションは契約期間ごとに自動更新され、料金が決済されます。",
  "・解約手続は、契約期間終了日の24時間前までに行ってください。期限までに解約されない場合、自動更新されます。",
  "・Google Play 決済は Google LLC が提供するサービスです。解約手続はアプリ内では行えません。解約方法の詳細は",
];

/**
 * If the help page cannot be opened, the rejected promise goes to `reportError` instead of being
 * left unhandled.
 */
export function GooglePlayDescArea() {
  return (
    <Layout>
      <Section heading="備考">{onPrices.join("\n")}</Section>
      <Section heading="有料サービスについて">{onService.join("\n")}</Section>
      <Section heading="注意事項">
        {onCancelling.join("\n")}
        <Link
          inline
          {...smallPrint}
          text="Google Play ヘルプ"
          onPress={() => openURL(STORE_CANCEL_HELP_URL).catch(reportError)}
        />
        をご確認ください。
      </Section>
    </Layout>
  );
}

/**
 * The children are put inside one `Text`, which lets the inline link flow with the words.
 */
function Section({ heading, children }: { heading: string; children: ReactNode }) {
  return (
    <Layout mt={16} gap={4}>
      <Text bold fontSize={14} color={smallPrint.color}>
        {heading}
      </Text>
      <Text {...smallPrint} style={brokenByPhrase}>
        {children}
      </Text>
    </Layout>
  );
}
