/*
 * Supplies a tab of matches with a time limit: their paged items, what a press on a row does, and
 * the label of the time left. After a rematch, the same list that feeds the rows is refreshed.
 */
import {
  AcceptedTimeLimitedMatchesNotHavingUserMessageDocument,
  type AcceptedTimeLimitedMatchesNotHavingUserMessageQuery,
} from "~/api/generated";
import type { MatchWithOpponentUser } from "~/api/records";
import { useDrawnAt } from "~/core/dates/useDrawnAt";
import { byPageNumber } from "~/core/pagedList/paging";
import { isOverTimeLimitStatus } from "../model/matches";
import { getLeftHoursUntilMatchTimeLimit } from "../model/timeLimit";
import { matchingItemsOf } from "./matchingItems";
import { useMatchList } from "./useMatchList";
import { useRematch } from "./useRematch";

const paging = byPageNumber<AcceptedTimeLimitedMatchesNotHavingUserMessageQuery>(
  "acceptedTimeLimitedMatchesNotHavingUserMessage",
  "matches",
);

export function useTimeLimitedMatchingTab({ toListTop }: { toListTop(): void }) {
  const { list, matches, openRoom, openProfile } = useMatchList(
    AcceptedTimeLimitedMatchesNotHavingUserMessageDocument,
    paging,
  );
  const { offerRematch } = useRematch({ refetchMatchList: list.refresh, toListTop });
  // One moment serves the labels of all rows, so they are measured alike.
  const now = useDrawnAt(matches);

  return {
    list,
    items: matches && matchingItemsOf(matches, list.hasNextPage),
    openProfile,
    // An expired match leads to the rematch offer and not to its room; any other status opens the
    // room.
    open: (match: MatchWithOpponentUser) => (isOverTimeLimitStatus(match) ? offerRematch(match) : openRoom(match)),
    // Whole hours, rounded down: with 23.5 hours left the label says 23.
    limitTimeLabelOf: (match: MatchWithOpponentUser) =>
      match.timeLimitStatus === "WithinTimeLimit"
        ? `あと${getLeftHoursUntilMatchTimeLimit(match, now)}時間`
        : undefined,
  };
}
