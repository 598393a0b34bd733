import type { AdvertisementsQuery, BannerKindEnum, BannerQuery } from "~/api/generated";
import { type BannerAction, type BannerFacts, bannerTable, referralCampaignPicture } from "./bannerTable";

type Banner = Pick<NonNullable<BannerQuery["banner"]>[number], "name" | "imageUrl" | "isAd">;
type Advertisement = NonNullable<AdvertisementsQuery["advertisements"]>[number];

export type RowEntry = {
  id: string | number;
  label: string;
  imageUrl: string;
  width?: number;
  isAd: boolean;
  action: BannerAction;
  /** Only these are counted when they are seen and pressed; a banner that is marked as an ad is not. */
  advertisement?: Advertisement;
};

function withReferralCampaign(banners: readonly Banner[], facts: BannerFacts): readonly Banner[] {
  const imageUrl = referralCampaignPicture(facts);
  // Of two with one name only the first is shown.
  return imageUrl ? [{ name: "ambassadorReferralCampaign", imageUrl, isAd: false }, ...banners] : banners;
}

const entryOf = (advertisement: Advertisement): RowEntry => ({
  id: advertisement.id,
  label: advertisement.name || "広告",
  imageUrl: advertisement.imageUrl,
  isAd: true,
  action: { url: advertisement.targetUrl },
  advertisement,
});

/** The tiles that are shown, in their order. `banners` is absent when they could not be read. */
export function bannerRow(
  banners: readonly Banner[] | undefined,
  advertisements: readonly Advertisement[],
  facts: BannerFacts,
) {
  const table = bannerTable(facts);
  const offered = banners ? withReferralCampaign(banners, facts) : [];
  const anchoredTo = (kind: BannerKindEnum | undefined) =>
    advertisements.filter(({ insertAfter }) => (insertAfter || undefined) === kind).map(entryOf);

  function bannerOf(kind: BannerKindEnum): RowEntry[] {
    const banner = offered.find(({ name }) => name === kind);
    const { label, action, width, imageUrl } = table[kind];
    if (!banner || !action) return [];
    const isAd = !!banner.isAd;
    return [{ id: kind, label, action, width, isAd, imageUrl: (!isAd && imageUrl) || banner.imageUrl }];
  }

  const kinds = Object.keys(table) as BannerKindEnum[];
  return [...kinds.flatMap((kind) => [...bannerOf(kind), ...anchoredTo(kind)]), ...anchoredTo(undefined)];
}
