import { SendMessageDocument } from "~/api/generated";
import { isRefusal } from "~/core/serverErrors";
import { refreshMatchLists } from "~/member/current/serverReads";
import { countOwnTexts, hasMessageOf, isAmong, isBlank, type SentText } from "../model/messages";
import { restAfter } from "./drafts";
import { heldMessagesOf } from "./heldMessages";
import { outbox } from "./outbox";
import { readMessages, type Writer } from "./readMessages";

/** `unsent` is what the member has to get back. */
type Failure = { error: unknown; unsent: string };

function putInOutbox({ myId, matchId }: Writer, body: string): SentText {
  const twins = outbox.textsOf(matchId, "sending", "confirmed").filter((text) => text.body === body);
  const lastTurn = Math.max(countOwnTexts(heldMessagesOf(matchId), myId, body), ...twins.map(({ turn }) => turn));
  const text = { body, turn: lastTurn + 1, createdAt: Date.now() };
  outbox.add(matchId, text);
  return text;
}

/** Asks the server. `isThere` is missing when the messages cannot be read. */
const lookFor = (writer: Writer, text: SentText): Promise<{ isThere?: boolean; error?: unknown }> =>
  readMessages(writer).then(
    (messages) => ({ isThere: isAmong(messages, writer.myId, text) }),
    (error) => ({ error }),
  );

async function deliver(writer: Writer, body: string): Promise<Failure | undefined> {
  const { client, myId, matchId } = writer;
  const isFirst = !hasMessageOf(heldMessagesOf(matchId), myId);
  const text = putInOutbox(writer, body);
  try {
    const sendMessageInput = { matchId, type: "Text", body };
    await client.mutate({ mutation: SendMessageDocument, variables: { sendMessageInput } });
  } catch (error) {
    // Unless the server has refused, perhaps only its answer was lost.
    const isThere = !isRefusal(error) && (await lookFor(writer, text)).isThere;
    if (isThere === undefined) outbox.mark(text, "unconfirmed");
    if (isThere === false) outbox.remove([text]);
    if (!isThere) return { error, unsent: body };
  }
  outbox.mark(text, "confirmed");
  if (isFirst) refreshMatchLists(client);
}

/** Gives the failure, or nothing once the server has the text. Meanwhile the room draws it from the outbox. */
export async function sendText(writer: Writer, body: string): Promise<Failure | undefined> {
  const earlierTry = outbox
    .textsOf(writer.matchId, "unconfirmed")
    .find((text) => restAfter(text.body, body) !== undefined);
  if (!earlierTry) return deliver(writer, body);

  // The earlier try may have got through, so its words go out again only once that is ruled out.
  const waiting = putInOutbox(writer, body);
  const { isThere, error } = await lookFor(writer, earlierTry);
  outbox.remove([waiting]);
  if (isThere === undefined) return { error, unsent: body };
  const rest = isThere ? restAfter(earlierTry.body, body) : body;
  if (rest && !isBlank(rest)) return deliver(writer, rest);
}
