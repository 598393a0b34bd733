// What stands for an offer that the server does not send: everything is switched off.
import { SPECIAL_SALE_BANNER_URL } from "~/core/settings/webAddresses";

/**
 * Midnight of 1 January 2000 in the device's own time zone, as milliseconds; months count from 0.
 * The number differs between zones, so a test has to compute it the same way.
 */
const longAgo = new Date(2000, 0, 1).getTime();

const closedSale = { isAvailable: false, dueDate: longAgo, textForBanner: "" };
/**
 * Has no `isAvailable`: the offers built on it carry a switch under another name, such as
 * `isSubscrptionSaleAvailable` or `isTarget`.
 */
const noBanner = { dueDate: longAgo, textForBanner: "", bannerImageUrl: "" };
const forNoPlan = { isAvailableForGold: false, isAvailableForPlatinum: false };
const forNoIncome = { isHighIncomeTarget: false, isLowIncomeTargetUnder30: false, isLowIncomeTargetOver30: false };

export const defaultWelcomeSale = { ...closedSale, ...forNoPlan, bannerImageUrl: "", textForWebBanner: "" };
/**
 * The very same object as `defaultHighIncomeHighMatchSale`, not a copy, so neither may be changed
 * in place.
 */
export const defaultSecondWelcomeSale = closedSale;

export const defaultWelcomeBackSale = {
  ...closedSale,
  bannerImageUrl: "",
  textForWebBanner: "",
  discountRatePercentages: 72,
};
/**
 * The rate comes after the spread and so replaces 72 with 69; the other fields are the same.
 */
export const defaultSecondWelcomeBackSale = { ...defaultWelcomeBackSale, discountRatePercentages: 69 };

export const defaultHighIncomeHighMatchSale = closedSale;

/** The app does not ask the server for these, so they stay as they are also while the special sale is open. */
export const unaskedSpecialSaleFields = {
  isTicketSaleAvailable: false,
  isAvailableTarnelSale: false,
  isWebSubscrptionSaleAvailable: false,
  planName: "",
};

/**
 * Carries a banner address even while closed, so a filled `bannerImageUrl` does not mean that the
 * sale is open.
 */
export const defaultSubscriptionSpecialSale = {
  ...closedSale,
  ...forNoPlan,
  ...unaskedSpecialSaleFields,
  bannerImageUrl: SPECIAL_SALE_BANNER_URL,
  isTarget: false,
  isSubscrptionSaleAvailable: false,
  isTaxiAdCampaignTarget: false,
};

export const defaultSubSubscriptionSpecialSale = {
  ...noBanner,
  ...forNoPlan,
  isSubscrptionSaleAvailable: false,
  planName: "",
};

export const defaultWebSubscriptionUpgradeSale = {
  ...noBanner,
  isWebSubscriptionUpgradeSaleAvailable: false,
  planName: "",
  middleareaBannerUrl: "",
};

/**
 * Holds two offers, a sale and a campaign, each with its own switch, date and text.
 */
export const defaultExtraTicketSale = {
  ...closedSale,
  bannerImageUrl: "",
  isVisible: false,
  isCampaignAvailable: false,
  campaignDueDate: longAgo,
  campaignTextForBanner: "",
};

export const defaultExtraTicketSaleOnSubscription = { ...closedSale, ...forNoIncome };
export const defaultSecondWelcomeTicketSale = {
  ...closedSale,
  ...forNoIncome,
  isBoostTarget: false,
  isDiscountTarget: false,
};

export const defaultTrialGold = { ...noBanner, isTarget: false, isOnFire: false };

/**
 * Has a text and a later date of its own; `isAvailable` is what switches it off.
 */
export const defaultTrialTicketSale = {
  isAvailable: false,
  dueDate: new Date(2025, 0, 1).getTime(),
  textForBanner: "デフォルトテキスト（テスト用）",
  bannerImageUrl: "",
};

export const defaultExtraGuerrillaCampaignSale = { isAvailable: false, dueDate: longAgo };
