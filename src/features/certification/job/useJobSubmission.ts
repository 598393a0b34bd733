import { useNavigation } from "@react-navigation/native";
import { reportError } from "~/core/crash/crashReporter";
import { useUpdateJobInfoUsecase } from "~/features/profile-edit/job/useUpdateJobInfoUsecase";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { leaveFlow } from "../documents/submitting/leaveFlow";
import { type Outcome, outcomeOf, useDelivery } from "../documents/submitting/useDelivery";

/** The steps that the two ways of proving a job have in common. */
export function useJobSubmission(jobCategoryId: number) {
  const navigation = useNavigation();
  const { currentUser, isMan, refetchChangedUser } = useCurrentUser();
  const { updateJobInfo } = useUpdateJobInfoUsecase();
  const { sendEventByGender } = useUserEvent();
  const { deliver, noteUnderReview } = useDelivery("jobCertificationStatus");

  return {
    /** The profile takes the category that is being proven, and keeps it whatever becomes of the documents. */
    async saveCategory(): Promise<Outcome> {
      if (jobCategoryId === currentUser?.profile.jobCategoryId) return { isAccepted: true };
      const outcome = await outcomeOf(updateJobInfo({ jobCategoryId, jobDetail: "" }));
      refetchChangedUser().catch(reportError);
      return outcome;
    },
    deliver,
    logSubmission: () => sendEventByGender({ isMan, eventByMan: UserEvent.SubmitJobCertificationByMan }),
    finish() {
      leaveFlow(navigation, ["JobCertificationSelect", "CompanyCertification", "QualificationCertification"]);
      noteUnderReview();
    },
  };
}
