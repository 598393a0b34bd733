/*
 * Prices ticket packs from the master data and works out what a pack saves. The regular pack of
 * ten yields the price of one ticket, and a pack's discount is measured against that price times
 * its count. A missing price turns into zero on the way, which ends in no discount.
 */
import { wholeAmount, yenText } from "./planPrices";

export type TicketPack = { TICKET_MENU_ID: number; ticketCount: number };

export const TICKET_MENUS = {
  10: { TICKET_MENU_ID: 1, ticketCount: 10 },
  30: { TICKET_MENU_ID: 2, ticketCount: 30 },
  100: { TICKET_MENU_ID: 3, ticketCount: 100 },
  500: { TICKET_MENU_ID: 4, ticketCount: 500 },
  60: { TICKET_MENU_ID: 6, ticketCount: 60 },
  trial_sale_50: { TICKET_MENU_ID: 18, ticketCount: 50 },
  second_welcome_10: { TICKET_MENU_ID: 20, ticketCount: 10 },
  second_welcome_30: { TICKET_MENU_ID: 21, ticketCount: 30 },
  second_welcome_60: { TICKET_MENU_ID: 22, ticketCount: 60 },
  second_welcome_100: { TICKET_MENU_ID: 23, ticketCount: 100 },
  second_welcome_500: { TICKET_MENU_ID: 24, ticketCount: 500 },
} satisfies Record<string, TicketPack>;

/** A pack of the master data. */
type TicketMenu = { id: number; price: number };

type TicketPackPrice = { amount: number; text: string };

/**
 * A price of 0 is treated like a missing one.
 */
export function ticketPackPriceOf(menus: readonly TicketMenu[], ticketMenuId: number): TicketPackPrice | undefined {
  const amount = menus.find(({ id }) => id === ticketMenuId)?.price;
  return amount ? { amount, text: yenText(amount) } : undefined;
}

/** A tenth of the regular pack of ten, not rounded; 0 while that price is not known. */
export function oneTicketPriceOf(menus: readonly TicketMenu[]) {
  // Looked up by menu id, since another pack also holds ten tickets.
  const { TICKET_MENU_ID, ticketCount } = TICKET_MENUS[10];
  return (ticketPackPriceOf(menus, TICKET_MENU_ID)?.amount ?? 0) / ticketCount;
}

export type PackDiscount = { discountPercentages: number; normalPrice: number };

/** Against as many single tickets; nothing for a pack that is no cheaper. */
export function packDiscountOf(price: number, ticketCount: number, oneTicketPrice: number): PackDiscount | undefined {
  // Rounding waits until here: 1901 for ten gives 190.1 each, and ten of them come back to 1901.
  const normalPrice = wholeAmount(oneTicketPrice * ticketCount);
  // Also catches an unknown ticket price, where the division below would be by 0.
  if (price >= normalPrice) return undefined;
  return { discountPercentages: Math.round(100 - (price / normalPrice) * 100), normalPrice };
}
