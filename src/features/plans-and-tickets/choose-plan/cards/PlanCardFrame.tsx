/*
 * Draws the pressable shell of a plan card, and the month and price texts that go inside it. The
 * shell acts as a radio button but holds no state: `selected` comes from outside and a press only
 * calls `onPress`. The content sits in a clipped layout, the border is a separate layer above it,
 * and the badge comes last, on top of both.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";

type Choice = { selected: boolean; selectedBorderColor: string; onPress(): void };

/** What both looks of a card are given. The prices are those of one month. */
export type PlanCardProps = {
  month: number;
  recommend: boolean;
  normalPrice: string;
  discount?: { percent: number; price: string };
  frame: Choice;
};

type Props = Choice & { children: ReactNode; badge?: ReactNode; isPlain?: boolean };

export function PlanCardFrame({ selected, selectedBorderColor, onPress, children, badge, isPlain }: Props) {
  // Card and border layer share this radius, so their corners match: 4 for an ordinary unselected
  // card, otherwise 6.
  const borderRadius = selected || isPlain ? 6 : 4;
  const border = selected
    ? { borderWidth: isPlain ? 1 : 2, borderColor: selectedBorderColor }
    : { borderWidth: isPlain ? 0 : 0.5, borderColor: "#E6E5E4" };

  // A selected card does not dim under the finger, though its press is still passed on.
  return (
    <Touchable role="radio" aria-checked={selected} activeOpacity={selected ? 1 : 0.8} onPress={onPress}>
      <Layout borderRadius={borderRadius} style={[styles.card, !isPlain && styles.shadow]}>
        {children}
      </Layout>
      {/* Laid over the card, so that nothing moves when the border thickens. */}
      <Layout pointerEvents="none" borderRadius={borderRadius} {...border} style={StyleSheet.absoluteFill} />
      {badge}
    </Touchable>
  );
}

export function Months({ month, fontSize }: { month: number; fontSize: number }) {
  return (
    <Text bold fontSize={fontSize}>
      {month}
      <Text bold fontSize={13}>
        ヶ月
      </Text>
    </Text>
  );
}

export function MonthlyPrice({ text, fontSize }: { text: string; fontSize: number }) {
  return (
    <Text bold fontSize={fontSize} lineHeight={fontSize + 6} numberOfLines={1}>
      {text}
      <Text fontSize={12} fontWeight="normal">
        /月
      </Text>
    </Text>
  );
}

/**
 * The clipping cuts the content to the round corners. The badge is a sibling of this layout, so it
 * may stick out.
 */
const styles = StyleSheet.create({
  card: { overflow: "hidden", backgroundColor: theme.colors.base },
  shadow: { boxShadow: "0 2px 6px rgba(166, 157, 148, 0.4)" },
});
