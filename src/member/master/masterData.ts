import type { MasterQuery } from "~/api/generated";
import { JOB_CATEGORY_GROUPS } from "./jobCategoryGroups";
import { masterToSections } from "./options";

type JobCategoryId = number | null | undefined;

export type MasterData = ReturnType<typeof masterDataOf>;

export function masterDataOf(answer: Partial<MasterQuery>) {
  const jobCategories = answer.jobCategories ?? [];
  const jobNameById = new Map<JobCategoryId, string>(jobCategories.map(({ id, name }) => [id, name]));

  /** A retired category is still offered to the member who has it. */
  const getJobCategories = (currentId?: JobCategoryId) =>
    jobCategories.filter(({ id, deprecatedAt }) => !deprecatedAt || id === currentId);

  return {
    jobCategory: {
      getJobCategories,
      getJobCategorySections: (currentId?: JobCategoryId) =>
        masterToSections(getJobCategories(currentId), JOB_CATEGORY_GROUPS),
      getJobCategoryName: (id: JobCategoryId) => (id ? jobNameById.get(id) : undefined),
    },
    product: { products: answer.products ?? [] },
    ticketMenu: { ticketMenus: answer.ticketMenus ?? [] },
    withdrawalReason: { withdrawalReasons: answer.withdrawalReasonEnum ?? [] },
    communicationType: { communicationTypes: answer.communicationTypeEnum ?? [] },
    hobbyTagCategory: { hobbyTagCategories: answer.hobbyTagCategories ?? [] },
    ambassadorReferralTheme: { ambassadorReferralThemes: answer.ambassadorReferralThemes ?? [] },
  };
}
