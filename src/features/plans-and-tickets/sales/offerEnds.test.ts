/*
 * Checks when the offers are to be read next, with a fixed present so that each case gives an
 * exact moment. Each row names a set of offers and the expected wait in seconds.
 */
import { nextOffersReadAt } from "./offerEnds";
import { type SomeOffers, someOffers } from "./someOffers";

const now = Date.parse("2026-06-01T03:00:00Z");
const day = 86_400;
/**
 * Takes seconds from now; a negative number is an end already past.
 */
const open = (seconds: number) => ({ isAvailable: true, dueDate: now + seconds * 1000 });

// An end 200 seconds away gives 201. At -0.5 the extra second still lies ahead, by half a second;
// at -1 it falls exactly on now, so the minute's wait applies.
test.each<[string, SomeOffers, number]>([
  ["the nearer of two ends", { welcomeBackSale: open(500), trialTicketSale: open(200) }, 201],
  ["a sale for one plan", { welcomeSale: { isAvailableForPlatinum: true, dueDate: now + 5000 } }, 6],
  ["a ticket boost", { secondWelcomeTicketSale: { isBoostTarget: true, dueDate: now + 5000 } }, 6],
  [
    "a campaign",
    { extraTicketSale: { ...open(900), isCampaignAvailable: true, campaignDueDate: "2026-06-01T03:02:00Z" } },
    121,
  ],
  ["a campaign without an end", { extraTicketSale: { isCampaignAvailable: true, campaignDueDate: null } }, day],
  ["an end that was a moment ago", { welcomeBackSale: open(-0.5) }, 0.5],
  ["an offer that has outlived its end", { welcomeBackSale: open(-1) }, 60],
  ["the same, and another that ends sooner", { welcomeBackSale: open(-1), trialTicketSale: open(9) }, 10],
  ["a closed offer", { welcomeBackSale: { ...open(-1), isAvailable: false } }, day],
  ["an end beyond what a timer can hold", { welcomeBackSale: open(40 * day) }, day],
])("the next reading after %s", (_, offers, seconds) => {
  expect(nextOffersReadAt(someOffers(offers), now)).toBe(now + seconds * 1000);
});
