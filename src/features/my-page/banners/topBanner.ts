/*
 * Decides which one sale or prompt may stand at the head of the page. `chain` pairs each name with
 * its condition, and `topBannerOf` returns the first name whose condition holds. The order of the
 * entries is therefore the priority, with the two prompts after all the sales.
 */
import { advertisedTicketSale } from "~/features/plans-and-tickets/sales/ticketSale";
import { isSelfIntroductionEmptyOrThan100Char } from "~/features/profile/model/profileTexts";
import type { Campaigns } from "~/member/campaigns/campaigns";

export type TopBannerFacts = Campaigns & {
  isMan: boolean;
  isTrialGold: boolean;
  isPaidMember: boolean;
  isJobCertified: boolean;
  isInvitedByAmbassador: boolean;
  selfIntroduction: string | undefined;
};

/**
 * May return null or undefined; the callers use the result only as true or false.
 */
const isForAnyPlan = (sale: { isAvailableForGold?: boolean | null; isAvailableForPlatinum?: boolean | null }) =>
  sale.isAvailableForGold || sale.isAvailableForPlatinum;

/** From the first to the last claim on the one place at the head of the page. */
const chain = {
  trialGold: (f) => f.isTrialGold && f.trialGold.isOnFire,
  webUpgradeSale: (f) => f.webSubscriptionUpgradeSale.isWebSubscriptionUpgradeSaleAvailable,
  // The one sale here that yields to a later entry: a discount target is left for
  // `secondWelcomeTicketSale`.
  trialTicketSale: (f) => f.trialTicketSale.isAvailable && !f.secondWelcomeTicketSale.isDiscountTarget,
  subscriptionSpecialSale: (f) => isForAnyPlan(f.subscriptionSpecialSale),
  subSubscriptionSpecialSale: (f) => isForAnyPlan(f.subSubscriptionSpecialSale),
  // This and the next four are plan sales that a paid member does not see, even if they are
  // available.
  welcomeSale: (f) => !f.isPaidMember && isForAnyPlan(f.welcomeSale),
  secondWelcomeSale: (f) => !f.isPaidMember && f.secondWelcomeSale.isAvailable,
  welcomeBackSale: (f) => !f.isPaidMember && f.welcomeBackSale.isAvailable,
  secondWelcomeBackSale: (f) => !f.isPaidMember && f.secondWelcomeBackSale.isAvailable,
  highIncomeHighMatchSale: (f) => !f.isPaidMember && f.highIncomeHighMatchSale.isAvailable,
  // This entry and the next compare the same answer with two different names, so
  // `advertisedTicketSale` settles which of them can apply.
  secondWelcomeTicketSale: (f) => advertisedTicketSale(f) === "secondWelcome",
  extraTicketSale: (f) => advertisedTicketSale(f) === "extra",
  profileBoost: (f) => isSelfIntroductionEmptyOrThan100Char(f.selfIntroduction),
  jobCertification: (f) => f.isMan && f.isInvitedByAmbassador && !f.isJobCertified,
} satisfies Record<string, (facts: TopBannerFacts) => unknown>;

/**
 * `satisfies` checks the conditions without widening the keys, so this stays a union of the exact
 * names.
 */
export type TopBanner = keyof typeof chain;

/**
 * Undefined when no condition holds.
 */
export const topBannerOf = (facts: TopBannerFacts) =>
  (Object.keys(chain) as TopBanner[]).find((banner) => chain[banner](facts));
