/*
 * Pins the rounding and fallback rules of plan and pack prices with worked numbers. Plan discounts
 * are cut to whole percents while pack discounts are rounded, so the two tables differ on purpose
 * in what they expect. A small product list with gaps shows what happens when the master data
 * lacks a price.
 */
import { PAID_PLANS } from "./catalogue";
import { oneTicketPriceOf, packDiscountOf } from "./packPrices";
import { calcPlanButtonPrice, oneMonthPriceOf, planPriceOf } from "./planPrices";

// A saving of 1 yen still counts as a discount, shown as 0 percent; equal or higher totals give
// none. 5994 over 12 months is 499.5, which goes up to 500.
test.each([
  { total: 25_800, reference: 58_800, month: 6, shown: [9800, 56, 4300] },
  { total: 6000, reference: 7000, month: 1, shown: [7000, 14, 6000] },
  { total: 12_000, reference: 17_880, month: 6, shown: [2980, 32, 2000] }, // 32.9 % is cut
  { total: 5994, reference: 19_601, month: 12, shown: [1633, 69, 500] },
  { total: 58_799, reference: 58_800, month: 6, shown: [9800, 0, 9800] },
  { total: 58_800, reference: 58_800, month: 6, shown: [9800, undefined, undefined] },
  { total: 60_000, reference: 58_800, month: 6, shown: [9800, undefined, undefined] },
])("$total against $reference for $month months shows $shown", ({ total, reference, month, shown }) => {
  const { normalPricePerMonth, discountInfo } = calcPlanButtonPrice({
    targetPrice: total,
    originalPrice: reference,
    month,
  });
  expect([normalPricePerMonth, discountInfo?.discountPercentages, discountInfo?.discountedPricePerMonth]).toEqual(
    shown,
  );
});

/**
 * Ids 1 and 3 are regular Gold for one and six months, 9 and 11 the same lengths in a sale.
 */
const products = [
  { id: 1, price: 9900 },
  { id: 3, price: 25_800 },
  { id: 9, price: 5000 },
  { id: 11, price: 20_400 },
];

// Off sale, plan 11 falls back to plan 3. The last plan has id 35, which is not in the list, so
// its text is empty.
test.each([
  { plan: PAID_PLANS.GOLD_SALE.SIX_MONTHS, atSalePrice: true, text: "¥20,400" },
  { plan: PAID_PLANS.GOLD_SALE.SIX_MONTHS, atSalePrice: false, text: "¥25,800" },
  { plan: PAID_PLANS.GOLD_SALE.ONE_MONTH, atSalePrice: false, text: "¥9,900" },
  { plan: PAID_PLANS.GOLD_SPECIAL_SALE.SIX_MONTHS, atSalePrice: true, text: "" },
])("plan $plan.PRODUCT_ID costs '$text' (at its sale price: $atSalePrice)", ({ plan, atSalePrice, text }) => {
  expect(planPriceOf(products, plan, atSalePrice).text).toBe(text);
});

test("discounts are measured against the server's price of one month, and the list price only without it", () => {
  expect([oneMonthPriceOf(products, "GOLD"), oneMonthPriceOf(products, "LADIES")]).toEqual([9900, 2980]);
});

// At 1900 for ten, 60 tickets would cost 11,400 singly. Thirty would cost 5700, so a pack at 6000
// is dearer and gets no discount.
test.each([
  { ten: 1900, price: 15_200, tickets: 100, discount: { discountPercentages: 20, normalPrice: 19_000 } },
  { ten: 1900, price: 10_200, tickets: 60, discount: { discountPercentages: 11, normalPrice: 11_400 } }, // 10.5 % is rounded
  { ten: 1901, price: 1901, tickets: 10, discount: undefined },
  { ten: 1900, price: 6000, tickets: 30, discount: undefined },
  { ten: undefined, price: 15_200, tickets: 100, discount: undefined },
])("$tickets tickets for $price, where ten cost $ten", ({ ten, price, tickets, discount }) => {
  // The cheaper pack of ten comes first, and must not be taken for the regular one.
  const menus = [{ id: 20, price: 1520 }, ...(ten ? [{ id: 1, price: ten }] : [])];
  expect(packDiscountOf(price, tickets, oneTicketPriceOf(menus))).toEqual(discount);
});
