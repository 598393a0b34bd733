/*
 * Picks at most one ticket sale to advertise, with the second welcome sale ranking above the extra
 * ones.
 */
import type { Campaigns } from "~/member/campaigns/campaigns";

type TicketOffers = Pick<Campaigns, "secondWelcomeTicketSale" | "extraTicketSale" | "extraTicketSaleOnSubscription">;

/** Which ticket sale has the banner. */
export function advertisedTicketSale(offers: TicketOffers) {
  const { secondWelcomeTicketSale: secondWelcome, extraTicketSale, extraTicketSaleOnSubscription } = offers;
  // Either target flag is enough, and a member who could also get an extra sale still sees
  // "secondWelcome".
  if (secondWelcome.isBoostTarget || secondWelcome.isDiscountTarget) return "secondWelcome";
  if (extraTicketSale.isCampaignAvailable || extraTicketSaleOnSubscription.isAvailable) return "extra";
  return undefined;
}
