/*
 * Draws the bar at the top of the pickup, with a ticket banner under it while the ticket chance is
 * on. The parent supplies the count and the flags and carries out the undo, while the filter
 * button's look and press come from useFilterButton. Nothing here keeps state of its own.
 */
import { useNavigation } from "@react-navigation/native";
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { goBackIfInFront } from "~/core/navigation/go";
import { STANDARDIZED_TERMS } from "~/member/pickup/constants";
import { AppIcon } from "~/ui/icons/AppIcon";
import { TicketIcon } from "~/ui/icons/drawn/marks";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { CloseButton } from "~/ui/press/CloseButton";
import { RoundHeaderButton } from "~/ui/press/RoundHeaderButton";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { NEW_NAVIGATION_HEADER_HEIGHT, SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { useFilterButton } from "./useFilterButton";

const { colors } = theme;

/**
 * The count is drawn only when showSwipeableCount is true, so hiding it does not require a special
 * number.
 */
type Props = {
  swipeableCount: number;
  showSwipeableCount: boolean;
  isInVelmoriaTicketChance: boolean;
  onPressUndoSkip(): void;
};

/**
 * The boxes on both sides of the title have flex 1 and so take equal widths. That keeps the title
 * in the middle, although the left box holds one button and the right box two. The top inset is
 * padding outside the bar, so the bar keeps its fixed height.
 */
export function PickupHeader({ swipeableCount, showSwipeableCount, isInVelmoriaTicketChance, onPressUndoSkip }: Props) {
  const navigation = useNavigation();
  // Two separate signs: isActive tells that the age range differs from the default, showBadge that
  // the dot is due. Either can be on without the other.
  const filter = useFilterButton();
  return (
    <Layout pt={useSafeAreaInsets().top}>
      <View style={styles.bar}>
        <Layout flex={1} alignItems="flex-start">
          <CloseButton onPress={() => goBackIfInFront(navigation)} />
        </Layout>
        <RecommendCountLabel count={swipeableCount} showCount={showSwipeableCount} />
        <Layout flex={1} flexDirection="row" alignItems="center" justifyContent="flex-end" gap={16}>
          <RoundHeaderButton icon="filter" isActive={filter.isActive} onPress={filter.onPress}>
            {filter.showBadge && <View testID="FilterDot" style={styles.dot} />}
          </RoundHeaderButton>
          <Touchable aria-label="スキップを戻す" hitSlop={8} onPress={() => onPressUndoSkip()}>
            <AppIcon icon="undoSkip" size={22} />
          </Touchable>
        </Layout>
      </View>
      {isInVelmoriaTicketChance && <GetVelmoriaBanner />}
    </Layout>
  );
}

/**
 * A count of 0 is still drawn as 0人, since showCount alone decides. The unit is nested in the
 * number's text, so it sits on the same baseline in a smaller size.
 */
function RecommendCountLabel({ count, showCount }: { count: number; showCount: boolean }) {
  return (
    <Layout testID="PickupCount" flexDirection="row" alignItems="baseline" gap={4}>
      <Text bold fontSize={17}>
        {STANDARDIZED_TERMS.PICKUP}
      </Text>
      {showCount && (
        <Text bold fontSize={19} color={colors.icon.primary}>
          {count}
          <Text bold fontSize={14} color={colors.icon.primary}>
            人
          </Text>
        </Text>
      )}
    </Layout>
  );
}

/**
 * The gradient runs from left to right, as only x differs between start and end, and each location
 * belongs to the colour at the same index. The text may shrink beside the icon, and its font is
 * then reduced to keep it on one line.
 */
function GetVelmoriaBanner() {
  return (
    <LinearGradient
      colors={[colors.primaryHard, colors.primary, colors.primaryHard]}
      locations={[0, 0.497, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.banner}
    >
      <Layout
        w={20}
        h={20}
        borderRadius={10}
        alignItems="center"
        justifyContent="center"
        backgroundColor={colors.white}
      >
        <TicketIcon size={14} />
      </Layout>
      <Text
        fontSize={14}
        fontWeight="600"
        color={colors.white}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={{ flexShrink: 1 }}
      >
        最後までスワイプしてヴェルモリアチケットを獲得
      </Text>
    </LinearGradient>
  );
}

/**
 * The dot is placed against the button that contains it and reaches 2 beyond its top right corner.
 * A radius of half its side makes it round.
 */
const styles = StyleSheet.create({
  bar: {
    height: NEW_NAVIGATION_HEADER_HEIGHT,
    paddingHorizontal: SCREEN_PADDING_PX,
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 0.5,
    borderColor: colors.border.secondary,
  },
  dot: {
    position: "absolute",
    top: -2,
    right: -2,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: colors.primary,
  },
  banner: { height: 33, flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 4 },
});
