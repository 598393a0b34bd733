import { useWithdrawMutation, type WithdrawInput } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { sleepByPromise } from "~/core/sleep";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoading, withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { UserEvent, useUserEvent } from "../analytics/useUserEvent";
import { useCurrentUser } from "../current/CurrentUserProvider";
import { logout } from "./useLogout";

const farewellMs = 1000;

/** `withdraw` raises and lowers the loading overlay itself, never fails, and answers whether the account is closed. */
export function useWithdrawUsecase() {
  const [sendWithdraw] = useWithdrawMutation();
  const { isMan } = useCurrentUser();
  const { sendEventByGender } = useUserEvent();

  const { run: withdraw, busy: loading } = useOneAtATime(async (withdrawInput: WithdrawInput) => {
    try {
      await withLoadingAndBackIgnored(() => sendWithdraw({ variables: { withdrawInput } }));
    } catch (error) {
      showFailureAlert(error, "通信に失敗しました。");
      reportError(error);
      return false;
    }

    sendEventByGender({
      isMan,
      event: UserEvent.Withdraw,
      eventByMan: UserEvent.WithdrawByMan,
      eventByWoman: UserEvent.WithdrawByWoman,
    });
    await logout();
    // The calling screen has gone by now, so the overlay cannot hang on it.
    void withLoading(() => sleepByPromise(farewellMs));
    return true;
  });

  return { loading, withdraw };
}
