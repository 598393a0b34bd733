import type { ApproachType, FootprintSourceEnum } from "~/api/generated";
import type { OtherUser } from "~/api/records";
import type { ApproachRequest, LikeRequest } from "~/features/send-like/model/likeRequests";
import type { LikeBadge } from "./actions/ActionButtons";

/** What a screen gives the viewer. */
export type UserProfileDetailCarouselProps = {
  /** May hold an id twice. */
  userIds: readonly number[];
  /** The viewer opens at its first position, or at the first page when it is not among them. */
  userId: number;
  /** Without it no footprint is left. */
  footprintSource?: FootprintSourceEnum;
  showOnlineStatus?: boolean;
  /** Also told the opening page. */
  onPageMoved?(index: number): void;
  /** Without it, skipping only turns the page. */
  skip?: { disableSkip?: boolean; onSkip?(): Promise<void> };
  like: { onLike(request: LikeRequest): Promise<void>; likeBadge?: LikeBadge; isWaiting?: boolean };
  /** Without it there is no higher-like button. */
  superLike?: {
    showSuperLikeButton?: boolean;
    onSuperLike(request: ApproachRequest): Promise<void>;
  };
  hyperLike?: {
    showHyperLikeButton?: boolean;
    onHyperLike(request: ApproachRequest): Promise<void>;
    /** Asked when the higher-like sheet opens. */
    checkIsAvailable(user: OtherUser): boolean;
  };
  ultraLike?: {
    showUltraLikeButton?: boolean;
    onUltraLike(request: ApproachRequest): Promise<void>;
  };
  messageLike?: { onMessageLike(request: ApproachRequest): Promise<void> };
  getHigherLikeTicketCount?(
    type: ApproachType,
    isApproachedFromLoginUser: boolean,
    user: OtherUser,
  ): number | undefined;
  getMessageLikeTicketCount?(user: OtherUser): number;
};
