/*
 * Sorts the user statuses into named groups for membership checks. The groups overlap, so one
 * status can be in several. Some are spread from smaller ones: a change to USING_USER_STATUSES
 * also reaches ACTIVE_USER_STATUSES and LOGIN_ENABLED_STATUSES.
 */
import type { UserStatus } from "~/api/generated";
import { constantsOf } from "~/core/tables";

type Statuses = readonly UserStatus[];

export const SCREENING_USER_STATUSES: Statuses = ["Screening", "Rescreening"];
export const USING_USER_STATUSES: Statuses = ["Unidentified", "IncomeUnconfirmed", "Active"];

/** Who may stay on the screens that are for members only. */
export const ACTIVE_USER_STATUSES: Statuses = ["Passed", ...USING_USER_STATUSES];

/**
 * Shares no status with LOGIN_DISABLED_STATUSES, and the types do not force a new status into
 * either.
 */
export const LOGIN_ENABLED_STATUSES: Statuses = [
  "Unscreened",
  ...SCREENING_USER_STATUSES,
  "Passed",
  "Failed",
  ...USING_USER_STATUSES,
  "Suspend",
];
export const LOGIN_DISABLED_STATUSES: Statuses = ["Withdrawn", "FailedWithdrawn", "Deactive", "Ban"];

export const PASSED_USER_POSSIBLE_STATUSES: Statuses = [
  "Passed",
  "Unidentified",
  "Active",
  "Suspend",
  "Withdrawn",
  "Ban",
];
export const FAILED_USER_POSSIBLE_STATUSES: Statuses = ["Failed", "FailedWithdrawn"];

/**
 * Wider than LOGIN_DISABLED_STATUSES, which it contains in full: Unscreened and Suspend are
 * login-enabled and still listed here.
 */
export const SHOULD_NOT_SEND_NOTIFICATION_USER_STATUSES: Statuses = [
  "Unscreened",
  "Suspend",
  "Withdrawn",
  "FailedWithdrawn",
  "Ban",
  "Deactive",
];

/** What the grades of `OnlineStatus` mean. The server does the grading. */
export const ONLINE_STATUS_THRESHOLD_HOURS = { ONLINE: 24, RECENTLY_ONLINE: 120 } as const;

export const UserWorld = constantsOf(["None", "NoStars", "Stars"]);
