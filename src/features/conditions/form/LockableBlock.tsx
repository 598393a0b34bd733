import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useLadiesPlanRequiredModal } from "~/features/plans-and-tickets/ladies-prompt/useLadiesPlanRequiredModal";
import { showModalToRequireIdentification } from "~/features/send-like/identity/identityModal";
import { useToPaidPlanScreen } from "~/member/status/useToPaidPlanScreen";
import { Layout } from "~/ui/layout/Layout";
import { Touchable } from "~/ui/press/Touchable";
import { UNSEEN_GROUND } from "~/ui/theme/colors";
import type { Lock } from "../model/locks";

/** While it is locked, a press anywhere on it leads to what the member lacks. */
export function LockableBlock({ lock, children }: { lock: Lock | undefined; children: ReactNode }) {
  const { directToPaidSubscriptionPlan, directToPaidPlatinumPlan } = useToPaidPlanScreen();
  const { openLadiesPlanRequiredModal } = useLadiesPlanRequiredModal("approachFilter");
  const waysOut = {
    identity: {
      "aria-label": "本人確認をして絞り込む",
      onPress: () => showModalToRequireIdentification({ description: "気になるお相手を\n検索することができます" }),
    },
    plan: { "aria-label": "有料プランで絞り込む", onPress: directToPaidSubscriptionPlan },
    platinum: { "aria-label": "プラチナプランで絞り込む", onPress: directToPaidPlatinumPlan },
    ladiesPlan: { "aria-label": "レディースプランで絞り込む", onPress: openLadiesPlanRequiredModal },
  };

  return (
    <Layout>
      {/* Android would drop this view, and a raised thumb in it would rise above the cover. */}
      <Layout collapsable={false} gap={24}>
        {children}
      </Layout>
      {lock && <Touchable {...waysOut[lock]} style={[StyleSheet.absoluteFill, { backgroundColor: UNSEEN_GROUND }]} />}
    </Layout>
  );
}
