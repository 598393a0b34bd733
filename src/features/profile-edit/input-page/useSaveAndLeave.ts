import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { reportError } from "~/core/crash/crashReporter";
import { goBackIfInFront } from "~/core/navigation/go";
import { readMemberIfUnanswered } from "~/member/current/changeHeldMember";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { showFailureAlert } from "~/ui/overlays/alerts";

/** The save of a screen that edits one thing. After a failure it stays, with what was typed. */
export function useSaveAndLeave(failureTitle: string) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { refetchChangedUser } = useCurrentUser();

  return async (send: () => Promise<unknown>) => {
    try {
      await send();
    } catch (error) {
      readMemberIfUnanswered(client, error);
      return showFailureAlert(error, failureTitle);
    }
    refetchChangedUser().catch(reportError);
    goBackIfInFront(navigation);
  };
}
