import { numberWithCommas } from "~/core/text/formats";
import { PAID_PLANS, type Plan, type PlanType, regularPlanOf } from "./catalogue";

/** A plan of the master data; `price` is that of its whole length. */
type Product = { id: number; price: number };

/** Without an amount and with an empty text while the price is not known. */
type PlanPrice = { amount?: number; text: string; currencyCode?: string };

export const getCurrencyUnit = (currencyCode: string | undefined) => (currencyCode === "USD" ? "$" : "¥");

export const yenText = (amount: number) => `¥${numberWithCommas(amount)}`;

/** Not at its sale price, a plan costs what the regular one of its type and length does. */
export function planPriceOf(products: readonly Product[], plan: Plan, atSalePrice: boolean): PlanPrice {
  const { PRODUCT_ID } = atSalePrice ? plan : regularPlanOf(plan);
  const amount = products.find(({ id }) => id === PRODUCT_ID)?.price;
  return amount ? { amount, text: yenText(amount), currencyCode: "JPY" } : { text: "" };
}

const listPrices: Record<PlanType, number> = { GOLD: 9800, PLATINUM: 19800, LADIES: 2980 };

/** What every discount is measured against. */
export const oneMonthPriceOf = (products: readonly Product[], type: PlanType) =>
  planPriceOf(products, PAID_PLANS[type].ONE_MONTH, false).amount ?? listPrices[type];

/** By way of three decimals, so that a half which floating point holds a hair too low still goes up. */
export const wholeAmount = (amount: number) => Math.round(Math.round(amount * 1000) / 1000);

type PlanButtonPrice = {
  normalPricePerMonth: number;
  discountInfo?: { discountPercentages: number; normalPrice: number; discountedPricePerMonth: number };
};

type Totals = { targetPrice: number; originalPrice: number; month: number };

/** The percentage is cut, so a card never promises more than it gives. */
export function calcPlanButtonPrice({ targetPrice, originalPrice, month }: Totals): PlanButtonPrice {
  const normalPricePerMonth = wholeAmount(originalPrice / month);
  if (targetPrice >= originalPrice) return { normalPricePerMonth };
  return {
    normalPricePerMonth,
    discountInfo: {
      discountPercentages: Math.floor(100 - (targetPrice / originalPrice) * 100),
      normalPrice: originalPrice,
      discountedPricePerMonth: wholeAmount(targetPrice / month),
    },
  };
}
