/*
 * Gathers the props of one plan's card and draws them in one of two looks, upright unless the
 * direction is horizontal. The amount comes from the price hook and is set against the same months
 * bought singly to get the discount. A press goes back to the shared selection, which also decides
 * whether this card shows as chosen.
 */
import { numberWithCommas } from "~/core/text/formats";
import { getPlanTypeByProductId, type Plan } from "../../prices/catalogue";
import { calcPlanButtonPrice, getCurrencyUnit } from "../../prices/planPrices";
import { usePrices } from "../../prices/usePrices";
import { CompactPlanCard } from "./CompactPlanCard";
import { PlanButton, type PlanColor } from "./PlanButton";
import type { PlanSelection } from "./planSelection";

type Props = {
  plan: Plan;
  selection: PlanSelection;
  atSalePrice?: boolean;
  recommend?: boolean;
  planColor?: PlanColor;
  selectedBorderColor: string;
  direction?: "vertical" | "horizontal";
};

/** One plan's card. Without a known price there is none. */
export function PlanButtonWrapper(props: Props) {
  const { plan, selection, atSalePrice = false, recommend = false, planColor = "gold", selectedBorderColor } = props;
  const { getPlanPrice, getOneMonthPrice } = usePrices();
  const { amount, currencyCode } = getPlanPrice(plan, atSalePrice);
  if (!amount) return null;

  const month = plan.MONTH;
  // A six-month plan is compared with 6 times the one-month price of its own plan type.
  const originalPrice = month * getOneMonthPrice(getPlanTypeByProductId(plan.PRODUCT_ID));
  const { normalPricePerMonth, discountInfo } = calcPlanButtonPrice({ targetPrice: amount, originalPrice, month });
  const priceText = (perMonth: number) => getCurrencyUnit(currencyCode) + numberWithCommas(perMonth);

  const card = {
    month,
    recommend,
    normalPrice: priceText(normalPricePerMonth),
    discount: discountInfo && {
      percent: discountInfo.discountPercentages,
      price: priceText(discountInfo.discountedPricePerMonth || normalPricePerMonth),
    },
    frame: {
      selected: selection.selectedPlan.PRODUCT_ID === plan.PRODUCT_ID,
      selectedBorderColor,
      // The sale flag travels with the plan, so that a later price lookup for the selection asks
      // for the price this card showed.
      onPress: () => selection.selectPlan(plan, atSalePrice),
    },
  };
  return props.direction === "horizontal" ? (
    <CompactPlanCard {...card} />
  ) : (
    <PlanButton {...card} planColor={planColor} />
  );
}
