/*
 * Shows the row above the search grid: a labelled button to the pickup at one end, sort and filter
 * at the other, and a campaign banner over them while a sale is available. Whether the filter is
 * marked active is worked out here from the stored condition, while the mark on the sort button
 * and all actions come from the parent. It keeps no state of its own.
 */
import { isConditionNarrowing } from "~/features/conditions/model/condition";
import { useCompositedCurrentUser } from "~/member/campaigns/useCompositedCurrentUser";
import { STANDARDIZED_TERMS } from "~/member/pickup/constants";
import { RecommendSparkleIcon } from "~/ui/icons/drawn/marks";
import { RightIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { RoundHeaderButton } from "~/ui/press/RoundHeaderButton";
import { Touchable } from "~/ui/press/Touchable";
import { CampaignBanner } from "~/ui/sale-banner/CampaignBanner";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";

const { colors } = theme;
/**
 * Spread into both round buttons, so size and active colour stay the same for the two.
 */
const roundButton = { iconSize: 24, activeColor: colors.primary };

type Props = { isSorted: boolean; toPickup(): void; onPressSort(): void; onPressFilter(): void };

/** Stays in place above the grid. */
export function SearchHeader({ isSorted, toPickup, onPressSort, onPressFilter }: Props) {
  const { currentUser, isWoman, featureFlags, extraGuerrillaCampaignSale: sale } = useCompositedCurrentUser();
  // Reads the stored condition, not a draft being edited, so the mark changes only when the
  // current user's record does. Without a record it passes undefined.
  const isFiltered = isConditionNarrowing(currentUser?.userSettingPreference?.searchCondition);

  // Women get the sort button in any case, others only with the platinum plan's feature flag,
  // which is not the same as holding that membership. The filter button has no such condition.
  return (
    <Layout px={SCREEN_PADDING_PX} pt={12} pb={8} gap={12}>
      {sale.isAvailable && <CampaignBanner text="今だけ！メッセ付きいいねを使い放題" dueDate={sale.dueDate} />}
      <Layout flexDirection="row" alignItems="center" justifyContent="space-between">
        <ToPickupLabelButton toPickup={toPickup} />
        <Layout flexDirection="row" gap={12}>
          {(isWoman || featureFlags.featureFlagPlatinumPlan) && (
            <RoundHeaderButton {...roundButton} icon="sort" isActive={isSorted} onPress={onPressSort} />
          )}
          <RoundHeaderButton {...roundButton} icon="filter" isActive={isFiltered} onPress={onPressFilter} />
        </Layout>
      </Layout>
    </Layout>
  );
}

/**
 * The whole pill is one button, and the round arrow in it has no press of its own. `hitSlop` adds
 * 4 on each side, so the height of 36 can be pressed over 44.
 */
function ToPickupLabelButton({ toPickup }: Pick<Props, "toPickup">) {
  return (
    <Touchable hitSlop={4} onPress={toPickup}>
      <Layout
        h={36}
        flexDirection="row"
        alignItems="center"
        gap={6}
        pl={12}
        pr={8}
        borderRadius={18}
        backgroundColor={colors.background.warn}
      >
        <RecommendSparkleIcon size={18} />
        <Text bold fontSize={14} style={{ includeFontPadding: false }}>
          {`本日の${STANDARDIZED_TERMS.PICKUP}`}
        </Text>
        <Layout
          w={20}
          h={20}
          borderRadius={10}
          alignItems="center"
          justifyContent="center"
          backgroundColor={colors.white}
        >
          <RightIcon size={14} color={colors.primaryHard} />
        </Layout>
      </Layout>
    </Touchable>
  );
}
