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
  readUnreadCount,
  refreshHomeLists,
} from "./serverReads";
import { noUnreadCount } from "./unreadCounters";
import { useAttachedHobbyTagList } from "./useAttachedHobbyTagList";
import { useDeviceReport } from "./useDeviceReport";
import { useLatestClient } from "./useLatestClient";
import { useMemberReads } from "./useMemberReads";

function factsOf({ currentUser, images, legal, privacy, unread }: Partial<ReturnType<typeof useMemberReads>>) {
  return {
    currentUser,
    ...memberFlags(currentUser),

    isLoadedUnreadCount: !!unread?.getUnreadCount,
    unreadCount: unread?.getUnreadCount ?? noUnreadCount,

    failedReasonForIdentification: images?.latestIdentificationImage?.failedReason || undefined,
    failedReasonForIncomeConfirmation: images?.latestIncomeConfirmationImage?.failedReason || undefined,
    failedReasonForJobCertification: images?.latestJobCertificationImage?.failedReason || undefined,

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
    /** Answers zeros when it fails; `unreadCount` then stays as it was. */
    refetchUnreadCount: () => readUnreadCount(client()),
    getLatestLegalDocumentAgreementStatuses: () => readLegalStatuses(client()),
    reCheckAgreedLatestPrivacyPolicy: () => readPrivacyPolicyAgreement(client()),
    refetchHomeQueries: () => refreshHomeLists(client()),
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
  refetchUnreadCount: async () => noUnreadCount,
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
