import { useMasterData } from "~/member/master/useMasterData";
import type { Plan, PlanType } from "./catalogue";
import { oneTicketPriceOf, ticketPackPriceOf } from "./packPrices";
import { oneMonthPriceOf, planPriceOf } from "./planPrices";

/** Every price on screen comes from here. None is known until the master data has come. */
export function usePrices() {
  const { product, ticketMenu } = useMasterData();
  return {
    getPlanPrice: (plan: Plan, atSalePrice: boolean) => planPriceOf(product.products, plan, atSalePrice),
    getOneMonthPrice: (type: PlanType) => oneMonthPriceOf(product.products, type),
    getTicketPackPrice: (ticketMenuId: number) => ticketPackPriceOf(ticketMenu.ticketMenus, ticketMenuId),
    oneTicketPrice: oneTicketPriceOf(ticketMenu.ticketMenus),
  };
}
