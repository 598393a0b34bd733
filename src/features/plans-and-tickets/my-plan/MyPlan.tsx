/*
 * Shows a member their subscription, a way to another plan if there is one, and notes on automatic
 * renewal. The useMyPlan hook supplies the data and the press handlers, so the screen itself only
 * chooses what to draw. The status rows come first, the plan change stands under them, and the
 * renewal notes close the page whatever the plan.
 */
import { brokenByPhrase } from "~/ui/layout/fitting/brokenByPhrase";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { AutoHeightImage } from "~/ui/pictures/AutoHeightImage";
import { Link } from "~/ui/press/Link";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { isNarrowPhone } from "~/ui/theme/sizes";
import { LoadingFullScreen } from "~/ui/waiting/LoadingOverLay";
import toPlatinum from "../../../../assets/images/myplan/to_upgrade_platinum.webp";
import { Bullets } from "../pieces/Bullets";
import { ScrollPage } from "../pieces/ScrollPage";
import { contentWidth } from "../pieces/widths";
import { SubscriptionStatus } from "./SubscriptionStatus";
import { useMyPlan } from "./useMyPlan";

const { text } = theme.colors;

/**
 * The order matters to the member: the Platinum renewal is cancelled first, and Gold is bought
 * after Platinum has run out.
 */
const stepsDownToGold = [
  "購入済みのプラチナプランを更新キャンセルしてください",
  "プラチナプランの期限切れ後、ゴールドプランを購入してください",
];
const renewalNotes = [
  "期限内に自動更新を停止しても、残りの期間の返金はできません",
  "自動更新の停止は、更新日の前日までに行ってください",
];

export function MyPlan() {
  // An undefined planChange draws neither block. "stepsDownToGold" draws written steps without a
  // button, and every other value shares one picture and one handler, so this screen does not tell
  // those apart.
  const { status, planChange, upgrade, openFeeHelp, openRenewalHelp } = useMyPlan();
  // Nothing below can be drawn without a status, so a full-screen loader stands in until there is
  // one.
  if (!status) return <LoadingFullScreen />;

  return (
    <ScrollPage pt={8} pb={40}>
      <Layout gap={40}>
        <SubscriptionStatus {...status} onPressWarning={openFeeHelp} />
        {planChange === "stepsDownToGold" && (
          <Layout gap={8}>
            <Text bold fontSize={isNarrowPhone ? 13 : 14} style={brokenByPhrase}>
              プラチナプランからゴールドプランへ変更したい場合
            </Text>
            <Bullets lines={stepsDownToGold} fontSize={12} />
          </Layout>
        )}
        {planChange && planChange !== "stepsDownToGold" && (
          <Touchable aria-label="プラチナプランにアップグレード" activeOpacity={0.8} onPress={upgrade}>
            <AutoHeightImage source={toPlatinum} width={contentWidth} />
          </Touchable>
        )}
        <Layout gap={16}>
          <Bullets lines={renewalNotes} color={text.secondary} letterSpacing={0.28} />
          <Text fontSize={14} align="right">
            更新状況や停止する方法は
            <Link inline text="こちら" fontSize={14} color={text.primary} onPress={openRenewalHelp} />
          </Text>
        </Layout>
      </Layout>
    </ScrollPage>
  );
}
