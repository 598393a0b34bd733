/*
 * Opens, after a short delay, the card that tells of the bonus tickets. One count feeds both its
 * title and its description, and the card is dropped if the sign-in changes while the timer runs.
 */
import { currentSignIn } from "~/core/signIn/signInRecord";
import { closeModalAndOpen } from "~/features/send-like/sheet/closeModalAndOpen";
import { BonusTicketCountEnum } from "~/member/tickets/bonusTickets";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import goldPresent from "../../../../assets/images/pickupBonus/gold_present_image.webp";
import { PickUpBonusModalTemplate } from "./PickUpBonusModalTemplate";

const count = BonusTicketCountEnum.OnboardingALLSwiped;
/**
 * Only the title takes full-width digits: each digit serves as an index into the string, so 12
 * would become １２. The description keeps the plain number.
 */
const countInTitle = String(count).replace(/\d/g, (digit) => "０１２３４５６７８９".charAt(Number(digit)));

/** Lets the matched screen of the same swipe come first. */
const delayMs = 300;

/** Tells a new member of the tickets for swiping the day's set to its end. */
export function openGiveVelmoriaTicketForNewUserModal() {
  // Taken before the timer starts, to be compared when it fires. Read only inside the callback, it
  // would always equal the current one, and the next member could be shown this card.
  const signIn = currentSignIn();
  setTimeout(() => {
    if (signIn !== currentSignIn()) return;
    openCardModal({
      id: "PickupBonusModal",
      // The first button and the close control both end in `onClose`, while the ticket button
      // closes this card and opens another modal.
      renderContent: () => (
        <PickUpBonusModalTemplate
          imageSource={goldPresent}
          title={`ヴェルモリアチケット\n${countInTitle}枚プレゼント`}
          description={`明日もお待ちしています\nピックアップを最後までスワイプすると、\nヴェルモリアチケット${count}枚をプレゼント`}
          primaryLabel="気になる人を探しにいく"
          onPressTicketInfo={() => closeModalAndOpen("PaidTicket")}
          onClose={() => closeModal()}
        />
      ),
    });
  }, delayMs);
}
