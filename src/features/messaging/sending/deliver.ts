import { isRefusal } from "~/core/serverErrors";
import { refreshMatchLists } from "~/member/current/serverReads";
import { type Content, countOwn, hasMessageOf, isAlike, isAmong, type SentMessage } from "../model/messages";
import { heldMessagesOf } from "./heldMessages";
import { outbox } from "./outbox";
import { readMessages, type Writer } from "./readMessages";

export function putInOutbox({ myId, matchId }: Writer, content: Content): SentMessage {
  const twins = outbox.messagesOf(matchId, "sending", "confirmed").filter((sent) => isAlike(content, sent));
  const lastTurn = Math.max(countOwn(heldMessagesOf(matchId), myId, content), ...twins.map(({ turn }) => turn));
  const message = { ...content, turn: lastTurn + 1, createdAt: Date.now() };
  outbox.add(matchId, message);
  return message;
}

/** Asks the server. `isThere` is missing when the messages cannot be read. */
export const lookFor = (writer: Writer, sent: SentMessage): Promise<{ isThere?: boolean; error?: unknown }> =>
  readMessages(writer).then(
    (messages) => ({ isThere: isAmong(messages, writer.myId, sent) }),
    (error) => ({ error }),
  );

/** Gives the failure, or nothing once the server has the message. Meanwhile the room draws it from the outbox. */
export async function deliver(
  writer: Writer,
  content: Content,
  send: () => Promise<unknown>,
): Promise<{ error: unknown } | undefined> {
  const { client, myId, matchId } = writer;
  const isFirst = !hasMessageOf(heldMessagesOf(matchId), myId);
  const message = putInOutbox(writer, content);
  try {
    await send();
  } catch (error) {
    // Unless the server has refused, perhaps only its answer was lost.
    const isThere = !isRefusal(error) && (await lookFor(writer, message)).isThere;
    if (isThere === undefined) outbox.mark(message, "unconfirmed");
    if (isThere === false) outbox.remove([message]);
    if (!isThere) return { error };
  }
  outbox.mark(message, "confirmed");
  if (isFirst) refreshMatchLists(client);
}
