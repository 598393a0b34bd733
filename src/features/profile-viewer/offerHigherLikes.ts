/*
 * Turns the viewer's optional like handlers into the choices of the higher-like sheet and opens
 * it. A pressed choice goes through the sequences, which run the handler together with the overlay
 * and the page turn.
 */
import { getNextHigherApproachType, type LikeKind } from "~/features/send-like/model/approachTypes";
import type { ApproachRequest } from "~/features/send-like/model/likeRequests";
import { openHigherLikeConfirmationHalfModal } from "~/features/send-like/sheet/higherLikeSheet";
import { canSend } from "./model/likeRules";
import type { Sequences, Target } from "./model/sequences";
import type { UserProfileDetailCarouselProps } from "./viewerProps";

/** Opens the higher-like sheet. Its choices go to the member whom it shows, whoever is in view by then. */
export function offerHigherLikes(target: Target, props: UserProfileDetailCarouselProps, sequences: Sequences) {
  const { superLike, hyperLike, ultraLike, messageLike } = props;
  const { user } = target;
  // Used for both the sheet and its ticket count, so the two speak of the same grade.
  const grade = getNextHigherApproachType(user.approachStatus);

  // A choice is available when it has a handler, unless the caller passes its own answer, as
  // HyperLike does with its check of the user. Pressing a choice without a handler does nothing.
  const choice = (kind: LikeKind, handler?: (request: ApproachRequest) => Promise<void>, isAvailable = !!handler) => ({
    isAvailable,
    onPress: () => handler && sequences.sendChosen(target, kind, handler),
  });

  openHigherLikeConfirmationHalfModal({
    user,
    approachType: grade,
    higherLikeProps: {
      superLike: choice("SuperLike", superLike?.onSuperLike),
      hyperLike: hyperLike && choice("HyperLike", hyperLike.onHyperLike, hyperLike.checkIsAvailable(user)),
      ultraLike: ultraLike && choice("UltraLike", ultraLike.onUltraLike),
    },
    messageLikeProps: choice("MessageLike", messageLike?.onMessageLike),
    disableMessageLike: !messageLike || !canSend("MessageLike", user),
    higherLikeTicketCount: props.getHigherLikeTicketCount?.(grade, !!user.isApproachedFromLoginUser, user),
    messageLikeTicketCount: props.getMessageLikeTicketCount?.(user),
  });
}
