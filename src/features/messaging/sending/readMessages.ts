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
  const confirmed = outbox.textsOf(matchId, "confirmed");
  const inDoubt = outbox.textsOf(matchId, "unconfirmed");
  const { data } = await client.query<GetMessagesQuery>({
    query: GetMessagesDocument,
    variables: { matchId },
    fetchPolicy: "no-cache",
    context: afterChange,
  });
  const { messages } = data;
  holdMessages(matchId, messages);

  const unconfirmed = outbox.textsOf(matchId, "unconfirmed").filter((text) => inDoubt.includes(text));
  const arrived = unconfirmed.filter((text) => isAmong(messages, myId, text));
  outbox.remove([...confirmed, ...unconfirmed]);
  for (const { body } of arrived) takeOutOfDraft(matchId, body);
  if (arrived.length > 0) refreshMatchLists(client);
  return messages;
}
