/*
 * Checks which packs are offered and how they are filled under various offers, and how the trial's
 * clock reads. someOffers closes whatever a case leaves out. The packs are joined into one string,
 * so a wrong order fails as well.
 */
import { type SomeOffers, someOffers } from "../../sales/someOffers";
import { getTicketDisplayProps, offeredPacks } from "./offeredPacks";
import { trialTimeLeft } from "./trialTimeLeft";

const campaign = { extraTicketSale: { isCampaignAvailable: true } };
const onSubscription = (target?: object) => ({ extraTicketSaleOnSubscription: { isAvailable: true, ...target } });

// Each pack as its id, with the bonus that its card names.
test.each<[SomeOffers, string]>([
  [{}, "4 3 6 2 1"],
  [{ extraTicketSale: { isAvailable: true } }, "4 3 6 2 1"],
  [onSubscription(), "4+100 3+20 6+10 2+5 1"],
  [onSubscription({ isHighIncomeTarget: true }), "4+120 3+20 6 2 1"],
  [{ ...onSubscription({ isLowIncomeTargetUnder30: true }), ...campaign }, "4+100 3+20 6+10 2 1"],
  [{ secondWelcomeTicketSale: { isBoostTarget: true, isLowIncomeTargetUnder30: true } }, "4+120 3+20 6+10 2+5 1+2"],
  [{ secondWelcomeTicketSale: { isBoostTarget: true, isDiscountTarget: true }, ...campaign }, "24 23 22 21 20"],
])("%j offers %s", (offers, expected) => {
  // "4+100" is the pack with id 4 and a bonus of 100. The bonus is named under the same condition
  // as on the card.
  const packs = offeredPacks(someOffers(offers)).map(({ TICKET_MENU_ID, isExtraTicketSale, bonusCount }) =>
    isExtraTicketSale && bonusCount ? `${TICKET_MENU_ID}+${bonusCount}` : TICKET_MENU_ID,
  );
  expect(packs.join(" ")).toBe(expected);
});

// Without offers the 30 pack is still "light", since its bonus count is set even when no sale
// runs. Under the campaign it has no bonus and turns "plain".
test.each<[SomeOffers, string]>([
  [{}, "gold gold light light plain"],
  [campaign, "gold sparkle light plain plain"],
  [{ secondWelcomeTicketSale: { isDiscountTarget: true }, ...campaign }, "gold gold light plain plain"],
])("with %j the packs are %s", (offers, fills) => {
  expect(
    offeredPacks(someOffers(offers))
      .map((pack) => getTicketDisplayProps(pack).fill)
      .join(" "),
  ).toBe(fills);
});

// 11,107,000 ms are 11,107 seconds, which is 185 minutes and 7 seconds. A negative rest is held at
// zero.
test.each([
  [61_000, "01:01"],
  [11_107_000, "185:07"],
  [200, "00:01"],
  [-5000, "00:00"],
])("%i ms of the trial read %s", (ms, text) => {
  expect(trialTimeLeft(ms)).toBe(text);
});
