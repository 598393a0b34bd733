import { CommunicationTypeEnum } from "~/api/generated";
import { enumMasterToOptions, enumToOptions } from "~/member/master/options";
import { useMasterData } from "~/member/master/useMasterData";

// While the catalogue cannot be read, the row would otherwise show a saved answer as blank.
const knownCommunicationTypes = enumToOptions(CommunicationTypeEnum, "CommunicationTypeEnum");

/** Those choices of a profile that the operator keeps, and not the app. */
export function useProfileMasterOptions() {
  const { jobCategory, communicationType } = useMasterData();
  const offered = enumMasterToOptions(communicationType.communicationTypes);
  return {
    getJobCategoryName: jobCategory.getJobCategoryName,
    getJobCategorySections: jobCategory.getJobCategorySections,
    communicationTypeOptions: offered.length > 0 ? offered : knownCommunicationTypes,
  };
}
