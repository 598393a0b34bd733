// What the server has accepted goes into the held answer at once, so that a failed reading does not ask for it again.
import {
  AgreeLatestPrivacyPolicyDocument,
  AgreeToLegalDocumentDocument,
  CheckAgreedLatestPrivacyPolicyDocument,
  type CheckAgreedLatestPrivacyPolicyQuery,
  GetLatestLegalDocumentAgreementStatusesDocument,
  type GetLatestLegalDocumentAgreementStatusesQuery,
} from "~/api/generated";
import { type Client, readLegalStatuses, readPrivacyPolicyAgreement } from "~/member/current/serverReads";

export async function agreeToLegalDocument(client: Client, legalDocumentId: number) {
  // Awaited before the cache is touched: a rejection goes to the caller and leaves the held
  // statuses as they were.
  await client.mutate({ mutation: AgreeToLegalDocumentDocument, variables: { legalDocumentId } });

  const query = GetLatestLegalDocumentAgreementStatusesDocument;
  client.cache.updateQuery<GetLatestLegalDocumentAgreementStatusesQuery>({ query }, (held) => {
    const statuses = held?.getLatestLegalDocumentAgreementStatuses;
    // Returning undefined tells Apollo to write nothing, so an answer that was never read is not
    // made up.
    if (!statuses) return undefined;
    const documents = statuses.documents.map((document) =>
      document.legalDocumentId === legalDocumentId ? { ...document, agreed: true } : document,
    );
    // Computed from the changed list, not the held flag: with two documents, one agreed and one
    // just accepted, it turns true; with a third still open it stays false.
    const allAgreed = documents.every(({ agreed }) => agreed);
    return { getLatestLegalDocumentAgreementStatuses: { ...statuses, documents, allAgreed } };
  });
  // Not awaited, so the caller can go on as soon as the agreement is accepted.
  void readLegalStatuses(client);
}

export async function agreeToPrivacyPolicy(client: Client, privacyPolicyId: number) {
  await client.mutate({ mutation: AgreeLatestPrivacyPolicyDocument, variables: { privacyPolicyId } });

  const query = CheckAgreedLatestPrivacyPolicyDocument;
  // The same immediate update for a single check, where only the agreed flag changes and the other
  // fields are carried over.
  client.cache.updateQuery<CheckAgreedLatestPrivacyPolicyQuery>({ query }, (held) => {
    const check = held?.checkAgreedLatestPrivacyPolicy;
    return check ? { checkAgreedLatestPrivacyPolicy: { ...check, agreed: true } } : undefined;
  });
  void readPrivacyPolicyAgreement(client);
}
