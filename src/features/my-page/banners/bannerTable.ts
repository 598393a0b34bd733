// The server says which banners to show. Where each stands in the row, and what a press does, is said here.
import type { BannerKindEnum, ScreeningStatus } from "~/api/generated";
import type { FeatureFlagsForUser } from "~/api/records";
import type { Destination } from "~/core/navigation/useOpenRoute";
import { settings } from "~/core/settings/environment";
import { ADVERTISER_TRACKING_URL, storedPicture, ZQ_PAGE_URL } from "~/core/settings/webAddresses";
import { UserEvent } from "~/member/analytics/userEvents";
import { identityRoad } from "~/member/model/certificationRoads";

/**
 * What the table depends on besides the settings. `useBanners` gathers it from the current user
 * and the flash campaign hook.
 */
export type BannerFacts = {
  uuid: string;
  isIdentified: boolean;
  /**
   * Matters only while `isIdentified` is false, when it helps to choose the screen that the prompt
   * opens.
   */
  identificationStatus: ScreeningStatus | null | undefined;
  isPlatinumMember: boolean;
  isLadiesMember: boolean;
  /**
   * Partial, so a flag may be absent; for `featureFlagActiveSomeoneId` the table then falls back
   * to 0.
   */
  featureFlags: Partial<
    Pick<FeatureFlagsForUser, "featureFlagUseQuickTrustIdentification" | "featureFlagActiveSomeoneId">
  >;
  /**
   * Wins over the welcome campaign when both are on.
   */
  isFlashCampaignOn: boolean;
  isWelcomeCampaignOn: boolean;
  /**
   * Changes pictures only, not where a press leads.
   */
  hasTopMemberBonus: boolean;
};

/**
 * `press` in `useBanners` must rule out the two plain strings before it looks for `route`, because
 * `in` throws on a string. The optional `event` is sent just before the link is opened.
 */
export type BannerAction = { route: Destination } | { url: string; event?: UserEvent } | "linkLine" | "toPlatinum";

type TableEntry = {
  /** What the picture says, for those who cannot see it. */
  label: string;
  /** Without one the banner is hidden. Its place stays, for the advertisements that are anchored to it. */
  action: BannerAction | undefined;
  /** In place of the server's. */
  imageUrl?: string;
  /**
   * Tiles without one are drawn 250 wide by the list.
   */
  width?: number;
};

/**
 * A Record over the generated names, so a kind that is added there fails the type check until it
 * has a place here. A name that only the server knows is skipped, since the row is built from the
 * keys of this table.
 */
type BannerTable = Record<BannerKindEnum, TableEntry>;

const NARROW = 220;

function advertiserLink(uuid: string) {
  // Both values are escaped, or an `&` inside one would begin a new parameter: `a&b` is sent as
  // `a%26b`.
  const accessKey = encodeURIComponent(settings.advertiserAccessKey);
  return `${ADVERTISER_TRACKING_URL}/cl?ak=${accessKey}&uuid=${encodeURIComponent(uuid)}`;
}

/** While one of the two referral campaigns runs, its banner is shown whether the server sends it or not. */
export function referralCampaignPicture({ isFlashCampaignOn, isWelcomeCampaignOn }: BannerFacts) {
  // Tested first, so that with both campaigns on the flash picture is the one shown.
  if (isFlashCampaignOn) return storedPicture("flash-referral-banner.jpg");
  return isWelcomeCampaignOn ? storedPicture("referral-campaign-banner.jpg") : undefined;
}

/** In the order of the row. */
export function bannerTable(facts: BannerFacts): BannerTable {
  const { featureFlags } = facts;
  const to = (route: Destination) => ({ route });
  // Serves as a picture and as a sign that a campaign runs: when it is set, `ambassadorReferral`
  // loses its action, so the row does not show two referral banners.
  const campaignPicture = referralCampaignPicture(facts);
  // Replaces the server's picture on both referral entries, except that the flash picture goes
  // before it on the campaign's. With the welcome campaign alone and no bonus, the campaign entry
  // names no picture and the one that `bannerRow` put into the added banner is used.
  const bonusPicture = facts.hasTopMemberBonus ? storedPicture("top-referral-bonus-banner.jpg") : undefined;

  // The order of the keys is the order on the screen, as `Object.keys` returns such names in the
  // order they are written. Moving an entry moves its banner and the advertisements anchored to
  // it. An undefined action hides a banner: an identified member, for example, gets no
  // identification prompt.
  return {
    ambassadorReferralCampaign: {
      label: "推薦キャンペーン",
      action: to("AmbassadorReferral"),
      imageUrl: facts.isFlashCampaignOn ? campaignPicture : bonusPicture,
    },
    alternaBankBanner: { label: "提携サービスのご案内", action: { url: advertiserLink(facts.uuid) } },
    ambassadorReferral: {
      label: "ご友人を推薦する",
      action: campaignPicture ? undefined : to("AmbassadorReferral"),
      imageUrl: bonusPicture,
    },
    subscriptionSpecialSale: { label: "会員プランの特別セール", action: "toPlatinum" },
    webSubscriptionUpgradeSale: { label: "アップグレードセール", action: undefined },
    freeCP: { label: "無料キャンペーン", action: "toPlatinum" },
    ticketCP: { label: "チケットのキャンペーン", action: to("PaidTicket") },
    identificationPrompt: {
      label: "本人確認のお願い",
      action: facts.isIdentified ? undefined : to(identityRoad(facts.identificationStatus, featureFlags)),
    },
    celebrityCertificationPrompt: { label: "著名人認証のご案内", action: to("CelebrityAuthIntro") },
    platinumPlan: {
      label: "プラチナ会員のご案内",
      action: facts.isPlatinumMember ? to("MyPlan") : "toPlatinum",
      width: NARROW,
    },
    velmoriaJumbo: { label: "ヴェルモリアジャンボ", action: to("VelmoriaJumbo") },
    trustMode: { label: "トラストモードのご案内", action: to("PickUpSetting") },
    ladiesPlan: {
      label: "レディース会員のご案内",
      action: to(facts.isLadiesMember ? "MyPlan" : "PaidLadiesPlan"),
      width: NARROW,
    },
    zqBanner: {
      label: "ZQのご紹介",
      action: {
        url: `${ZQ_PAGE_URL}?utm_source=vl&utm_medium=banner&utm_campaign=1`,
        event: UserEvent.OnPressZQBanner,
      },
      width: NARROW,
    },
    lineLinkCampaign: { label: "LINE連携キャンペーン", action: "linkLine" },
    velmoriaDateCampaign: { label: "デートキャンペーン", action: undefined },
    sticker: { label: "限定ステッカー", action: to("ApplySticker") },
    someone: {
      label: "特別なデートへのご招待",
      action: to({ name: "SomeoneVLEntry", params: { someoneId: featureFlags.featureFlagActiveSomeoneId ?? 0 } }),
    },
  };
}
