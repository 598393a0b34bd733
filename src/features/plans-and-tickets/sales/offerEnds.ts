import type { Campaigns } from "~/member/campaigns/campaigns";

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const DAY = 24 * 60 * MINUTE;

/** When the open offers end that change a price or a pack. */
function endsOf(offers: Campaigns) {
  const { extraTicketSale, secondWelcomeTicketSale } = offers;
  const byPlan = [offers.welcomeSale, offers.subscriptionSpecialSale, offers.subSubscriptionSpecialSale];
  const forAll = [
    offers.secondWelcomeSale,
    offers.welcomeBackSale,
    offers.secondWelcomeBackSale,
    offers.highIncomeHighMatchSale,
    offers.trialTicketSale,
    offers.extraTicketSaleOnSubscription,
    extraTicketSale,
  ];
  const ends = [
    ...byPlan.map((sale) => (sale.isAvailableForGold || sale.isAvailableForPlatinum) && sale.dueDate),
    ...forAll.map((sale) => sale.isAvailable && sale.dueDate),
    (secondWelcomeTicketSale.isBoostTarget || secondWelcomeTicketSale.isDiscountTarget) &&
      secondWelcomeTicketSale.dueDate,
    extraTicketSale.isCampaignAvailable && extraTicketSale.campaignDueDate,
  ];
  return ends.flatMap((end) => (end ? new Date(end).getTime() || [] : []));
}

/**
 * A second after the next end, and every minute while an offer outlives its end: the server's clock may be behind.
 * Never more than a day ahead, because a timer set for weeks fires at once.
 */
export function nextOffersReadAt(offers: Campaigns, lastReadAt: number) {
  const moments = endsOf(offers).map((end) => (end + SECOND > lastReadAt ? end + SECOND : lastReadAt + MINUTE));
  return Math.min(lastReadAt + DAY, ...moments);
}
