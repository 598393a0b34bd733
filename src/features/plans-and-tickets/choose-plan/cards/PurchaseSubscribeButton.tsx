/*
 * Draws the buy button for the selected plan, with its months and total in the label. The price is
 * looked up with the sale flag kept in the selection, and a press runs what `useConfirmPlan`
 * returns for that plan and e-mail offer.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";
import { Text } from "~/ui/layout/Text";
import { Touchable } from "~/ui/press/Touchable";
import { getPlanTypeByProductId } from "../../prices/catalogue";
import { usePrices } from "../../prices/usePrices";
import type { PlanSelection } from "./planSelection";
import { type EmailOffer, useConfirmPlan } from "./useConfirmPlan";

/**
 * The keys are the plan types that `getPlanTypeByProductId` gives. Each gradient begins and ends
 * in the same colour, with the light one in the middle.
 */
const metals = {
  GOLD: ["#CF9E6D", "#FFE5AB", "#CF9E6D"],
  PLATINUM: ["#D4D2D3", "#F0EEEF", "#D4D2D3"],
  LADIES: ["#E1D1C5", "#F4ECE3", "#E1D1C5"],
} as const;

type Props = { selection: PlanSelection; emailOffer: EmailOffer };

/** Takes no press while it cannot name the price. */
export function PurchaseSubscribeButton({ selection: { selectedPlan, atSalePrice }, emailOffer }: Props) {
  const { amount, text } = usePrices().getPlanPrice(selectedPlan, atSalePrice);
  const confirmPlan = useConfirmPlan(selectedPlan, emailOffer);
  // A missing or zero amount both disables the button and fades it to 0.4.
  return (
    <Touchable activeOpacity={0.8} disabled={!amount} onPress={() => confirmPlan()} style={!amount && { opacity: 0.4 }}>
      <LinearGradient
        colors={metals[getPlanTypeByProductId(selectedPlan.PRODUCT_ID)]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.button}
      >
        <Text bold align="center" color="#333" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7}>
          {`${selectedPlan.MONTH}ヶ月プランに加入する - 合計${text}`}
        </Text>
      </LinearGradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Little room at the sides: a browser cannot shrink the label, and the longest must fit a narrow phone.
  button: { height: 56, justifyContent: "center", paddingHorizontal: 8, borderRadius: 28 },
});
