import { getCompanyNamePublicSettingLabel } from "~/features/profile/model/companyName";

/** The choices of who may read the company's name. */
export const companyNameVisibilities = () =>
  (["Public", "Matched", "Private"] as const).map((value) => ({
    value,
    label: getCompanyNamePublicSettingLabel(value),
  }));
