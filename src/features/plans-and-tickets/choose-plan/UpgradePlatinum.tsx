/*
 * Offers a Gold member the one matching Platinum upgrade, with its price card, refund notice,
 * comparison and rules. The checks run in order: a redirect wins, then an unloaded member gets the
 * loading screen, and only then is the plan derived from the latest subscription. The same fixed
 * selection goes to the card and the buy button.
 */
import { storedPicture } from "~/core/settings/webAddresses";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { WithMasterData } from "~/member/master/WithMasterData";
import { BonusTicketCountEnum } from "~/member/tickets/bonusTickets";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Image } from "~/ui/pictures/Image";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";
import { LoadingFullScreen } from "~/ui/waiting/LoadingOverLay";
import refundGround from "../../../../assets/images/upgrade-platinum/refund_bg.webp";
import { Backdrop } from "../pieces/Backdrop";
import { Bullets } from "../pieces/Bullets";
import { platinumUpgradeOf } from "../prices/catalogue";
import { PlanButtonWrapper } from "./cards/PlanButtonWrapper";
import { PlanComparisonNote, PlanComparisonTable } from "./explanations/PlanComparisonTable";
import { PlanPage } from "./PlanPage";
import { upgradeRedirect } from "./redirects";
import { useRedirect } from "./useRedirect";

/**
 * The ticket count comes from the shared enum, so this text follows when that value changes.
 */
const rules = [
  "購入後すぐにプラチナプランに切り替わり、記載の金額が請求されます",
  "購入済みのゴールドプランの金額は、 期限切れまでの残り日数分が日割り計算により返金されます",
  `アップグレード時のチケット付与は、プラチナとゴールドの差分(${BonusTicketCountEnum.TicketForManPlatinumByUpgrade}枚)のみとなります`,
  "プラチナへのアップグレードは、現在のゴールドプランと同じ期間のみ可能です",
];

export function UpgradePlatinum() {
  const member = useCurrentUser();
  // With no current user the comparison is simply false, so the platform counts as not being the
  // web.
  const redirect = upgradeRedirect(member, member.currentUser?.currentPaymentPlatform === "Web");
  useRedirect(redirect);
  if (redirect) return null;
  // The plan depends on the latest subscription, so it must not be looked up before the member has
  // loaded.
  if (!member.isUserLoaded) return <LoadingFullScreen />;

  // The selection built from this plan never changes: its selectPlan does nothing, so pressing the
  // card leaves the plan selected.
  const plan = platinumUpgradeOf(member.latestSubscription?.productId);
  // There is nothing to choose here.
  const selection = { selectedPlan: plan, atSalePrice: false, selectPlan() {} };

  return (
    // A plan bought on the web would run beside the store's Gold plan.
    <PlanPage selection={selection} emailOffer="never">
      <UpgradeBanner hasTicketBonus={member.featureFlags.featureFlagPlatinumTicketBonus} />
      <Layout pt={24} gap={24}>
        <Layout gap={12}>
          <WithMasterData>
            <PlanButtonWrapper plan={plan} selection={selection} selectedBorderColor={theme.colors.border.primary} />
          </WithMasterData>
          <RefundNotice />
        </Layout>
        <PlanComparisonTable />
        <PlanComparisonNote />
        <Bullets lines={rules} />
      </Layout>
    </PlanPage>
  );
}

/**
 * The flag picks both the picture and its proportions, and the two must change together. At a
 * width of 390 the bonus picture is 195 high, the plain one about 82. The negative margin cancels
 * the page's side padding, so the banner reaches both edges.
 */
function UpgradeBanner({ hasTicketBonus }: { hasTicketBonus: boolean }) {
  return (
    <Image
      source={storedPicture(hasTicketBonus ? "upgrade-platinum-bonus.jpg" : "upgrade-platinum.jpg")}
      accessibilityLabel="プラチナプランへアップグレード"
      width={viewportWidth}
      height={viewportWidth * (hasTicketBonus ? 0.5 : 0.21)}
      layoutProps={{ mx: -SCREEN_PADDING_PX }}
    />
  );
}

/**
 * The backdrop comes first so that the text is painted over it. A minimum height, not a fixed one,
 * lets the box grow with enlarged letters.
 */
function RefundNotice() {
  return (
    <Layout justifyContent="center" pt={20} pb={11} style={{ minHeight: 80 }}>
      <Backdrop source={refundGround} contentFit="fill" />
      <Text bold align="center" fontSize={14} lineHeight={22}>
        {"購入済みゴールドプランの\n未使用分は日割り計算で返金されます"}
      </Text>
    </Layout>
  );
}
