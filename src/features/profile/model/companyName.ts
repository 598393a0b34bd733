/*
 * Decides what a viewer reads in place of a company name and keeps two forms of its privacy
 * setting in step. The name passes through the privacy check first and the blank check last, so a
 * missing name and a blank one end in the same "not set" text.
 */
import type { CompanyNamePublicSetting } from "~/api/generated";
import { enumI18n } from "~/member/labels/labels";
import { checkNullOrUndefinedOrEmpty } from "./displayChecks";

type Setting = CompanyNamePublicSetting | null | undefined;

export const getCompanyNamePublicSettingLabel = (setting: Setting) => enumI18n("CompanyNamePublicSetting", setting);

/**
 * "Matched" hides the name only until the match; a null setting hides nothing.
 */
export const getIsCompanyNamePrivate = (isMatched: boolean, setting: Setting) =>
  setting === "Private" || (setting === "Matched" && !isMatched);

/** The name, or in its place the reason why this viewer does not get it. */
export function getCompanyName(companyName: string | null | undefined, isMatched: boolean, setting: Setting) {
  // This comes before the privacy check, so an empty name under "Private" reads as not set, not as
  // private.
  if (!companyName) return undefined;
  return getIsCompanyNamePrivate(isMatched, setting) ? getCompanyNamePublicSettingLabel(setting) : companyName;
}

type Company = { companyName?: string | null; companyNamePublicSetting?: Setting; isMatched: boolean };

export const getCompanyNameValue = ({ companyName, companyNamePublicSetting, isMatched }: Company) =>
  checkNullOrUndefinedOrEmpty(getCompanyName(companyName, isMatched, companyNamePublicSetting));

/** The server keeps an older yes-or-no beside the setting. This fills in whichever of the two is missing. */
export function getCompanyNamePublicSetting(
  isCompanyNamePrivate: boolean | null | undefined,
  companyNamePublicSetting: Setting,
): { isCompanyNamePrivate: boolean | null | undefined; companyNamePublicSetting: Setting } {
  const hasOlderHalf = typeof isCompanyNamePrivate === "boolean";
  if (hasOlderHalf && !companyNamePublicSetting) {
    return { isCompanyNamePrivate, companyNamePublicSetting: isCompanyNamePrivate ? "Matched" : "Public" };
  }
  if (!hasOlderHalf && companyNamePublicSetting) {
    // Both "Matched" and "Private" become true. The way back is coarser: true alone yields
    // "Matched", never "Private".
    return { isCompanyNamePrivate: companyNamePublicSetting !== "Public", companyNamePublicSetting };
  }
  return { isCompanyNamePrivate, companyNamePublicSetting };
}
