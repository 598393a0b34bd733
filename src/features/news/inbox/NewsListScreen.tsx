/*
 * Shows the news as an endless list whose rows open an item. The hook owns the data, the paging
 * and what a press does; the screen only chooses between error, nothing and list, and connects the
 * list's events to it.
 */
import { FlatList } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { News } from "~/api/records";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { NextPageSpinner } from "~/ui/waiting/NextPageSpinner";
import { NewsHeading } from "./NewsHeading";
import { NoNews } from "./NoNews";
import { useNewsListScreen } from "./useNewsListScreen";

export function NewsListScreen() {
  const { rows, failed, retry, fetchMore, loadingFetchMore, retryPage, open } = useNewsListScreen();
  const { bottom } = useSafeAreaInsets();
  if (failed) return <ErrorRetryView onRetry={retry} />;
  // Undefined rows mean that no answer is held yet, which differs from an empty array: that one
  // goes on to the list and shows `NoNews`.
  if (!rows) return null;
  // A threshold of 1 asks for the next page one list height before the end. The footer carries the
  // spinner and the retry for that page, apart from the retry of the whole list.
  return (
    <FlatList
      testID="NewsList"
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <NewsListItem news={item} onPress={() => open(item)} />}
      onEndReached={fetchMore}
      onEndReachedThreshold={1}
      ListEmptyComponent={<NoNews />}
      ListFooterComponent={<NextPageSpinner isLoading={loadingFetchMore} onRetry={retryPage} />}
      contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_PX, paddingBottom: bottom }}
    />
  );
}

function NewsListItem({ news, onPress }: { news: News; onPress(): void }) {
  return (
    <Touchable
      onPress={onPress}
      style={{ paddingVertical: 14, borderBottomWidth: 1, borderColor: theme.colors.border.secondary }}
    >
      <NewsHeading news={news} isRow />
    </Touchable>
  );
}
