// Calendar questions are answered in the phone's time zone, unless a name says otherwise.
// Each function comes from its own module: the package's main entry would bring all of it into the bundle.
import { addDays } from "date-fns/addDays";
import { differenceInHours } from "date-fns/differenceInHours";
import { differenceInSeconds } from "date-fns/differenceInSeconds";
import { differenceInYears } from "date-fns/differenceInYears";
import { endOfDay } from "date-fns/endOfDay";
import { format } from "date-fns/format";
import { isSameDay } from "date-fns/isSameDay";
import { ja } from "date-fns/locale/ja";
import { parseISO } from "date-fns/parseISO";
import { startOfDay } from "date-fns/startOfDay";

/** An instant, its milliseconds, or ISO 8601 text. */
type DateInput = Date | number | string;

const instant = (date: DateInput) => (typeof date === "string" ? parseISO(date) : new Date(date));

export const DateUtils = {
  parseISO: (text: string) => parseISO(text),
  isSameDay: (a: DateInput, b: DateInput) => isSameDay(instant(a), instant(b)),
  differenceInHours: (a: DateInput, b: DateInput) => differenceInHours(instant(a), instant(b)),
  differenceInSeconds: (a: DateInput, b: DateInput) => differenceInSeconds(instant(a), instant(b)),
  format: (date: DateInput, pattern: string) => format(instant(date), pattern, { locale: ja }),
  addDays: (date: DateInput, days: number) => addDays(instant(date), days),
  startOfDay: (date: DateInput) => startOfDay(instant(date)),
  endOfDay: (date: DateInput) => endOfDay(instant(date)),
  toISOString: (date: Date) => date.toISOString(),
  now: () => new Date(),
};

/** It keeps no summer time. */
export const JAPAN_IS_AHEAD_MS = 9 * 60 * 60_000;

/** 00:00 of the first, wherever the phone is. */
export function startOfMonthInJapan(now: number) {
  const there = new Date(now + JAPAN_IS_AHEAD_MS);
  return Date.UTC(there.getUTCFullYear(), there.getUTCMonth()) - JAPAN_IS_AHEAD_MS;
}

export const isToday = (date: DateInput | null | undefined) => !!date && DateUtils.isSameDay(date, DateUtils.now());

/** Across a change of day, or an hour or more: what was read then is read again. */
export const isLongAgo = (then: DateInput, now: Date) =>
  !DateUtils.isSameDay(now, then) || DateUtils.differenceInHours(now, then) >= 1;

/** Whole years until now; not a number without a birthday. 0 is a birthday: 1 January 1970. */
export function calculateAge(birthday: DateInput | null | undefined) {
  return birthday == null || birthday === "" ? NaN : differenceInYears(DateUtils.now(), instant(birthday));
}

export function formatFronDate(date: Date | number | null | undefined, pattern = "yyyy-MM-dd HH:mm") {
  return date == null ? "" : format(date, pattern);
}
