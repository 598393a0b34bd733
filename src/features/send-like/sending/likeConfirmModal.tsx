/*
 * Shows what a like costs beside the member's photo and lets the user pay, buy tickets or get free
 * ones. `openLikeConfirmModal` fills the card for a plain like, while other callers can pass the
 * card their own texts and photo. Nothing is sent or charged here: the caller does that in
 * `onConfirm`.
 */
import type { ReactNode } from "react";
import type { AnyUser } from "~/api/records";
import { getMainProfileImageForDisplay } from "~/features/profile/photos/photoChoice";
import { ProfileIconWithBadge } from "~/features/profile/photos/ProfileIconWithBadge";
import { useTicket } from "~/member/tickets/TicketProvider";
import { AppIcon } from "~/ui/icons/AppIcon";
import { Layout } from "~/ui/layout/Layout";
import { RemainingTicketLabel } from "~/ui/notices/RemainingTicketLabel";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import { Image } from "~/ui/pictures/Image";
import { RoundSecondaryButton, SubmitButton } from "~/ui/press/RoundButtons";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import ticket1 from "../../../../assets/images/ticket/ticket1.webp";
import ticket3 from "../../../../assets/images/ticket/ticket3.webp";
import ticket5 from "../../../../assets/images/ticket/ticket5.webp";
import { toWhom } from "../model/toWhom";
import { closeModalAndOpen } from "../sheet/closeModalAndOpen";
import { LikeModalCard } from "../sheet/LikeModalCard";

/**
 * A price without an entry, such as 6, simply shows no ticket picture.
 */
const ticketPictures: Partial<Record<number, typeof ticket1>> = { 1: ticket1, 3: ticket3, 5: ticket5 };

type Props = {
  title: string;
  description: string;
  note?: string;
  photo: ReactNode;
  /**
   * In tickets. The same number picks the picture and decides whether the balance suffices.
   */
  price: number;
  /** The button to the shop, which stands in for "use" while the tickets do not suffice. */
  shopLabel: string;
  /**
   * Without it, the balance is hidden while the shop button shows.
   */
  alwaysShowsBalance?: boolean;
  /** Runs once the modal has closed. */
  onConfirm(): unknown;
};

/** A price beside a member's photo, with the ways to pay it. */
export function LikeConfirmCard({ photo, price, shopLabel, alwaysShowsBalance, onConfirm, ...texts }: Props) {
  const { totalTicketCount } = useTicket();
  // An unknown balance counts as enough, so the shop is not offered before the count is there. At
  // a price of 3, a balance of 3 can pay and one of 2 leads to the shop.
  const canPay = totalTicketCount === undefined || totalTicketCount >= price;
  const ticket = ticketPictures[price];
  return (
    <LikeModalCard
      {...texts}
      picture={
        <>
          {!!ticket && <Image source={ticket} width={60} height={60} hideLoading />}
          <AppIcon icon="equal" />
          {photo}
        </>
      }
    >
      {canPay ? (
        <SubmitButton label="チケットを使う" onPress={() => closeModal({ onClosed: onConfirm })} />
      ) : (
        <SubmitButton label={shopLabel} onPress={() => closeModalAndOpen("PaidTicket")} />
      )}
      {(canPay || alwaysShowsBalance) && (
        <Layout mb={8}>
          <RemainingTicketLabel ticketCount={totalTicketCount} />
        </Layout>
      )}
      <RoundSecondaryButton label="チケットを無料で追加する" onPress={() => closeModalAndOpen("FreeTicket")} />
    </LikeModalCard>
  );
}

/**
 * `price` is expected to be worked out by the caller. It is shown and compared as given.
 */
type Request = Pick<Props, "price" | "onConfirm"> & { user: AnyUser; text: string };

/** Asks before a plain like that costs tickets. `text` follows the price. */
export function openLikeConfirmModal({ user, text, price, onConfirm }: Request) {
  openCardModal({
    id: "NormalLikeConfirmModalContent",
    sideMargin: 2.5 * SCREEN_PADDING_PX,
    // User and price stay as they were at the call, whereas the card reads the balance itself and
    // can change its button while open. The note on varying prices is for top members, and is left
    // out at a price of 1: that is the one-ticket price, which does not depend on their rank.
    renderContent: () => (
      <LikeConfirmCard
        title={`${toWhom(user)}\nいいねしますか？`}
        description={`チケット${price}枚で\n${text}`}
        note={user.isTopVelmoria && price !== 1 ? "人気のお相手は枚数が変動します" : undefined}
        photo={
          <ProfileIconWithBadge
            size={60}
            profileImage={getMainProfileImageForDisplay(user.resizedProfileImages)}
            showCertifiedBadge={!!user.isTrustMode}
            isTopVelmoria={!!user.isTopVelmoria}
          />
        }
        price={price}
        shopLabel="チケット購入する"
        onConfirm={onConfirm}
      />
    ),
  });
}
