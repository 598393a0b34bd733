import type * as Op from "~/api/generated";
import { memberPage, searchResultsOf } from "../world/meeting/candidates";
import { advertisementsSized, gridCard, posterAddress } from "../world/campaigns/promotions";
import type { Family } from "./family";

const placesInGrid = { startShowingIndex: 7, showInterval: 50, promotionOffset: 25 };

export const search: Family = {
  forMembers: {
    searchUsers: ({ input }: Op.SearchUsersQueryVariables, visit) =>
      memberPage(visit, searchResultsOf(visit.world, visit.me), input.cursor),

    advertisements: (_, visit) =>
      advertisementsSized(visit, { width: 750, height: 252 }).map((advertisement, place) => ({
        ...advertisement,
        insertAfter: place === 0 ? "platinumPlan" : null,
      })),
    searchUserAdvertisements: (_, visit) => ({
      settings: placesInGrid,
      advertisements: advertisementsSized(visit, gridCard),
    }),
    getActiveListPromotion(_, visit) {
      const poster = { ...gridCard, mood: "gold", headline: "ご友人推薦", line: "チケットをプレゼント" } as const;
      const promotion = { id: 1, cardTitle: poster.headline, cardImageUrl: posterAddress(visit, poster) };
      return { ...placesInGrid, activeListPromotions: [promotion] };
    },
  },
};
