import { likesSkippedBy } from "../world/meeting/approaches";
import { isListed } from "../world/meeting/candidates";
import { partnerOf } from "../world/meeting/matches";
import { cardsLeftOf, selectTodaysCards, todaysCardsOf } from "../world/meeting/pickup";
import { viewOf, workedOut } from "../world/members/views";
import type { MemberVisit } from "../world/world";
import type { Family } from "./family";

const hasHadPlan = (_: never, { world, me }: MemberVisit) => workedOut(world, me).hasSubscribed;

export const pickup: Family = {
  forMembers: {
    selectPickupUsers(_, visit) {
      const cards = selectTodaysCards(visit.world, visit.me);
      const placeholders = cards.filter((card) => card.isPreloadContinuousPickup);
      return {
        unSwipedEnablePickupUsers: cardsLeftOf(visit.world, visit.me).map((card) => ({
          ...card,
          targetUser: viewOf(visit, card.member),
        })),
        likedCount: cards.filter((card) => card.swipedType === "Like").length,
        skippedCount: cards.filter((card) => card.swipedType === "Skip").length,
        totalNumberOfPickup: cards.length - placeholders.length,
        isAvailableContinuousPickup: placeholders.length > 0,
        activeBonusPickupRule: "None",
        activeBonusNumberOfDays: 0,
        activeBonusAdditionalNumberOfPickup: 0,
      };
    },
    todaysPickupUsersSelectedInfo: (_, { world, me }) => ({ isTodaysPickupUsersSelected: !!todaysCardsOf(world, me) }),
    isAllowedAutoPickupSelection: () => true,

    latestSkippedUser(_, visit) {
      const { world, me } = visit;
      const card = todaysCardsOf(world, me)?.findLast(({ swipedType }) => swipedType === "Skip");
      const member = card && world.members.get(card.userId);
      return isListed(world, me, member) ? viewOf(visit, member) : null;
    },
    latestRejectedUser(_, visit) {
      const [match] = likesSkippedBy(visit.world, visit.me);
      return match && viewOf(visit, partnerOf(visit.world, match, visit.me));
    },

    getIsInitialSubscriptionFreeSuperLikeAvailable: hasHadPlan,
    getIsInitialSubscriptionFreeMessageLikeAvailable: hasHadPlan,
    getIsEligibleForSuperLikeInactiveUserOnPickup: (_, { world, me }) =>
      world.settings.featureFlagFreeSuperLikeForSuperLikeInactiveUser && !me.userHistory.firstSuperLikedAt,
  },
};
