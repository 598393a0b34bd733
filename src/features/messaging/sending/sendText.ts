import { SendMessageDocument } from "~/api/generated";
import { isBlank } from "../model/messages";
import { deliver, lookFor, putInOutbox } from "./deliver";
import { restAfter } from "./drafts";
import { outbox } from "./outbox";
import type { Writer } from "./readMessages";

/** `unsent` is what the member has to get back. */
type Failure = { error: unknown; unsent: string };

async function deliverText(writer: Writer, body: string): Promise<Failure | undefined> {
  const sendMessageInput = { matchId: writer.matchId, type: "Text", body };
  const failure = await deliver(writer, { type: "Text", body }, () =>
    writer.client.mutate({ mutation: SendMessageDocument, variables: { sendMessageInput } }),
  );
  return failure && { ...failure, unsent: body };
}

/** Gives the failure, or nothing once the server has the text. */
export async function sendText(writer: Writer, body: string): Promise<Failure | undefined> {
  const earlierTry = outbox
    .messagesOf(writer.matchId, "unconfirmed")
    .find((sent) => restAfter(sent.body, body) !== undefined);
  if (!earlierTry) return deliverText(writer, body);

  // The earlier try may have got through, so its words go out again only once that is ruled out.
  const waiting = putInOutbox(writer, { type: "Text", body });
  const { isThere, error } = await lookFor(writer, earlierTry);
  outbox.remove([waiting]);
  if (isThere === undefined) return { error, unsent: body };
  const rest = isThere ? restAfter(earlierTry.body, body) : body;
  if (rest && !isBlank(rest)) return deliverText(writer, rest);
}
