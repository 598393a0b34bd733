import type { UserInfoForIdentifyQuery } from "~/api/generated";
import { DateUtils } from "~/core/dates/dates";

/** The birthday on record as the identity checks take it, "1990/12/01"; empty when there is none. */
export function birthdayOf(answer: UserInfoForIdentifyQuery | undefined) {
  const birthday = answer?.userInfoForIdentify?.birthday;
  return birthday ? DateUtils.format(birthday, "yyyy/MM/dd") : "";
}
