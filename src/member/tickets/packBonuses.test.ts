/*
 * Checks which bonus table wins when several offers apply, and that both menu ids of a size give
 * the same extra.
 */
import { extraTicketCount } from "./packBonuses";

const nobody = { isHighIncomeTarget: false, isLowIncomeTargetUnder30: false, isLowIncomeTargetOver30: false };

// In the third row the high income target of the welcome sale beats the low income one of the
// subscription, so the pack of 30 carries 0 and not 5.
test.each([
  { extra: [0, 5, 10, 20, 100] },
  { campaign: true, subscription: { isHighIncomeTarget: true }, extra: [0, 0, 10, 20, 100] },
  {
    subscription: { isLowIncomeTargetUnder30: true },
    welcome: { isHighIncomeTarget: true },
    extra: [0, 0, 0, 20, 120],
  },
  { subscription: { isLowIncomeTargetUnder30: true, isLowIncomeTargetOver30: true }, extra: [2, 5, 10, 20, 120] },
  { welcome: { isLowIncomeTargetOver30: true }, extra: [0, 5, 10, 20, 120] },
])("the packs of 10, 30, 60, 100 and 500 carry $extra", ({ campaign = false, subscription, welcome, extra }) => {
  const offers = {
    extraTicketSale: { isCampaignAvailable: campaign },
    extraTicketSaleOnSubscription: { ...nobody, ...subscription },
    secondWelcomeTicketSale: { ...nobody, ...welcome },
  };
  const extraOf = (menuIds: number[]) => menuIds.map((id) => extraTicketCount(id, offers));

  expect(extraOf([1, 2, 6, 3, 4])).toEqual(extra);
  expect(extraOf([12, 13, 14, 15, 16])).toEqual(extra);
  // 18 is listed without a size, while 7 and 24 are not listed at all; both ways end at 0.
  expect(extraOf([7, 18, 24])).toEqual([0, 0, 0]); // half price, trial, second welcome
});
