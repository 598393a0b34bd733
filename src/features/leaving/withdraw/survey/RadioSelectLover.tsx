/*
 * Lets the member pick the partner they found, from a list that loads page by page, or say that
 * the partner has already left. Both kinds of row write an id to the same form field, loverId, so
 * picking one clears the other. Reaching the end of the list asks for the next page, and the row
 * for a partner who has left opens a text field for a description.
 */
import type { ReactNode } from "react";
import { type Control, useController } from "react-hook-form";
import { type NativeScrollEvent, ScrollView, StyleSheet } from "react-native";
import { tick } from "~/platform/window/haptics";
import { FieldLabel } from "~/ui/forms/field/FieldLabel";
import { RadioMark } from "~/ui/forms/RadioSelect";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { ErrorRetryView } from "~/ui/notices/ErrorRetryView";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { Loading } from "~/ui/waiting/LoadingOverLay";
import { NextPageSpinner } from "~/ui/waiting/NextPageSpinner";
import { Partner } from "../Partner";
import { SurveyText } from "./SurveyText";
import type { LoverList } from "./useWithdrawSurvey";
import { type SurveyAnswers, WITHDRAWN_LOVER_ID } from "./withdrawalRecord";

const label = "お相手を選択してください";

/**
 * Measures how much content still lies below the visible part. With content 900 high, an offset of
 * 580 and a view of 300, 20 remain, which is under 30 and counts as near the end.
 */
const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y - layoutMeasurement.height < 30;

type Props = { control: Control<SurveyAnswers>; partners: LoverList; onValueChange(): void };

/** Not a `RadioSelect`, which tells its rows apart by their labels: partners can share a nickname. */
export function RadioSelectLover({ control, partners, onValueChange }: Props) {
  const { field } = useController({ control, name: "loverId" });
  // No items before the first page has come, so the list box is left out until there is a row to
  // show.
  const { items = [], failed, isRefreshing, hasNextPage, loadingFetchMore, fetchMore, refresh } = partners;

  function choose(id: number) {
    // A second press on the chosen row does nothing: no note of an answer, no form change and no
    // haptic tick.
    if (id === field.value) return;
    onValueChange();
    field.onChange(id);
    tick();
  }

  // Selection goes by id alone, so two partners with the same nickname remain separate rows.
  const choice = (id: number, content: ReactNode) => (
    <Touchable key={id} role="radio" aria-checked={id === field.value} onPress={() => choose(id)} style={styles.row}>
      <RadioMark isSelected={id === field.value} />
      {content}
    </Touchable>
  );

  // The row for a partner who has left stands outside the list and its conditions, so the question
  // can be answered even when loading fails or the list is empty. The list scrolls by itself only
  // from five rows on, and needs nestedScrollEnabled to do so inside another scroll view on
  // Android.
  return (
    <Layout role="radiogroup" aria-label={label} gap={8}>
      <FieldLabel label={label} fontWeight="bold" required />
      {failed && <ErrorRetryView onRetry={refresh} />}
      {isRefreshing && <Loading />}
      {items.length > 0 && (
        <ScrollView
          nestedScrollEnabled
          scrollEnabled={items.length >= 5}
          keyboardShouldPersistTaps="handled"
          // At a longer pause Android drops events for good, also the one that reaches the end.
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => isNearEnd(nativeEvent) && void fetchMore()}
          style={styles.box}
          contentContainerStyle={{ paddingHorizontal: 12 }}
        >
          {items.map((user) => choice(user.id, <Partner user={user} />))}
          {hasNextPage && <NextPageSpinner isLoading={loadingFetchMore} />}
        </ScrollView>
      )}
      <Layout px={13}>
        {choice(WITHDRAWN_LOVER_ID, <Text fontSize={14}>お相手は退会済み</Text>)}
        {field.value === WITHDRAWN_LOVER_ID && (
          <Layout ml={36}>
            <SurveyText
              control={control}
              name="detailOfLover"
              accessibilityLabel="お相手について"
              placeholder="ご入力ください"
              note="可能な範囲で、お相手のニックネーム・年齢・居住地・職業など ご提示いただけますと幸いです。"
            />
          </Layout>
        )}
      </Layout>
    </Layout>
  );
}

/**
 * A ScrollView grows by default; flexGrow 0 lets the box stay as low as its rows and stop at 300.
 */
const styles = StyleSheet.create({
  box: { maxHeight: 300, flexGrow: 0, borderWidth: 1, borderRadius: 4, borderColor: theme.colors.border.secondary },
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 8 },
});
