// Whoever calls these openers decides when to ask. Each opens at once, unless nothing is left to agree to.
import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { LegalDocumentTypeEnum } from "~/api/generated";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { openModal } from "~/ui/overlays/modal/modalHost";
import { agreeToLegalDocument, agreeToPrivacyPolicy } from "./agreements";
import { ConsentModalContent, type ConsentRequest } from "./ConsentModalContent";

function openConsentModal(id: string, request: ConsentRequest) {
  openModal({ id, renderContent: () => <ConsentModalContent {...request} /> });
}

export function useLegalDocumentModal() {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { hasAllAgreedLatestLegalDocument, latestLegalDocumentAgreementStatuses } = useCurrentUser();
  const document = hasAllAgreedLatestLegalDocument
    ? undefined
    : latestLegalDocumentAgreementStatuses.find(({ agreed }) => !agreed);

  /** Asks for the first document that the member has not agreed to. */
  function openLegalDocumentAgreementModal() {
    if (!document) return;
    openConsentModal("LegalDocumentAgreementModal", {
      documentType: document.legalDocumentType,
      agree: () => agreeToLegalDocument(client, document.legalDocumentId),
      navigation,
    });
  }

  return { hasUnagreedDocument: !!document, openLegalDocumentAgreementModal };
}

/** The privacy policy has a check of its own, beside its place among the documents. */
export function usePrivacyPolicyModal() {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { hasAgreedLatestPrivacyPolicy, latestPrivacyPolicyId } = useCurrentUser();
  const policyId = hasAgreedLatestPrivacyPolicy ? undefined : (latestPrivacyPolicyId ?? undefined);

  function openPrivacyPolicyAgreementModal() {
    if (policyId === undefined) return;
    openConsentModal("PrivacyPolicyAgreementModal", {
      documentType: LegalDocumentTypeEnum.PrivacyPolicy,
      agree: () => agreeToPrivacyPolicy(client, policyId),
      navigation,
    });
  }

  return { hasUnagreedPrivacyPolicy: policyId !== undefined, openPrivacyPolicyAgreementModal };
}
