/*
 * Opens the sheet that offers one member a single higher grade beside the message like. It picks
 * the action for the requested grade, joins each action with its price, and leaves the closing and
 * the single choice to `openTicketSheet`.
 */
import type { AnyUser } from "~/api/records";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import type { HigherGrade } from "../model/approachTypes";
import { gradeLooks } from "../model/gradeLooks";
import { toWhom } from "../model/toWhom";
import { withdrawIfLikeFails } from "../sending/sentLikes";
import { HigherLikeChoices, type LikeAction } from "./HigherLikeChoices";
import { openTicketSheet } from "./openTicketSheet";

type HigherLikeSheetRequest = {
  user: AnyUser;
  /** The one grade to offer. */
  approachType: HigherGrade;
  /**
   * `hyperLike` and `ultraLike` may be left out, but asking for a grade whose action is missing
   * gives a sheet whose upper button does nothing.
   */
  higherLikeProps: { superLike: LikeAction; hyperLike?: LikeAction; ultraLike?: LikeAction };
  messageLikeProps: LikeAction;
  disableMessageLike?: boolean;
  higherLikeTicketCount?: number;
  messageLikeTicketCount?: number;
};

/** Neither prices nor sends: it closes, and then runs the chosen action or tells that the tickets do not suffice. */
export function openHigherLikeConfirmationHalfModal(request: HigherLikeSheetRequest) {
  const { user, approachType, higherLikeProps: actions } = request;
  const action = { SuperLike: actions.superLike, HyperLike: actions.hyperLike, UltraLike: actions.ultraLike }[
    approachType
  ];
  const { withdraw } = openTicketSheet({
    id: "HigherLikeConfirmationHalfModalHandler",
    // `choose` belongs to this one opening, so both buttons share a single choice.
    renderContent: (choose) => (
      <HigherLikeChoices
        profileImage={getMainProfileImageForDisplay(user.resizedProfileImages)}
        title={`${toWhom(user)}\n${gradeLooks[approachType].label}を送りますか？`}
        grade={approachType}
        higherLike={action && { ...action, ticketCount: request.higherLikeTicketCount }}
        messageLike={{ ...request.messageLikeProps, ticketCount: request.messageLikeTicketCount }}
        disableMessageLike={request.disableMessageLike}
        choose={choose}
      />
    ),
  });
  // Passes on the means to take this sheet back: calling `withdraw` closes it and also drops a
  // choice that is still waiting for the close.
  withdrawIfLikeFails(user.id, withdraw);
}
