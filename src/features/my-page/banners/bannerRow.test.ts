/*
 * Checks the row that `bannerRow` builds together with the real `bannerTable`: order, anchoring,
 * pictures and actions. Each case starts from one plain member and overrides the facts it is
 * about.
 */
import type { BannerKindEnum } from "~/api/generated";
import { bannerRow } from "./bannerRow";
import type { BannerFacts } from "./bannerTable";

/**
 * The `&` in the uuid shows whether it is escaped in the advertiser's link. Being identified hides
 * the identification prompt, which the first test relies on.
 */
const member: BannerFacts = {
  uuid: "a&b",
  isIdentified: true,
  identificationStatus: "Passed",
  isPlatinumMember: false,
  isLadiesMember: false,
  featureFlags: {},
  isFlashCampaignOn: false,
  isWelcomeCampaignOn: false,
  hasTopMemberBonus: false,
};

/**
 * The cast lets a test send names the table does not know. A picture of `server` in a result means
 * that the server's own image was kept.
 */
const banner = (name: string, more = {}) => ({ name: name as BannerKindEnum, imageUrl: "server", ...more });

/**
 * The ids follow the places: 1 has no anchor, 2 and 4 share one, 3 has an unknown one and 5
 * follows the sticker.
 */
const advertisements = [null, "identificationPrompt", "newerThanTheApp", "identificationPrompt", "sticker"].map(
  (anchor, place) => ({ id: place + 1, name: "", imageUrl: "", targetUrl: "", insertAfter: anchor as BannerKindEnum }),
);

test("banners stand in the table's order, and advertisements at their anchors, shown or not", () => {
  // The names are out of order on purpose, with one sent twice. The identification prompt is
  // hidden, yet 2 and 4 keep its place. Advertisement 3 drops out with its unknown anchor, the
  // date campaign has no action, and 1 goes to the end.
  const names = ["sticker", "newerThanTheApp", "identificationPrompt", "ticketCP", "velmoriaDateCampaign", "sticker"];
  const row = bannerRow(
    names.map((name) => banner(name)),
    advertisements,
    member,
  );
  expect(row.map(({ id }) => id)).toEqual(["ticketCP", 2, 4, "sticker", 5, 1]);
});

test("when the banners could not be read, only the advertisements are left", () => {
  // The flash campaign is on to show that its banner is not added either when the banners are
  // missing.
  const row = bannerRow(undefined, advertisements, { ...member, isFlashCampaignOn: true });
  expect(row.map(({ id }) => id)).toEqual([2, 4, 5, 1]);
});

const bonus = { hasTopMemberBonus: true };

test.each<[Partial<BannerFacts>, boolean, string[]]>([
  [{}, false, ["server", "server"]],
  [bonus, false, ["top-referral-bonus-banner.jpg", "top-referral-bonus-banner.jpg"]],
  [bonus, true, ["server", "server"]],
  [{ isWelcomeCampaignOn: true }, true, ["referral-campaign-banner.jpg"]],
  [{ ...bonus, isWelcomeCampaignOn: true }, false, ["top-referral-bonus-banner.jpg"]],
  [{ ...bonus, isWelcomeCampaignOn: true, isFlashCampaignOn: true }, false, ["flash-referral-banner.jpg"]],
])("with %j (ads: %s) the referral banners show %j", (facts, isAd, pictures) => {
  // Both are sent every time. While a campaign runs the plain referral banner loses its action,
  // and an added campaign entry stands before the server's, which is why those cases expect a
  // single picture, even with `isAd` true.
  const banners = [banner("ambassadorReferral", { isAd }), banner("ambassadorReferralCampaign", { isAd })];
  const row = bannerRow(banners, [], { ...member, ...facts });
  expect(row.map(({ imageUrl }) => imageUrl.split("/").at(-1))).toEqual(pictures);
});

test.each<[BannerKindEnum, Partial<BannerFacts>, unknown]>([
  ["platinumPlan", {}, "toPlatinum"],
  ["platinumPlan", { isPlatinumMember: true }, { route: "MyPlan" }],
  ["ladiesPlan", { isLadiesMember: true }, { route: "MyPlan" }],
  ["identificationPrompt", { isIdentified: false, identificationStatus: "Screening" }, { route: "MemberStatus" }],
  ["alternaBankBanner", {}, { url: expect.stringMatching(/\/cl\?ak=[^&]+&uuid=a%26b$/) }],
])("%s with %j leads to %j", (kind, facts, action) => {
  // If the banner were hidden, the row would be empty and the action undefined, which matches none
  // of the expected values.
  expect(bannerRow([banner(kind)], [], { ...member, ...facts })[0]?.action).toEqual(action);
});
