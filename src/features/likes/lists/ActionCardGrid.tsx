/*
 * Lays out entries that each carry a user in the shared grid of profile cards, with the caller's
 * button on every card and the state of the next page below. Data, paging and refreshing stay with
 * the caller: reaching the end calls `fetchMore`, and a refresh calls `onRefresh`.
 */
import type { ReactNode } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { User } from "~/api/records";
import { actionCardHeight } from "~/features/profile-cards/grid/cardSizes";
import { ProfileCardWithAction } from "~/features/profile-cards/grid/SmallCard";
import { UserProfileCardList } from "~/features/profile-cards/grid/UserProfileCardList";
import { Fading } from "~/ui/layout/Fading";
import { NextPageSpinner } from "~/ui/waiting/NextPageSpinner";

type Props<Entry> = {
  entries: readonly Entry[];
  renderButton(entry: Entry): ReactNode;
  /**
   * Gets the `id` of the entry, not that of its `user`. Where the two differ, the caller has to
   * find the member by itself.
   */
  onPressCard(userId: number): void;
  loadingFetchMore: boolean;
  fetchMore(): void;
  /**
   * Goes to the footer, apart from `fetchMore`, which answers to scrolling.
   */
  retryPage?(): void;
  refreshing?: boolean;
  onRefresh(): void;
};

/** The grid of a list of likes, whose cards have one button each. */
export function ActionCardGrid<Entry extends { id: number; user: User }>(props: Props<Entry>) {
  const { entries, renderButton, onPressCard, loadingFetchMore, fetchMore, retryPage, refreshing, onRefresh } = props;
  const { bottom } = useSafeAreaInsets();
  return (
    <UserProfileCardList
      users={entries}
      cardHeight={actionCardHeight}
      style={{ paddingTop: 24, paddingBottom: bottom }}
      renderCard={({ item }) => (
        <Fading>
          <ProfileCardWithAction
            user={item.user}
            isNewUser={item.user.isNewUser}
            onPressProfileArea={() => onPressCard(item.id)}
            renderActionButton={() => renderButton(item)}
          />
        </Fading>
      )}
      renderListFooter={() => <NextPageSpinner isLoading={loadingFetchMore} onRetry={retryPage} />}
      refreshing={refreshing}
      onRefresh={onRefresh}
      onEndReached={fetchMore}
    />
  );
}
