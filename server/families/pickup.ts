/*
 * Runs the daily pickup: choosing or continuing the day's cards, swiping them, and looking up or
 * undoing skips. Selection and continuation both produce a set that setView turns into the answer
 * with cards, counts and bonus details. The rules themselves live in the world's pickup and swipe
 * functions, which share the state held in the world and the member.
 */
import type { SwipeMutationVariables, UndoSkipMutationVariables } from "~/api/generated";
import { likesSkippedBy } from "../world/meeting/approaches";
import { partnerOf } from "../world/meeting/matches";
import {
  bonusDaysOf,
  cardsLeftOf,
  continuationOf,
  continuePickup,
  selectTodaysSet,
  skippedToday,
  todaysPickupOf,
  undoSkip,
} from "../world/meeting/pickup";
import { swipe } from "../world/meeting/swipe";
import { viewOf } from "../world/members/views";
import type { Pickup } from "../world/records";
import type { MemberVisit } from "../world/world";
import type { Family } from "./family";

/**
 * The set supplies the counts and the bonus, but the cards left and the continuation are read
 * through world and me. The set is therefore selected or continued first, as the argument of this
 * call, so that those reads see the resulting state.
 */
function setView(visit: MemberVisit, set: Pickup) {
  const { world, me } = visit;
  // Preloaded cards are kept out of all three counts. With 12 cards of which 2 are preloaded, the
  // total is 10.
  const ordinary = set.cards.filter((card) => !card.isPreloadContinuousPickup);
  return {
    unSwipedEnablePickupUsers: cardsLeftOf(world, me).map((card) => ({
      ...card,
      targetUser: viewOf(visit, card.member),
    })),
    likedCount: ordinary.filter((card) => card.swipedType === "Like").length,
    skippedCount: ordinary.filter((card) => card.swipedType === "Skip").length,
    totalNumberOfPickup: ordinary.length,
    isAvailableContinuousPickup: continuationOf(world, me).length > 0,
    activeBonusPickupRule: set.bonusRule,
    activeBonusNumberOfDays: bonusDaysOf(set),
    activeBonusAdditionalNumberOfPickup: 0,
  };
}

export const pickup: Family = {
  forMembers: {
    selectPickupUsers: (_, visit) => setView(visit, selectTodaysSet(visit.world, visit.me)),
    continuousPickupUsers: (_, visit) => setView(visit, continuePickup(visit.world, visit.me)),
    // Asks only whether a pickup exists for today and does not call the selection.
    todaysPickupUsersSelectedInfo: (_, { world, me }) => ({ isTodaysPickupUsersSelected: !!todaysPickupOf(world, me) }),
    isAllowedAutoPickupSelection: () => true,
    closePickupAlert(_, { world, me }) {
      me.userHistory.lastPickupAlertClosedAt = world.clock.text();
      return true;
    },

    // The inner swipe is the imported function: a property name creates no binding in its own
    // body. The same holds for undoSkip below.
    swipe: ({ swipeInput }: SwipeMutationVariables, visit) => swipe(visit, swipeInput),
    latestSkippedUser(_, visit) {
      // Takes the first entry, so skippedToday has to list the latest skip first. With no skips,
      // member is undefined and becomes the answer.
      const [member] = skippedToday(visit.world, visit.me);
      return member && viewOf(visit, member);
    },
    undoSkip({ input }: UndoSkipMutationVariables, { world, me }) {
      undoSkip(world, me, input.targetUserId);
      return true;
    },
    latestRejectedUser(_, visit) {
      // Skipped likes can have other statuses, so the first one that is Rejected is picked. Which
      // one counts as latest depends on the order of likesSkippedBy.
      const match = likesSkippedBy(visit.world, visit.me).find(({ status }) => status === "Rejected");
      return match && viewOf(visit, partnerOf(visit.world, match, visit.me));
    },
  },
};
