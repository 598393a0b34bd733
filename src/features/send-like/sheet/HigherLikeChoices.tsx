/*
 * Draws the two buttons of a ticket sheet, one for a higher grade and one for the message like,
 * and decides what a press leads to. A press hands its work to `choose`, which runs it once the
 * sheet has closed. Then the offer's availability and the balance are checked, and either
 * `onPress` runs or the modal about insufficient tickets opens.
 */
import type { ReactNode } from "react";
import type { ResizedProfileImage } from "~/api/records";
import { noteScreenInFront } from "~/core/navigation/screenInFront";
import { useCanPay } from "~/member/tickets/useCanPay";
import { AppIcon } from "~/ui/icons/AppIcon";
import { MessageLikeIcon } from "~/ui/icons/drawn/likes";
import { theme } from "~/ui/theme/colors";
import strip from "../../../../assets/images/superLikeModal/about_superiine.webp";
import type { HigherGrade } from "../model/approachTypes";
import { gradeLooks } from "../model/gradeLooks";
import { openInsufficientTicketModal } from "./insufficientTicketModal";
import type { Choose } from "./openTicketSheet";
import { TicketChoiceButton } from "./TicketChoiceButton";
import { UsingTicketItemHalfModal } from "./UsingTicketItemHalfModal";

export type LikeAction = {
  isAvailable: boolean;
  /** Runs once the sheet has closed. Bind it to the member whom the sheet shows. */
  onPress(): unknown;
  isOneTimeFree?: boolean;
};

/**
 * A `LikeAction` with its price and the exceptions to the balance check. `onUnavailable` runs just
 * before the modal opens, whether the offer was unavailable or the tickets too few.
 */
type LikeOffer = LikeAction & {
  ticketCount?: number;
  /** The action has something to ask before it looks at the balance. */
  checksTicketsItself?: boolean;
  onUnavailable?(): void;
};

type Props = {
  profileImage?: ResizedProfileImage | null;
  title: string;
  grade: HigherGrade;
  /** Without one, the grade's button does nothing. */
  higherLike?: LikeOffer;
  messageLike: LikeOffer;
  disableMessageLike?: boolean;
  /**
   * Comes from `openTicketSheet` and takes one action per opening, so `children` that spend
   * tickets should use the same one.
   */
  choose: Choose;
  /** Further choices, below the two. */
  children?: ReactNode;
};

/** A sheet's offer of one higher grade and the message like. */
export function HigherLikeChoices(props: Props) {
  const { profileImage, title, grade, higherLike, messageLike, disableMessageLike, choose, children } = props;
  const { label, icon, backgroundColor } = gradeLooks[grade];
  const canPay = useCanPay();

  // All checks sit inside the action given to `choose`, so they see the state after the sheet has
  // gone, and a second press never reaches them.
  function take(offer: LikeOffer) {
    const { isAvailable, isOneTimeFree, checksTicketsItself, ticketCount = 0, onPress, onUnavailable } = offer;
    choose(async () => {
      // Noted before the wait for the balance, so that the check below can tell whether the member
      // has left this screen in the meantime.
      const isScreenInFront = noteScreenInFront();
      // The order saves work: an unavailable offer, a free one, or one that checks for itself
      // never asks for the balance. With `ticketCount` 5 and `isOneTimeFree` true, the result is
      // true however few tickets there are.
      const canTake = isAvailable && (isOneTimeFree || checksTicketsItself || (await canPay(ticketCount)));
      // The balance may have been long in coming.
      if (!isScreenInFront()) return;
      if (canTake) return onPress();
      onUnavailable?.();
      openInsufficientTicketModal();
    });
  }

  // When `higherLike` is missing, its press never reaches `choose`, so the sheet stays open and
  // the message like can still be chosen.
  return (
    <UsingTicketItemHalfModal
      profileImage={profileImage}
      backgroundImage={strip}
      icon={<AppIcon icon={icon} size={28} />}
      title={title}
      description="お相手にあなたを優先的に表示できます"
    >
      <TicketChoiceButton
        icon={<AppIcon icon={icon} />}
        label={label}
        backgroundColor={backgroundColor}
        ticketCount={higherLike?.ticketCount}
        isOneTimeFree={higherLike?.isOneTimeFree}
        onPress={() => higherLike && take(higherLike)}
      />
      <TicketChoiceButton
        icon={<MessageLikeIcon color={disableMessageLike ? theme.colors.gray : undefined} />}
        label="メッセージ付きいいね"
        backgroundColor={gradeLooks.SuperLike.backgroundColor}
        ticketCount={messageLike.ticketCount}
        isOneTimeFree={messageLike.isOneTimeFree}
        disabled={disableMessageLike}
        onPress={() => take(messageLike)}
      />
      {children}
    </UsingTicketItemHalfModal>
  );
}
