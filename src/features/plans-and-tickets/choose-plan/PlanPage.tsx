/*
 * Frames a plan screen: the children scroll, while the buy button sits outside the scroll view and
 * stays in sight. The caller owns the selection, which is only passed through to the button.
 */
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Layout } from "~/ui/layout/Layout";
import { theme } from "~/ui/theme/colors";
import { SCREEN_PADDING_PX } from "~/ui/theme/sizes";
import type { PlanSelection } from "./cards/planSelection";
import { PurchaseSubscribeButton } from "./cards/PurchaseSubscribeButton";
import type { EmailOffer } from "./cards/useConfirmPlan";

type Props = { selection: PlanSelection; emailOffer: EmailOffer; children: ReactNode };

/** A scrolling page above the buy button. */
export function PlanPage({ selection, emailOffer, children }: Props) {
  // The button keeps 12 above the device's bottom inset but never has less than 40 below it: an
  // inset of 34 gives 46, while 0 or 20 gives 40.
  const { bottom } = useSafeAreaInsets();
  return (
    <Layout flex={1} backgroundColor={theme.colors.base}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_PX, paddingBottom: 24 }}
      >
        {children}
      </ScrollView>
      <Layout
        p={SCREEN_PADDING_PX}
        pb={Math.max(40, bottom + 12)}
        style={{ boxShadow: "0 -2px 8px rgba(166, 157, 148, 0.2)" }}
      >
        <PurchaseSubscribeButton selection={selection} emailOffer={emailOffer} />
      </Layout>
    </Layout>
  );
}
