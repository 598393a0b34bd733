/*
 * Draws one ticket pack as a pressable card, with the ticket count beside the price and a badge on
 * some packs. The pack says what is sold, usePrices what it costs, and getTicketDisplayProps how
 * rich the card looks. The trial pack uses the same card as the shop's list.
 */
import { StyleSheet } from "react-native";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { RightIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { theme } from "~/ui/theme/colors";
import { isNarrowPhone } from "~/ui/theme/sizes";
import bestDeal from "../../../../../assets/icons/paid-ticket/best-deal.webp";
import popular from "../../../../../assets/icons/paid-ticket/popular.webp";
import { PercentOff } from "../../pieces/PercentOff";
import { BADGE_ROOM, SpecialBadge } from "../../pieces/SpecialBadge";
import { StruckPrice } from "../../pieces/StruckPrice";
import { type PackDiscount, packDiscountOf } from "../../prices/packPrices";
import { yenText } from "../../prices/planPrices";
import { usePrices } from "../../prices/usePrices";
import { getTicketDisplayProps, type OfferedPack } from "./offeredPacks";
import { TicketCountArea } from "./TicketCountArea";

const { colors } = theme;

/**
 * The keys are the values of `specialBadgeType`, so a new badge type needs its picture and label
 * here.
 */
const badges = { "best-deal": { source: bestDeal, label: "一番お得" }, popular: { source: popular, label: "人気" } };

/** One pack's card. Without a known price there is none. */
export function TicketButton({ pack, onPress }: { pack: OfferedPack; onPress(): void }) {
  const { getTicketPackPrice, oneTicketPrice } = usePrices();
  const hasShadow = useCurrentUser().currentUser?.abTestPaidPlanScreen === "B";
  const price = getTicketPackPrice(pack.TICKET_MENU_ID);
  if (!price) return null;

  // A pack can carry a bonus count while no sale runs. The card therefore passes it on only under
  // `isExtraTicketSale`; otherwise it passes 0, which hides the bonus line.
  const { ticketCount, isExtraTicketSale, bonusCount = 0 } = pack;
  const look = getTicketDisplayProps(pack);
  // The badge is a sibling of the card and not its child, since the card's hidden overflow would
  // cut off the 8 by which the badge hangs over.
  return (
    <Touchable onPress={() => onPress()}>
      <Layout style={[styles.card, hasShadow && styles.shadow]}>
        <TicketCountArea {...look} ticketCount={ticketCount} shownBonusCount={isExtraTicketSale ? bonusCount : 0} />
        <PriceArea
          text={price.text}
          discount={packDiscountOf(price.amount, ticketCount, oneTicketPrice)}
          isLarge={look.ticketStyle === "normal"}
          py={look.specialBadgeType ? BADGE_ROOM : 4}
        />
      </Layout>
      {look.specialBadgeType && <SpecialBadge {...badges[look.specialBadgeType]} width={97} overhang={8} />}
    </Touchable>
  );
}

const largePriceSize = isNarrowPhone ? 24 : 28;

type PriceProps = { text: string; discount?: PackDiscount; isLarge: boolean; py: number };

/**
 * With a discount, the normal price is struck out ahead of the real one and the percentage stands
 * above them. The row may wrap, so two long prices on a narrow phone take two lines instead of
 * running out of the card.
 */
function PriceArea({ text, discount, isLarge, py }: PriceProps) {
  const fontSize = isLarge ? largePriceSize : 20;
  return (
    <Layout flex={1} py={py} pr={isNarrowPhone ? 9 : 14} alignItems="flex-end" justifyContent="center">
      {discount && <PercentOff percent={discount.discountPercentages} />}
      <Layout
        flexDirection="row"
        alignItems="center"
        justifyContent="flex-end"
        columnGap={4}
        style={{ flexWrap: "wrap" }}
      >
        {discount && (
          <>
            <StruckPrice text={yenText(discount.normalPrice)} fontSize={18} />
            <RightIcon size={12} color={colors.icon.secondary} />
          </>
        )}
        <Text bold fontSize={fontSize} lineHeight={fontSize + 6}>
          {text}
        </Text>
      </Layout>
    </Layout>
  );
}

/**
 * The hidden overflow clips the coloured count block to the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    overflow: "hidden",
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: "#E6E5E4",
    backgroundColor: colors.base,
  },
  shadow: { boxShadow: "0 2px 6px rgba(166, 157, 148, 0.4)" },
});
