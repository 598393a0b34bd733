import { useController, useForm } from "react-hook-form";
import type { CurrentUser } from "~/api/records";
import { useProfileMasterOptions } from "../form/profileMasterOptions";
import { useSaveAndLeave } from "../input-page/useSaveAndLeave";
import { useSaveInHeader } from "~/ui/press/useSaveInHeader";
import { noteUnreadSave } from "../save/unreadSaves";
import { getProfileItemWithScreeningFirstValue } from "../texts/profileItemTypes";
import { agreesToChangeJobCategory } from "./jobCertificationQuestions";
import { useUpdateJobInfoUsecase } from "./useUpdateJobInfoUsecase";

export function useJobInfoInputScreen(member: CurrentUser) {
  const { jobCategoryId: storedId, jobDetailForMe } = member.profile;
  const { getJobCategorySections } = useProfileMasterOptions();
  const { updateJobInfo } = useUpdateJobInfoUsecase();
  const saveAndLeave = useSaveAndLeave("職業情報の更新に失敗しました");

  const { control, getValues } = useForm({
    values: { jobCategoryId: storedId, jobDetail: getProfileItemWithScreeningFirstValue(jobDetailForMe) },
    resetOptions: { keepDirtyValues: true },
  });
  const { field: category } = useController({ control, name: "jobCategoryId" });

  async function save() {
    const { jobCategoryId, jobDetail } = getValues();
    if (!jobCategoryId) return;
    const endsCertification = member.isJobCertified && jobCategoryId !== storedId;
    if (endsCertification && !(await agreesToChangeJobCategory())) return;

    await saveAndLeave(async () => {
      await updateJobInfo({ jobCategoryId, jobDetail });
      noteUnreadSave(member, { jobCategoryId });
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
