import { useApolloClient } from "@apollo/client";
import { useForm } from "react-hook-form";
import type { UpdateCompanyInfoInput } from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { useSaveAndLeave } from "../input-page/useSaveAndLeave";
import { useSaveInHeader } from "~/ui/press/useSaveInHeader";
import { noteUnreadSave, showInHeldProfile } from "../save/unreadSaves";
import { getProfileItemWithScreeningFirstValue, withSubmittedItem } from "../texts/profileItemTypes";
import { agreesToChangeCompanyName } from "./jobCertificationQuestions";
import { useUpdateCompanyInfoUsecase } from "./useUpdateCompanyInfoUsecase";

export function useCompanyInfoInputScreen(member: CurrentUser) {
  const client = useApolloClient();
  const { companyNameForMe, companyNamePublicSetting } = member.profile;
  const storedName = getProfileItemWithScreeningFirstValue(companyNameForMe);
  const { updateCompanyInfo } = useUpdateCompanyInfoUsecase();
  const saveAndLeave = useSaveAndLeave("会社名情報の更新に失敗しました");

  const { control, getValues } = useForm<UpdateCompanyInfoInput>({
    values: { companyName: storedName, companyNamePublicSetting: companyNamePublicSetting ?? "Public" },
    resetOptions: { keepDirtyValues: true },
  });

  async function save() {
    const input = getValues();
    const endsCertification = member.isJobCertified && input.companyName !== storedName;
    if (endsCertification && !(await agreesToChangeCompanyName())) return;

    await saveAndLeave(async () => {
      await updateCompanyInfo(input);
      noteUnreadSave(member, { companyName: input.companyName });
      showInHeldProfile(client, (profile) => ({
        companyNamePublicSetting: input.companyNamePublicSetting,
        ...withSubmittedItem(profile, "CompanyName", [input.companyName]),
      }));
    });
  }
  useSaveInHeader({ onSave: save });

  return control;
}
