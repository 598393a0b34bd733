/*
 * Delivers normal news, unread action news and banners. Each news query selects items for the
 * member, passes them through markRead and then completes their addresses for the current visit.
 * Fetching is thus also what marks items as read, so the order of selecting first and marking
 * second decides which items are affected.
 */
import type * as Op from "~/api/generated";
import { markRead, normalNewsOf, unreadActionNewsOf, unreadNewsOf } from "../world/news";
import { pageOf } from "../world/paging";
import { addressOf } from "../world/pictures";
import { bannersFor } from "../world/campaigns/promotions";
import type { News } from "../world/records";
import type { Visit } from "../world/world";
import type { Family } from "./family";

/**
 * Returns news without a picture untouched. Otherwise it adds the image fields to a copy, which
 * keeps the visit's address out of the stored item.
 */
function withPicture(visit: Visit, news: News) {
  const { picture } = news;
  if (!picture) return news;
  // The ratio is the height relative to 900, so a picture 450 high gives 0.5.
  return { ...news, imageUrl: addressOf(visit, picture, "medium"), imageHeightAspectRatio: picture.height / 900 };
}

/** The seed cannot know under which address its sample pages are served. */
const withPageAddress = ({ origin }: Visit, news: News) =>
  news.url?.startsWith("/pages/") ? { ...news, url: origin + news.url } : news;

export const news: Family = {
  forMembers: {
    normalNews({ input: { cursor } }: Op.NormalNewsQueryVariables, visit) {
      // Marks the full list, not just the page that is returned below.
      const all = markRead(normalNewsOf(visit.world, visit.me), visit.me).map((item) => withPageAddress(visit, item));
      // The cursor is exclusive: 40 lets through ids of 39 and below. Without a cursor, Infinity
      // lets every finite id pass.
      return pageOf(all.filter(({ id }) => id < (cursor ?? Infinity))).items;
    },
    normalNewsDetail({ newsId }: Op.NormalNewsDetailQueryVariables, visit) {
      // Uses filter because markRead takes a list. Only the opened item gets marked, and an
      // unknown id ends as undefined.
      const found = normalNewsOf(visit.world, visit.me).filter(({ id }) => id === newsId);
      return markRead(found, visit.me).map((item) => withPageAddress(visit, item))[0];
    },

    getUnreadActionNews: (_, visit) =>
      markRead(unreadActionNewsOf(visit.world, visit.me), visit.me).map((item) => withPicture(visit, item)),
    getUnreadActionSpecialNews({ kind, kinds }: Op.GetUnreadActionSpecialNewsMutationVariables, visit) {
      // Merges the single kind and the list of kinds, either of which may be absent. If both are,
      // the empty list means no restriction by kind.
      const asked = [kind ?? [], kinds ?? []].flat();
      const found = unreadNewsOf(visit.world, visit.me, "ActionSpecial").filter(
        (item) => asked.length === 0 || asked.includes(item.kind),
      );
      return markRead(found, visit.me).map((item) => withPicture(visit, item));
    },

    banner: (_, visit) => bannersFor(visit),
  },
};
