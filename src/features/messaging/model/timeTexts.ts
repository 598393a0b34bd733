/*
 * Formats timestamps for display, dropping the year for dates in the year of `now` and the date
 * for times on its day.
 */
import { DateUtils } from "~/core/dates/dates";

export function dayLabelOf(time: number, now: number) {
  const isThisYear = new Date(time).getFullYear() === new Date(now).getFullYear();
  return DateUtils.format(time, isThisYear ? "M月d日(E)" : "yyyy年M月d日(E)");
}

export const bubbleTimeOf = (time: number) => DateUtils.format(time, "H:mm");

export const rowTimeOf = (time: number, now: number) =>
  DateUtils.format(time, DateUtils.isSameDay(time, now) ? "HH:mm" : "M月d日");
