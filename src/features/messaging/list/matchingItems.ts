import type { MatchWithOpponentUser } from "~/api/records";
import { isMatchingTimeLimitStatus, isOverTimeLimitStatus, sortMatchesByLastMatchedAt } from "../model/matches";

type SectionHeader = { id: "live" | "released"; hasNoData: boolean };

export type MatchingItem = SectionHeader | MatchWithOpponentUser;

/** The live matches, then the released ones, each under their header. */
export function matchingItemsOf(matches: readonly MatchWithOpponentUser[], hasNextPage: boolean): MatchingItem[] {
  const sorted = [...matches].sort(sortMatchesByLastMatchedAt);
  const section = (id: SectionHeader["id"], rows: typeof sorted) => [{ id, hasNoData: rows.length === 0 }, ...rows];
  const released = sorted.filter(isOverTimeLimitStatus);
  // A later page may still bring live matches, or the first released one.
  const isReleasedKnown = released.length > 0 || !hasNextPage;
  return [
    ...section("live", sorted.filter(isMatchingTimeLimitStatus)),
    ...(isReleasedKnown ? section("released", released) : []),
  ];
}
