import type { ResizedProfileImage } from "~/api/records";
import type { HigherGrade } from "../model/approachTypes";
import { gradeLooks } from "../model/gradeLooks";
import { HigherLikeChoices, type LikeAction } from "./HigherLikeChoices";
import { openTicketSheet } from "./openTicketSheet";

type HigherLikeSheetRequest = {
  userProfileImage?: ResizedProfileImage | null;
  nickname: string;
  /** The one grade to offer. */
  approachType: HigherGrade;
  higherLikeProps: { superLike: LikeAction; hyperLike?: LikeAction; ultraLike?: LikeAction };
  messageLikeProps: LikeAction;
  disableMessageLike?: boolean;
  higherLikeTicketCount?: number;
  messageLikeTicketCount?: number;
};

/** Neither prices nor sends: it closes, and then runs the chosen action or tells that the tickets do not suffice. */
export function openHigherLikeConfirmationHalfModal(request: HigherLikeSheetRequest) {
  const { approachType, higherLikeProps: actions } = request;
  const action = { SuperLike: actions.superLike, HyperLike: actions.hyperLike, UltraLike: actions.ultraLike }[
    approachType
  ];
  openTicketSheet({
    id: "HigherLikeConfirmationHalfModalHandler",
    renderContent: (choose) => (
      <HigherLikeChoices
        profileImage={request.userProfileImage}
        title={`${request.nickname}さんに\n${gradeLooks[approachType].label}を送りますか？`}
        grade={approachType}
        higherLike={action && { ...action, ticketCount: request.higherLikeTicketCount }}
        messageLike={{ ...request.messageLikeProps, ticketCount: request.messageLikeTicketCount }}
        disableMessageLike={request.disableMessageLike}
        choose={choose}
      />
    ),
  });
}
