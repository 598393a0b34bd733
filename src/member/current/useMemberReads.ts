import { useReactiveVar } from "@apollo/client";
import { useEffect, useEffectEvent } from "react";
import {
  useCheckAgreedLatestPrivacyPolicyQuery,
  useCurrentUserQuery,
  useGetLatestLegalDocumentAgreementStatusesQuery,
  useLatestScreeningImageQuery,
} from "~/api/generated";
import { authVar } from "~/core/signIn/signInRecord";
import { ensureRefreshToken } from "./ensureRefreshToken";
import { readCurrentUser } from "./serverReads";

/**
 * The held answers about the member. After a sign-in they are read one after the other, and a failure ends the chain;
 * nothing is shown for it, since the start has its own alert and screens read again.
 */
export function useMemberReads() {
  const auth = useReactiveVar(authVar);
  const member = useCurrentUserQuery({ skip: !auth });
  // A query overlooks a record that is brought while it waits and, if it then fails, every later one that is equal.
  const broughtMeanwhile = useCurrentUserQuery({ skip: !auth || !!member.data, fetchPolicy: "cache-only" });
  const currentUser = (member.data ?? broughtMeanwhile.data)?.currentUser ?? undefined;
  const images = useLatestScreeningImageQuery({ skip: !currentUser || !(member.data || member.error) });
  const legal = useGetLatestLegalDocumentAgreementStatusesQuery({ skip: !images.data });
  const privacy = useCheckAgreedLatestPrivacyPolicyQuery({ skip: !legal.data });
  // Also where the chain has broken off before them, these two follow what is read later.
  const heldLegal = useGetLatestLegalDocumentAgreementStatusesQuery({ fetchPolicy: "cache-only" });
  const heldPrivacy = useCheckAgreedLatestPrivacyPolicyQuery({ fetchPolicy: "cache-only" });

  const { client } = member;
  const hasChainEnded = !!(privacy.data || member.error || images.error || legal.error || privacy.error);
  useEffect(() => {
    if (hasChainEnded) ensureRefreshToken(client).catch(() => {});
  }, [hasChainEnded, client]);

  // New tokens may be what the first read lacked.
  const retryFirstRead = useEffectEvent(() => {
    if (member.error && !currentUser) readCurrentUser(client).catch(() => {});
  });
  useEffect(() => {
    if (auth) retryFirstRead();
  }, [auth]);

  return {
    currentUser,
    // By the held answer, which may be drawn a moment after the chain's own.
    hasCheckedConsents: !!(heldPrivacy.data || images.error || legal.error || privacy.error),
    images: images.data,
    legal: heldLegal.data?.getLatestLegalDocumentAgreementStatuses,
    privacy: heldPrivacy.data?.checkAgreedLatestPrivacyPolicy,
  };
}
