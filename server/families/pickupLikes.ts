// The super and message likes of the day's cards, paid and free.
import type * as Op from "~/api/generated";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { offersOf } from "../world/campaigns/offers";
import { type Like, sendLike } from "../world/meeting/sendLike";
import { workedOut } from "../world/members/views";
import { refusal } from "../world/refusal";
import type { MemberVisit } from "../world/world";
import type { Family } from "./family";

/**
 * Also the values stored in usedFirstPlanLikes, so renaming one affects which free likes count as
 * used.
 */
type Kind = "SuperLike" | "MessageLike";
type Input = Pick<Like, "targetUserId" | "approachMessage">;

/**
 * The kind, price and usecase follow the spread, so fields of the same name in the input cannot
 * override them.
 */
const send = (visit: MemberVisit, kind: Kind, input: Input, price: number) =>
  sendLike(visit, { ...input, kind, price, usecase: "SwipeLike" });

/**
 * Requires a subscription and that this kind has not been used yet. Each kind is tracked by
 * itself, so after a free SuperLike the free MessageLike is still open. A missing list counts as
 * nothing used.
 */
const hasFirstPlanLike = ({ world, me }: MemberVisit, kind: Kind) =>
  workedOut(world, me).hasSubscribed && !me.usedFirstPlanLikes?.includes(kind);

/**
 * Open only while the feature flag is on and firstSuperLikedAt is empty.
 */
const hasNeverSuperLiked = ({ world, me }: MemberVisit) =>
  world.settings.featureFlagFreeSuperLikeForSuperLikeInactiveUser && !me.userHistory.firstSuperLikedAt;

/**
 * Mutations call this before sending, so a free like that is not open is refused instead of being
 * sent at the normal price.
 */
function checkFreeLike(isOpen: boolean) {
  if (!isOpen) throw refusal("SwipeLikeUsecaseError:NoFreeLike", "無料で送れるいいねがありません");
}

function sendFirstPlanLike(visit: MemberVisit, kind: Kind, input: Input) {
  checkFreeLike(hasFirstPlanLike(visit, kind));
  // Sending comes before recording: if sendLike throws, the free like is not used up.
  const answer = send(visit, kind, input, 0);
  // Creates the list on first use, since a member starts without one.
  (visit.me.usedFirstPlanLikes ??= []).push(kind);
  return answer;
}

export const pickupLikes: Family = {
  forMembers: {
    superLike: ({ input }: Op.SuperLikeMutationVariables, visit) => send(visit, "SuperLike", input, costs.SUPER_LIKE),
    messageLike({ input }: Op.MessageLikeMutationVariables, visit) {
      // Women send message likes for free, and so does everyone while the extra guerrilla sale is
      // available. Without that sale entry the result is undefined, which leads to the normal
      // price.
      const isFree = visit.me.gender === "Woman" || offersOf(visit).extraGuerrillaCampaignSale?.isAvailable;
      return send(visit, "MessageLike", input, isFree ? 0 : costs.MESSAGE_LIKE);
    },

    // Uses the same condition as the mutation that spends the like, so what is offered and what is
    // accepted cannot drift apart.
    getIsInitialSubscriptionFreeSuperLikeAvailable: (_, visit) => hasFirstPlanLike(visit, "SuperLike"),
    getIsInitialSubscriptionFreeMessageLikeAvailable: (_, visit) => hasFirstPlanLike(visit, "MessageLike"),
    getIsEligibleForSuperLikeInactiveUserOnPickup: (_, visit) => hasNeverSuperLiked(visit),

    executeInitialSubscriptionFreeSuperLikeFromPickup: ({ input }: Op.SuperLikeMutationVariables, visit) =>
      sendFirstPlanLike(visit, "SuperLike", input),
    executeInitialSubscriptionFreeMessageLikeFromPickup: ({ input }: Op.MessageLikeMutationVariables, visit) =>
      sendFirstPlanLike(visit, "MessageLike", input),
    consumeFreeSuperLikeForInactiveSuperLikeUserFromPickup({ input }: Op.SuperLikeMutationVariables, visit) {
      // Nothing is recorded here after sending. The offer closes through firstSuperLikedAt or the
      // flag, not through usedFirstPlanLikes.
      checkFreeLike(hasNeverSuperLiked(visit));
      return send(visit, "SuperLike", input, 0);
    },
  },
};
