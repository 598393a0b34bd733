import type { UserInfoForIdentifyQuery } from "~/api/generated";
import { JAPAN_IS_AHEAD_MS } from "~/core/dates/dates";

/** The birthday on record as the identity checks take it, "1990/12/01"; empty when there is none. */
export function birthdayOf(answer: UserInfoForIdentifyQuery | undefined) {
  const birthday = answer?.userInfoForIdentify?.birthday;
  if (!birthday) return "";
  // The date in Japan, wherever the phone is.
  const inJapan = new Date(Date.parse(birthday) + JAPAN_IS_AHEAD_MS);
  return inJapan.toISOString().slice(0, 10).replaceAll("-", "/");
}
