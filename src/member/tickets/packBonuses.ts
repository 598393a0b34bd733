// The extra tickets that the packs carry while a sale runs.
import { BonusTicketCountEnum, type BonusTicketNameEnum } from "./bonusTickets";

/** By the server's menu id of a pack. */
type PackBonuses = Readonly<Partial<Record<number, BonusTicketNameEnum | null>>>;

type PackSize = 10 | 30 | 60 | 100 | 500;

/** The menu holds each size under two ids. The packs 17 to 19 never carry a bonus. */
const packSizes: Record<number, PackSize | null> = {
  1: 10,
  2: 30,
  3: 100,
  4: 500,
  6: 60,
  12: 10,
  13: 30,
  14: 60,
  15: 100,
  16: 500,
  17: null,
  18: null,
  19: null,
};

function byMenuId(bySize: Partial<Record<PackSize, BonusTicketNameEnum>>): PackBonuses {
  return Object.fromEntries(Object.entries(packSizes).map(([id, size]) => [id, (size && bySize[size]) ?? null]));
}

const fromSixty = { 60: "ExtraTicketSale60", 100: "ExtraTicketSale100", 500: "ExtraTicketSale500" } as const;
const fromThirty = { 30: "ExtraTicketSale30", ...fromSixty } as const;
const lowIncome = { ...fromThirty, 500: "ExtraTicketSale500LowIncome" } as const;

export const EXTRA_TICKET_BONUS = byMenuId(fromThirty);
export const EXTRA_TICKET_BONUS_CAMPAIGN = byMenuId(fromSixty);
export const EXTRA_TICKET_BONUS_HIGH_INCOME = byMenuId({
  100: "ExtraTicketSale100",
  500: "ExtraTicketSale500HighIncome",
});
export const EXTRA_TICKET_BONUS_LOW_INCOME_UNDER_30 = byMenuId({ 10: "ExtraTicketSale10LowIncome", ...lowIncome });
export const EXTRA_TICKET_BONUS_LOW_INCOME_OVER_30 = byMenuId(lowIncome);

export const SECOND_WELCOME_TICKET_SALE_DISCOUNT_TICKET_MENU_IDS: readonly number[] = [
  20, 21, 22, 23, 24, 25, 26, 27, 28, 29,
];

type IncomeTargets = Record<"isHighIncomeTarget" | "isLowIncomeTargetUnder30" | "isLowIncomeTargetOver30", boolean>;

type TicketOffers = {
  extraTicketSale: { isCampaignAvailable: boolean };
  extraTicketSaleOnSubscription: IncomeTargets;
  secondWelcomeTicketSale: IncomeTargets;
};

function bonusesFor({ extraTicketSale, extraTicketSaleOnSubscription, secondWelcomeTicketSale }: TicketOffers) {
  const is = (target: keyof IncomeTargets) => extraTicketSaleOnSubscription[target] || secondWelcomeTicketSale[target];
  if (extraTicketSale.isCampaignAvailable) return EXTRA_TICKET_BONUS_CAMPAIGN;
  if (is("isHighIncomeTarget")) return EXTRA_TICKET_BONUS_HIGH_INCOME;
  if (is("isLowIncomeTargetUnder30")) return EXTRA_TICKET_BONUS_LOW_INCOME_UNDER_30;
  if (is("isLowIncomeTargetOver30")) return EXTRA_TICKET_BONUS_LOW_INCOME_OVER_30;
  return EXTRA_TICKET_BONUS;
}

/** How many extra tickets a pack carries for this member. Whether a sale runs at all is the caller's question. */
export function extraTicketCount(ticketMenuId: number, offers: TicketOffers) {
  const grant = bonusesFor(offers)[ticketMenuId];
  return grant ? BonusTicketCountEnum[grant] : 0;
}
