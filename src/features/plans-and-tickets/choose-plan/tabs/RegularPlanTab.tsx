/*
 * Builds the page for buying a Gold or Platinum plan at its regular price. One selection is shared
 * by the list of plans and the page around it, so what is chosen in the list is what the page
 * works with. Feature flags and the member's record decide which explanations appear and when the
 * web is offered.
 */
import type { Campaigns } from "~/member/campaigns/campaigns";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Layout } from "~/ui/layout/Layout";
import { contentWidth } from "../../pieces/widths";
import { PAID_PLANS } from "../../prices/catalogue";
import { PaidPlanBenefitBanner, SpecialSaleBanner } from "../../sales/planSaleBanners";
import { PlanList } from "../cards/planLists";
import { usePlanSelection } from "../cards/planSelection";
import { GooglePlayDescArea } from "../explanations/GooglePlayDescArea";
import { PlanBenefits } from "../explanations/PlanBenefits";
import { PlanComparisonNote, PlanComparisonTable } from "../explanations/PlanComparisonTable";
import { UpgradeNotice } from "../explanations/UpgradeNotice";
import { PlanPage } from "../PlanPage";
import { type MensPlanType, platinumSaleToAdvertise } from "./planSales";

/** `isOnlyPlan`: the member is not offered Platinum, and this is the whole screen. */
type Props = { type: MensPlanType; offers: Campaigns; isOnlyPlan?: boolean };

export function RegularPlanTab({ type, offers, isOnlyPlan }: Props) {
  const { currentUser, featureFlags } = useCurrentUser();
  // The six-month plan is chosen at the start. The hook reads it only on the first rendering, so a
  // later change of `type` alone would not move the selection.
  const selection = usePlanSelection(PAID_PLANS[type].SIX_MONTHS, false);

  // False on the Platinum tab, so a Platinum sale is advertised only to those looking at Gold.
  const advertisedSale = type === "GOLD" && platinumSaleToAdvertise(offers);
  // While there is no member record, the member counts as one who has never subscribed, and the
  // flag alone decides.
  const showsFirstPlanBenefit = !currentUser?.hasSubscribed && featureFlags.featureFlagInitialSubscriptionTutorial;
  // Without a record, or where this is the only plan, the e-mail offer waits until the confirming
  // step.
  const isLedToWeb = !isOnlyPlan && currentUser?.abTestAppSubscriptionsToWeb === "B";
  // Made once because the two layouts place it differently: above the comparison table, or below
  // the benefits.
  const planList = <PlanList targetPlan={PAID_PLANS[type]} selection={selection} />;

  return (
    <PlanPage selection={selection} emailOffer={isLedToWeb ? "first" : "last"}>
      <Layout pt={24} gap={24}>
        {advertisedSale && <SpecialSaleBanner width={contentWidth} sale={advertisedSale} />}
        {featureFlags.featureFlagPlatinumPlanEnhancement ? (
          <>
            {planList}
            <PlanComparisonTable />
            {showsFirstPlanBenefit && <PaidPlanBenefitBanner width={contentWidth} />}
            <PlanComparisonNote />
          </>
        ) : (
          <>
            <PlanBenefits type={type} />
            {planList}
          </>
        )}
      </Layout>
      {!isOnlyPlan && <UpgradeNotice />}
      <Layout mt={24}>
        <GooglePlayDescArea />
      </Layout>
    </PlanPage>
  );
}
