import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { UnsuspendUserDocument } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { navigateWithReset } from "~/core/navigation/go";
import { useCurrentUserOffers } from "~/member/campaigns/useCurrentUserOffers";
import { readChangedCurrentUser } from "~/member/current/serverReads";
import { showFailureAlert } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";

export function useUnsuspendUserUsecase() {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { refetchOffers } = useCurrentUserOffers();

  // Only the server knows the new status, so here the reading belongs to the action. It accepts a second try.
  async function endSuspension() {
    await client.mutate({ mutation: UnsuspendUserDocument });
    refetchOffers().catch(reportError);
    await readChangedCurrentUser(client);
  }

  const { run: unsuspendUser, busy: loading } = useOneAtATime(async () => {
    try {
      await withLoadingAndBackIgnored(endSuspension);
    } catch (error) {
      return showFailureAlert(error, "エラーが発生しました");
    }
    // The status watch may have been first.
    if (navigation.isFocused()) navigateWithReset(navigation, "Home");
  });

  return { unsuspendUser, loading };
}
