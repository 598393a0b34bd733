/*
 * Sends a text for a screen and tells it through callbacks how that went. `sendText` settles what
 * really goes out and gives back any failure with the words still unsent; this hook adds the error
 * report, the alert and the analytics event, and lets `useOneAtATime` guard the whole run.
 */
import { useApolloClient } from "@apollo/client";
import { reportError } from "~/core/crash/crashReporter";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { showAlertDialogWithError } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { sendText } from "./sendText";

type Send = {
  matchId: number;
  body: string;
  /** Runs only when the press counts: none does while a send is under way. */
  onSend?(): void;
  /** These two may run after the screen has closed. */
  onSent(): void;
  /**
   * Gets only what did not go out, which can be less than `body` when an earlier try of its first
   * lines turns out to have arrived.
   */
  onFailed(unsent: string): void;
};

export function useSendMessageUsecase() {
  const client = useApolloClient();
  const { currentUser, isMan } = useCurrentUser();
  const { sendEventByGender } = useUserEvent();

  const send = useOneAtATime(async ({ matchId, body, onSend, onSent, onFailed }: Send) => {
    // Without a member none of the callbacks runs, not even `onSend`.
    if (!currentUser) return;
    onSend?.();
    const failure = await sendText({ client, myId: currentUser.id, matchId }, body);
    if (failure) {
      reportError(failure.error);
      onFailed(failure.unsent);
      return showAlertDialogWithError(failure.error);
    }
    onSent();
    sendEventByGender({
      isMan,
      event: UserEvent.SendMessage,
      eventByMan: UserEvent.SendMessageByMan,
      eventByWoman: UserEvent.SendMessageByWoman,
    });
  });

  return { sendMessage: send.run, sending: send.busy };
}
