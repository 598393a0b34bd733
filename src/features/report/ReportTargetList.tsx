/*
 * Lists the person's matches so that one can be picked for a report. `useReportTargetList` loads,
 * sorts and pages them; pressing either the row or its icon offers the report.
 */
import { MessageListItem } from "~/features/messaging/list/row/MessageListItem";
import { FlatListTemplate } from "~/ui/layout/FlatListTemplate";
import { Text } from "~/ui/layout/Text";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { theme } from "~/ui/theme/colors";
import { LoadingFullScreen } from "~/ui/waiting/LoadingOverLay";
import { NextPageSpinner } from "~/ui/waiting/NextPageSpinner";
import { useReportTargetList } from "./useReportTargetList";

export function ReportTargetList() {
  const { matches, failed, refetch, fetchMore, loadingFetchMore, retryPage, offerReport } = useReportTargetList();
  if (failed) return <ErrorRetryView onRetry={refetch} />;
  // Undefined means not loaded yet, while an empty array goes on to the list and shows its "no
  // matches" text. The bottom spinner is held back for an empty list.
  if (!matches) return <LoadingFullScreen />;
  return (
    <FlatListTemplate
      data={matches}
      renderItem={({ item }) => (
        <MessageListItem match={item} messageAreaMode="report" onPressItem={offerReport} onPressIcon={offerReport} />
      )}
      renderNoData={() => (
        <Text align="center" fontSize={14} color={theme.colors.text.secondary} style={{ marginTop: 48 }}>
          現在、マッチングしているお相手の方はいません
        </Text>
      )}
      renderBottom={<NextPageSpinner isLoading={loadingFetchMore && matches.length > 0} onRetry={retryPage} />}
      refreshable
      onRefresh={refetch}
      onEndReached={fetchMore}
    />
  );
}
