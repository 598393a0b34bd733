/*
 * Edits the job category and the job's detail text, and returns what the fields need to show and
 * change them. A save in the header may first ask about the job certification, then sends both
 * values and writes them into the held profile, where a failed mutation leaves no trace.
 */
import { useApolloClient } from "@apollo/client";
import { useController, useForm } from "react-hook-form";
import type { CurrentUser } from "~/api/records";
import { useSaveInHeader } from "~/ui/press/useSaveInHeader";
import { useProfileMasterOptions } from "../form/profileMasterOptions";
import { useSaveAndLeave } from "../input-page/useSaveAndLeave";
import { showInHeldProfile } from "../save/unreadSaves";
import { getProfileItemWithScreeningFirstValue, withSubmittedItem } from "../texts/profileItemTypes";
import { agreesToChangeJobCategory } from "./jobCertificationQuestions";
import { useUpdateJobInfoUsecase } from "./useUpdateJobInfoUsecase";

export function useJobInfoInputScreen(member: CurrentUser) {
  const client = useApolloClient();
  const { jobCategoryId: storedId, jobDetailForMe } = member.profile;
  const { getJobCategoryName, getJobCategorySections } = useProfileMasterOptions();
  const { updateJobInfo } = useUpdateJobInfoUsecase();
  const saveAndLeave = useSaveAndLeave("職業情報の更新に失敗しました");

  const { control, getValues } = useForm({
    values: { jobCategoryId: storedId, jobDetail: getProfileItemWithScreeningFirstValue(jobDetailForMe) },
    resetOptions: { keepDirtyValues: true },
  });
  // Controlled in the hook itself, so that a choice renders it again and the header's `isValid`
  // follows.
  const { field: category } = useController({ control, name: "jobCategoryId" });

  async function save() {
    const { jobCategoryId, jobDetail } = getValues();
    // The mutation needs a category, so a form without one ends here, before any question or
    // request.
    if (!jobCategoryId) return;
    // Going from category 3 to 5 asks a certified member; going to 5 and back to 3 does not, nor
    // does a new detail text.
    const endsCertification = member.isJobCertified && jobCategoryId !== storedId;
    if (endsCertification && !(await agreesToChangeJobCategory())) return;

    await saveAndLeave(async () => {
      await updateJobInfo({ jobCategoryId, jobDetail });
      // The held profile wants a name beside the id; an id unknown to the master options gets an
      // empty one.
      const name = getJobCategoryName(jobCategoryId) ?? "";
      showInHeldProfile(client, { jobCategoryId }, (profile) => ({
        jobCategoryId,
        jobCategory: { __typename: "JobCategory", id: jobCategoryId, name },
        ...withSubmittedItem(profile, "JobDetail", [jobDetail]),
      }));
    });
  }
  useSaveInHeader({ isValid: !!category.value, onSave: save });

  return {
    control,
    sections: getJobCategorySections(storedId),
    categoryId: category.value,
    chooseCategory: category.onChange,
  };
}
