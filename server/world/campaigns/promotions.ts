// What the service advertises: the my page's banners, and the advertisements there and in the search grid.
import type { BannerKindEnum } from "~/api/generated";
import { workedOut } from "../members/views";
import { offersOf } from "./offers";
import { addressOf } from "../pictures";
import type { Poster } from "../records";
import type { MemberVisit, Visit } from "../world";

/**
 * The banners and the advertisements both get their picture address here, so they share the same
 * kind and the "medium" size.
 */
export const posterAddress = (visit: Visit, poster: Poster) =>
  addressOf(visit, { kind: "poster", ...poster }, "medium");

/**
 * The two optional fields are filled in by bannersFor: `width` falls back to 750 and `isAd` to
 * false, so an entry names them only where it differs.
 */
type Banner = Pick<Poster, "headline" | "line" | "mood"> & { isShown: boolean; width?: number; isAd?: boolean };

/**
 * The Record type demands an entry for each kind of the generated enum, so a new kind there stops
 * this from compiling until it has a banner. A kind that is not to appear stays in the list with
 * `isShown` false. The order of the entries matters, because bannersFor makes the ids from it.
 */
function allBanners(visit: MemberVisit): Record<BannerKindEnum, Banner> {
  const { world, me } = visit;
  const { featureFlags } = me;
  const flags = workedOut(world, me);
  const offers = offersOf(visit);
  // Only two cases are told apart: whoever is not "Man" gets the banners marked `!isMan`.
  const isMan = me.gender === "Man";
  // Settings and flags may be null or undefined, and `!!` turns those into a plain false, so an
  // unset flag hides its banner.
  const banner = (mood: Poster["mood"], headline: string, line: string, isShown: boolean | null | undefined) => ({
    mood,
    headline,
    line,
    isShown: !!isShown,
  });

  return {
    ambassadorReferralCampaign: banner(
      "rose",
      "推薦キャンペーン",
      "今だけ特典チケットが2倍",
      world.settings.featureFlagAmbassadorCampaign,
    ),
    alternaBankBanner: { ...banner("sage", "はじめての資産づくり", "提携サービスのご案内", true), isAd: true },
    ambassadorReferral: banner("cream", "ご友人を推薦しませんか", "おふたりにチケットをプレゼント", true),
    subscriptionSpecialSale: banner(
      "gold",
      "会員プラン特別セール",
      "期間限定の特別価格",
      offers.subscriptionSpecialSale,
    ),
    webSubscriptionUpgradeSale: banner(
      "ink",
      "アップグレードセール",
      "プラチナ会員がお得に",
      offers.webSubscriptionUpgradeSale,
    ),
    freeCP: banner("gold", "無料でお試し", "プラチナ会員の機能を体験", offers.trialGold),
    ticketCP: banner("gold", "チケット増量中", "今だけのキャンペーン", offers.extraTicketSale),
    identificationPrompt: banner("sage", "本人確認のお願い", "メッセージのやりとりに必要です", !flags.isIdentified),
    celebrityCertificationPrompt: banner(
      "ink",
      "著名人認証",
      "安心して出会うための認証です",
      featureFlags.featureFlagCelebrityCertification && !flags.isCelebrityCertified,
    ),
    platinumPlan: { ...banner("ink", "プラチナ会員", "出会いの幅を、もっと広く", isMan), width: 660 },
    velmoriaJumbo: banner(
      "gold",
      "ヴェルモリアジャンボ",
      "マッチングして抽選に参加",
      featureFlags.featureFlagVelmoriaJumbo,
    ),
    trustMode: banner("sage", "トラストモード", "職業証明済みのお相手をご紹介", !isMan),
    ladiesPlan: { ...banner("rose", "レディース会員", "あなたのペースで出会いを", !isMan), width: 660 },
    zqBanner: { ...banner("cream", "ZQのご紹介", "もうひとつの出会いのかたち", true), width: 660 },
    lineLinkCampaign: banner(
      "sage",
      "LINE連携でチケット10枚",
      "お知らせをLINEで受け取れます",
      !featureFlags.featureFlagIsLineLinked,
    ),
    velmoriaDateCampaign: banner("rose", "デートキャンペーン", "まずは会ってみたい方へ", false),
    sticker: banner("cream", "限定ステッカー", "人気会員の方へお届けします", flags.isTopVelmoria),
    someone: banner(
      "ink",
      "特別なデートにご招待",
      "エントリー受付中",
      !isMan && !!featureFlags.featureFlagActiveSomeoneId,
    ),
  };
}

/**
 * `place` is counted over the whole list before the hidden banners drop out, so a banner keeps its
 * id whatever else is shown. With the first entry hidden, the result begins with
 * alternaBankBanner, still as id 2. Moving or inserting an entry in allBanners changes the ids
 * after it.
 */
export const bannersFor = (visit: MemberVisit) =>
  Object.entries(allBanners(visit)).flatMap(([name, { isShown, isAd = false, width = 750, ...poster }], place) =>
    isShown ? { id: place + 1, name, isAd, imageUrl: posterAddress(visit, { ...poster, width, height: 252 }) } : [],
  );

/**
 * `as const` keeps each mood as its literal value; widened to string it would no longer fit the
 * mood of a Poster.
 */
const advertisers = [
  { id: 1, headline: "記念日のレストラン", line: "特別な一日のためのお店選び", mood: "ink" },
  { id: 2, headline: "プロフィール写真撮影", line: "自然な笑顔をプロの手で", mood: "sage" },
] as const;

/**
 * Has the shape of the `size` that advertisementsSized takes, so it can be passed on as it is.
 */
export const gridCard = { width: 540, height: 729 };

/**
 * The caller chooses the size, and the same advertisers are drawn to fit it. The headline doubles
 * as the name, and each one leads to the same page under the visit's origin.
 */
export const advertisementsSized = (visit: Visit, size: Pick<Poster, "width" | "height">) =>
  advertisers.map(({ id, ...poster }) => ({
    id,
    name: poster.headline,
    imageUrl: posterAddress(visit, { ...poster, ...size }),
    targetUrl: `${visit.origin}/pages/advertiser`,
  }));
