/*
 * Opens a modal that puts the e-mail offer ahead of a normal purchase, and ties its buttons to
 * closing the modal first.
 */
import { closeModal } from "~/ui/overlays/modal/modalHost";
import { openCardModal } from "~/ui/overlays/modal/openCardModal";
import type { GuidanceEmail } from "./guidanceEmails";
import { useEmailSendWithModal } from "./useEmailSendWithModal";
import { WebPurchaseGuidanceModalContent } from "./WebPurchaseGuidanceModalContent";

type Options = GuidanceEmail & { purchaseTargetText: string; onPressNormalPurchase(): void };

/** Offers the e-mail with the web's lower price before the app's own confirming step. */
export function useSharedWebPurchaseGuidanceModal({ purchaseTargetText, onPressNormalPurchase, ...email }: Options) {
  // Called in the hook's body, because `renderContent` is a plain callback and the sending starts
  // after the modal has gone.
  const { sendEmailWithModal } = useEmailSendWithModal(email);

  function openWebPurchaseGuidanceModal() {
    openCardModal({
      id: "WebPurchaseGuidanceModal",
      // Both choices wait for `onClosed`, as each may bring up something of its own; the close
      // button just closes.
      renderContent: () => (
        <WebPurchaseGuidanceModalContent
          purchaseTargetText={purchaseTargetText}
          onPressClose={() => closeModal()}
          onPressSendEmail={() => closeModal({ onClosed: sendEmailWithModal })}
          onPressNormalPurchase={() => closeModal({ onClosed: onPressNormalPurchase })}
        />
      ),
    });
  }

  return { openWebPurchaseGuidanceModal };
}
