/*
 * Serves the member search, its stored conditions, the likes sent from it and the promotions shown
 * among the results. Conditions are saved on the member by their own mutations, and the search
 * then works from the world and the member, taking just the cursor from its input. Promotions are
 * sized for their place and come with positions for the grid.
 */
import type * as Op from "~/api/generated";
import { memberPage, searchResultsOf } from "../world/meeting/candidates";
import { like } from "../world/meeting/sendLike";
import { advertisementsSized, gridCard, posterAddress } from "../world/campaigns/promotions";
import type { Family } from "./family";

const usecase = "SwipeLikeFromSearch";
const pageSize = 30;
/**
 * Shared by the advertisements and the list promotion, so a change moves both.
 */
const placesInGrid = { startShowingIndex: 7, showInterval: 50, promotionOffset: 25 };

export const search: Family = {
  forMembers: {
    // No filter or order is passed along, so a new condition has to be saved before the query that
    // should use it.
    searchUsers: ({ input }: Op.SearchUsersQueryVariables, visit) =>
      memberPage(visit, searchResultsOf(visit.world, visit.me), input.cursor, pageSize),
    updateSearchUserCondition({ input }: Op.UpdateSearchUserConditionMutationVariables, { me }) {
      const preference = me.userSettingPreference;
      // Merges at the top level: fields in the input win and the others stay. A nested value is
      // replaced as a whole.
      preference.searchCondition = { ...preference.searchCondition, ...input.searchCondition };
      return true;
    },
    updateSearchUserSortCondition({ input }: Op.UpdateSearchUserSortConditionMutationVariables, { me }) {
      me.userSettingPreference.sortCondition = input.searchConditionSortType;
      return true;
    },

    swipeLikeFromSearch: like("NormalLike", usecase, {
      hasOneTicketPrice: true,
      guide: "needsShowFirstLikeFromSearchGuide",
    }),
    superLikeFromSearch: like("SuperLike", usecase, { hasOneTicketPrice: true }),
    messageLikeFromSearch: like("MessageLike", usecase, { hasOneTicketPrice: true }),

    // Only the first advertisement gets a fixed place, after platinumPlan. The rest carry null.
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
      // The app writes its own words on the card.
      const cardImageUrl = posterAddress(visit, { ...gridCard, mood: "rose", headline: "", line: "" });
      const promotion = { id: 1, cardTitle: "スーパーいいね", cardImageUrl };
      // Here the positions are spread into the answer itself, while searchUserAdvertisements nests
      // them under settings.
      return { ...placesInGrid, activeListPromotions: [promotion] };
    },
  },
};
