import { useNavigation } from "@react-navigation/native";
import { PaidPlanTabs } from "~/core/navigation/paidPlanTabs";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { useCurrentUser } from "../current/CurrentUserProvider";

/**
 * Leads a man to the plan that he lacks; a woman's plan is not sold there.
 * Before the member's record has come nobody is a woman, so call these on a press and never from an effect.
 */
export function useToPaidPlanScreen() {
  const navigation = useNavigation();
  const { currentUser, featureFlags, isWoman, isGoldMember, isPlatinumMember, isTrialGold } = useCurrentUser();

  function toUpgrade() {
    // The upgrade's screen would send anybody else straight back, and the button would seem dead.
    const leadsOn = featureFlags.featureFlagPlatinumPlan || currentUser?.currentPaymentPlatform === "Web";
    if (leadsOn) navigation.navigate("UpgradePlatinum");
    else showAlertDialog("現在、プラチナプランへの変更は受け付けていません");
  }

  function directToPaidPlatinumPlan() {
    if (isWoman || isPlatinumMember) return;
    if (isGoldMember && !isTrialGold) toUpgrade();
    else navigation.navigate("PaidPlan", { defaultTabName: PaidPlanTabs.PlatinumMember });
  }

  function directToPaidSubscriptionPlan() {
    if (isWoman || isPlatinumMember) return;
    if (isGoldMember) directToPaidPlatinumPlan();
    else navigation.navigate("PaidPlan");
  }

  return { directToPaidSubscriptionPlan, directToPaidPlatinumPlan };
}
