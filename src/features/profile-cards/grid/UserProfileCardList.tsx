/*
 * Shows cards in a `FlatList`, as a grid or as one horizontal row, or a substitute when there are
 * no items. Positions are computed: only the header is measured, and its height goes into the
 * start that `placeOf` counts from. That lets the list jump to a row it has not rendered yet,
 * which the scroll-back hook relies on once the list has been laid out.
 */
import { type ReactElement, type ReactNode, type RefObject, useRef, useState } from "react";
import {
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  RefreshControl,
  StyleSheet,
  type ViewStyle,
} from "react-native";
import { Layout } from "~/ui/layout/Layout";
import { renderRowScroll } from "~/ui/layout/renderRowScroll";
import { useSteadyCallback } from "~/ui/layout/useSteadyCallback";
import { CARD_GAP_PX, CARD_ROW_GAP_PX, SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { cardKeyOf, type CardListItem, type CardMeasures, placeOf } from "./listRules";
import { type ScrollBack, useScrollBack } from "./useScrollBack";

type Props<Item> = CardMeasures &
  Pick<FlatListProps<Item>, "onScroll" | "onEndReached" | "onViewableItemsChanged"> & {
    ref?: RefObject<FlatList<Item> | null>;
    users: readonly Item[];
    renderCard: ListRenderItem<Item>;
    /** Stands in place of the whole list, header and footer too. */
    renderNoMoreCard?(): ReactNode;
    renderListHeader?(): ReactNode;
    renderListFooter?(): ReactElement | null;
    numColumns?: number;
    refreshing?: boolean;
    onRefresh?(): void;
    scrollBack?: ScrollBack;
    /** Of the content. */
    style?: ViewStyle;
  };

// Left alone, a browser holds on to the footer as the next page comes in above it, and so asks for page after page.
const unanchored = { overflowAnchor: "none" } as ViewStyle;

const halfVisible = { itemVisiblePercentThreshold: 50 };

/** Small cards in a grid or in one horizontal row. Every card must have the given size: none is measured. */
export function UserProfileCardList<Item extends CardListItem>({ renderNoMoreCard, ...list }: Props<Item>) {
  // The split keeps state and hooks in the filled list. When the items run out it unmounts, so a
  // later refill starts with a fresh header height and layout flag.
  return list.users.length > 0 ? <FilledList {...list} /> : renderNoMoreCard?.();
}

function FilledList<Item extends CardListItem>({ ref, ...props }: Props<Item>) {
  const { users, cardHeight, horizontal, itemLength, itemSpacing, style, refreshing = false, onRefresh } = props;
  const ownRef = useRef<FlatList<Item>>(null);
  // The list must be reachable for scrolling back even when the caller passes no ref.
  const listRef = ref ?? ownRef;
  // A horizontal `FlatList` cannot have several columns, so a given count is ignored there.
  // `FlatList` does not allow the count to change while mounted either.
  const numColumns = horizontal ? 1 : (props.numColumns ?? 2);
  // `FlatList` does not support switching this callback between set and unset while mounted, so a
  // caller should pass it from the start or not at all.
  const onViewableItemsChanged = useSteadyCallback(props.onViewableItemsChanged ?? undefined);

  // In a browser a covered screen measures 0 × 0, and is laid out again only after it has the focus.
  const [isLaidOut, setLaidOut] = useState(false);
  const [headerHeight, setHeaderHeight] = useState(0);
  const header = props.renderListHeader?.();
  // Top padding is read from these two properties only, and must be a number: a percentage would
  // turn every offset into NaN.
  const topPadding = Number(style?.paddingTop ?? style?.paddingVertical ?? 0);
  // The content's row gap also separates the header from the first row. With a padding of 10, a
  // header of 84 and a gap of 16, the first row starts at 110.
  const start = horizontal ? 0 : topPadding + (header ? headerHeight + CARD_ROW_GAP_PX : 0);

  useScrollBack(props.scrollBack, {
    itemCount: users.length,
    isLaidOut,
    // The position counts items but `scrollToIndex` counts rows: with two columns, position 7 lies
    // in row 3, counted from 0. A grid row is brought to the middle of the view, a card of a
    // horizontal row to its start.
    scrollTo: (position) =>
      listRef.current?.scrollToIndex({
        index: Math.floor(position / numColumns),
        viewPosition: horizontal ? 0 : 0.5,
        animated: false,
      }),
  });

  return (
    <FlatList
      ref={listRef}
      data={users}
      keyExtractor={cardKeyOf}
      renderItem={props.renderCard}
      horizontal={horizontal}
      renderScrollComponent={horizontal ? renderRowScroll : undefined}
      numColumns={numColumns}
      style={unanchored}
      getItemLayout={(_, index) => placeOf(index, { cardHeight, horizontal, itemLength, itemSpacing }, start)}
      contentContainerStyle={[styles.content, horizontal && { columnGap: itemSpacing }, style]}
      columnWrapperStyle={numColumns > 1 ? styles.row : undefined}
      ListHeaderComponent={
        header ? (
          <Layout onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setHeaderHeight(layout.height)}>
            {header}
          </Layout>
        ) : undefined
      }
      ListFooterComponent={props.renderListFooter?.()}
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      onLayout={({ nativeEvent }) => setLaidOut(nativeEvent.layout.width > 0)}
      onScroll={props.onScroll}
      onEndReached={props.onEndReached}
      onEndReachedThreshold={0.5}
      {...(props.onViewableItemsChanged && { onViewableItemsChanged, viewabilityConfig: halfVisible })}
      initialNumToRender={8}
      maxToRenderPerBatch={8}
      updateCellsBatchingPeriod={100}
      windowSize={10}
      removeClippedSubviews={false}
      disableIntervalMomentum
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
    />
  );
}

/**
 * `placeOf` adds the same row gap to each card height. If the two differ, or a caller's `style`
 * overrides this one, the computed offsets drift further from the real rows with each row.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: SCREEN_PADDING_PX, rowGap: CARD_ROW_GAP_PX },
  row: { columnGap: CARD_GAP_PX },
});
