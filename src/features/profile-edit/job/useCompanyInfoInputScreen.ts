/*
 * Edits the company's name and who may read it, handing `control` to the fields and a save to the
 * header. A save may first ask about the job certification, then reads the member, sends what the
 * form holds and writes the same values into the held profile. `send` catches nothing itself, so
 * that a failure can reach `saveAndLeave`.
 */
import { useApolloClient } from "@apollo/client";
import { useForm } from "react-hook-form";
import type { UpdateCompanyInfoInput } from "~/api/generated";
import type { CurrentUser } from "~/api/records";
import { useSaveInHeader } from "~/ui/press/useSaveInHeader";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { useSaveAndLeave } from "../input-page/useSaveAndLeave";
import { showInHeldProfile } from "../save/unreadSaves";
import { useReadForSave } from "../save/useReadForSave";
import { getProfileItemWithScreeningFirstValue, withSubmittedItem } from "../texts/profileItemTypes";
import { agreesToChangeCompanyName } from "./jobCertificationQuestions";
import { useUpdateCompanyInfoUsecase } from "./useUpdateCompanyInfoUsecase";

/**
 * A profile without a stored setting starts as "Public".
 */
const formValuesOf = ({ profile }: CurrentUser): UpdateCompanyInfoInput => ({
  companyName: getProfileItemWithScreeningFirstValue(profile.companyNameForMe),
  companyNamePublicSetting: profile.companyNamePublicSetting ?? "Public",
});

export function useCompanyInfoInputScreen(member: CurrentUser) {
  const client = useApolloClient();
  const readForSave = useReadForSave();
  const { updateCompanyInfo } = useUpdateCompanyInfoUsecase();
  const saveAndLeave = useSaveAndLeave("会社名情報の更新に失敗しました");

  const { control, getValues, reset } = useForm({
    values: formValuesOf(member),
    resetOptions: { keepDirtyValues: true },
  });

  async function send() {
    const latest = await readForSave();
    if (latest) reset(formValuesOf(latest));
    // Taken after the reading and the reset, so the mutation gets the form's values of this
    // moment, not those of the tap.
    const input = getValues();
    await updateCompanyInfo(input);
    // Reached only once the mutation has resolved; a refused name must not show up in the held
    // profile.
    showInHeldProfile(client, { companyName: input.companyName }, (profile) => ({
      companyNamePublicSetting: input.companyNamePublicSetting,
      ...withSubmittedItem(profile, "CompanyName", [input.companyName]),
    }));
  }

  async function save() {
    // Only the name counts: changing the visibility alone, or typing a name and restoring it, asks
    // nothing.
    const endsCertification = member.isJobCertified && getValues("companyName") !== formValuesOf(member).companyName;
    if (endsCertification && !(await agreesToChangeCompanyName())) return;

    // The question comes before this, outside the overlay, which spans the reading as well as the
    // mutation.
    await saveAndLeave(() => withLoadingAndBackIgnored(send));
  }
  useSaveInHeader({ onSave: save });

  return control;
}
