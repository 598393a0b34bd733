import { GetMessagesDocument, type GetMessagesQuery } from "~/api/generated";
import { type Client, readAfterChange, refreshMatchLists } from "~/member/current/serverReads";
import { isAmong } from "../model/messages";
import { takeOutOfDraft } from "./drafts";
import { outbox } from "./outbox";

export type Writer = { client: Client; myId: number; matchId: number };

export const heldMessages = ({ client, matchId }: Writer) =>
  client.readQuery<GetMessagesQuery>({ query: GetMessagesDocument, variables: { matchId } })?.messages ?? [];

/** Reads a match's messages anew, and settles by the answer what had been sent before it was asked for. */
export async function readMessages({ client, myId, matchId }: Writer) {
  const confirmed = outbox.textsOf(matchId, "confirmed");
  const inDoubt = outbox.textsOf(matchId, "unconfirmed");
  const { messages } = await readAfterChange<GetMessagesQuery>(client, GetMessagesDocument, { matchId });

  const unconfirmed = outbox.textsOf(matchId, "unconfirmed").filter((text) => inDoubt.includes(text));
  const arrived = unconfirmed.filter((text) => isAmong(messages, myId, text));
  outbox.remove([...confirmed, ...unconfirmed]);
  for (const { body } of arrived) takeOutOfDraft(matchId, body);
  if (arrived.length > 0) refreshMatchLists(client);
  return messages;
}
