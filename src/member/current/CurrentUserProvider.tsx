import { createContext, type ReactNode, useContext } from "react";
import { useMemberProperties } from "../analytics/useMemberProperties";
import { memberFlags } from "./memberFlags";
import {
  allDocumentsAgreed,
  type Client,
  privacyPolicyAgreed,
  readChangedCurrentUser,
  readCurrentUser,
  readLatestScreeningImage,
  readLegalStatuses,
  readPrivacyPolicyAgreement,
  refreshMatchLists,
} from "./serverReads";
import { readUnreadCount } from "./unreadCounters";
import { useAttachedHobbyTagList } from "./useAttachedHobbyTagList";
import { useDeviceReport } from "./useDeviceReport";
import { useLatestClient } from "./useLatestClient";
import { useMemberReads } from "./useMemberReads";

function factsOf(answers: Partial<ReturnType<typeof useMemberReads>>) {
  const { currentUser, images, legal, privacy, hasCheckedConsents = false } = answers;
  return {
    currentUser,
    ...memberFlags(currentUser),

    failedReasonForIdentification: images?.latestIdentificationImage?.failedReason || undefined,
    failedReasonForIncomeConfirmation: images?.latestIncomeConfirmationImage?.failedReason || undefined,
    failedReasonForJobCertification: images?.latestJobCertificationImage?.failedReason || undefined,

    /** Whether the answers below have come, or failed to. Until then they read as agreed. */
    hasCheckedConsents,
    hasAllAgreedLatestLegalDocument: (legal ?? allDocumentsAgreed).allAgreed,
    latestLegalDocumentAgreementStatuses: (legal ?? allDocumentsAgreed).documents,
    hasAgreedLatestPrivacyPolicy: (privacy ?? privacyPolicyAgreed).agreed,
    latestPrivacyPolicyId: privacy?.id,
  };
}

/** These depend on no answer, so they stay the same functions: an effect may name them without running again. */
function useMemberOperations(client: () => Client) {
  const deviceReport = useDeviceReport(client);
  return {
    ...deviceReport,
    /** A failure reaches the caller. */
    refetchCurrentUser: () => readCurrentUser(client()),
    /** The same after the server has accepted a change, which the record is then sure to show. */
    refetchChangedUser: () => readChangedCurrentUser(client()),
    /** A failure reaches the caller. */
    refetchLatestScreeningImage: () => readLatestScreeningImage(client()),
    /** What it reads is shown by `useUnreadCount`. Gives nothing when it fails. */
    refetchUnreadCount: () => readUnreadCount(client()),
    getLatestLegalDocumentAgreementStatuses: () => readLegalStatuses(client()),
    reCheckAgreedLatestPrivacyPolicy: () => readPrivacyPolicyAgreement(client()),
    /** Takes a blocked or reported member off the match lists. The decks drop the card by themselves. */
    refetchHomeQueries: () => refreshMatchLists(client()),
  };
}

function useCurrentUserValue() {
  const answers = useMemberReads();
  const client = useLatestClient();
  const operations = useMemberOperations(client);
  const hobbyTag = useAttachedHobbyTagList(answers.currentUser?.userHobbyTags, client);
  useMemberProperties(answers.currentUser);
  return { ...factsOf(answers), ...operations, hobbyTag };
}

const nothing = async () => undefined;

const CurrentUserContext = createContext<ReturnType<typeof useCurrentUserValue>>({
  ...factsOf({}),
  firstMessageTemplate: "",
  loginWithToken: nothing,
  updateUserInfoWhenForeground: nothing,
  refetchCurrentUser: nothing,
  refetchChangedUser: nothing,
  refetchLatestScreeningImage: nothing,
  refetchUnreadCount: nothing,
  getLatestLegalDocumentAgreementStatuses: async () => allDocumentsAgreed,
  reCheckAgreedLatestPrivacyPolicy: async () => privacyPolicyAgreed,
  refetchHomeQueries: nothing,
  hobbyTag: {
    attachedHobbyTagList: [],
    isMaxHobbyTagAttached: false,
    attachHobbyTag: nothing,
    detachHobbyTag: nothing,
  },
});

/** Keeps no copy: any answer that carries the member's record changes what it offers. */
export function CurrentUserProvider({ children }: { children: ReactNode }) {
  return <CurrentUserContext value={useCurrentUserValue()}>{children}</CurrentUserContext>;
}

/** The signed-in member. No screen reads that record in any other way. */
export const useCurrentUser = () => useContext(CurrentUserContext);
