import { TicketHistoryDocument, type TicketHistoryQuery } from "~/api/generated";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { byPageNumber } from "~/core/pagedList/paging";
import { usePagedList } from "~/core/pagedList/usePagedList";
import { showFailureAlert } from "~/ui/overlays/alerts";

const paging = byPageNumber<TicketHistoryQuery>("ticketHistories", "histories");

export function useTicketHistory() {
  const { items, failed, isFirstLoading, fetchMore, loadingFetchMore, refresh } = usePagedList({
    query: TicketHistoryDocument,
    input: { page: 1 },
    paging,
    onPageFailed: (error) => showFailureAlert(error, "エラー", "チケット履歴の取得に失敗しました。"),
  });
  useOnFocus(() => {
    if (!isFirstLoading) void refresh();
  });

  return { ticketHistories: items, failed, fetchMore, loadingFetchMore, refetch: refresh };
}
