/*
 * Draws the title bar above the received likes, with a filter button for women whose feature flag
 * for the ladies plan is on. The button leads either to the filter screen or to the prompt for the
 * plan. `readFilteredList` is only handed on, and the filter screen calls it after a save.
 */
import { useNavigation } from "@react-navigation/native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isConditionNarrowing } from "~/features/conditions/model/condition";
import { useLadiesPlanRequiredModal } from "~/features/plans-and-tickets/ladies-prompt/useLadiesPlanRequiredModal";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { fittingFontSize } from "~/ui/layout/fitting/fittingFontSize";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { RoundHeaderButton } from "~/ui/press/RoundHeaderButton";
import { theme } from "~/ui/theme/colors";
import { NAVIGATION_HEADER_HEIGHT, SCREEN_PADDING_PX, viewportWidth } from "~/ui/theme/sizes";

const title = "お相手からのいいね";

/**
 * It must return a promise, since the filter screen chains a `catch` to the call; the value it
 * resolves to is not used.
 */
type Props = { readFilteredList(): Promise<unknown> };

export function ApproachHeader({ readFilteredList }: Props) {
  const { top } = useSafeAreaInsets();
  const { isWoman, featureFlags } = useCurrentUser();
  // The empty column on the left balances the button's column, so the title stays centred with or
  // without a button. The title's share is 3 of 5, the same 0.6 that `fittingFontSize` is given:
  // with a viewport of 390 and a padding of 16, that is 0.6 × 358 = 214.8.
  return (
    <Layout
      h={top + NAVIGATION_HEADER_HEIGHT}
      pt={top}
      px={SCREEN_PADDING_PX}
      flexDirection="row"
      alignItems="center"
      backgroundColor={theme.colors.background.base}
      borderBottomWidth={0.3}
      borderColor={theme.colors.border.secondary}
    >
      <Layout flex={1} />
      <Text
        role="heading"
        bold
        fontSize={fittingFontSize(title, 17, 0.6 * (viewportWidth - 2 * SCREEN_PADDING_PX))}
        align="center"
        numberOfLines={1}
        style={{ flex: 3 }}
      >
        {title}
      </Text>
      <Layout flex={1} alignItems="flex-end">
        {isWoman && featureFlags.featureFlagLadiesPlan && <FilterButton readFilteredList={readFilteredList} />}
      </Layout>
    </Layout>
  );
}

function FilterButton({ readFilteredList }: Props) {
  const navigation = useNavigation();
  const { currentUser, isLadiesMember } = useCurrentUser();
  const { openLadiesPlanRequiredModal } = useLadiesPlanRequiredModal("approachFilter");
  // This both lights the button and lets in a woman without the plan. Once she has lifted her
  // filter, the same button leads her to the prompt.
  const isNarrowing = isConditionNarrowing(currentUser?.userSettingPreference?.approachFilterCondition);
  // A filter outlasts the plan, and must still be lifted.
  const mayOpen = isLadiesMember || isNarrowing;
  return (
    <RoundHeaderButton
      icon="filter"
      isActive={isNarrowing}
      onPress={() =>
        mayOpen
          ? navigation.navigate("ApproachFilterCondition", { refetch: readFilteredList })
          : openLadiesPlanRequiredModal()
      }
    />
  );
}
