import { SendMessageDocument } from "~/api/generated";
import { serverErrors } from "~/core/serverErrors";
import { refreshMatchLists } from "~/member/current/serverReads";
import { countOwnTexts, hasMessageOf, isAmong, type SentText } from "../model/messages";
import { heldMessagesOf } from "./heldMessages";
import { outbox } from "./outbox";
import { readMessages, type Writer } from "./readMessages";

type Failure = { error: unknown; mayHaveArrived?: boolean };

function nextTurnOf(writer: Writer, body: string) {
  const twins = outbox.textsOf(writer.matchId, "sending", "confirmed").filter((text) => text.body === body);
  return (
    Math.max(countOwnTexts(heldMessagesOf(writer.matchId), writer.myId, body), ...twins.map(({ turn }) => turn)) + 1
  );
}

/** Nothing when the messages cannot be read. */
const hasArrived = (writer: Writer, text: SentText) =>
  readMessages(writer).then(
    (messages) => isAmong(messages, writer.myId, text),
    () => undefined,
  );

async function deliver(writer: Writer, text: SentText): Promise<Failure | undefined> {
  const sendMessageInput = { matchId: writer.matchId, type: "Text", body: text.body };
  try {
    await writer.client.mutate({ mutation: SendMessageDocument, variables: { sendMessageInput } });
  } catch (error) {
    if (serverErrors(error).length > 0) return { error };
    // Perhaps only the answer was lost.
    const isThere = await hasArrived(writer, text);
    if (!isThere) return { error, mayHaveArrived: isThere === undefined };
  }
}

/** The first try may have got through, so the text goes out again only once that is ruled out. */
function deliverAgain(writer: Writer, text: SentText): Promise<Failure | undefined> {
  return readMessages(writer).then(
    (messages) => (isAmong(messages, writer.myId, text) ? undefined : deliver(writer, text)),
    (error) => ({ error, mayHaveArrived: true }),
  );
}

/** Gives the failure, or nothing once the server has the text. Meanwhile the room draws it from the outbox. */
export async function sendText(writer: Writer, body: string) {
  const { client, myId, matchId } = writer;
  const isFirst = !hasMessageOf(heldMessagesOf(matchId), myId);
  const earlierTry = outbox.textsOf(matchId, "unconfirmed").find((text) => text.body === body);
  const text = { body, turn: earlierTry?.turn ?? nextTurnOf(writer, body), createdAt: Date.now() };
  if (earlierTry) outbox.remove([earlierTry]);
  outbox.add(matchId, text);

  const failure = await (earlierTry ? deliverAgain : deliver)(writer, text);
  if (!failure) {
    outbox.mark(text, "confirmed");
    if (isFirst) refreshMatchLists(client);
  } else if (failure.mayHaveArrived) outbox.mark(text, "unconfirmed");
  else outbox.remove([text]);
  return failure;
}
