import type { ActionNews } from "~/api/records";
import { storedPicture } from "~/core/settings/webAddresses";
import type { NewsKindEnum } from "../queue/newsKinds";

/** `ratio` is the height divided by the width. */
export type NewsPicture = { uri: string; ratio: number };

const builtInPictures: Partial<Record<string, { name: string; ratio: number }>> = {
  FlashReferralCampaignModal: { name: "flash-referral-news.jpg", ratio: 1001 / 750 },
  WelcomeReferralCampaignModal: { name: "welcome-referral-news.jpg", ratio: 4 / 3 },
  WelcomeReferralCampaignBeforeEndModal: { name: "welcome-referral-ending-news.jpg", ratio: 4 / 3 },
  TopVelmoriaAmbassadorReferralModal: { name: "top-referral-news.jpg", ratio: 4 / 3 },
} satisfies Partial<Record<NewsKindEnum, unknown>>;

export function ownPictureOf({ imageUrl: uri, imageHeightAspectRatio: ratio }: ActionNews): NewsPicture | undefined {
  return uri && ratio ? { uri, ratio } : undefined;
}

/** The picture that is all there is to show of this news. A built-in one also takes the place of title and text. */
export function solePictureOf(news: ActionNews): NewsPicture | undefined {
  if (news.imageUrl) return news.title || news.body ? undefined : ownPictureOf(news);
  const builtIn = builtInPictures[news.kind];
  return builtIn && { uri: storedPicture(builtIn.name), ratio: builtIn.ratio };
}

/** The largest size at which the whole picture fits into the room. */
export function fittedSize({ ratio }: NewsPicture, room: { width: number; height: number }) {
  const width = Math.min(room.width, room.height / ratio);
  return { width, height: width * ratio };
}
