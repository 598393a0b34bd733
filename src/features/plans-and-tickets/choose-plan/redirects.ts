// Who does not belong on which plan screen. Nobody is sent away before their record has come.
import type { memberFlags } from "~/member/current/memberFlags";
import type { Redirect } from "./useRedirect";

type Member = ReturnType<typeof memberFlags>;

/** The server counts a member on trial as paying, but he has yet to buy. */
export const paidPlanRedirect = ({ isMan, isWoman, isPaidMember, isTrialGold }: Member): Redirect | undefined =>
  isWoman || (isMan && isPaidMember && !isTrialGold) ? "myPage" : undefined;

export const ladiesPlanRedirect = ({ isMan, isWoman, isPaidMember }: Member): Redirect | undefined =>
  isMan || (isWoman && isPaidMember) ? "myPage" : undefined;

export function upgradeRedirect(member: Member, paysOnWeb: boolean): Redirect | undefined {
  if (!member.isUserLoaded) return undefined;
  if (!member.isMan || !member.isGoldMember) return "myPage";
  if (paysOnWeb) return "myPlan";
  return member.featureFlags.featureFlagPlatinumPlan ? undefined : "back";
}
