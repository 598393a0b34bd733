/*
 * Fills the ticket sheet that asks whether to go back to the skipped member, with that member's
 * photo and name and the price in tickets. It only draws: the press is handed to executeUndo, and
 * sending the undo is left to the caller.
 */
import type { AnyUser } from "~/api/records";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { TicketChoiceButton } from "~/features/send-like/sheet/TicketChoiceButton";
import { UsingTicketItemHalfModal } from "~/features/send-like/sheet/UsingTicketItemHalfModal";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { AppIcon } from "~/ui/icons/AppIcon";
import { theme } from "~/ui/theme/colors";
import strip from "../../../../assets/images/matched/matched_background.webp";

type Props = { latestSkippedUser: AnyUser; executeUndo(): void };

/**
 * A missing profile and an empty nickname both come out as "-", since || also replaces an empty
 * string.
 */
export function UndoSkipModalContent({ latestSkippedUser: user, executeUndo }: Props) {
  return (
    <UsingTicketItemHalfModal
      profileImage={getMainProfileImageForDisplay(user.resizedProfileImages)}
      backgroundImage={strip}
      icon={<AppIcon icon="undoSkip" size={18} />}
      iconBackgroundColor={theme.colors.white}
      title={`${user.profile?.nickname || "-"}さんの\nプロフィールに戻しますか？`}
      description={`チケット${costs.UNDO_SKIP}枚で\nもう一度プロフィールを確認できます`}
    >
      <TicketChoiceButton icon={<AppIcon icon="undoSkip" size={22} />} label="スキップを戻す" onPress={executeUndo} />
    </UsingTicketItemHalfModal>
  );
}
