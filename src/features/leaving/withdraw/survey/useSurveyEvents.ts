import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import type { SurveyAnswers } from "./withdrawalRecord";

type Question = Exclude<keyof SurveyAnswers, "detailOfLover">;

const events: Record<Question, UserEvent> = {
  loverId: UserEvent.WithdrawalWithLover_LoverId,
  periodFromMatchingToFirstMeeting: UserEvent.WithdrawalWithLover_PeriodToFirstMeeting,
  periodFromMatchingToRelationship: UserEvent.WithdrawalWithLover_PeriodToRelationship,
  reasonForRelationship: UserEvent.WithdrawalWithLover_ReasonForRelationship,
  reasonForUsingVelmoria: UserEvent.WithdrawalWithLover_ReasonForUsingVelmoria,
  pointOfImprovement: UserEvent.WithdrawalWithLover_PointOfImprovement,
  wantedFeatures: UserEvent.WithdrawalWithLover_WantedFeatures,
  otherDescription: UserEvent.WithdrawalWithLover_OtherDescription,
  isInterestedInVelmoriaReport: UserEvent.WithdrawalWithLover_IsInterestedInVelmoriaReport,
};

/** Tells how far a member who found a partner came in the survey, once it is left. Gives what notes an answer. */
export function useSurveyEvents(hasFoundLover: boolean) {
  const navigation = useNavigation();
  const { sendEvent } = useUserEvent();
  const unsent = useRef(new Set<UserEvent>([UserEvent.WithdrawalWithLover_Enter]));

  // Not the effect's clean-up, which in development also runs right after the start.
  useEffect(
    () =>
      navigation.addListener("beforeRemove", () => {
        if (hasFoundLover) unsent.current.forEach((event) => sendEvent(event));
        unsent.current.clear();
      }),
    [navigation, hasFoundLover, sendEvent],
  );

  return (question: Question) => void unsent.current.add(events[question]);
}
