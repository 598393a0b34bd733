/*
 * Draws the skipped members as a grid, with a horizontal strip of the highest likes above it when
 * there are any. Both lists and the like back come from useRejectedListScreen. The strip stands
 * outside the choice between error, waiting, empty and grid, so it can stay in view while the grid
 * fails.
 */
import { useRef } from "react";
import type { FlatList } from "react-native";
import { CardActionButton } from "~/features/profile-cards/grid/CardActionButton";
import { Layout } from "~/ui/layout/Layout";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { viewportHeight } from "~/ui/theme/sizes";
import { Loading } from "~/ui/waiting/LoadingOverLay";
import { ActionCardGrid } from "../lists/ActionCardGrid";
import { LetterEmptyView } from "../lists/LetterEmptyView";
import { TopRejectedList } from "./TopRejectedList";
import { type SkippedEntry, useRejectedListScreen } from "./useRejectedListScreen";

export function RejectedListScreen() {
  const { isWaiting, grid, strip, refresh, likeBack } = useRejectedListScreen();
  const stripRef = useRef<FlatList<SkippedEntry>>(null);

  // Refreshes both lists and brings the strip back to its start without waiting for the answer.
  // The ref is null while the strip has no entries and isn't drawn, hence the optional call.
  function pullToRefresh() {
    refresh();
    stripRef.current?.scrollToOffset({ offset: 0, animated: true });
  }

  // The order of the checks matters. isWaiting is true as long as the grid has no items, so after
  // a failed first reading it would hide the retry behind a spinner if it were asked first. An
  // empty list is judged last, because entries is also empty before anything has loaded.
  function drawGrid() {
    if (grid.failed) return <ErrorRetryView onRetry={refresh} />;
    if (isWaiting) return <Loading style={{ marginTop: 0.3 * viewportHeight }} />;
    if (grid.entries.length === 0) return <LetterEmptyView who="あなたがスキップした" />;
    return (
      <ActionCardGrid
        entries={grid.entries}
        renderButton={({ user, isLikedBack }) => (
          <CardActionButton type="accept" disabled={isLikedBack} onPress={() => likeBack(user.id)} />
        )}
        onPressCard={grid.openProfile}
        loadingFetchMore={grid.loadingFetchMore}
        fetchMore={grid.fetchMore}
        retryPage={grid.retryPage}
        refreshing={grid.isRefreshing}
        onRefresh={pullToRefresh}
      />
    );
  }

  return (
    <Layout flex={1}>
      {strip.entries.length > 0 && (
        <TopRejectedList
          ref={stripRef}
          entries={strip.entries}
          onPressMember={strip.openProfile}
          loadingFetchMore={strip.loadingFetchMore}
          fetchMore={strip.fetchMore}
          retryPage={strip.retryPage}
        />
      )}
      {drawGrid()}
    </Layout>
  );
}
