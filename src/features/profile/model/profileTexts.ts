import type { ScreeningStatus } from "~/api/generated";

/** "医師 (小児科)". A detail without a category is not shown. */
export function getJobTextInProfile(jobDetail: string | null | undefined, jobCategoryName: string | null | undefined) {
  if (!jobCategoryName) return "";
  return jobDetail ? `${jobCategoryName} (${jobDetail})` : jobCategoryName;
}

/** The status label beside a screened text of the member's own profile, while there is something to tell. */
export function getStatusLabelProps(item: { status?: ScreeningStatus | null } | null | undefined) {
  if (item?.status === "Screening") return { type: "Waiting", text: "確認中", size: 12 } as const;
  if (item?.status === "Failed") return { type: "Error", text: "否認", size: 12 } as const;
  return undefined;
}

export const isSelfIntroductionEmptyOrThan100Char = (text: string | null | undefined) => !text || text.length < 100;
