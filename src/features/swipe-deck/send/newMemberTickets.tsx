import { closeModalAndOpen } from "~/features/send-like/sheet/closeModalAndOpen";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import goldPresent from "../../../../assets/images/pickupBonus/gold_present_image.png";
import { PickUpBonusModalTemplate } from "./PickUpBonusModalTemplate";

/** Lets the matched screen of the same swipe come first. */
const delayMs = 300;

/** Tells a new member of the tickets for swiping the day's set to its end. */
export function openGiveVelmoriaTicketForNewUserModal() {
  const signIn = currentSignIn();
  setTimeout(() => {
    if (signIn !== currentSignIn()) return;
    openCardModal({
      id: "PickupBonusModal",
      renderContent: () => (
        <PickUpBonusModalTemplate
          imageSource={goldPresent}
          title={"ヴェルモリアチケット\n３枚プレゼント"}
          description={
            "明日もお待ちしています\nピックアップを最後までスワイプすると、\nヴェルモリアチケット3枚をプレゼント"
          }
          primaryLabel="気になる人を探しにいく"
          onPressTicketInfo={() => closeModalAndOpen("PaidTicket")}
          onClose={() => closeModal()}
        />
      ),
    });
  }, delayMs);
}
