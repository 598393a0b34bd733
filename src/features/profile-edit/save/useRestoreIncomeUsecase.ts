/*
 * Sends the withdrawal of a waiting raise through `sendOnce`, then brings the held member into
 * line and reads the member and the offers again. A failure ends in an alert, and leaves the held
 * record and the caller's form untouched.
 */
import { useRestoreIncomeMutation } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { sendOnce } from "~/core/requests/sendOnce";
import { useCompositedCurrentUser } from "~/member/campaigns/useCompositedCurrentUser";
import { writeIntoHeldMember } from "~/member/current/changeHeldMember";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";

/** Withdraws a raise that waits for its proof. */
export function useRestoreIncomeUsecase(onRestored: () => void) {
  const { refetchChangedUser, refetchOffers } = useCompositedCurrentUser();
  const [restoreIncome, { client }] = useRestoreIncomeMutation();

  // An empty reading proves nothing and counts as not restored. A missing `latestIncome` or one
  // with another status counts as restored.
  async function isRestored() {
    const reread = await refetchChangedUser();
    return !!reread && reread.latestIncome?.status !== "Screening";
  }

  async function restore() {
    const outcome = await sendOnce({ name: "restoreIncome", send: restoreIncome, hasArrived: isRestored });
    if (outcome.kind !== "done") return showFailureAlert(outcome.error, "処理に失敗しました");

    onRestored();
    // Should the reading fail, the row would go on asking about a raise that is gone.
    writeIntoHeldMember(client, () => ({ latestIncome: null }));
    // Each reading catches its own error: the raise is already withdrawn, so a failed reading is
    // reported and not shown as a failed withdrawal.
    await Promise.all([refetchChangedUser().catch(reportError), refetchOffers().catch(reportError)]);
  }

  return () => withLoadingAndBackIgnored(restore);
}
