/*
 * Works out which ticket packs a member is offered and how each card looks. offeredPacks attaches
 * the bonus and the sale flags to the menu entries, and getTicketDisplayProps later reads them
 * together with the ticket count. The trial pack stands apart from that list.
 */
import type { Campaigns } from "~/member/campaigns/campaigns";
import { extraTicketCount } from "~/member/tickets/packBonuses";
import { TICKET_MENUS, type TicketPack } from "../../prices/packPrices";
import { advertisedTicketSale } from "../../sales/ticketSale";

export type OfferedPack = TicketPack & {
  /** By the member's table, whether or not a sale runs: it also decides how rich the pack looks. */
  bonusCount?: number;
  isExtraTicketSale?: boolean;
  isCampaignAvailable?: boolean;
  isTrialTicket?: boolean;
};

const sizes = [500, 100, 60, 30, 10] as const;

export const trialPack: OfferedPack = { ...TICKET_MENUS.trial_sale_50, isTrialTicket: true };

/** The largest first. */
export function offeredPacks(offers: Campaigns): OfferedPack[] {
  const { isDiscountTarget, isBoostTarget } = offers.secondWelcomeTicketSale;
  // A discount outranks all else. These packs carry no bonus or campaign flag, so even during a
  // campaign the 100 pack stays "gold".
  if (isDiscountTarget) return sizes.map((size) => TICKET_MENUS[`second_welcome_${size}`]);

  // A boost target needs its own test, because advertisedTicketSale answers "secondWelcome" for
  // such a member and the bonus would go unnamed.
  return sizes.map((size) => ({
    ...TICKET_MENUS[size],
    bonusCount: extraTicketCount(TICKET_MENUS[size].TICKET_MENU_ID, offers),
    isExtraTicketSale: isBoostTarget || advertisedTicketSale(offers) === "extra",
    isCampaignAvailable: offers.extraTicketSale.isCampaignAvailable,
  }));
}

export type PackLook = {
  ticketStyle: "compact" | "medium" | "normal";
  fill: "plain" | "light" | "gold" | "sparkle";
  specialBadgeType?: "best-deal" | "popular";
  /** The pack that a campaign puts forward. */
  isFeatured?: boolean;
};

export function getTicketDisplayProps({
  ticketCount,
  isTrialTicket,
  bonusCount,
  isCampaignAvailable,
}: OfferedPack): PackLook {
  // Tested first, so that the trial pack's look does not depend on its ticket count.
  if (isTrialTicket) return { ticketStyle: "normal", fill: "sparkle" };
  if (ticketCount === 500) return { ticketStyle: "normal", fill: "gold", specialBadgeType: "best-deal" };
  if (ticketCount === 100) {
    const fill = isCampaignAvailable && bonusCount ? "sparkle" : "gold";
    return { ticketStyle: "normal", fill, specialBadgeType: "popular", isFeatured: isCampaignAvailable };
  }
  // With a bonus the 30 pack looks like the 60 pack; without one it drops to "medium" and "plain".
  if (ticketCount === 60 || (ticketCount === 30 && bonusCount)) return { ticketStyle: "normal", fill: "light" };
  return { ticketStyle: ticketCount === 30 ? "medium" : "compact", fill: "plain" };
}
