import { useApolloClient } from "@apollo/client";
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { MarkMessagesAsReadDocument, UnreadCountDocument } from "~/api/generated";
import type { Message } from "~/api/records";
import { reportError } from "~/core/crash/crashReporter";
import { memberVar } from "~/core/signIn/memberVar";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { type Client, readAfterChange, refreshMatchLists } from "~/member/current/serverReads";
import { refreshMatch } from "../common/heldMatch";
import { unreadIdsOf } from "../model/messages";

// Outlives the room: the held messages go on looking unread, and the next visit shows those first.
const reportedIdsVar = memberVar<ReadonlySet<number>>(new Set());

/** Tells whether the server has taken the report. */
async function markMessagesAsRead(client: Client, matchId: number, messageIds: number[]) {
  reportedIdsVar(new Set([...reportedIdsVar(), ...messageIds]));
  try {
    await client.mutate({ mutation: MarkMessagesAsReadDocument, variables: { input: { matchId, messageIds } } });
    return true;
  } catch (error) {
    reportError(error);
    reportedIdsVar(new Set([...reportedIdsVar()].filter((id) => !messageIds.includes(id))));
    return false;
  }
}

type Seen = { matchId: number; myId: number; messages: readonly Message[]; lastRead: object };

/** Reports as read what the member has in front of them and may open. */
export function useReadReports({ matchId, myId, messages, lastRead }: Seen) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { needsBlurOpponentMessage } = useCurrentUser();
  const isReading = useIsFocused() && !needsBlurOpponentMessage;

  const report = useEffectEvent(async () => {
    const messageIds = unreadIdsOf(messages, myId).filter((id) => !reportedIdsVar().has(id));
    if (messageIds.length === 0) return;
    const isTaken = await markMessagesAsRead(client, matchId, messageIds);
    refreshMatch(client, matchId);
    if (!isTaken) return;
    readAfterChange(client, UnreadCountDocument).catch(reportError);
    // The list that the member has gone back to may still be waiting for an answer with the old count.
    if (!navigation.isFocused()) refreshMatchLists(client);
  });

  useEffect(() => {
    if (isReading) report();
  }, [isReading, messages, lastRead]);
}
