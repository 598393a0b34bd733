import { enumMasterToOptions } from "~/member/master/options";
import { useMasterData } from "~/member/master/useMasterData";

/** Those choices of a profile that the operator keeps, and not the app. */
export function useProfileMasterOptions() {
  const { jobCategory, communicationType } = useMasterData();
  return {
    getJobCategorySections: jobCategory.getJobCategorySections,
    communicationTypeOptions: enumMasterToOptions(communicationType.communicationTypes),
  };
}
