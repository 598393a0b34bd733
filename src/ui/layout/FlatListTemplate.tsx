/*
 * Stacks an optional top part, a notice for missing data and the list itself, with an optional
 * footer and pull to refresh. The list stays mounted when it is empty, so pulling still works
 * under the notice.
 */
import type { ReactElement, ReactNode } from "react";
import { FlatList, type ListRenderItem, RefreshControl } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { theme } from "../theme/colors";
import { Container } from "./Layout";

type Props<Item> = {
  data?: readonly Item[];
  renderItem: ListRenderItem<Item>;
  /**
   * Called for an empty array and for `undefined` alike, so also while data has yet to arrive.
   */
  renderNoData?(): ReactNode;
  renderTop?(): ReactNode;
  renderBottom?: ReactElement;
  refreshable?: boolean;
  refreshing?: boolean;
  onRefresh?(): void;
  onEndReached?(): void;
};

/**
 * `Object` makes null or undefined an empty object, so the index steps in instead of an error. An
 * id of 0 is kept.
 */
const keyOf = (item: unknown, index: number) => String(Object(item).id ?? index);

export function FlatListTemplate<Item>(props: Props<Item>) {
  const { data, renderItem, renderNoData, renderTop, renderBottom } = props;
  const { refreshable, refreshing = false, onRefresh, onEndReached } = props;
  const { bottom } = useSafeAreaInsets();
  const tint = theme.colors.lightGray;
  return (
    <Container>
      {renderTop?.()}
      {!data?.length && renderNoData?.()}
      <FlatList
        // Without a bounded height it never scrolls in the browser.
        style={{ flex: 1 }}
        // The last row can be scrolled clear of the system's navigation bar.
        contentContainerStyle={{ paddingBottom: bottom }}
        data={data}
        renderItem={renderItem}
        keyExtractor={keyOf}
        ListFooterComponent={renderBottom}
        onEndReached={onEndReached}
        refreshControl={
          refreshable ? (
            <RefreshControl refreshing={refreshing} onRefresh={onRefresh} tintColor={tint} colors={[tint]} />
          ) : undefined
        }
      />
    </Container>
  );
}
