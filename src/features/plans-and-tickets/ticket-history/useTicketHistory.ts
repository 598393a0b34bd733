/*
 * Feeds the history screen from a paged query that starts at page 1, and brings the balance and
 * the first page up to date at each look.
 */
import { useNavigation } from "@react-navigation/native";
import { TicketHistoryDocument, type TicketHistoryQuery } from "~/api/generated";
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import { byPageNumber } from "~/core/pagedList/paging";
import { usePagedList } from "~/core/pagedList/usePagedList";
import { useRefreshBalance } from "~/member/tickets/useRefreshBalance";
import { showFailureAlert } from "~/ui/overlays/alerts";

const paging = byPageNumber<TicketHistoryQuery>("ticketHistories", "histories");

export function useTicketHistory() {
  const navigation = useNavigation();
  const { items, failed, fetchMore, loadingFetchMore, refresh, mergeFirstPage } = usePagedList({
    query: TicketHistoryDocument,
    input: { page: 1 },
    paging,
    // A page may fail after the member has moved to another screen, where an alert about the
    // history would be out of place.
    onPageFailed(error) {
      if (navigation.isFocused()) showFailureAlert(error, "エラー", "チケット履歴の取得に失敗しました。");
    },
  });
  const refreshBalance = useRefreshBalance();
  useOnEachLook(() => {
    refreshBalance();
    void mergeFirstPage();
  });

  return { ticketHistories: items, failed, fetchMore, loadingFetchMore, refetch: refresh };
}
