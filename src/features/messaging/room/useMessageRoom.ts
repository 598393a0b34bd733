/*
 * Joins the held messages of a room with those still being sent, and supplies what the screen
 * needs to show and send them. Text and pictures go out by different ways, but both reload the
 * messages after a success and have the match refreshed after a failure. The draft is read only at
 * the moment of sending. Reading reports and rating requests run from here as well, on the same
 * messages.
 */
import { useApolloClient } from "@apollo/client";
import type { MatchWithOpponentUser, Message } from "~/api/records";
import { reportError } from "~/core/crash/crashReporter";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { refreshMatch } from "../common/heldMatch";
import { toChatRecords } from "../model/chatRecords";
import { hasMessageOf, isBlank } from "../model/messages";
import { limitEndOf } from "../model/timeLimit";
import { getDraftMessage, returnToDraft, updateDraftMessage } from "../sending/drafts";
import { useMessagesOnTheirWay } from "../sending/outbox";
import { useSendMessageUsecase } from "../sending/useSendMessageUsecase";
import { useSendImageMessageUsecase } from "./composer/useSendImageMessageUsecase";
import { useRatingRequests } from "./useRatingRequests";
import { useReadReports } from "./useReadReports";

export type LoadedRoom = {
  myId: number;
  match: MatchWithOpponentUser;
  messages: readonly Message[];
  /**
   * Compared by identity alone: a new object makes useReadReports look for unread messages again,
   * even when the messages are the same.
   */
  lastRead: object;
  /**
   * Should not reject, since sendImage awaits it inside a callback that must not fail.
   */
  reload(): Promise<void>;
};

/** The conversation of a room that has all it needs. Nothing here follows the text that is being typed. */
export function useMessageRoom({ myId, match, messages, lastRead, reload }: LoadedRoom) {
  const matchId = match.id;
  const client = useApolloClient();
  const { currentUser, isMan, isIdentified, isPaidContentsAvailable, refetchChangedUser } = useCurrentUser();
  const { sendMessage, sending } = useSendMessageUsecase();
  const { sendImageMessage } = useSendImageMessageUsecase();
  const { requestReviewAfterSend } = useRatingRequests(messages, myId);
  const onTheirWay = useMessagesOnTheirWay(matchId);
  useReadReports({ matchId, myId, messages, lastRead });

  // Counts held messages alone, so a first message still on its way does not make it true.
  const hasUserMessage = hasMessageOf(messages, myId);

  // The rating request is not awaited, so its pause does not hold up the rest. The member is
  // fetched again only as long as the held history knows no first message.
  async function afterSend() {
    await reload();
    requestReviewAfterSend();
    if (!currentUser?.userHistory?.firstMessagedAt) await refetchChangedUser().catch(reportError);
  }

  // Fetches the draft at the press, not through a hook, which would draw the room again at every
  // letter. A blank draft ends here without calling onSend.
  function sendDraft(onSend: () => void) {
    const body = getDraftMessage(matchId);
    if (isBlank(body)) return;
    sendMessage({
      matchId,
      body,
      // Empties the field before the caller's own step, so that the caller finds the draft already
      // cleared.
      onSend() {
        updateDraftMessage(matchId, "");
        onSend();
      },
      onSent: afterSend,
      onFailed(unsent) {
        returnToDraft(matchId, unsent);
        // The reason may be that the time has run out, or that the partner has gone.
        refreshMatch(client, matchId);
      },
    });
  }

  // The whole onSent runs under the loading overlay, so the reload is finished before the caller's
  // step and before the overlay goes.
  function sendImage(fromLibrary: boolean, onSent: () => void) {
    sendImageMessage({
      writer: { client, myId, matchId },
      fromLibrary,
      async onSent() {
        await reload();
        onSent();
        requestReviewAfterSend();
      },
      onFailed: () => refreshMatch(client, matchId),
    });
  }

  // Writing takes an identified member, and for a man paid contents too: an identified man without
  // them gets false, an identified woman true. A message on its way already counts as the first
  // one sent, whereas the countdown stays until a message of the member is among the held ones.
  // The limit keeps its endsAt even then, so that the popup can fade out.
  return {
    records: toChatRecords({ myId, match, messages, onTheirWay }),
    canSendMessage: isIdentified && (!isMan || isPaidContentsAvailable),
    hasUserMessage,
    isSentFirstTextMessage: hasUserMessage || onTheirWay.length > 0,
    limit: { endsAt: limitEndOf(match), isShown: match.timeLimitStatus === "WithinTimeLimit" && !hasUserMessage },
    sending,
    sendDraft,
    sendImage,
  };
}
