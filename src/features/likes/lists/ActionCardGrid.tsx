import type { ReactNode } from "react";
import { FlatList, RefreshControl, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { User } from "~/api/records";
import { ProfileCardWithAction } from "~/features/profile-cards/grid/SmallCard";
import { theme } from "~/ui/theme/colors";
import { CARD_GAP_PX, CARD_ROW_GAP_PX, SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { NextPageSpinner } from "~/ui/waiting/NextPageSpinner";
import { Fading } from "~/ui/layout/Fading";

type Props<Entry> = {
  entries: readonly Entry[];
  renderButton(entry: Entry): ReactNode;
  onPressCard(userId: number): void;
  loadingFetchMore: boolean;
  fetchMore(): void;
  refreshing?: boolean;
  onRefresh(): void;
};

/** Members in two columns, each card with one button. */
export function ActionCardGrid<Entry extends { user: User }>(props: Props<Entry>) {
  const { entries, renderButton, onPressCard, loadingFetchMore, fetchMore, refreshing = false, onRefresh } = props;
  const { bottom } = useSafeAreaInsets();
  return (
    <FlatList
      data={entries}
      keyExtractor={({ user }) => String(user.id)}
      renderItem={({ item }) => (
        <Fading>
          <ProfileCardWithAction
            user={item.user}
            isNewUser={item.user.isNewUser}
            onPressProfileArea={() => onPressCard(item.user.id)}
            renderActionButton={() => renderButton(item)}
          />
        </Fading>
      )}
      numColumns={2}
      style={{ flex: 1 }}
      contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      columnWrapperStyle={styles.row}
      ListFooterComponent={<NextPageSpinner isLoading={loadingFetchMore} />}
      refreshControl={
        <RefreshControl refreshing={refreshing} onRefresh={onRefresh} tintColor={theme.colors.lightGray} />
      }
      onEndReached={() => fetchMore()}
      onEndReachedThreshold={1}
      initialNumToRender={6}
      maxToRenderPerBatch={6}
      windowSize={6}
      removeClippedSubviews={false}
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 24, paddingHorizontal: SCREEN_PADDING_PX, rowGap: CARD_ROW_GAP_PX },
  row: { columnGap: CARD_GAP_PX },
});
