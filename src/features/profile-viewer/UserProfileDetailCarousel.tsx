/*
 * Shows the profiles of a list as full-width pages that the member swipes through, under one
 * header and above one action bar. The hook supplies the paging state, the profiles read so far
 * and the button handlers, and each page reports back what it reads, its overlay and its
 * scrolling. An empty list leaves just the header and a top band, without buttons.
 */
import { useState } from "react";
import { FlatList } from "react-native";
import { Layout } from "~/ui/layout/Layout";
import { unreachable } from "~/ui/overlays/sheet/unreachable";
import { theme } from "~/ui/theme/colors";
import { viewportHeight, viewportWidth } from "~/ui/theme/sizes";
import { ActionBar } from "./components/ActionBar";
import { pagingOf } from "./components/paging";
import { TopBand } from "./components/TopBand";
import { UserProfileDetail } from "./components/UserProfileDetail";
import { ViewerHeader } from "./components/ViewerHeader";
import { useUserProfileDetailCarousel } from "./useUserProfileDetailCarousel";
import type { UserProfileDetailCarouselProps } from "./viewerProps";

/** A whole screen: the members of a list side by side, one profile to a page. */
export function UserProfileDetailCarousel(props: UserProfileDetailCarouselProps) {
  const { userIds, showOnlineStatus } = props;
  // `readings` is looked up by user id, while overlays are held by page index.
  const { pager, user, readings, read, holdOverlay, isLocked, close, buttons } = useUserProfileDetailCarousel(props);
  // `openingIndex` only sets where the list starts; `activeIndex` decides which page counts as in
  // view.
  const { listRef, openingIndex, activeIndex, onScroll } = pager;
  // One state serves all pages, as they share the header.
  const [isHeaderFilled, setHeaderFilled] = useState(false);
  // In a browser the pages of a row do not stretch to its height.
  const [height, setHeight] = useState(viewportHeight);

  // A layout of height 0 is ignored, so the pages keep their last usable height. Keys include the
  // index, which keeps them unique if a member is listed twice. Pages out of view are hidden from
  // screen readers, although neighbours may be mounted. The fixed page layout lets the list open
  // at a page it has not rendered: with a width of 390, index 3 starts at 1170.
  return (
    <Layout
      flex={1}
      backgroundColor={theme.colors.background.base}
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setHeight(layout.height)}
    >
      <ViewerHeader user={user} isFilled={isHeaderFilled} isLocked={isLocked} onClose={close} />
      {userIds.length === 0 ? (
        <TopBand />
      ) : (
        <>
          <FlatList
            ref={listRef}
            testID="ProfilePages"
            data={userIds}
            keyExtractor={(userId, index) => `${index}-${userId}`}
            renderItem={({ item: userId, index }) => (
              <Layout
                w={viewportWidth}
                h={height}
                aria-hidden={index !== activeIndex}
                {...(index !== activeIndex && unreachable)}
              >
                <UserProfileDetail
                  userId={userId}
                  isInView={index === activeIndex}
                  showOnlineStatus={showOnlineStatus}
                  reading={readings[userId]}
                  onRead={read}
                  overlayRef={(player) => holdOverlay(index, player)}
                  onScrolledDownChange={setHeaderFilled}
                  onPulledDown={close}
                />
              </Layout>
            )}
            getItemLayout={(_, index) => ({ index, length: viewportWidth, offset: viewportWidth * index })}
            // In a browser the list takes the offset 0 for "not opened yet", and would leave the first page blank.
            initialScrollIndex={activeIndex === 0 ? 0 : openingIndex}
            initialNumToRender={1}
            maxToRenderPerBatch={1}
            windowSize={2}
            removeClippedSubviews={false}
            horizontal
            {...pagingOf(userIds.length)}
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={onScroll}
          />
          <ActionBar {...buttons} />
        </>
      )}
    </Layout>
  );
}
