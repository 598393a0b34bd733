/*
 * Fetches a match's messages past the Apollo cache, holds them for the room, and clears from the
 * outbox what the answer settles. `deliver` and the senders rely on it to learn whether a message
 * in doubt has arrived.
 */
import { GetMessagesDocument, type GetMessagesQuery } from "~/api/generated";
import { afterChange } from "~/core/requests/afterChange";
import { type Client, refreshMatchLists } from "~/member/current/serverReads";
import { isAmong } from "../model/messages";
import { takeOutOfDraft } from "./drafts";
import { holdMessages } from "./heldMessages";
import { outbox } from "./outbox";

export type Writer = { client: Client; myId: number; matchId: number };

/** Reads a match's messages anew, and settles by the answer what had been sent before it was asked for. */
export async function readMessages({ client, myId, matchId }: Writer) {
  // Noted before the request: an entry confirmed during the wait may be absent from this answer,
  // so it stays until the next reading.
  const confirmed = outbox.messagesOf(matchId, "confirmed");
  const inDoubt = outbox.messagesOf(matchId, "unconfirmed");
  const { data } = await client.query<GetMessagesQuery>({
    query: GetMessagesDocument,
    variables: { matchId },
    fetchPolicy: "no-cache",
    context: afterChange,
  });
  const { messages } = data;
  holdMessages(matchId, messages);

  // Looked up again after the wait, because an overlapping reading may have settled an entry
  // already, and its text must not leave the draft twice.
  const unconfirmed = outbox.messagesOf(matchId, "unconfirmed").filter((sent) => inDoubt.includes(sent));
  const arrived = unconfirmed.filter((sent) => isAmong(messages, myId, sent));
  // Those that did not arrive go too: they are no longer in doubt.
  outbox.remove([...confirmed, ...unconfirmed]);
  for (const { body } of arrived) takeOutOfDraft(matchId, body);
  if (arrived.length > 0) refreshMatchLists(client);
  return messages;
}
