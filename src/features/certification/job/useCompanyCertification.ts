/*
 * Runs the form that proves a job through the member's company: a name, its public setting and
 * pictures of documents. A submit stores the pictures, asks the member to confirm, saves the job
 * category, and then delivers the stored paths with the form values. That order matters, because a
 * step that does not succeed ends the run before the next one starts.
 */
import { useForm, useFormState } from "react-hook-form";
import {
  type CompanyNamePublicSetting,
  useRemoveJobScreeningImageForStorageMutation,
  useSubmitJobScreeningImagesMutation,
} from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { Constants } from "~/core/settings/constants";
import { getProfileItemWithScreeningFirstValue } from "~/features/profile-edit/texts/profileItemTypes";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useImageAreas } from "../documents/areas/useImageAreas";
import { askToSubmit } from "../documents/submitting/askToSubmit";
import { tellFailure } from "../documents/submitting/useDelivery";
import { useJobSubmission } from "./useJobSubmission";

type Company = { companyName: string; companyNamePublicSetting: CompanyNamePublicSetting };

export function useCompanyCertification({ profile }: CurrentUser, jobCategoryId: number) {
  const job = useJobSubmission(jobCategoryId);
  const [submitImages] = useSubmitJobScreeningImagesMutation();
  const [removeImage] = useRemoveJobScreeningImageForStorageMutation();

  const list = useImageAreas(
    {
      name: "所属先証明画像",
      uploadUrl: Constants.API_URL.UPLOAD_JOB_CERTIFICATION_IMAGE_FOR_STORAGE,
      remove: (path) => removeImage({ variables: { removeJobScreeningImageForStorageInput: { path } } }),
    },
    { keepsFirstArea: false },
  );

  // The profile fills the form at first; with no name held the field starts empty, and with no
  // setting it starts as "Public".
  const { control, handleSubmit } = useForm<Company>({
    mode: "onChange",
    defaultValues: {
      companyName: getProfileItemWithScreeningFirstValue(profile.companyNameForMe) ?? "",
      companyNamePublicSetting: profile.companyNamePublicSetting ?? "Public",
    },
  });
  const { isValid } = useFormState({ control });

  const submission = useOneAtATime(async (company: Company) => {
    const paths = await list.storeAll();
    // No paths, or a "no" to the question, ends the run without a message from here, and the
    // profile is still untouched.
    if (!paths || !(await askToSubmit())) return;

    // The const assertion keeps methodType as the literal "Company" instead of widening it to
    // string.
    const variables = { submitJobScreeningImagesInput: { methodType: "Company", paths, ...company } } as const;
    const saving = await job.saveCategory();
    // A failed category save becomes the outcome itself, so the documents are not sent and the
    // branch below tells the failure.
    const outcome = saving.kind === "done" ? await job.deliver(() => submitImages({ variables })) : saving;
    if (outcome.kind === "done") job.logSubmission();
    else tellFailure(outcome.error, { told: "提出に失敗しました", reported: "所属先証明提出失敗" });
  });

  return {
    list,
    control,
    canSubmit: list.hasPicture && isValid && !submission.busy,
    submit: handleSubmit((company) => submission.run(company)),
  };
}
