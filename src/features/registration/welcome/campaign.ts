/*
 * Tells whether a moment lies within the campaign, whose start comes two hours earlier in
 * development.
 */
import { isWithinInterval } from "date-fns/isWithinInterval";
import { parseISO } from "date-fns/parseISO";
import { isDevelopmentAppEnv } from "~/core/settings/environment";

/** In the phone's own time. */
export const CampaignValentine20250214 = {
  START_DATE_STR: "2025-02-14 14:00:00",
  END_DATE_STR: "2025-02-20 16:59:59",
} as const;

const developmentStart = "2025-02-14 12:00:00";

export function isCampaignOn(now: Date) {
  const { START_DATE_STR, END_DATE_STR } = CampaignValentine20250214;
  const start = parseISO(isDevelopmentAppEnv ? developmentStart : START_DATE_STR);
  // Both ends count: 16:59:59 sharp on the last day is still on, a millisecond later is off.
  return isWithinInterval(now, { start, end: parseISO(END_DATE_STR) });
}
