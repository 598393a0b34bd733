/*
 * Draws a plan as a full-width card, in one of two forms. A single month gets a plain row with its
 * name and price. Longer plans get a pictured block with the months on the left and the price on
 * the right, where a discount adds the percentage and the struck normal price. The plan's colour
 * selects the pictures, and the shared frame wraps both forms.
 */
import { RightIcon } from "~/ui/icons/plain";
import { Layout } from "~/ui/layout/Layout";
import { Text } from "~/ui/layout/Text";
import { theme } from "~/ui/theme/colors";
import { viewportWidth } from "~/ui/theme/sizes";
import goldBestDeal from "../../../../../assets/icons/paid-plan/gold-best-deal.webp";
import goldGround from "../../../../../assets/icons/paid-plan/gold-plan-background.webp";
import goldRecommendedGround from "../../../../../assets/icons/paid-plan/gold-recommend-plan-background.webp";
import platinumBestDeal from "../../../../../assets/icons/paid-plan/platinum-best-deal.webp";
import platinumGround from "../../../../../assets/icons/paid-plan/platinum-plan-background.webp";
import platinumRecommendedGround from "../../../../../assets/icons/paid-plan/platinum-recommend-plan-background.webp";
import { Backdrop } from "../../pieces/Backdrop";
import { PercentOff } from "../../pieces/PercentOff";
import { BADGE_ROOM, SpecialBadge } from "../../pieces/SpecialBadge";
import { StruckPrice } from "../../pieces/StruckPrice";
import { LEAD_BLOCK_WIDTH } from "../../pieces/widths";
import { MonthlyPrice, Months, PlanCardFrame, type PlanCardProps } from "./PlanCardFrame";

const { colors } = theme;

/**
 * A new colour needs all three pictures here, since the card reads each of them by colour.
 */
const pictures = {
  gold: { ground: goldGround, recommendedGround: goldRecommendedGround, badge: goldBestDeal },
  platinum: { ground: platinumGround, recommendedGround: platinumRecommendedGround, badge: platinumBestDeal },
};

/**
 * Taken from the keys above, so the type and the pictures cannot drift apart.
 */
export type PlanColor = keyof typeof pictures;

/**
 * Computed once when the module loads. A viewport of 399 gets the smaller letters and tighter
 * spacing, one of 400 the larger.
 */
const priceLook = viewportWidth < 400 ? { fontSize: 25, px: 9, gap: 3 } : { fontSize: 28, px: 14, gap: 8 };

/** A card of the vertical list. */
export function PlanButton({
  month,
  recommend,
  normalPrice,
  discount,
  frame,
  planColor,
}: PlanCardProps & { planColor: PlanColor }) {
  // The short form returns before any picture is looked up, so the colour and the recommendation
  // play no part in it.
  if (month === 1) {
    return (
      <PlanCardFrame {...frame} isPlain>
        <Layout py={12} flexDirection="row" alignItems="center" justifyContent="center" gap={12}>
          <Text color={colors.text.secondary}>1ヶ月</Text>
          <Text color={colors.text.secondary}>{normalPrice}</Text>
        </Layout>
      </PlanCardFrame>
    );
  }

  // Both grounds are read here, and the recommendation later picks one. It also brings the badge,
  // whose overhang needs room: the price column then uses BADGE_ROOM as vertical padding in place
  // of 8.
  const { ground, recommendedGround, badge } = pictures[planColor];
  // With a discount the price line reads from old to new: the normal price struck through, an
  // arrow, then the discounted price. A normalPrice of "¥4,800" is struck as "¥4,800/月". Without a
  // discount only the normal price stands there. The left block has a minimum height, so larger
  // letters can stretch the card.
  return (
    <PlanCardFrame
      {...frame}
      badge={recommend && <SpecialBadge source={badge} label="一番お得" width={193} overhang={12} />}
    >
      <Layout flexDirection="row">
        <Layout w={LEAD_BLOCK_WIDTH} alignItems="center" justifyContent="center" style={{ minHeight: 88 }}>
          <Backdrop source={recommend ? recommendedGround : ground} />
          <Months month={month} fontSize={30} />
        </Layout>
        <Layout
          flex={1}
          px={priceLook.px}
          py={recommend ? BADGE_ROOM : 8}
          alignItems="flex-end"
          justifyContent="center"
        >
          {discount && <PercentOff percent={discount.percent} />}
          {/* With the system's letters enlarged, the price takes a line of its own instead of being cut. */}
          <Layout
            flexDirection="row"
            alignItems="center"
            justifyContent="flex-end"
            columnGap={priceLook.gap}
            style={{ flexWrap: "wrap" }}
          >
            {discount && (
              <>
                <StruckPrice text={`${normalPrice}/月`} />
                <RightIcon size={12} color={colors.icon.secondary} />
              </>
            )}
            <MonthlyPrice text={discount?.price ?? normalPrice} fontSize={priceLook.fontSize} />
          </Layout>
        </Layout>
      </Layout>
    </PlanCardFrame>
  );
}
