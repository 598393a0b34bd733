/*
 * Checks which single banner `topBannerOf` picks for a set of open campaigns and member facts. One
 * test walks the whole order of the sales, and the table after it covers the exceptions and the
 * two prompts.
 */
import { type Campaigns, noCampaigns } from "~/member/campaigns/campaigns";
import { type TopBanner, type TopBannerFacts, topBannerOf } from "./topBanner";

/**
 * Lets a case name just the fields of a campaign that it opens.
 */
type Offers = { [Name in keyof Campaigns]?: Partial<Campaigns[Name]> };

/**
 * Starts from a man on trial gold who has not paid, was not invited and has an introduction of 100
 * characters. With no offers none of the prompts claims the place for him.
 */
function bannerOf(offers: Offers, facts: Partial<TopBannerFacts> = {}) {
  // Each offer is laid over its own closed campaign. Spreading the offers straight over
  // `noCampaigns` would lose the fields that a case leaves out.
  const opened = Object.entries(offers).map(([name, sale]) => [
    name,
    { ...noCampaigns[name as keyof Campaigns], ...sale },
  ]);
  return topBannerOf({
    ...noCampaigns,
    ...Object.fromEntries(opened),
    isMan: true,
    isTrialGold: true,
    isPaidMember: false,
    isJobCertified: false,
    isInvitedByAmbassador: false,
    selfIntroduction: "あ".repeat(100),
    ...facts,
  });
}

const open = { isAvailable: true };

test("each sale gives way only to those before it", () => {
  // In the order of the chain. The second welcome ticket sale is opened by `isBoostTarget`,
  // because `isDiscountTarget` would make the trial ticket sale give way.
  const sales: [TopBanner, Offers][] = [
    ["trialGold", { trialGold: { isOnFire: true } }],
    ["webUpgradeSale", { webSubscriptionUpgradeSale: { isWebSubscriptionUpgradeSaleAvailable: true } }],
    ["trialTicketSale", { trialTicketSale: open }],
    ["subscriptionSpecialSale", { subscriptionSpecialSale: { isAvailableForGold: true } }],
    ["subSubscriptionSpecialSale", { subSubscriptionSpecialSale: { isAvailableForPlatinum: true } }],
    ["welcomeSale", { welcomeSale: { isAvailableForGold: true } }],
    ["secondWelcomeSale", { secondWelcomeSale: open }],
    ["welcomeBackSale", { welcomeBackSale: open }],
    ["secondWelcomeBackSale", { secondWelcomeBackSale: open }],
    ["highIncomeHighMatchSale", { highIncomeHighMatchSale: open }],
    ["secondWelcomeTicketSale", { secondWelcomeTicketSale: { isBoostTarget: true } }],
    ["extraTicketSale", { extraTicketSaleOnSubscription: open }],
  ];
  // Opens the sale at `place` and all later ones: 0 opens all twelve, 11 only the extra ticket
  // sale. The expected winner is therefore the first that is left.
  const openFrom = (place: number): Offers => Object.assign({}, ...sales.slice(place).map(([, offers]) => offers));
  expect(sales.map((_, place) => bannerOf(openFrom(place), { selfIntroduction: "" }))).toEqual(
    sales.map(([name]) => name),
  );
  // From place 5 on, the five plan sales are closed to a paid member, so the answer is the sale at
  // place 10.
  expect(bannerOf(openFrom(5), { isPaidMember: true })).toBe("secondWelcomeTicketSale");
});

const referred = { isInvitedByAmbassador: true };

// In the second row the trial ticket sale is available, yet it yields to a sale that stands later
// in the chain. The rows with `referred` reach the prompts since no sale is open.
test.each<[Offers, Partial<TopBannerFacts>, TopBanner | undefined]>([
  [{ trialGold: { isOnFire: true } }, { isTrialGold: false }, undefined],
  [{ trialTicketSale: open, secondWelcomeTicketSale: { isDiscountTarget: true } }, {}, "secondWelcomeTicketSale"],
  [{}, { ...referred, selfIntroduction: undefined }, "profileBoost"],
  [{}, referred, "jobCertification"],
  [{}, { ...referred, isMan: false }, undefined],
  [{}, { ...referred, isJobCertified: true }, undefined],
])("the offers %j with %j show %s", (offers, facts, banner) => {
  expect(bannerOf(offers, facts)).toBe(banner);
});
