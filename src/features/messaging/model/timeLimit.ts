// A match is released when nobody writes within a day. Only the server decides that; these are the figures on screen.
import type { MatchWithOpponentUser } from "~/api/records";
import { getLastMatchedAt } from "./matches";

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
const TIME_LIMIT_MS = 24 * HOUR_MS;

type Dated = Pick<MatchWithOpponentUser, "reMatchedAt" | "firstJudgedAt">;

export function limitEndOf(match: Dated) {
  const matchedAt = getLastMatchedAt(match);
  return matchedAt === undefined ? undefined : matchedAt + TIME_LIMIT_MS;
}

// A phone whose clock is behind the server's would count more than a day.
const withinADay = (ms: number) => Math.min(Math.max(ms, 0), TIME_LIMIT_MS);

export const getLeftHoursUntilMatchTimeLimit = (match: Dated, now: number) =>
  Math.floor(withinADay((limitEndOf(match) ?? now) - now) / HOUR_MS);

/** Such as "23:59". */
export function formatLimitLeft(leftMs: number) {
  const ms = withinADay(leftMs);
  return [ms / HOUR_MS, (ms % HOUR_MS) / MINUTE_MS].map((part) => String(Math.floor(part)).padStart(2, "0")).join(":");
}
