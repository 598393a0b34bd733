/*
 * Sends a report and carries it to its end: first the mutation, then the local block and the home
 * queries, then a notice. When that notice resolves, `isTold` turns true and `useLeaveWhen` goes
 * home. A failure ends the chain at the alert, so `isTold` stays false and the member stays on the
 * screen.
 */
import { useState } from "react";
import { type ReportUserInput, useReportUserMutation } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { goHome } from "~/core/navigation/go";
import { useLeaveWhen } from "~/core/navigation/useLeaveWhen";
import { noteBlocked } from "~/member/blocking/blockedIds";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { showFailureAlert, tellUntilRead } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";

/** `reportUser` tells its outcome itself and never fails. The server blocks whoever is reported. */
export function useReportUsecase() {
  const [sendReport] = useReportUserMutation();
  const { refetchHomeQueries } = useCurrentUser();
  const [isTold, setTold] = useState(false);
  useLeaveWhen(isTold, goHome);

  const { run: reportUser, busy: loading } = useOneAtATime(async (reportUserInput: ReportUserInput) => {
    try {
      await sendReport({ variables: { reportUserInput } });
    } catch (error) {
      reportError(error);
      return showFailureAlert(error, "エラーが発生しました");
    }
    // Reached only once the mutation has resolved, as the catch returns: a failed report must not
    // hide anybody locally.
    noteBlocked(reportUserInput.targetUserId);
    refetchHomeQueries();
    // Not awaited, so the run ends while the notice is still up.
    void tellUntilRead({ title: "通報しました" }).then(() => setTold(true));
  });

  return { reportUser, loading };
}
