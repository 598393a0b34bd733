/*
 * Shows a paged list as one of an error view, a loading view or the scrolling list itself. It
 * holds no list state: `list` supplies the paging flags and actions, and `items` the rows.
 * Reaching the end calls `fetchMore` and pulling down calls `refresh`, while the footer spins for
 * a further page only once there are rows.
 */
import type { ReactElement, Ref } from "react";
import { FlatList, RefreshControl } from "react-native";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { theme } from "~/ui/theme/colors";
import { useLoading } from "~/ui/waiting/loading";
import { LoadingFullScreen } from "~/ui/waiting/LoadingOverLay";
import { NextPageSpinner } from "~/ui/waiting/NextPageSpinner";

type Props<Item> = {
  ref?: Ref<FlatList<Item>>;
  list: { failed: boolean; loadingFetchMore: boolean; fetchMore(): unknown; retryPage?(): unknown; refresh(): unknown };
  /** Nothing until there is a list to show. */
  items: Item[] | undefined;
  renderItem(item: Item): ReactElement;
  whenEmpty?: ReactElement;
};

/** The scrolling part of a top tab. */
export function MatchList<Item extends { id: number | string }>({
  ref,
  list,
  items,
  renderItem,
  whenEmpty,
}: Props<Item>) {
  const isOverlayUp = useLoading().loading;
  // Failure is tested first, so rows that were already loaded give way to the error view too.
  if (list.failed) return <ErrorRetryView onRetry={list.refresh} />;
  // Undefined and empty differ: `[]` goes on to the list and its `whenEmpty`.
  if (!items) return isOverlayUp ? null : <LoadingFullScreen />;
  return (
    <FlatList
      ref={ref}
      style={{ flex: 1 }}
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderItem(item)}
      onEndReached={() => list.fetchMore()}
      onEndReachedThreshold={1}
      ListEmptyComponent={whenEmpty}
      ListFooterComponent={
        <NextPageSpinner isLoading={list.loadingFetchMore && items.length > 0} onRetry={list.retryPage} />
      }
      refreshControl={<RefreshControl refreshing={false} onRefresh={list.refresh} colors={[theme.colors.gray]} />}
    />
  );
}
