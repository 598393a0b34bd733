/*
 * Shows the ladies' plans on a plan page, with a campaign banner if the member's flag is on. One
 * selection, starting at six months, is shared by the list and the page, so the plan picked in the
 * list is the one the buy button receives.
 */
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { Layout } from "~/ui/layout/Layout";
import { Image } from "~/ui/pictures/Image";
import campaignBanner from "../../../../assets/images/ladies/campaign-20250627-20250703/banner.webp";
import { LegalLinks } from "../pieces/LegalLinks";
import { PAID_PLANS } from "../prices/catalogue";
import { HorizontalPlanList } from "./cards/planLists";
import { usePlanSelection } from "./cards/planSelection";
import { GooglePlayDescArea } from "./explanations/GooglePlayDescArea";
import { LadiesPlanFeatures } from "./explanations/LadiesPlanFeatures";
import { PlanPage } from "./PlanPage";
import { ladiesPlanRedirect } from "./redirects";
import { useRedirect } from "./useRedirect";

export function PaidLadiesPlan() {
  const member = useCurrentUser();
  const selection = usePlanSelection(PAID_PLANS.LADIES.SIX_MONTHS, false);
  const redirect = ladiesPlanRedirect(member);
  // The hooks run before the early return, so their order stays the same whether or not there is a
  // redirect. Returning null then keeps the plans from appearing while the member is led
  // elsewhere.
  useRedirect(redirect);
  if (redirect) return null;

  return (
    <PlanPage selection={selection} emailOffer="last">
      <Layout pt={16} gap={12}>
        {member.featureFlags.featureFlagLadiesPlaneCampaign && (
          <Image
            source={campaignBanner}
            accessibilityLabel="レディースプラン キャンペーン実施中"
            width="100%"
            height={60}
            contentFit="contain"
            hideLoading
          />
        )}
        <HorizontalPlanList targetPlan={PAID_PLANS.LADIES} selection={selection} />
        <LadiesPlanFeatures />
        <GooglePlayDescArea />
        <LegalLinks />
      </Layout>
    </PlanPage>
  );
}
