/*
 * Gives both ways of proving a job the same category save, delivery and analytics event. A caller
 * runs saveCategory first and calls deliver only when that came out as done, then logs the
 * submission. Failures come back as outcomes, and telling the member is left to the caller.
 */
import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { type Outcome, outcomeOf } from "~/core/requests/sendOnce";
import { useUpdateJobInfoUsecase } from "~/features/profile-edit/job/useUpdateJobInfoUsecase";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { changeHeldMember, readMemberIfUnanswered } from "~/member/current/changeHeldMember";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { leaveFlow } from "../documents/submitting/leaveFlow";
import { useDelivery } from "../documents/submitting/useDelivery";

/** The steps that the two ways of proving a job have in common. */
export function useJobSubmission(jobCategoryId: number) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { currentUser, isMan } = useCurrentUser();
  const { updateJobInfo } = useUpdateJobInfoUsecase();
  const { sendEventByGender } = useUserEvent();
  const deliver = useDelivery("jobCertificationStatus");

  return {
    /** The profile takes the category that is being proven, and keeps it whatever becomes of the documents. */
    async saveCategory(): Promise<Outcome> {
      // An unchanged category needs no request, and sending one would also overwrite jobDetail
      // with an empty string.
      if (jobCategoryId === currentUser?.profile.jobCategoryId) return { kind: "done" };
      const outcome = await outcomeOf(updateJobInfo({ jobCategoryId, jobDetail: "" }));
      if (outcome.kind === "done")
        changeHeldMember(client, ({ profile }) => ({ profile: { ...profile, jobCategoryId } }));
      else readMemberIfUnanswered(client, outcome.error);
      // After a success the held member already has the new category, so a second submit skips the
      // request above.
      return outcome;
    },
    // Both ways share one list of screens to leave, so a new screen in this flow has to be added
    // here.
    deliver: (send: () => Promise<unknown>) =>
      deliver(send, () =>
        leaveFlow(navigation, ["JobCertificationSelect", "CompanyCertification", "QualificationCertification"]),
      ),
    logSubmission: () => sendEventByGender({ isMan, eventByMan: UserEvent.SubmitJobCertificationByMan }),
  };
}
