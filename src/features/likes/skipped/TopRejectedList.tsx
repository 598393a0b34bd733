/*
 * Draws skipped members as a row of avatars that scrolls sideways and loads further pages near its
 * end. The data, the paging and the opening of a profile are the parent's, which also holds the
 * ref to scroll the row back to its start. The footer shows how the next page fares: a spinner
 * while it loads, a retry button when it is lost.
 */
import type { Ref } from "react";
import { FlatList, StyleSheet } from "react-native";
import { displayedGradeOf } from "~/features/send-like/model/approachTypes";
import { enumI18n } from "~/member/labels/labels";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ReloadIcon } from "~/ui/notices/RetryButton";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { Loading } from "~/ui/waiting/LoadingOverLay";
import { GradeAvatar } from "../lists/GradeAvatar";
import type { SkippedEntry } from "./useRejectedListScreen";

type Props = {
  ref: Ref<FlatList<SkippedEntry>>;
  /**
   * The user id is the key of an item, so a member may stand here only once.
   */
  entries: SkippedEntry[];
  onPressMember(userId: number): void;
  loadingFetchMore: boolean;
  /**
   * Called when the end of the row is within one visible width, as the threshold of 1 sets, so
   * that the next page can arrive before the member gets there.
   */
  fetchMore(): void;
  /** Only while the next page is lost. */
  retryPage?(): void;
};

/** The strip of the highest likes among the skipped. */
export function TopRejectedList({ ref, entries, onPressMember, loadingFetchMore, fetchMore, retryPage }: Props) {
  // A like whose approachType has no displayed grade gets the SuperLike avatar. The footer keeps
  // its 20 by 64 box even when empty, so the row doesn't change its length when the spinner or the
  // retry button comes and goes.
  return (
    <FlatList
      ref={ref}
      testID="TopRejectedList"
      horizontal
      data={entries}
      keyExtractor={({ user }) => String(user.id)}
      renderItem={({ item: { user, approachType } }) => (
        <Touchable style={styles.item} onPress={() => onPressMember(user.id)}>
          <GradeAvatar user={user} grade={displayedGradeOf(approachType) ?? "SuperLike"} />
          <Text fontSize={10} align="center" numberOfLines={1} style={styles.caption}>
            {`${user.age}歳 ${enumI18n("Prefecture", user.profile.residencePrefecture)}`}
          </Text>
        </Touchable>
      )}
      style={styles.strip}
      contentContainerStyle={styles.content}
      ListFooterComponent={
        <Layout w={20} h={64} justifyContent="center">
          {loadingFetchMore && <Loading size="small" />}
          {retryPage && (
            <Touchable aria-label="再試行" hitSlop={16} onPress={retryPage}>
              <ReloadIcon size={20} />
            </Touchable>
          )}
        </Layout>
      }
      onEndReached={() => fetchMore()}
      onEndReachedThreshold={1}
      windowSize={10}
      removeClippedSubviews={false}
      showsHorizontalScrollIndicator={false}
    />
  );
}

/**
 * The item is 64 wide and the caption reaches 8 beyond it on both sides, which gives its maxWidth
 * of 80. Of the gap of 24, two neighbouring captions leave 8, so a wider caption or a smaller gap
 * would bring them together. The strip neither grows nor shrinks, which leaves the remaining
 * height to the grid.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, borderBottomWidth: 0.5, borderColor: theme.colors.border.secondary },
  content: { paddingHorizontal: SCREEN_PADDING_PX, paddingTop: 16, paddingBottom: 12, gap: 24 },
  item: { width: 64, gap: 4 },
  // The longest prefectures need a little of the gap.
  caption: { marginHorizontal: -8, maxWidth: 80 },
});
