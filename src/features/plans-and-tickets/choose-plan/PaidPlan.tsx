/*
 * Chooses what the paid plan route shows: nothing during a redirect, the Gold plan alone when the
 * Platinum flag is off, or else tabs once the offers have been read.
 */
import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import type { RootRouteProp } from "~/core/navigation/routes";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { LoadingFullScreen } from "~/ui/waiting/LoadingOverLay";
import { useFreshOffers } from "../sales/useFreshOffers";
import { paidPlanRedirect } from "./redirects";
import { PlanTabs } from "./tabs/PlanTabs";
import { RegularPlanTab } from "./tabs/RegularPlanTab";
import { useRedirect } from "./useRedirect";

export function PaidPlan() {
  const { params } = useRoute<RootRouteProp<"PaidPlan">>();
  const member = useCurrentUser();
  const { offers, hasFirstReadEnded } = useFreshOffers();
  const redirect = paidPlanRedirect(member);
  useRedirect(redirect);

  // The sales choose the first tab, so the tabs wait for them. Once there, they stay.
  const [canShowTabs, setCanShowTabs] = useState(hasFirstReadEnded);
  // Setting state during render makes React render again at once, without an effect. The second
  // condition stops a loop, and since nothing sets the state back, a later reread cannot unmount
  // the tabs.
  if (hasFirstReadEnded && !canShowTabs) setCanShowTabs(true);

  if (redirect) return null;
  if (!member.featureFlags.featureFlagPlatinumPlan) return <RegularPlanTab type="GOLD" offers={offers} isOnlyPlan />;
  return canShowTabs ? <PlanTabs offers={offers} askedTab={params?.defaultTabName} /> : <LoadingFullScreen />;
}
