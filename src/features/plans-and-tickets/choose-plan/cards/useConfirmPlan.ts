import { askToConfirm } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import type { Plan } from "../../prices/catalogue";
import { usePlanEmail } from "../../purchase/guidanceEmails";
import { useIsTestAccount } from "../../purchase/useIsTestAccount";
import { usePurchaseNotHere } from "../../purchase/usePurchaseNotHere";
import { useSharedWebPurchaseGuidanceModal } from "../../purchase/useSharedWebPurchaseGuidanceModal";

/** When the e-mail that leads to the web is offered: before the confirming step and in it, only in it, or not at all. */
export type EmailOffer = "first" | "last" | "never";

const oneMonthWarning = {
  title: "プラン選択の確認",
  message: "長期プランの方がお得です。\nこのまま1ヶ月プランを購入しますか？",
  okText: "1ヶ月プランで続ける",
};

/** Gives what a press on the buy button starts. Every later step is about the plan of that press. */
export function useConfirmPlan(plan: Plan, emailOffer: EmailOffer): () => void {
  const email = usePlanEmail(plan);
  const isTestAccount = useIsTestAccount();
  const confirmSelectedPlan = usePurchaseNotHere(email, { offersEmail: emailOffer !== "never" });

  const { run: confirm } = useOneAtATime(async () => {
    if (plan.MONTH > 1 || (await askToConfirm(oneMonthWarning))) await confirmSelectedPlan();
  });
  const { openWebPurchaseGuidanceModal } = useSharedWebPurchaseGuidanceModal({
    ...email,
    purchaseTargetText: "有料プラン",
    onPressNormalPurchase: confirm,
  });

  return emailOffer === "first" && !isTestAccount ? openWebPurchaseGuidanceModal : confirm;
}
