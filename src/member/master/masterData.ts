/*
 * Turns one answer of the master query into the lookups that screens use. Job categories are
 * filtered by retirement and choice before masterToSections groups them, while names come from a
 * map built once per call. The other lists pass through unchanged, and a missing list becomes an
 * empty one.
 */
import type { MasterQuery } from "~/api/generated";
import { JOB_CATEGORY_GROUPS } from "./jobCategoryGroups";
import { masterToSections } from "./options";

type JobCategoryId = number | null | undefined;

export type MasterData = ReturnType<typeof masterDataOf>;

export function masterDataOf(answer: Partial<MasterQuery>) {
  const jobCategories = answer.jobCategories ?? [];
  // Built from the unfiltered list, so a retired category keeps its name.
  const jobNameById = new Map<JobCategoryId, string>(jobCategories.map(({ id, name }) => [id, name]));

  /** A retired category is still offered where it has been chosen. */
  const getJobCategories = (...chosenIds: JobCategoryId[]) =>
    jobCategories.filter(({ id, deprecatedAt }) => !deprecatedAt || chosenIds.includes(id));

  return {
    jobCategory: {
      getJobCategories,
      // Filtering comes first, so a group whose categories are all retired and not chosen ends up
      // empty and is dropped by masterToSections.
      getJobCategorySections: (...chosenIds: JobCategoryId[]) =>
        masterToSections(getJobCategories(...chosenIds), JOB_CATEGORY_GROUPS),
      // Gives undefined for null, undefined and an unknown id, and also for 0.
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
