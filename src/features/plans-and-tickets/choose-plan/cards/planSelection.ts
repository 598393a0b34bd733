import { useState } from "react";
import type { Plan } from "../../prices/catalogue";

/** It holds no price: that is looked up at every drawing, since the price list may come later. */
export type PlanSelection = {
  selectedPlan: Plan;
  atSalePrice: boolean;
  selectPlan(plan: Plan, atSalePrice: boolean): void;
};

export function usePlanSelection(firstPlan: Plan, isFirstAtSalePrice: boolean): PlanSelection {
  const [selected, setSelected] = useState({ selectedPlan: firstPlan, atSalePrice: isFirstAtSalePrice });
  return { ...selected, selectPlan: (selectedPlan, atSalePrice) => setSelected({ selectedPlan, atSalePrice }) };
}
