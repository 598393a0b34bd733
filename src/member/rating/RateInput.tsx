/*
 * Draws five numbered stars in a row as a radio group and reports a press through `onChange`. It
 * keeps no rate itself: the chosen one has to come back as `rate` before the stars change.
 */
import { StyleSheet } from "react-native";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { ReviewStarIcon } from "./ReviewStarIcon";

const stars = [1, 2, 3, 4, 5];
/**
 * Two points on either side share out the gap of 4, so neighbouring touch areas meet without
 * overlapping.
 */
const touchMargin = { top: 8, bottom: 8, left: 2, right: 2 };

/**
 * With rate 3, stars 1 to 3 are filled but only star 3 is checked. Undefined counts as 0 and fills
 * none.
 */
export function RateInput({ rate, onChange }: { rate: number | undefined; onChange(rate: number): void }) {
  return (
    <Layout role="radiogroup" aria-label="評価" flexDirection="row" justifyContent="center" gap={4}>
      {stars.map((star) => (
        <Touchable
          key={star}
          role="radio"
          aria-label={`星${star}つ`}
          aria-checked={star === rate}
          hitSlop={touchMargin}
          onPress={() => onChange(star)}
        >
          <ReviewStarIcon isActive={star <= (rate ?? 0)} />
          <Layout alignItems="center" justifyContent="center" pt={2} style={StyleSheet.absoluteFill}>
            <Text bold fontSize={14} color={theme.colors.white} allowFontScaling={false}>
              {star}
            </Text>
          </Layout>
        </Touchable>
      ))}
    </Layout>
  );
}
