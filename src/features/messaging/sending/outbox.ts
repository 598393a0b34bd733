// The texts that have left the phone and that no reading of the messages has shown yet.
import { useReactiveVar } from "@apollo/client";
import { memberVar } from "~/core/signIn/memberVar";
import type { SentText } from "../model/messages";

/** "unconfirmed": the member was told of a failure, but the server may have the text. */
type State = "sending" | "confirmed" | "unconfirmed";

type Entry = { matchId: number; text: SentText; state: State };

/** Newest first. */
const outboxVar = memberVar<readonly Entry[]>([]);

const textsOf = (entries: readonly Entry[], matchId: number, states: State[]) =>
  entries.filter((entry) => entry.matchId === matchId && states.includes(entry.state)).map(({ text }) => text);

export const outbox = {
  textsOf: (matchId: number, ...states: State[]) => textsOf(outboxVar(), matchId, states),

  add: (matchId: number, text: SentText) => void outboxVar([{ matchId, text, state: "sending" }, ...outboxVar()]),

  mark: (text: SentText, state: State) =>
    void outboxVar(outboxVar().map((entry) => (entry.text === text ? { ...entry, state } : entry))),

  remove(texts: SentText[]) {
    if (texts.length > 0) outboxVar(outboxVar().filter(({ text }) => !texts.includes(text)));
  },
};

export const useTextsOnTheirWay = (matchId: number) =>
  textsOf(useReactiveVar(outboxVar), matchId, ["sending", "confirmed"]);
