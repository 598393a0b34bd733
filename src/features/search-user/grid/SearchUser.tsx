/*
 * Draws the member search: the header, the grid of cards and what floats above them.
 * `useSearchUserScreen` brings the data and the actions, and this component chooses between
 * loading, grid and retry view and picks a card for each cell. For a member without identification
 * and with a long enough list, it also blurs the later cards and shows the identity box near the
 * end.
 */
import type { ListRenderItemInfo } from "react-native";
import { FloatingAppealButton } from "~/features/likes/appeal/FloatingAppealButton";
import { listCardHeight } from "~/features/profile-cards/grid/cardSizes";
import { UserProfileCardList } from "~/features/profile-cards/grid/UserProfileCardList";
import { MemberCard } from "~/features/top-picks/grid/MemberCard";
import { MoreBox, useNearEnd } from "~/features/top-picks/offers/MoreBox";
import { Layout } from "~/ui/layout/Layout";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { LoadingOverLay } from "~/ui/waiting/LoadingOverLay";
import { NextPageSpinner } from "~/ui/waiting/NextPageSpinner";
import identityPicture from "../../../../assets/images/searchUser/illust_search_user.webp";
import { ListPromotionCard } from "../offers/ListPromotionCard";
import { AdvertisementCard, useAdvertisementImpressions } from "./AdvertisementCard";
import { NoResult } from "./NoResult";
import type { SearchUserListItem } from "./placement";
import { SearchHeader } from "./SearchHeader";
import { NUMBER_OF_DISPLAY_SEARCH_USERS_FOR_NO_IDENTIFIED } from "./useSearchUserList";
import { useSearchUserScreen } from "./useSearchUserScreen";

export function SearchUser() {
  const { list, sort, onPressProfileArea, toPickup, toSearchUserPreference, ...screen } = useSearchUserScreen();
  // For a member without identification, `fetchMore` only notes that the end was reached. The list
  // goes on from there once the member is identified.
  const { flatListRef, cells, failed, retry, hasMoreUsers, loadingFetchMore, fetchMore, retryPage } = list;
  // Takes part only while `hasMoreUsers` holds: otherwise the list gets no `onScroll` and the box
  // is not drawn.
  const { isNearEnd, onScroll } = useNearEnd();
  const reportImpressions = useAdvertisementImpressions();

  // After the two early returns only a member cell is left, which is what lets `userIndex` and
  // `user` be read.
  function renderCell({ item }: ListRenderItemInfo<SearchUserListItem>) {
    if (item.__typename === "Advertisement") return <AdvertisementCard advertisement={item} />;
    if (item.__typename === "ListPromotion") return <ListPromotionCard id={item.id} cardImageUrl={item.cardImageUrl} />;
    // `userIndex` counts members only, so the cards between them use up none of the 20: index 19
    // is the last clear one, 20 the first blurred.
    const isBlurred = hasMoreUsers && item.userIndex >= NUMBER_OF_DISPLAY_SEARCH_USERS_FOR_NO_IDENTIFIED;
    return <MemberCard user={item.user} isBlurred={isBlurred} onPress={onPressProfileArea} />;
  }

  // A failure with cells at hand still shows the cells, and only one without them leads to the
  // retry view. An empty array counts as cells, so a search without results reaches the list and
  // its `NoResult`. Awaited appeals hold back the whole screen, header included.
  if ((!cells && !failed) || screen.isAwaitingAppeals) return <LoadingOverLay />;
  return (
    <Layout flex={1}>
      <SearchHeader
        isSorted={sort.isSorted}
        toPickup={toPickup}
        onPressSort={sort.openSortBottomSheet}
        onPressFilter={toSearchUserPreference}
      />
      {cells ? (
        <UserProfileCardList
          ref={flatListRef}
          users={cells}
          cardHeight={listCardHeight}
          style={{ paddingTop: 8 }}
          renderCard={renderCell}
          renderListHeader={() => screen.ReceivingAppeals}
          renderListFooter={() => <NextPageSpinner isLoading={loadingFetchMore} onRetry={retryPage} />}
          renderNoMoreCard={() => <NoResult toCondition={toSearchUserPreference} toPickup={toPickup} />}
          refreshing={screen.loadingRefresh}
          onRefresh={screen.onRefresh}
          scrollBack={screen.scrollBack}
          onScroll={hasMoreUsers ? onScroll : undefined}
          onEndReached={fetchMore}
          onViewableItemsChanged={reportImpressions}
        />
      ) : (
        <ErrorRetryView onRetry={retry} />
      )}
      {hasMoreUsers && (
        <MoreBox
          show={isNearEnd}
          title="本人確認をしましょう"
          picture={identityPicture}
          description="気になるお相手のプロフィール閲覧が可能になります。いいねにはチケットが必要です"
          buttonLabel="本人確認する"
          buttonWidth="70%"
          onPress={screen.toMemberStatus}
        />
      )}
      <FloatingAppealButton />
    </Layout>
  );
}
