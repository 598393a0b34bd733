// Which sale each tab of the men's plan screen shows.
import { type PaidPlanTab, PaidPlanTabs } from "~/core/navigation/paidPlanTabs";
import type { Campaigns } from "~/member/campaigns/campaigns";
import { PAID_PLANS, type PlanFamily } from "../../prices/catalogue";

export type MensPlanType = "GOLD" | "PLATINUM";

export type SaleType =
  | "subscriptionSpecial"
  | "subSubscriptionSpecial"
  | "welcome"
  | "secondWelcome"
  | "welcomeBack"
  | "secondWelcomeBack"
  | "highIncomeHighMatch";

export type PlanSale = { saleType: SaleType; family: PlanFamily };

type SaleByPlan = { isAvailableForGold: boolean; isAvailableForPlatinum: boolean };

/** Of several open sales, the first in this list. */
export function planSaleOf(type: MensPlanType, offers: Campaigns): PlanSale | undefined {
  const { subscriptionSpecialSale, welcomeSale } = offers;
  const isGold = type === "GOLD";
  const isOpen = (sale: SaleByPlan) => (isGold ? sale.isAvailableForGold : sale.isAvailableForPlatinum);

  const sales = [
    [
      "subscriptionSpecial",
      isOpen(subscriptionSpecialSale),
      subscriptionSpecialSale.planName === "77Sale" ? "77_SALE" : "SPECIAL_SALE",
    ],
    ["subSubscriptionSpecial", isOpen(offers.subSubscriptionSpecialSale), "SPECIAL_SALE"],
    // A welcome for Gold holds for Platinum too, but not the other way round.
    ["welcome", isOpen(welcomeSale) || welcomeSale.isAvailableForGold, "SALE"],
    ["secondWelcome", offers.secondWelcomeSale.isAvailable, "SECOND_SALE"],
    ["welcomeBack", offers.welcomeBackSale.isAvailable, "SALE_WELCOME_BACK"],
    ["secondWelcomeBack", offers.secondWelcomeBackSale.isAvailable, "SALE_WELCOME_BACK"],
    ["highIncomeHighMatch", offers.highIncomeHighMatchSale.isAvailable, isGold ? "SALE" : "SALE_WELCOME_BACK"],
  ] as const;

  const open = sales.find(([, isAvailable]) => isAvailable);
  return open && { saleType: open[0], family: PAID_PLANS[`${type}_${open[2]}`] };
}

export const isSpecialSale = ({ saleType }: PlanSale) =>
  saleType === "subscriptionSpecial" || saleType === "subSubscriptionSpecial";

const hasPlatinumOnlySale = (offers: Campaigns) =>
  [offers.subscriptionSpecialSale, offers.subSubscriptionSpecialSale, offers.welcomeSale].some(
    (sale) => sale.isAvailableForPlatinum && !sale.isAvailableForGold,
  );

/** `askedTab` may come from a link, and be any text. */
export const firstTabOf = (offers: Campaigns, askedTab: string | undefined): PaidPlanTab =>
  hasPlatinumOnlySale(offers) || askedTab === PaidPlanTabs.PlatinumMember
    ? PaidPlanTabs.PlatinumMember
    : PaidPlanTabs.GoldMember;

/** The special sale that the plain Gold tab advertises, because only Platinum has it. */
export const platinumSaleToAdvertise = (offers: Campaigns) =>
  hasPlatinumOnlySale(offers)
    ? [offers.subscriptionSpecialSale, offers.subSubscriptionSpecialSale].find((sale) => sale.isAvailableForPlatinum)
    : undefined;
