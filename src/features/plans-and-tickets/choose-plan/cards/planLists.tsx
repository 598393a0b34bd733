/*
 * Lays out the four plans of a family as a radio group, either as a column or as a row that
 * scrolls sideways. Both lists share the order of plans and hand the same selection to every card,
 * so choosing one card releases the others. The cards look up their own prices; the lists decide
 * only on sale price, recommendation and colours.
 */
import { ScrollView } from "react-native";
import { WithMasterData } from "~/member/master/WithMasterData";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import { getPlanTypeByProductId, type PlanFamily } from "../../prices/catalogue";
import { PlanButtonWrapper } from "./PlanButtonWrapper";
import type { PlanSelection } from "./planSelection";

const { colors } = theme;

type Props = { targetPlan: PlanFamily; selection: PlanSelection };

/**
 * Fixes the order in which the cards appear, from twelve months down to one.
 */
const longestFirst = (family: PlanFamily) => [
  family.ONE_YEAR,
  family.SIX_MONTHS,
  family.THREE_MONTHS,
  family.ONE_MONTH,
];

/**
 * Each look is spread into the card as its two colour props.
 */
const looks = {
  gold: { planColor: "gold", selectedBorderColor: colors.icon.primary },
  platinum: { planColor: "platinum", selectedBorderColor: colors.border.primary },
} as const;

/** A single month is never on sale. */
export function PlanList({ targetPlan, selection, isSale = false }: Props & { isSale?: boolean }) {
  // The type of the whole family is read from its one-month plan. Any type other than Platinum,
  // Ladies included, gets the gold look.
  const isPlatinum = getPlanTypeByProductId(targetPlan.ONE_MONTH.PRODUCT_ID) === "PLATINUM";
  return (
    <Layout style={{ minHeight: 200 }}>
      <WithMasterData>
        <Layout role="radiogroup" gap={isSale ? 24 : 20}>
          {longestFirst(targetPlan).map((plan) => (
            <PlanButtonWrapper
              key={plan.PRODUCT_ID}
              plan={plan}
              selection={selection}
              atSalePrice={isSale && plan.MONTH > 1}
              recommend={plan.MONTH === 6}
              {...(isPlatinum ? looks.platinum : looks.gold)}
            />
          ))}
        </Layout>
      </WithMasterData>
    </Layout>
  );
}

/** Reaches through the screen's side margins. */
export function HorizontalPlanList({ targetPlan, selection }: Props) {
  // The negative margin widens the scroll area to the screen's edges, and the equal padding inside
  // brings the first card back in line with the rest of the page.
  return (
    <Layout mx={-SCREEN_PADDING_PX} style={{ minHeight: 152 }}>
      <WithMasterData>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <Layout role="radiogroup" flexDirection="row" gap={12} px={SCREEN_PADDING_PX} py={16}>
            {longestFirst(targetPlan).map((plan) => (
              <PlanButtonWrapper
                key={plan.PRODUCT_ID}
                direction="horizontal"
                plan={plan}
                selection={selection}
                recommend={plan.MONTH === 6}
                selectedBorderColor={colors.primary}
              />
            ))}
          </Layout>
        </ScrollView>
      </WithMasterData>
    </Layout>
  );
}
