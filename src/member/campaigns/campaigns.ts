/*
 * Turns the server's partial record of offers into a complete set, so that screens can read any
 * campaign without a null check. A null or absent offer gets its closed default, and two offers
 * are also reshaped on the way. Results are remembered per input object through `oncePer`, which
 * keeps references steady between renders and screens.
 */
import type { CurrentUserOffers } from "~/api/records";
import { oncePer } from "~/core/oncePer";
import * as defaults from "./campaignDefaults";

type Offer<Name extends keyof CurrentUserOffers> = NonNullable<CurrentUserOffers[Name]>;

/**
 * The sale is spread last, so what the server sends wins over the fillers. It is remembered apart
 * from `campaignsOf`: when another offer changes, the record around it is new, yet an unchanged
 * sale keeps its reference.
 */
const completeSpecialSale = oncePer((sale: Offer<"subscriptionSpecialSale">) => ({
  ...defaults.unaskedSpecialSaleFields,
  ...sale,
}));

// The one `dueDate` that the server sends as text.
const withDueDateInMs = oncePer((trial: Offer<"trialGold">) => ({
  ...trial,
  dueDate: new Date(trial.dueDate).getTime(),
}));

/** The server alone says whether an offer is open: a `dueDate` in the past does not close one. */
export const campaignsOf = oncePer((offers: Partial<CurrentUserOffers>) => ({
  welcomeSale: offers.welcomeSale ?? defaults.defaultWelcomeSale,
  secondWelcomeSale: offers.secondWelcomeSale ?? defaults.defaultSecondWelcomeSale,
  welcomeBackSale: offers.welcomeBackSale ?? defaults.defaultWelcomeBackSale,
  secondWelcomeBackSale: offers.secondWelcomeBackSale ?? defaults.defaultSecondWelcomeBackSale,
  highIncomeHighMatchSale: offers.highIncomeHighMatchSale ?? defaults.defaultHighIncomeHighMatchSale,
  subscriptionSpecialSale: offers.subscriptionSpecialSale
    ? completeSpecialSale(offers.subscriptionSpecialSale)
    : defaults.defaultSubscriptionSpecialSale,
  subSubscriptionSpecialSale: offers.subSubscriptionSpecialSale ?? defaults.defaultSubSubscriptionSpecialSale,
  webSubscriptionUpgradeSale: offers.webSubscriptionUpgradeSale ?? defaults.defaultWebSubscriptionUpgradeSale,
  extraTicketSale: offers.extraTicketSale ?? defaults.defaultExtraTicketSale,
  extraTicketSaleOnSubscription: offers.extraTicketSaleOnSubscription ?? defaults.defaultExtraTicketSaleOnSubscription,
  secondWelcomeTicketSale: offers.secondWelcomeTicketSale ?? defaults.defaultSecondWelcomeTicketSale,
  trialGold: offers.trialGold ? withDueDateInMs(offers.trialGold) : defaults.defaultTrialGold,
  trialTicketSale: offers.trialTicketSale ?? defaults.defaultTrialTicketSale,
  extraGuerrillaCampaignSale: offers.extraGuerrillaCampaignSale ?? defaults.defaultExtraGuerrillaCampaignSale,
}));

export type Campaigns = ReturnType<typeof campaignsOf>;

/**
 * One shared object for the time before the offers are read, so that repeated renders do not each
 * get a new set.
 */
export const noCampaigns = campaignsOf({});
