import { DAY } from "../clock";
import { addressOf } from "../pictures";
import type { MemberVisit } from "../world";

/** The fields of all kinds of sale together; each kind's type picks its own. */
const openSale = {
  isAvailable: true,
  isAvailableForGold: true,
  isAvailableForPlatinum: true,
  isSubscrptionSaleAvailable: true,
  isWebSubscriptionUpgradeSaleAvailable: true,
  isTarget: true,
  isVisible: true,
  isOnFire: false,
  isCampaignAvailable: false,
  isTaxiAdCampaignTarget: false,
  isBoostTarget: false,
  isDiscountTarget: false,
  isHighIncomeTarget: false,
  isLowIncomeTargetUnder30: false,
  isLowIncomeTargetOver30: false,
  textForBanner: "期間限定セール",
  textForWebBanner: "期間限定セール",
  campaignTextForBanner: "チケット増量キャンペーン",
  planName: "プラチナ",
  discountRatePercentages: 30,
};

/** A sale closes at its due date by the server's clock; a closed one is null, like one the member never had. */
export function offersOf(visit: MemberVisit) {
  const { me, world } = visit;
  const banner = addressOf(visit, { kind: "saleBanner" }, "medium");

  const sales = Object.entries(me.offers).map(([name, sale]) => {
    const dueDate = new Date(sale?.dueDate ?? world.clock.now() + 3 * DAY);
    if (!sale || dueDate.getTime() <= world.clock.now()) return [name, null];
    const defaults = { ...openSale, bannerImageUrl: banner, middleareaBannerUrl: banner };
    // The one due date that the schema has as text.
    return [
      name,
      { ...defaults, ...sale, dueDate: name === "trialGold" ? dueDate.toISOString() : (sale.dueDate ?? +dueDate) },
    ];
  });
  return { id: me.id, ...Object.fromEntries(sales) };
}
