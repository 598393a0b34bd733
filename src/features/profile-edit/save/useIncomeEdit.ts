/*
 * Decides what a tap on the income row does. The caller passes `startEdit`, which opens the
 * editing, and `incomeGateOf` names the case: start at once, ask first, settle a raise that waits,
 * or refuse. Withdrawing a raise goes through `useRestoreIncomeUsecase`, which calls `onRestored`
 * on success.
 */
import { useNavigation } from "@react-navigation/native";
import type { CurrentUser } from "~/api/records";
import { crashReporter } from "~/core/crash/crashReporter";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { showUnderReviewAlert } from "../rows/screeningAlerts";
import { askAboutCertifiedIncome, askAboutWaitingRaise } from "./incomeDialogs";
import { incomeGateOf, incomeStatusLabelOf } from "./incomeGate";
import { useRestoreIncomeUsecase } from "./useRestoreIncomeUsecase";

/**
 * Sends both statuses along, since it is their combination that does not fit.
 */
function reportContradiction({ latestIncome, incomeConfirmationStatus }: CurrentUser) {
  crashReporter.notify(new Error("年収審査ステータス不整合"), {
    severity: crashReporter.Severity.Error,
    section: "income",
    values: { context: "useMyProfileEdit", lastIncomeStatus: latestIncome?.status, incomeConfirmationStatus },
  });
}

/** The income row's label and its answer to a tap. */
export function useIncomeEdit(member: CurrentUser, onRestored: () => void) {
  const navigation = useNavigation();
  const restoreIncome = useRestoreIncomeUsecase(onRestored);

  // Any other answer leaves the raise as it is.
  async function settleWaitingRaise() {
    const answer = await askAboutWaitingRaise();
    if (answer === "元に戻す") await restoreIncome();
    if (answer === "提出する") navigation.navigate("MemberStatus");
  }

  // `startEdit` is reached from "open", and from "certified" after "編集する"; the other cases leave
  // the income unedited.
  const passGate = useOneAtATime(async (startEdit: () => void) => {
    switch (incomeGateOf(member)) {
      case "open":
        return startEdit();
      case "certified":
        if ((await askAboutCertifiedIncome()) === "編集する") startEdit();
        return;
      case "raiseWaitsForProof":
        // Returned, so that this run lasts until the dialog is answered and a withdrawal has
        // finished.
        return settleWaitingRaise();
      case "proofUnderReview":
        return showUnderReviewAlert();
      case "contradictory":
        return reportContradiction(member);
    }
  });

  return { statusLabel: incomeStatusLabelOf(member), onPressIncome: passGate.run };
}
