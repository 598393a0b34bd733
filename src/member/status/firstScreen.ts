/*
 * Picks the screen a member belongs on by testing their status against four lists in turn, so a
 * status standing in two lists would go to the earlier one. followStatus takes the name returned
 * and resets the navigation onto it.
 */
import type { UserStatus } from "~/api/generated";
import { USING_USER_STATUSES } from "../model/userStatus";

export const UserStatuses: Record<
  "TO_REGISTRATION_PROFILE_OPTIONAL" | "TO_SCREENING" | "TO_HOME" | "TO_MYPAGE_FOR_SUSPEND",
  readonly UserStatus[]
> = {
  TO_REGISTRATION_PROFILE_OPTIONAL: ["Unscreened"],
  TO_SCREENING: ["Screening", "Rescreening", "Passed", "Failed"],
  TO_HOME: USING_USER_STATUSES,
  TO_MYPAGE_FOR_SUSPEND: ["Suspend"],
};

/** Where a member of this status belongs. */
export function getDestinationScreenNameByUserStatus(
  status: UserStatus | null | undefined,
  { pendingCelebrity = false } = {},
) {
  if (!status) return "Welcome";
  if (UserStatuses.TO_REGISTRATION_PROFILE_OPTIONAL.includes(status)) {
    return pendingCelebrity ? "CelebrityAuthIntro" : "RegistrationProfileOptional";
  }
  if (UserStatuses.TO_SCREENING.includes(status)) return "Screening";
  if (UserStatuses.TO_HOME.includes(status)) return "Home";
  if (UserStatuses.TO_MYPAGE_FOR_SUSPEND.includes(status)) return "MyPageForSuspend";
  // A status found in no list ends on the same screen as a missing one.
  return "Welcome";
}
