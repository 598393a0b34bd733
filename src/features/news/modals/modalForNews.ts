/*
 * Decides from a news, the campaigns and a flag which card is shown, or that the news is dropped.
 * The checks run from the most specific kind to the most general, and the first that fits wins. It
 * changes no state, so the caller has to finish a dropped news itself. An `unmeasuredImage` is not
 * yet a `NewsCard`: its picture must be measured before it can be opened.
 */
import type { ActionNews } from "~/api/records";
import type { Campaigns } from "~/member/campaigns/campaigns";
import { NewsKindEnum } from "../queue/newsKinds";
import { saleNewsOf } from "../queue/saleNews";
import { type NewsPicture, solePictureOf } from "./newsPicture";

const RANK_CHANGE_NEWS_KINDS = [
  "RankUpTo2",
  "RankUpTo3",
  "RankUpTo4",
  "RankUpTo5",
  "RankUpToTopVelmoria",
  "RankDownTo1",
  "RankDownTo2",
  "RankDownTo3",
  "RankDownTo4",
  "RankDownTo5",
] as const satisfies NewsKindEnum[];

export type RankChangeKind = (typeof RANK_CHANGE_NEWS_KINDS)[number];

export type NewsCard =
  | { card: "rankChange"; kind: RankChangeKind }
  | { card: "flashSale"; endTime: number }
  | { card: "flexible" | "rescreening" }
  | { card: "imageOnly" | "fullImage"; picture: NewsPicture };

export type NewsModal = NewsCard | { card: "identityPassedScreen" } | { card: "unmeasuredImage"; uri: string };

type Flags = { featureFlagWelcomeSaleImageOnlyModal?: boolean | null };

/** How a news is shown; nothing for one that is dropped. */
export function modalForNews(news: ActionNews, campaigns: Campaigns, flags: Flags): NewsModal | undefined {
  const { kind, imageUrl } = news;
  if (kind === NewsKindEnum.IdentifyPassed) return { card: "identityPassedScreen" };
  if (kind === NewsKindEnum.RequestIdentificationRescreening) return { card: "rescreening" };
  if (kind === NewsKindEnum.FullImageModal) return imageUrl ? { card: "unmeasuredImage", uri: imageUrl } : undefined;

  // A kind outside the list, such as "RankUpToTwo", finds nothing and is judged further down like
  // any other.
  const rankChange = RANK_CHANGE_NEWS_KINDS.find((rankKind) => rankKind === kind);
  if (rankChange) return { card: "rankChange", kind: rankChange };

  const picture = solePictureOf(news);
  const imageOnly: NewsCard | undefined = picture && { card: "imageOnly", picture };

  const saleNews = saleNewsOf(kind);
  if (!saleNews) return imageOnly ?? (news.type === "ActionFlexible" ? { card: "flexible" } : undefined);

  const sale = saleNews.saleOf(campaigns);
  // Comes before the looks, so a sale that is over drops its news even when there is a picture.
  if (!sale.isAvailable) return undefined;
  if (saleNews.look === "tickets") return imageOnly ?? { card: "flexible" };
  // Without a sole picture the flag changes nothing and the countdown card is shown.
  if (saleNews.look === "welcome" && flags.featureFlagWelcomeSaleImageOnlyModal && imageOnly) return imageOnly;
  return { card: "flashSale", endTime: sale.dueDate };
}
