/*
 * Checks how open sales are turned into what the Gold and Platinum tabs show. Each table row names
 * just the offers that matter to it, and someOffers makes the full set from them. The three tables
 * cover the sale and price family of each tab, the tab that opens first, and the Platinum sale
 * advertised on the Gold tab.
 */
import { type SomeOffers, someOffers } from "../../sales/someOffers";
import { firstTabOf, planSaleOf, platinumSaleToAdvertise } from "./planSales";

/**
 * Some sales have one switch for both tabs and take this shape. The others are opened per plan
 * with the shapes below.
 */
const open = { isAvailable: true };
const gold = { isAvailableForGold: true };
const platinum = { isAvailableForPlatinum: true };
const both = { ...gold, ...platinum };

// Each tab as its sale type and the first id of its price line.
test.each<[SomeOffers, string, string]>([
  [{}, "regular", "regular"],
  [
    { subscriptionSpecialSale: both, subSubscriptionSpecialSale: both },
    "subscriptionSpecial 33",
    "subscriptionSpecial 37",
  ],
  [{ subscriptionSpecialSale: { ...both, planName: "77Sale" } }, "subscriptionSpecial 53", "subscriptionSpecial 57"],
  [{ subSubscriptionSpecialSale: both, welcomeSale: both }, "subSubscriptionSpecial 33", "subSubscriptionSpecial 37"],
  [{ subscriptionSpecialSale: gold }, "subscriptionSpecial 33", "regular"],
  [{ welcomeSale: gold, secondWelcomeSale: open }, "welcome 9", "welcome 13"],
  [{ welcomeSale: platinum, welcomeBackSale: open }, "welcomeBack 17", "welcome 13"],
  [{ secondWelcomeSale: open, welcomeBackSale: open }, "secondWelcome 25", "secondWelcome 29"],
  [{ welcomeBackSale: open, secondWelcomeBackSale: open }, "welcomeBack 17", "welcomeBack 21"],
  [{ secondWelcomeBackSale: open, highIncomeHighMatchSale: open }, "secondWelcomeBack 17", "secondWelcomeBack 21"],
  [{ highIncomeHighMatchSale: open }, "highIncomeHighMatch 9", "highIncomeHighMatch 21"],
])("%j shows %s and %s", (offers, ...tabs) => {
  // GOLD comes before PLATINUM because the two expected strings in a row stand in that order.
  const sales = (["GOLD", "PLATINUM"] as const).map((type) => planSaleOf(type, someOffers(offers)));
  // The product id tells apart families that share a sale type. With welcome open for Platinum
  // alone and welcomeBack open, Gold gives "welcomeBack 17" and Platinum "welcome 13".
  expect(sales.map((sale) => (sale ? `${sale.saleType} ${sale.family.ONE_MONTH.PRODUCT_ID}` : "regular"))).toEqual(
    tabs,
  );
});

// An unknown tab name falls back to Gold, and a sale that only Platinum has wins even over a
// request for Gold.
test.each<[SomeOffers, string | undefined, string]>([
  [{}, undefined, "GoldMember"],
  [{}, "PlatinumMember", "PlatinumMember"],
  [{}, "anything", "GoldMember"],
  [{ welcomeSale: both }, undefined, "GoldMember"],
  [{ welcomeSale: platinum }, "GoldMember", "PlatinumMember"],
])("%j, asked for %s, opens on %s", (offers, asked, tab) => {
  expect(firstTabOf(someOffers(offers), asked)).toBe(tab);
});

// A welcome sale for Platinum alone gives undefined, since the advert is looked up among the two
// special sales.
test.each<[SomeOffers, string | undefined]>([
  [{ subscriptionSpecialSale: { ...platinum, textForBanner: "first" }, subSubscriptionSpecialSale: platinum }, "first"],
  [{ subSubscriptionSpecialSale: { ...platinum, textForBanner: "second" } }, "second"],
  [{ subscriptionSpecialSale: both }, undefined],
  [{ welcomeSale: platinum }, undefined],
])("with %j the Gold tab advertises %s", (offers, text) => {
  expect(platinumSaleToAdvertise(someOffers(offers))?.textForBanner).toBe(text);
});
