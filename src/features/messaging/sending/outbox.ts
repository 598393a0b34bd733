// What has left the phone and no reading of the messages has shown yet.
import { useReactiveVar } from "@apollo/client";
import { memberVar } from "~/core/signIn/memberVar";
import type { SentMessage } from "../model/messages";

/** "unconfirmed": the member was told of a failure, but the server may have the message. */
type State = "sending" | "confirmed" | "unconfirmed";

type Entry = { matchId: number; message: SentMessage; state: State };

/** Newest first. */
const outboxVar = memberVar<readonly Entry[]>([]);

const messagesOf = (entries: readonly Entry[], matchId: number, states: State[]) =>
  entries.filter((entry) => entry.matchId === matchId && states.includes(entry.state)).map(({ message }) => message);

export const outbox = {
  messagesOf: (matchId: number, ...states: State[]) => messagesOf(outboxVar(), matchId, states),

  add: (matchId: number, message: SentMessage) =>
    void outboxVar([{ matchId, message, state: "sending" }, ...outboxVar()]),

  mark: (message: SentMessage, state: State) =>
    void outboxVar(outboxVar().map((entry) => (entry.message === message ? { ...entry, state } : entry))),

  remove(messages: SentMessage[]) {
    if (messages.length > 0) outboxVar(outboxVar().filter(({ message }) => !messages.includes(message)));
  },
};

export const useMessagesOnTheirWay = (matchId: number) =>
  messagesOf(useReactiveVar(outboxVar), matchId, ["sending", "confirmed"]);
