/*
 * Collects what the certification overview needs: the member's statuses and handlers, and whether
 * the celebrity entry is offered. As side effects it may ask for an app rating after a first
 * identity submission, and it calls recordWaitingReturn when the screen gains focus.
 */
import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useReview } from "~/member/rating/useReview";
import { useMemberStatus } from "~/member/status/useMemberStatus";
import { recordWaitingReturn } from "../identity/quick-check/identityCheckReturn";

/** Asks once for each opening, and not before the server wants it: the record may be read after the screen is up. */
function useRatingPrompt(isOccasion: boolean) {
  const { needsRequestAppReview } = useCurrentUser();
  const { requestReview } = useReview();
  // A ref outlives re-renders without causing one, so a flag that turns off and on again does not
  // ask twice.
  const hasAsked = useRef(false);

  // An effect event sees the latest requestReview without making it a dependency of the effect.
  const askOnce = useEffectEvent(() => {
    if (!hasAsked.current) void requestReview({ triggerEvent: "AfterSubmitIdentity" });
    hasAsked.current = true;
  });
  useEffect(() => {
    if (isOccasion && needsRequestAppReview) askOnce();
  }, [isOccasion, needsRequestAppReview]);
}

export function useCertifications(isFirstIdentificationImageSubmitted = false) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { currentUser, featureFlags } = useCurrentUser();
  // Applicants get neither the rating prompt nor the celebrity entry.
  const isApplicant = currentUser?.status === "Screening" || currentUser?.status === "Rescreening";
  useRatingPrompt(isFirstIdentificationImageSubmitted && !isApplicant);
  useOnFocus(() => void recordWaitingReturn(client));

  return {
    ...useMemberStatus(),
    offersCelebrity: !isApplicant && !!featureFlags.featureFlagCelebrityCertification,
    toCelebrity: () => navigation.navigate("CelebrityAuthIntro"),
  };
}
