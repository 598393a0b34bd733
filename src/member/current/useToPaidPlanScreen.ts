import { useNavigation } from "@react-navigation/native";
import { PaidPlanTabs } from "~/core/navigation/paidPlanTabs";
import { useCurrentUser } from "./CurrentUserProvider";

/**
 * Leads a man to the plan that he lacks; a woman's plan is not sold there.
 * Before the member's record has come nobody is a woman, so call these on a press and never from an effect.
 */
export function useToPaidPlanScreen() {
  const navigation = useNavigation();
  const { isWoman, isGoldMember, isPlatinumMember, isTrialGold } = useCurrentUser();

  function directToPaidPlatinumPlan() {
    if (isWoman || isPlatinumMember) return;
    if (isGoldMember && !isTrialGold) navigation.navigate("UpgradePlatinum");
    else navigation.navigate("PaidPlan", { defaultTabName: PaidPlanTabs.PlatinumMember });
  }

  function directToPaidSubscriptionPlan() {
    if (isWoman || isPlatinumMember) return;
    if (isGoldMember) directToPaidPlatinumPlan();
    else navigation.navigate("PaidPlan");
  }

  return { directToPaidSubscriptionPlan, directToPaidPlatinumPlan };
}
