/*
 * Decides whether a person under review is offered early identification, and supplies the two
 * navigations of that screen. The feature flag comes first: without it the server is not asked and
 * nothing is offered.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useAutoScreeningInfoLazyQuery } from "~/api/generated";
import type { RootNavigationProp } from "~/core/navigation/routes";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";

export function useUnderReview() {
  const navigation = useNavigation<RootNavigationProp>();
  const { currentUser, featureFlags } = useCurrentUser();
  const mayIdentifyEarly = !!featureFlags.featureFlagEarlyScreeningImage;
  // With this policy a cached answer is used at once and the server is still asked, so the offer
  // can change when the reply arrives.
  const [readScreeningInfo, { data }] = useAutoScreeningInfoLazyQuery({ fetchPolicy: "cache-and-network" });

  // The record changes when a document has been sent, and the offer then has to go.
  useEffect(() => {
    if (currentUser && mayIdentifyEarly) void readScreeningInfo();
  }, [currentUser, mayIdentifyEarly, readScreeningInfo]);

  // Compared with false on purpose: a missing answer is undefined, and a plain negation would take
  // that for an offer.
  return {
    offersIdentification: mayIdentifyEarly && data?.getAutoScreeningInfo?.shouldSkipScreeningImage === false,
    openNotificationSettings: () => navigation.navigate("Notification"),
    openIdentification: () => navigation.navigate("MemberStatus", { isFirstIdentificationImageSubmitted: false }),
  };
}
