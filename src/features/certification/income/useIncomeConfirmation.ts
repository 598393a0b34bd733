/*
 * Drives the income form from held pictures to a finished submission. The pictures are stored
 * first, then the member is asked, and only then are the stored paths submitted. Success leaves
 * the flow, logs the event and refreshes the offers; failure is told to the member.
 */
import { useNavigation } from "@react-navigation/native";
import {
  useRemoveIncomeScreeningImageForStorageMutation,
  useSubmitIncomeScreeningImagesMutation,
} from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { Constants } from "~/core/settings/constants";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useCampaigns } from "~/member/campaigns/useCurrentUserOffers";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useImageAreas } from "../documents/areas/useImageAreas";
import { askToSubmit } from "../documents/submitting/askToSubmit";
import { leaveFlow } from "../documents/submitting/leaveFlow";
import { tellFailure, useDelivery } from "../documents/submitting/useDelivery";
import { useCheckStatus } from "../documents/useCheckStatus";

export function useIncomeConfirmation() {
  useCheckStatus({ status: "incomeConfirmationStatus", needsIdentity: true });
  const navigation = useNavigation();
  const { isMan, failedReasonForIncomeConfirmation } = useCurrentUser();
  const { refetchOffers } = useCampaigns();
  const { sendEventByGender } = useUserEvent();
  const deliver = useDelivery("incomeConfirmationStatus");
  const [submitImages] = useSubmitIncomeScreeningImagesMutation();
  const [removeImage] = useRemoveIncomeScreeningImageForStorageMutation();

  const list = useImageAreas(
    {
      name: "年収証明画像",
      uploadUrl: Constants.API_URL.UPLOAD_INCOME_CERTIFICATION_IMAGE_FOR_STORAGE,
      // Lets the area list delete a stored picture by its path, without knowing which mutation
      // does it.
      remove: (path) => removeImage({ variables: { removeIncomeScreeningImageForStorageInput: { path } } }),
    },
    { keepsFirstArea: true },
  );

  // Storing, asking and submitting share one guarded run, so a second press cannot start a
  // parallel submission halfway through.
  const submission = useOneAtATime(async () => {
    const paths = await list.storeAll();
    // Without paths the question is not asked at all. Declining it ends the run before anything is
    // submitted, though the pictures have been through storeAll by then.
    if (!paths || !(await askToSubmit())) return;

    const outcome = await deliver(
      () => submitImages({ variables: { submitIncomeScreeningImagesInput: { paths } } }),
      () => leaveFlow(navigation, ["IncomeCertificationIntro", "IncomeConfirmation"]),
    );
    // Returning here keeps failed submissions out of the event log and leaves the offers alone.
    if (outcome.kind !== "done")
      return tellFailure(outcome.error, { told: "提出に失敗しました", reported: "年収証明提出失敗" });

    sendEventByGender({ isMan, eventByMan: UserEvent.SubmitIncomeConfirmationByMan });
    // Not awaited: the submission has already succeeded, so a failed refresh is only reported and
    // does not turn into an error for the member.
    refetchOffers().catch(reportError);
  });

  return {
    list,
    failedReason: failedReasonForIncomeConfirmation,
    canSubmit: list.hasPicture && !submission.busy,
    submit: submission.run,
  };
}
