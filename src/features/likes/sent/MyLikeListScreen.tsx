/*
 * Draws the likes the member has sent as a grid, with a sort button in the header and an animation
 * overlay on top. The list, its order and the actions all come from useMyLikeListScreen. This
 * component only lends it the overlay to play and chooses between error, waiting, empty and grid.
 */
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useRef } from "react";
import { CardActionButton } from "~/features/profile-cards/grid/CardActionButton";
import { type OverlayPlayer, SwipedAnimationOverlay } from "~/features/profile-viewer/actions/SwipedAnimationOverlay";
import { Layout } from "~/ui/layout/Layout";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { LoadingFullScreen } from "~/ui/waiting/LoadingOverLay";
import { ActionCardGrid } from "../lists/ActionCardGrid";
import { LetterEmptyView } from "../lists/LetterEmptyView";
import { SortButton } from "./SortButton";
import { useMyLikeListScreen } from "./useMyLikeListScreen";

export function MyLikeListScreen() {
  const navigation = useNavigation();
  const overlay = useRef<OverlayPlayer>(null);
  // The ref is read at the moment of playing, not at this render, when the overlay may not have
  // mounted yet.
  const screen = useMyLikeListScreen((action) => overlay.current?.play(action));
  const { sortType, setOrder } = screen;

  // The header keeps the element it was last given, so it must be set again whenever sortType
  // changes, or the button and its sheet would go on with the old order.
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <SortButton sortType={sortType} onChange={setOrder} /> });
  }, [navigation, sortType, setOrder]);

  return (
    <Layout flex={1}>
      <SentLikes {...screen} />
      <SwipedAnimationOverlay ref={overlay} />
    </Layout>
  );
}

function SentLikes({ list, entries, isOpening, offerUpgrade, openProfile }: ReturnType<typeof useMyLikeListScreen>) {
  if (list.failed) return <ErrorRetryView onRetry={list.refresh} />;
  // Undefined entries mean not loaded, an empty array means loaded with nobody to show. While the
  // screen opens, the hook has already asked for the app-wide loading, so nothing is drawn here;
  // after a change of order this view has to show the wait itself.
  if (!entries) return isOpening ? null : <LoadingFullScreen />;
  if (entries.length === 0) return <LetterEmptyView who="あなたがいいねした" />;
  return (
    <ActionCardGrid
      entries={entries}
      renderButton={({ user, sent }) => (
        <CardActionButton type="superLike" disabled={sent === "None"} onPress={async () => offerUpgrade(user, sent)} />
      )}
      onPressCard={openProfile}
      loadingFetchMore={list.loadingFetchMore}
      fetchMore={list.fetchMore}
      retryPage={list.retryPage}
      onRefresh={list.refresh}
    />
  );
}
