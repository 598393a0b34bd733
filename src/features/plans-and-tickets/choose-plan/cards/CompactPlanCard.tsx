/*
 * Draws a narrow plan card: the months on a tinted block, the monthly price below, and a label on
 * the top edge if the plan is recommended. Pressing and the selected look are left to the shared
 * frame, which gets its props unchanged.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { PercentOff } from "../../pieces/PercentOff";
import { StruckPrice } from "../../pieces/StruckPrice";
import { MonthlyPrice, Months, PlanCardFrame, type PlanCardProps } from "./PlanCardFrame";

const { colors } = theme;

/** A card of the horizontal list. */
export function CompactPlanCard({ month, recommend, normalPrice, discount, frame }: PlanCardProps) {
  // A discount of 0 percent counts as none, so neither "0%" nor a struck price appears. The price
  // below follows the same value: at 20 percent it is the discounted one, at 0 the normal one.
  const shownDiscount = discount && discount.percent > 0 ? discount : undefined;
  return (
    <PlanCardFrame {...frame} badge={recommend && <RecommendLabel />}>
      <Layout style={styles.months}>
        <Months month={month} fontSize={24} />
      </Layout>
      <Layout style={styles.price}>
        {shownDiscount && (
          <Layout flexDirection="row" alignItems="center" gap={6}>
            <PercentOff percent={shownDiscount.percent} unitSize={12} />
            <StruckPrice text={normalPrice} fontSize={11} />
          </Layout>
        )}
        <MonthlyPrice text={shownDiscount?.price ?? normalPrice} fontSize={24} />
      </Layout>
    </PlanCardFrame>
  );
}

/**
 * The label is positioned absolutely, 10 above the card's top, so it takes no room and recommended
 * cards stay as high as the others.
 */
function RecommendLabel() {
  return (
    <LinearGradient
      colors={["#ebc49c", "#FFE5AB", "#ebc49c"]}
      start={{ x: 1, y: 0 }}
      end={{ x: 0, y: 0 }}
      style={styles.label}
    >
      <Text bold fontSize={10} lineHeight={15} color={colors.black}>
        おすすめ
      </Text>
    </LinearGradient>
  );
}

/**
 * Without the const assertion both values would widen to string, which the style types reject once
 * this is spread into them.
 */
const centred = { alignItems: "center", justifyContent: "center" } as const;

const styles = StyleSheet.create({
  months: { ...centred, minWidth: 130, minHeight: 54, backgroundColor: colors.background.light },
  price: { ...centred, minHeight: 66, paddingHorizontal: 4 },
  label: { position: "absolute", top: -10, left: 8, paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4 },
});
