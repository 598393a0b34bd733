import { usePrivacyPolicyModal } from "~/features/consent/useConsentModals";
import { nextNotice, noFacts } from "../notices/model/pickupNotices";
import { useNoticeTurn } from "../notices/useNoticeTurn";

/** Where the pickup does not open, the tab asks for the privacy policy and shows the news in its place. */
export function useModalHandlerForPickupTopTabs({ isReady }: { isReady: boolean }) {
  const { hasUnagreedPrivacyPolicy, openPrivacyPolicyAgreementModal } = usePrivacyPolicyModal();
  useNoticeTurn(isReady ? nextNotice({ ...noFacts, hasUnagreedPrivacyPolicy }) : undefined, {
    PrivacyPolicyAgreementModal: openPrivacyPolicyAgreementModal,
  });
}
