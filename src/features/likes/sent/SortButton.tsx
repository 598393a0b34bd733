/*
 * Opens a bottom sheet from a round header button and lets the member pick one of the orders for
 * the list. The chosen order is not kept here: it comes in as sortType and goes out through
 * onChange.
 */
import { Fragment } from "react";
import type { MyLikeListSortType } from "~/api/generated";
import { AppIcon } from "~/ui/icons/AppIcon";
import { Divider } from "~/ui/layout/Divider";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { closeBottomSheet, openBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { SheetTitle } from "~/ui/overlays/sheet/SheetTitle";
import { RoundHeaderButton } from "~/ui/press/RoundHeaderButton";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";

/**
 * The rows stand in the sheet in this order. Each value is also the React key of its row, so none
 * may appear twice; a row without a note shows its label alone.
 */
const orders: { value: MyLikeListSortType; label: string; note?: string }[] = [
  { value: "LikedOrderNewest", label: "いいねが新しい順" },
  { value: "LikedOrderOldest", label: "いいねが古い順" },
  { value: "Recommend", label: "おすすめ順", note: "上位いいねが届きやすいお相手です" },
];

type Props = { sortType: MyLikeListSortType; onChange(sortType: MyLikeListSortType): void };

/**
 * The button looks active for each order but LikedOrderNewest. That is also what
 * useMyLikeListScreen falls back to before a choice, so the two must change together.
 */
export function SortButton(props: Props) {
  return (
    <RoundHeaderButton
      icon="sort"
      isActive={props.sortType !== "LikedOrderNewest"}
      onPress={() => openBottomSheet({ id: "my-like-list-sort", renderContent: () => <SortSheet {...props} /> })}
    />
  );
}

function SortSheet({ sortType, onChange }: Props) {
  function choose(value: MyLikeListSortType) {
    // Pressing the order already in use only closes the sheet. Passed on, it would count as a
    // choice in useMyLikeListScreen and end isOpening, even though the list stays the same.
    if (value !== sortType) onChange(value);
    closeBottomSheet();
  }
  return (
    <Layout role="radiogroup">
      <SheetTitle style={{ marginBottom: 16 }}>並び替え</SheetTitle>
      <Divider />
      {orders.map(({ value, label, note }) => (
        <Fragment key={value}>
          <Touchable
            role="radio"
            aria-checked={value === sortType}
            style={{ flexDirection: "row", alignItems: "center", paddingVertical: 14 }}
            onPress={() => choose(value)}
          >
            <Layout flex={1} gap={2}>
              <Text>{label}</Text>
              {!!note && (
                <Text fontSize={12} color={theme.colors.text.secondary}>
                  {note}
                </Text>
              )}
            </Layout>
            {value === sortType && <AppIcon icon="check" size={20} color={theme.colors.icon.primary} />}
          </Touchable>
          <Divider />
        </Fragment>
      ))}
    </Layout>
  );
}
