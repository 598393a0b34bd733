import type { Campaigns } from "~/member/campaigns/campaigns";
import type { NewsKindEnum } from "./newsKinds";

type Sale = { isAvailable: boolean; dueDate: number };

/** Which card tells of the sale. That of a welcome sale gives way to a bare picture where a flag says so. */
type SaleNews = { look: "welcome" | "countdown" | "tickets"; saleOf(campaigns: Campaigns): Sale };

const ticketSale: SaleNews = { look: "tickets", saleOf: (all) => all.secondWelcomeTicketSale };

const saleNewsByKind: Partial<Record<string, SaleNews>> = {
  WelcomeSale: {
    look: "welcome",
    saleOf: ({ welcomeSale, secondWelcomeSale }) =>
      welcomeSale.isAvailableForGold ? { isAvailable: true, dueDate: welcomeSale.dueDate } : secondWelcomeSale,
  },
  PlatinumWelcomeSale: {
    look: "welcome",
    saleOf: ({ welcomeSale }) => ({ isAvailable: welcomeSale.isAvailableForPlatinum, dueDate: welcomeSale.dueDate }),
  },
  WelcomeBackSale: { look: "welcome", saleOf: (all) => all.welcomeBackSale },
  SecondWelcomeBackSale: { look: "welcome", saleOf: (all) => all.secondWelcomeBackSale },
  HighIncomeHighMatchSale: { look: "countdown", saleOf: (all) => all.highIncomeHighMatchSale },
  TrialTicketSale: { look: "countdown", saleOf: (all) => all.trialTicketSale },
  SecondWelcomeTicketSaleBoost: ticketSale,
  SecondWelcomeTicketSaleDiscount: ticketSale,
} satisfies Partial<Record<NewsKindEnum, SaleNews>>;

/** Nothing for a kind that tells of no sale. */
export const saleNewsOf = (kind: string) => saleNewsByKind[kind];
