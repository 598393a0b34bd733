/*
 * Lists the visitors to the member's profile, as rows that are either a day's heading or cards
 * side by side. The screen's hook supplies the rows, the state of the list and the ways out; the
 * component here chooses between error, loading and list. Each row's height is known before it is
 * drawn, so the list can jump to a row far down when the member comes back from a profile. That
 * holds only while the heights worked out here equal the heights drawn.
 */
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useRef, useState } from "react";
import { FlatList, RefreshControl } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { storedPicture } from "~/core/settings/webAddresses";
import { listCardHeight } from "~/features/profile-cards/grid/cardSizes";
import { ProfileCardForList } from "~/features/profile-cards/grid/SmallCard";
import { useScrollBack } from "~/features/profile-cards/grid/useScrollBack";
import { QuestionIcon } from "~/ui/icons/plain";
import { Fading } from "~/ui/layout/Fading";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Banner } from "~/ui/notices/Banner";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { CARD_GAP_PX, CARD_ROW_GAP_PX, SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";
import { LoadingOverLay } from "~/ui/waiting/LoadingOverLay";
import { NextPageSpinner } from "~/ui/waiting/NextPageSpinner";
import { useFootprintListScreen } from "./useFootprintListScreen";

type Screen = ReturnType<typeof useFootprintListScreen>;
/**
 * The two kinds of row are told apart by the presence of "title", both for the height and for the
 * drawing.
 */
type Row = Screen["rows"][number];

const bannerWidth = viewportWidth - 2 * SCREEN_PADDING_PX;
/**
 * Keeps the picture's proportion of 175 to 26: a banner 350 wide is 52 high.
 */
const bannerHeight = (bannerWidth * 26) / 175;
const TOP_SPACE = 16;

/**
 * VisitorRow takes its height from here too, so a change reaches the drawing and the offsets
 * together. The gap under the cards is part of the row; a separator in the list would shift the
 * offsets. A missing row counts as a row of cards.
 */
const heightOf = (row: Row | undefined) => (row && "title" in row ? 36 : listCardHeight + CARD_ROW_GAP_PX);

export function FootprintListScreen() {
  const navigation = useNavigation();
  const screen = useFootprintListScreen();
  useLayoutEffect(() => navigation.setOptions({ headerRight: () => <HelpButton /> }), [navigation]);

  // Failure is looked at first: a list that failed before it had any items would otherwise show
  // the loader for good, with no way to retry.
  if (screen.list.failed) return <ErrorRetryView onRetry={screen.list.refresh} />;
  if (!screen.list.items) return <LoadingOverLay />;
  return <Visitors {...screen} />;
}

function Visitors({ list, rows, scrollBack, showsAppealBanner, openProfile, leaveForAppeal }: Screen) {
  const { bottom } = useSafeAreaInsets();
  const listRef = useRef<FlatList<Row>>(null);
  // In a browser a covered screen measures 0 × 0, and is laid out again only after it has the focus.
  const [isLaidOut, setLaidOut] = useState(false);
  // The row count and the layout state go in together, since a jump needs both the row and a list
  // that has a size.
  useScrollBack(scrollBack, {
    itemCount: rows.length,
    isLaidOut,
    // scrollToIndex can reach a row that is not drawn yet because getItemLayout is given below. A
    // viewPosition of 0.5 puts the row in the middle of the screen.
    scrollTo: (index) => listRef.current?.scrollToIndex({ index, viewPosition: 0.5, animated: false }),
  });

  // The header has this as its fixed height, and the first row starts right after it. With a
  // banner 52 high it is 16 + 52 + 16 = 84, without one 16.
  const headerHeight = TOP_SPACE + (showsAppealBanner ? bannerHeight + TOP_SPACE : 0);
  // Each entry is where a row begins, and the last is where the rows end. Without the banner, a
  // heading and then cards of 200 with their gap give 16, 52 and 252. The list starts with one
  // entry, so at(-1) finds a value even when there are no rows.
  const offsets = [headerHeight];
  for (const row of rows) offsets.push(offsets.at(-1)! + heightOf(row));

  return (
    <FlatList
      ref={listRef}
      data={rows}
      renderItem={({ item }) => <VisitorRow row={item} onPressVisitor={openProfile} />}
      getItemLayout={(_, index) => ({ index, length: heightOf(rows[index]), offset: offsets[index] ?? 0 })}
      style={{ flex: 1 }}
      contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_PX, paddingBottom: bottom }}
      ListHeaderComponent={
        <Layout h={headerHeight} pt={TOP_SPACE}>
          {showsAppealBanner && (
            <Banner
              imageUrl={storedPicture("appeal-banner.jpg")}
              width={bannerWidth}
              height={bannerHeight}
              accessibilityLabel="アピールで足あとを増やそう"
              onPress={leaveForAppeal}
            />
          )}
        </Layout>
      }
      ListEmptyComponent={
        <Text align="center" color={theme.colors.text.secondary} style={{ marginTop: 40 }}>
          足あとはありません
        </Text>
      }
      ListFooterComponent={<NextPageSpinner isLoading={list.loadingFetchMore} onRetry={list.retryPage} />}
      refreshControl={<RefreshControl refreshing={list.isRefreshing} onRefresh={list.refresh} />}
      onLayout={({ nativeEvent }) => setLaidOut(nativeEvent.layout.width > 0)}
      onEndReached={() => list.fetchMore()}
      initialNumToRender={6}
      maxToRenderPerBatch={20}
      windowSize={20}
    />
  );
}

/**
 * The key is the id of the footprint, while a press hands on the id of the visitor; the two must
 * not be mixed up. A row with a single footprint leaves the place beside it empty.
 */
function VisitorRow({ row, onPressVisitor }: { row: Row; onPressVisitor(userId: number): void }) {
  return (
    <Layout h={heightOf(row)} flexDirection="row" gap={CARD_GAP_PX}>
      {"title" in row ? (
        <Text role="heading" fontSize={14} lineHeight={24} fontWeight={600}>
          {row.title}
        </Text>
      ) : (
        row.footprints.map(({ id, fromUser }) => (
          <Fading key={id}>
            <ProfileCardForList
              user={fromUser}
              isNewUser={fromUser.isNewUser}
              onPressProfileArea={() => onPressVisitor(fromUser.id)}
            />
          </Fading>
        ))
      )}
    </Layout>
  );
}

function HelpButton() {
  const navigation = useNavigation();
  return (
    <Touchable
      aria-label="ヘルプ"
      hitSlop={10}
      onPress={() => navigation.navigate("Help", { page: "/articles/100000000002" })}
    >
      <QuestionIcon size={20} color={theme.colors.icon.secondary} />
    </Touchable>
  );
}
