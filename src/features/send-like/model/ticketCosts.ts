// What a like costs outside the pickup. The app shows and checks these prices; the server charges.
import type { ApproachType, Gender } from "~/api/generated";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";

type LikeOptions = { isWomanToManSearchNormalLike?: boolean };

function getTicketConsumedCountToLike(isTopVelmoria: boolean, options?: LikeOptions): number {
  if (options?.isWomanToManSearchNormalLike) return costs.LIKE_FROM_SEARCH_WOMAN_TO_MAN;
  return isTopVelmoria ? costs.LIKE_TO_TOP_VELMORIA_USER : costs.LIKE_TO_NORMAL_USER;
}

/** The plain like that a super or message like carries is paid for once. */
export function getCarriedLikeTicketCount(isApproached: boolean, isTopVelmoria: boolean, options?: LikeOptions) {
  return isApproached
    ? costs.LIKE_WHEN_APPROACHED_FROM_LOGIN_USER
    : getTicketConsumedCountToLike(isTopVelmoria, options);
}

export function getHigherLikeTicketCount(
  type: ApproachType,
  isApproachedFromLoginUser: boolean,
  isTopVelmoria: boolean,
  options?: LikeOptions,
): number | undefined {
  if (type === "HyperLike") return costs.HYPER_LIKE;
  if (type === "UltraLike") return costs.ULTRA_LIKE;
  if (type !== "SuperLike") return undefined;
  return costs.SUPER_LIKE + getCarriedLikeTicketCount(isApproachedFromLoginUser, isTopVelmoria, options);
}

type MessageLike = { isApproachedFromLoginUser: boolean; isTopVelmoria: boolean; isMan: boolean; opts?: LikeOptions };

export function getMessageLikeTicketCount({ isApproachedFromLoginUser, isTopVelmoria, isMan, opts }: MessageLike) {
  return getCarriedLikeTicketCount(isApproachedFromLoginUser, isTopVelmoria, opts) + (isMan ? costs.MESSAGE_LIKE : 0);
}

type Pair = { isFeatureFlagEnabled: boolean; senderGender?: Gender | null; receiverGender?: Gender | null };

/** Whether a like from the search has the one-ticket price, also inside a super or message like. */
export const checkIsWomanToManSearch = ({ isFeatureFlagEnabled, senderGender, receiverGender }: Pair) =>
  isFeatureFlagEnabled && senderGender === "Woman" && receiverGender === "Man";
