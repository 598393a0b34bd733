import { DAY } from "../clock";
import { addressOf } from "../pictures";
import type { Offers, Poster } from "../records";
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

const planSale = (mood: Poster["mood"], headline: string): Poster => ({
  width: 1050,
  height: 180,
  mood,
  headline,
  line: "有料プランが今だけの特別価格",
});

const posters: Partial<Record<string, Poster>> = {
  welcomeSale: planSale("gold", "ウェルカムセール"),
  welcomeBackSale: planSale("cream", "おかえりなさいセール"),
  secondWelcomeBackSale: planSale("cream", "おかえりなさいセール"),
  webSubscriptionUpgradeSale: { ...planSale("ink", "プラチナへのアップグレード"), height: 252 },
  trialGold: { ...planSale("gold", "ゴールドプラン無料体験中"), line: "3日間、ゴールドの機能をお試しください" },
  extraTicketSale: { ...planSale("rose", "チケット増量キャンペーン"), line: "最大100枚をプレゼント" },
  trialTicketSale: { ...planSale("gold", "お試しパック"), height: 252, line: "チケット50枚が今だけ半額" },
};

/** The campaign within the extra-ticket sale ends with it, unless it names an earlier end. */
function campaignOf({ world }: MemberVisit, sale: Offers["extraTicketSale"], dueDate: Date) {
  if (!sale?.isCampaignAvailable) return {};
  const campaignDueDate = sale.campaignDueDate ?? dueDate.toISOString();
  return { campaignDueDate, isCampaignAvailable: new Date(campaignDueDate).getTime() > world.clock.now() };
}

/** A sale closes at its due date by the server's clock; a closed one is null, like one the member never had. */
export function offersOf(visit: MemberVisit) {
  const { me, world } = visit;

  const sales = Object.entries(me.offers).map(([name, sale]) => {
    const dueDate = new Date(sale?.dueDate ?? world.clock.now() + 3 * DAY);
    if (!sale || dueDate.getTime() <= world.clock.now()) return [name, null];
    const banner = addressOf(visit, { kind: "poster", ...(posters[name] ?? planSale("ink", "特別セール")) }, "medium");
    const campaign = name === "extraTicketSale" && campaignOf(visit, me.offers.extraTicketSale, dueDate);
    const defaults = { ...openSale, bannerImageUrl: banner, middleareaBannerUrl: banner };
    // The one due date that the schema has as text.
    return [
      name,
      {
        ...defaults,
        ...sale,
        ...campaign,
        dueDate: name === "trialGold" ? dueDate.toISOString() : (sale.dueDate ?? +dueDate),
      },
    ];
  });
  return { id: me.id, ...Object.fromEntries(sales) };
}
