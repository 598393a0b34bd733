/*
 * Opens the sheet from which a sent like is raised to a higher grade or to one with a message. The
 * hook binds the sending operations of the list, and the function it returns builds one request
 * for each action: the overlay plays before the start, and an "already liked" error reports the
 * member as answered. A super like can pass through a confirmation card first, as long as the
 * current user's guide flag is set.
 */
import type { User } from "~/api/records";
import { reportError } from "~/core/crash/crashReporter";
import { isAlreadyLiked } from "~/core/serverErrors";
import type { OverlayAction } from "~/features/profile-viewer/actions/ActionOverlay";
import {
  type ApproachStatus,
  checkCanUserAdditionalApproach,
  getNextHigherApproachType,
} from "~/features/send-like/model/approachTypes";
import { toWhom } from "~/features/send-like/model/toWhom";
import { LikeConfirmCard } from "~/features/send-like/sending/likeConfirmModal";
import { useHigherLikes } from "~/features/send-like/sending/useHigherLikes";
import { openHigherLikeConfirmationHalfModal } from "~/features/send-like/sheet/higherLikeSheet";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { GradeAvatar } from "../lists/GradeAvatar";
import { useUpgradeOperations } from "./useUpgradeOperations";

type Options = {
  playOverlay(action: OverlayAction): void;
  /** The like is no longer open to an upgrade, as a rule because they have liked back. */
  onAnswered(userId: number): void;
};

/** Gives the opener of the sheet that raises a like from the list. */
export function useOfferUpgrade({ playOverlay, onAnswered }: Options) {
  const { currentUser, refetchChangedUser } = useCurrentUser();
  const likes = useHigherLikes(useUpgradeOperations("MyLikeList"));

  // The grade in sent is the one at the press that opens the sheet. It decides which higher grade
  // is offered and whether a message like is still possible.
  return function offerUpgrade(member: User, sent: ApproachStatus) {
    // A member of this list has been liked already, whatever the record says. The flag is set on a
    // copy, so the list's own object stays unchanged.
    const user = { ...member, isApproachedFromLoginUser: true };
    const requestOf = (action: OverlayAction) => ({
      user,
      onBeforeStart: () => playOverlay(action),
      // Only this one error takes the card out of the list. After others, such as a lost
      // connection, the card stays and the like can be tried again.
      onError: (error: unknown) => isAlreadyLiked(error) && onAnswered(user.id),
    });

    // Without the guide flag, or with no current user loaded, the like is sent at once. With it,
    // the card asks first, and the same request is sent on confirmation with onSuccess added.
    function superLike() {
      const request = requestOf("superLike");
      const isGuideDue = currentUser?.needsShowFirstSuperLikeFromMyLikeListGuide;
      if (!isGuideDue) return likes.superLike?.onSuperLike(request);
      // The flag comes from the server's record of the user, so it is read again after the
      // success; until then the next super like would ask once more. A failed reading is only
      // reported, because the like itself has already been sent.
      const readGuideAgain = () => void refetchChangedUser().catch(reportError);
      confirmSuperLike(user, () => likes.superLike?.onSuperLike({ ...request, onSuccess: readGuideAgain }));
    }

    // The sheet is opened for this grade, and the ticket count passed below is the one for the
    // same grade, so the two must be derived together.
    const grade = getNextHigherApproachType(sent);
    // The sheet holds each price against the balance at the press.
    openHigherLikeConfirmationHalfModal({
      user,
      approachType: grade,
      higherLikeTicketCount: likes.getHigherLikeTicketCount(grade, true, user),
      higherLikeProps: {
        superLike: { isAvailable: true, onPress: superLike },
        hyperLike: { isAvailable: true, onPress: () => likes.hyperLike.onHyperLike(requestOf("hyperLike")) },
        ultraLike: { isAvailable: true, onPress: () => likes.ultraLike.onUltraLike(requestOf("ultraLike")) },
      },
      messageLikeTicketCount: likes.getMessageLikeTicketCount(user),
      messageLikeProps: {
        isAvailable: true,
        onPress: () => likes.messageLike?.onMessageLike(requestOf("messageLike")),
      },
      disableMessageLike: !checkCanUserAdditionalApproach(sent, "MessageLike"),
    });
  };
}

/**
 * Asks before a super like is sent; onConfirm does the sending. The description and the price both
 * take costs.SUPER_LIKE, so the text can't name another number than the card's price.
 */
function confirmSuperLike(user: User, onConfirm: () => unknown) {
  openCardModal({
    id: "SuperLikeConfirmModalContent",
    renderContent: () => (
      <LikeConfirmCard
        title={`${toWhom(user)}\nスーパーいいねを送りますか？`}
        description={`スーパーいいねを送るには、\nヴェルモリアチケットが${costs.SUPER_LIKE}枚必要です`}
        photo={<GradeAvatar user={user} grade="SuperLike" />}
        price={costs.SUPER_LIKE}
        shopLabel="チケット詳細を見る"
        alwaysShowsBalance
        onConfirm={onConfirm}
      />
    ),
  });
}
