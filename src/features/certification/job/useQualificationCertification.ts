/*
 * Runs the submission of one licence picture as proof of a job. After the member confirms, the
 * category is saved and then the picture is uploaded directly, with no separate storing step. A
 * failed save and a failed upload are told with different messages.
 */
import { reportError } from "~/core/crash/crashReporter";
import { Constants } from "~/core/settings/constants";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useHeldPicture } from "../documents/pictures/documentPicture";
import { askToSubmit } from "../documents/submitting/askToSubmit";
import { submitPicture, UPLOAD_FAILED_MESSAGE, UploadFailure } from "../documents/submitting/uploads";
import { tellFailure } from "../documents/submitting/useDelivery";
import { useCheckStatus } from "../documents/useCheckStatus";
import { useJobSubmission } from "./useJobSubmission";

export function useQualificationCertification(jobCategoryId: number) {
  // A category id of 0 or undefined counts as missing params.
  useCheckStatus({ status: "jobCertificationStatus", needsIdentity: true, lacksParams: !jobCategoryId });
  const job = useJobSubmission(jobCategoryId);
  const licence = useHeldPicture();

  const submission = useOneAtATime(async () => {
    // Read once before the question, so the picture present at the press is the one that is sent.
    const imageUri = licence.picture?.uri;
    if (!imageUri || !(await askToSubmit())) return;

    const saving = await job.saveCategory();
    // Stopping here keeps a licence from being sent while the profile still holds another
    // category.
    if (saving.kind !== "done") {
      reportError(saving.error);
      return showFailureAlert(saving.error, "保存に失敗しました。もう一度お試しください。");
    }

    const outcome = await job.deliver(() =>
      submitPicture(imageUri, Constants.API_URL.SUBMIT_JOB_CERTIFICATION_IMAGE, { methodType: "Qualification" }),
    );
    // A refused upload counts as well.
    if (outcome.kind === "done" || outcome.error instanceof UploadFailure) job.logSubmission();
    // This runs for a refused upload too, so that case is both logged and told.
    if (outcome.kind !== "done")
      tellFailure(outcome.error, { told: UPLOAD_FAILED_MESSAGE, reported: "画像アップロード失敗" });
  });

  return { licence, canSubmit: !!licence.picture && !submission.busy, submit: submission.run };
}
