/*
 * Draws the part of a pack's card that names the number of tickets, over a fill and with a bonus
 * line if there is a bonus. The look is decided beforehand: `ticketStyle` sets the height and
 * usual text size, `fill` the background, and `isFeatured` the emphasis. The caller also decides
 * whether a bonus counts, and passes 0 to hide it.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";
import { GiftIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import sparkle from "../../../../../assets/images/paidTicket/sparkle_gradient.webp";
import { Backdrop } from "../../pieces/Backdrop";
import { LEAD_BLOCK_WIDTH } from "../../pieces/widths";
import type { PackLook } from "./offeredPacks";

const { colors } = theme;

/**
 * These are minimum heights, so a block can still grow when its texts need more room.
 */
const heights = { compact: 52, medium: 60, normal: 88 };

/**
 * Each colour belongs to the location at the same index, so both arrays of a gradient must keep
 * the same length.
 */
const gradients = {
  gold: { colors: ["#CF9E6D", "#FFE5AB", "#CF9E6D"], locations: [0, 0.49, 1] },
  light: { colors: ["#F4DDB3", "#F7E8D0", "#FAF9F0", "#DEC4A1", "#F4DDB3"], locations: [0.01, 0.15, 0.46, 0.83, 0.95] },
} as const;

type Props = PackLook & { ticketCount: number; shownBonusCount: number };

export function TicketCountArea({ ticketCount, shownBonusCount, ticketStyle, fill, isFeatured }: Props) {
  // A featured pack gets 36 whatever its style. Otherwise "normal" gives 28 and the other two
  // styles 20, each with a line height 6 larger.
  const usualSize = ticketStyle === "normal" ? 28 : 20;
  const fontSize = isFeatured ? 36 : usualSize;
  // The fill comes before the texts because later siblings are drawn on top. A "plain" fill
  // matches neither branch and leaves the block's own light background.
  return (
    <Layout style={[styles.block, { minHeight: heights[ticketStyle] }]}>
      {fill === "sparkle" && <Backdrop source={sparkle} />}
      {(fill === "gold" || fill === "light") && (
        <LinearGradient
          {...gradients[fill]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Text bold fontSize={fontSize} lineHeight={fontSize + 6}>
        {ticketCount}
        <Text bold fontSize={13}>
          枚
        </Text>
      </Text>
      {shownBonusCount > 0 && (
        <BonusLine count={shownBonusCount} isSmall={ticketStyle === "compact"} isOnPill={isFeatured} />
      )}
    </Layout>
  );
}

// Darker than the red of the discounts, which could not be read on gold.
const bonusColor = colors.red;

/**
 * On a featured pack the line sits on a translucent white pill, which sets it off from the fill
 * behind.
 */
function BonusLine({ count, isSmall, isOnPill }: { count: number; isSmall: boolean; isOnPill?: boolean }) {
  return (
    <Layout flexDirection="row" alignItems="center" gap={2} style={isOnPill && styles.pill}>
      <Text bold fontSize={isSmall ? 14 : 16} lineHeight={isSmall ? 17 : 20} color={bonusColor}>
        +{count}
        <Text bold fontSize={isSmall ? 10 : 13} color={bonusColor}>
          枚
        </Text>
      </Text>
      <GiftIcon size={isSmall ? 10 : 12} color={bonusColor} />
    </Layout>
  );
}

const styles = StyleSheet.create({
  block: {
    width: LEAD_BLOCK_WIDTH,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.background.light,
  },
  pill: { paddingHorizontal: 5, paddingVertical: 2, borderRadius: 10, backgroundColor: "rgba(255, 255, 255, 0.6)" },
});
