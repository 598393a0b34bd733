/*
 * Draws one plan tab of the men's plan screen while a sale is on for it. The sale picks the price
 * family for the plan list, and its type picks the banner and that banner's offer data. One
 * selection object is shared by the list and the page around it, so both work on the same chosen
 * plan. A feature flag swaps the content under the banner: list then comparison table, or benefits
 * then list.
 */
import type { Campaigns } from "~/member/campaigns/campaigns";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Layout } from "~/ui/layout/Layout";
import { contentWidth as width } from "../../pieces/widths";
import {
  HighIncomeHighMatchSaleBanner,
  SecondWelcomeSaleBanner,
  SpecialSaleBanner,
  WelcomeBackSaleBanner,
  WelcomeSaleBanner,
} from "../../sales/planSaleBanners";
import { PlanList } from "../cards/planLists";
import { usePlanSelection } from "../cards/planSelection";
import { PlanBenefits } from "../explanations/PlanBenefits";
import { PlanComparisonNote, PlanComparisonTable } from "../explanations/PlanComparisonTable";
import { UpgradeNotice } from "../explanations/UpgradeNotice";
import { PlanPage } from "../PlanPage";
import { isSpecialSale, type MensPlanType, type PlanSale, type SaleType } from "./planSales";

export function SalePlanTab({ type, sale, offers }: { type: MensPlanType; sale: PlanSale; offers: Campaigns }) {
  const { featureFlags } = useCurrentUser();
  const selection = usePlanSelection(sale.family.SIX_MONTHS, true);
  // Special sales differ in three places below: no gap above the comparison note, bonus ticket
  // info if its flag is on too, and the value handed to the upgrade notice.
  const isSpecial = isSpecialSale(sale);
  const planList = <PlanList targetPlan={sale.family} selection={selection} isSale />;

  return (
    <PlanPage selection={selection} emailOffer="first">
      <Layout pt={24} gap={24}>
        <PlanSaleBanner saleType={sale.saleType} offers={offers} />
        {featureFlags.featureFlagPlatinumPlanEnhancement ? (
          <>
            {planList}
            <Layout gap={isSpecial ? 0 : 24}>
              <PlanComparisonTable
                shouldShowBonusTicketInfo={isSpecial && featureFlags.featureFlagPlatinumTicketBonus}
              />
              <PlanComparisonNote />
            </Layout>
          </>
        ) : (
          <>
            <PlanBenefits type={type} />
            {planList}
          </>
        )}
      </Layout>
      <UpgradeNotice isSale={isSpecial} />
    </PlanPage>
  );
}

function PlanSaleBanner({ saleType, offers }: { saleType: SaleType; offers: Campaigns }) {
  // Returning here also narrows saleType, so the code below deals with the five other sales, whose
  // offers carry a banner text and a due date.
  if (saleType === "subscriptionSpecial" || saleType === "subSubscriptionSpecial") {
    return <SpecialSaleBanner width={width} sale={offers[`${saleType}Sale`]} />;
  }
  // The key is built from the type, so "welcome" reads offers.welcomeSale. A new SaleType needs an
  // offer named in the same way.
  const { textForBanner: text, dueDate } = offers[`${saleType}Sale`];
  const banner = { width, text, dueDate };
  if (saleType === "welcome") return <WelcomeSaleBanner {...banner} />;
  if (saleType === "secondWelcome") return <SecondWelcomeSaleBanner {...banner} />;

  // The high-income sale has no picture of its own, and borrows that of the second welcome back if there is one.
  const { bannerImageUrl } = saleType === "welcomeBack" ? offers.welcomeBackSale : offers.secondWelcomeBackSale;
  // Without a picture, the high-income sale falls back to its own banner. Both welcome-back sales
  // go on to the last line with or without one.
  if (saleType === "highIncomeHighMatch" && !bannerImageUrl) return <HighIncomeHighMatchSaleBanner {...banner} />;
  return <WelcomeBackSaleBanner {...banner} bannerImageUrl={bannerImageUrl} />;
}
