/*
 * Drives the last step of a withdrawal. It gives the screen a label for the reason, a loading flag
 * and the submit action, and asks for a review when the reason is a found partner. Submitting
 * either goes through a confirmation or, for "LoverByVelmoria", withdraws at once and then opens
 * the report modal.
 */
import { useState } from "react";
import type { WithdrawInput } from "~/api/generated";
import { useWhenDue } from "~/core/useWhenDue";
import { useWithdrawUsecase } from "~/member/leaving/useWithdraw";
import { getLabelFromEnumMaster } from "~/member/master/options";
import { useMasterData } from "~/member/master/useMasterData";
import { useReview } from "~/member/rating/useReview";
import { showConfirm } from "~/ui/overlays/alerts";
import { openVelmoriaReportModal } from "./velmoriaReportModal";

const REVIEW_DELAY_MS = 500;

export function useWithdrawConfirm(inputData: WithdrawInput) {
  const { reason } = inputData;
  const { withdraw, loading } = useWithdrawUsecase();
  const { withdrawalReasons } = useMasterData().withdrawalReason;
  const { requestReview } = useReview();

  const [isLeaving, setLeaving] = useState(false);
  const hasFoundLover = reason === "LoverByVelmoria" || reason === "LoverByOther";
  useWhenDue(
    hasFoundLover && !isLeaving,
    REVIEW_DELAY_MS,
    () => void requestReview({ triggerEvent: "AfterSelectFoundLover" }),
  );

  async function submit() {
    // Set before either path starts, which turns the review condition false. It is not set back,
    // so a dismissed confirmation does not bring the review request back.
    setLeaving(true);
    if (reason !== "LoverByVelmoria") {
      return showConfirm({ title: "本当に退会してよろしいですか？", onOk: () => void withdraw(inputData) });
    }
    // By then this screen has gone, and the modal lies over the welcome screen.
    if (await withdraw(inputData)) openVelmoriaReportModal();
  }

  return { loading, reasonLabel: getLabelFromEnumMaster(withdrawalReasons, reason), submit };
}
