/*
 * Labels and groups the screening states, and answers two questions: whether an identity is
 * proven, and whether a refused picture is worth sending again. Missing input counts as a no in
 * both.
 */
import type { ScreeningImageFailedReasonEnum, ScreeningStatus } from "~/api/generated";

export const ScreeningStatusLabel: Readonly<Record<ScreeningStatus, string>> = {
  None: "未証明",
  Screening: "審査中",
  Failed: "否認",
  Passed: "証明済",
  Rescreening: "要審査",
};

/**
 * Passed alone counts: Rescreening gives false here although COMPLETED_SCREENING_STATUSES includes
 * it.
 */
export const hasProvenIdentity = (member: { identificationStatus?: ScreeningStatus | null } | undefined) =>
  member?.identificationStatus === "Passed";

export const COMPLETED_SCREENING_STATUSES: readonly ScreeningStatus[] = ["Passed", "Rescreening", "Failed"];

const resubmittableReasons: readonly ScreeningImageFailedReasonEnum[] = [
  "NotSubject",
  "Unclear",
  "IncorrectInformation",
  "ProfileImageMismatched",
  "InformationNotVisible",
  "NoCompanyName",
  "WrongTargetYear",
];

/** Whether a better picture of the document would mend the refusal. */
export function isResubmittableReason(reason: ScreeningImageFailedReasonEnum | undefined) {
  // A reason outside the list, such as one added to the enumeration later, counts as not
  // resubmittable.
  return !!reason && resubmittableReasons.includes(reason);
}
