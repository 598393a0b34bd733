import type { CurrentUser } from "~/api/records";
import { memberFlags } from "~/member/current/memberFlags";
import { WEB_GOLD_PLAN_PRODUCT_IDS } from "../prices/catalogue";

type PlanChange = "upgradeByEmail" | "upgradeInApp" | "choosePlatinum" | "stepsDownToGold";

/** The way to another plan that stands under the member's own. */
export function planChangeOf(member: CurrentUser): PlanChange | undefined {
  const { isWoman, isGoldMember, isTrialGold, isPlatinumMember, featureFlags } = memberFlags(member);

  if (member.currentPaymentPlatform === "Web") {
    const isWebGold = WEB_GOLD_PLAN_PRODUCT_IDS.includes(member.activeWebSubscription?.productId ?? 0);
    return isWebGold && member.accountType !== "Test" ? "upgradeByEmail" : undefined;
  }
  if (isPlatinumMember) return "stepsDownToGold";
  // Both plan screens turn a woman away, and the upgrade also a man who has no Gold plan to upgrade.
  if (isWoman || !featureFlags.featureFlagPlatinumPlan) return undefined;
  return isGoldMember && !isTrialGold ? "upgradeInApp" : "choosePlatinum";
}
