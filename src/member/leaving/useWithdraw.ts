import { useWithdrawMutation, type WithdrawInput } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { memberVar } from "~/core/signIn/memberVar";
import { sleepByPromise } from "~/core/sleep";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoading, withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { UserEvent, useUserEvent } from "../analytics/useUserEvent";
import { useCurrentUser } from "../current/CurrentUserProvider";
import { logout } from "./useLogout";

const farewellMs = 1000;

/** The account may be closed already, and the server refuse whatever else is sent. */
export const isWithdrawingVar = memberVar(false);

/** `withdraw` raises and lowers the loading overlay itself, never fails, and answers whether the account is closed. */
export function useWithdrawUsecase() {
  const [sendWithdraw] = useWithdrawMutation();
  const { isMan } = useCurrentUser();
  const { sendEventByGender } = useUserEvent();

  const { run: withdraw, busy: loading } = useOneAtATime(async (withdrawInput: WithdrawInput) => {
    isWithdrawingVar(true);
    try {
      await withLoadingAndBackIgnored(() => sendWithdraw({ variables: { withdrawInput } }));
    } catch (error) {
      showFailureAlert(error, "通信に失敗しました。");
      reportError(error);
      isWithdrawingVar(false);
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
