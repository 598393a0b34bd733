/*
 * Runs the undo of a skip in two steps, each limited to one run at a time. The first waits for
 * open swipes, looks up the last skipped member and opens the ticket sheet. The second starts from
 * that sheet, sends the undo, refreshes the balance whatever the outcome, and selects the day's
 * set again so that the deck follows the server.
 */
import { useApolloClient } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { LatestSkippedUserDocument, type LatestSkippedUserQuery, UndoSkipDocument } from "~/api/generated";
import { afterChange } from "~/core/requests/afterChange";
import { isRefusal, serverMessage } from "~/core/serverErrors";
import { openTicketSheet } from "~/features/send-like/sheet/openTicketSheet";
import { useRefreshBalance } from "~/member/tickets/useRefreshBalance";
import { showFailureAlert, tellUntilRead } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { UndoSkipModalContent } from "./UndoSkipModalContent";
import type { Selection } from "./useSelection";

const failureTitle = "エラーが発生しました";

/** Brings back the member who was skipped last, for a ticket. */
export function useUndoSkipUsecase({ swipeLog, reselect }: Selection) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const refreshBalance = useRefreshBalance();

  const undo = useOneAtATime(async (targetUserId: number) => {
    try {
      await client
        .mutate({ mutation: UndoSkipDocument, variables: { input: { targetUserId } } })
        .finally(refreshBalance);
    } catch (error) {
      showFailureAlert(error, serverMessage(error) ?? failureTitle);
      // Without the server's word it may have been charged.
      if (isRefusal(error)) return;
    }
    // Reached after success and after an unclear failure, so a member who was brought back after
    // all still shows up.
    await reselect();
  });

  const confirm = useOneAtATime(async () => {
    // Or the sheet would offer the member before the one who has just been skipped.
    await swipeLog.allAnswered();
    const answer = await client
      .query<LatestSkippedUserQuery>({
        query: LatestSkippedUserDocument,
        fetchPolicy: "no-cache",
        context: afterChange,
      })
      .catch((error) => showFailureAlert(error, failureTitle));
    // The member may have left the screen during the two waits, and the sheet would then open over
    // another one.
    if (!answer || !navigation.isFocused()) return;

    const user = answer.data.latestSkippedUser;
    if (!user) return tellUntilRead({ title: "戻せるお相手がいません" });
    // Resolves only when the sheet closes, which keeps confirm busy, and with it isUnderWay, for
    // as long as the sheet is up.
    await new Promise<void>((onClosed) =>
      openTicketSheet({
        id: "UndoSkipModal",
        snapPoint: 480,
        renderContent: (choose) => (
          <UndoSkipModalContent latestSkippedUser={user} executeUndo={() => choose(() => undo.run(user.id))} />
        ),
        onClosed,
      }),
    );
  });

  // isSending covers the paid request alone, while isUnderWay also spans the lookup and the open
  // sheet.
  return { confirmUndoSkip: confirm.run, isSending: undo.busy, isUnderWay: confirm.busy || undo.busy };
}
