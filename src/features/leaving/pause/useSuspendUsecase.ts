/*
 * Suspends the account and brings the app into line with it. After the server accepts, the held
 * member is changed first, the offers are read again in the background, and an alert leads to the
 * suspended member's page. A failed request ends in an alert, without those steps.
 */
import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { SuspendUserDocument, UserStatus } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { resetOnto } from "~/core/navigation/go";
import { useCurrentUserOffers } from "~/member/campaigns/useCurrentUserOffers";
import { changeHeldMember, readMemberIfUnanswered } from "~/member/current/changeHeldMember";
import { showConfirmOnlyOk, showFailureAlert } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";

export function useSuspendUsecase() {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { refetchOffers } = useCurrentUserOffers();

  const { run: suspend, busy: loading } = useOneAtATime(async () => {
    try {
      await withLoadingAndBackIgnored(() => client.mutate({ mutation: SuspendUserDocument }));
    } catch (error) {
      readMemberIfUnanswered(client, error);
      return showFailureAlert(error, "エラーが発生しました");
    }
    // The tabs' status watch answers this by taking the screen away, while the alert still stands.
    changeHeldMember(client, () => ({ status: UserStatus.Suspend, canUnsuspend: false }));
    // Not awaited: the suspension already stands, so a failure here is reported and does not hold
    // up the alert.
    refetchOffers().catch(reportError);
    showConfirmOnlyOk({
      title: "休会処理を完了しました",
      message: "1週間以上経つと、マイページから休会解除することができます",
      // The stack is replaced only when the member presses OK.
      onOk: () => resetOnto(navigation, "MyPageForSuspend"),
    });
  });

  return { suspend, loading };
}
