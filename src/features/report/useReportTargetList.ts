/*
 * Loads the accepted matches page by page and offers them with the latest activity first. Choosing
 * one opens an action sheet, and only its entry leads to the report form, with the opponent and
 * their state as params.
 */
import { useNavigation } from "@react-navigation/native";
import { AllAcceptedMatchesDocument, type AllAcceptedMatchesQuery } from "~/api/generated";
import type { MatchWithOpponentUser } from "~/api/records";
import { useRefetchOnForeground } from "~/core/foreground/refetchOnForeground";
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import { byPageNumber } from "~/core/pagedList/paging";
import { usePagedList } from "~/core/pagedList/usePagedList";
import { hasLeft } from "~/features/messaging/model/matches";
import { openActionSheet } from "~/ui/overlays/actionSheet";
import { latestActivityFirst } from "./reportTargets";

export function useReportTargetList() {
  const navigation = useNavigation();
  const list = usePagedList({
    query: AllAcceptedMatchesDocument,
    input: { page: 1 },
    paging: byPageNumber<AllAcceptedMatchesQuery>("allAcceptedMatches", "matches"),
  });
  useOnEachLook(() => void list.mergeFirstPage());
  useRefetchOnForeground(list.refresh);

  function offerReport({ opponentUser: targetUser, isBlockedByMe, isBlockedByOpponent }: MatchWithOpponentUser) {
    // True if the opponent has left or either side has blocked the other; a missing block flag
    // counts as not blocked.
    const isInactive = hasLeft(targetUser) || !!isBlockedByMe || !!isBlockedByOpponent;
    const report = () => navigation.navigate("ReportUser", { targetUser, isInactive });
    openActionSheet([{ label: "通報する", isDestructive: true, onPress: report }]);
  }

  // All loaded pages are sorted together, so a newly fetched match can appear above rows already
  // shown. Before the first load `matches` stays undefined, which the screen tells apart from an
  // empty list.
  return {
    matches: list.items && latestActivityFirst(list.items),
    failed: list.failed,
    refetch: list.refresh,
    fetchMore: list.fetchMore,
    loadingFetchMore: list.isFirstLoading || list.loadingFetchMore,
    retryPage: list.retryPage,
    offerReport,
  };
}
