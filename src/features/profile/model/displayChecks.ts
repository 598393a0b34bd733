import type { Prefecture } from "~/api/generated";
import { isEmptyStrAfterTrim } from "~/core/text/textChecks";
import { enumI18n, NOT_SET } from "~/member/labels/labels";

/** A profile hides every row whose value is not set. */
export const isSetItem = (value: unknown) => value !== NOT_SET;

export const checkNullOrUndefinedOrEmpty = (text: string | null | undefined) =>
  !text || isEmptyStrAfterTrim(text) ? NOT_SET : text;

export const checkScreeningForQualification = (qualifications: readonly string[] | null | undefined) =>
  qualifications?.length ? qualifications.join(",") : NOT_SET;

/** "東京都 目黒区". A detail without a prefecture is not shown. */
export function checkScreeningForPrefecture(prefecture: Prefecture | null | undefined, detail?: string | null) {
  const label = enumI18n("Prefecture", prefecture);
  return isSetItem(label) && detail ? `${label} ${detail}` : label;
}
