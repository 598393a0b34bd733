// The messages of each match, as the server last gave them: all at once, newest first.
// Not in the GraphQL cache, which takes each one apart and so needs a third of a second for a long conversation.
import { useReactiveVar } from "@apollo/client";
import type { Message } from "~/api/records";
import { memberVar } from "~/core/signIn/memberVar";

const messagesVar = memberVar<Partial<Record<number, readonly Message[]>>>({});

export const heldMessagesOf = (matchId: number) => messagesVar()[matchId] ?? [];

/** Nothing until they have been read. */
export const useHeldMessages = (matchId: number) => useReactiveVar(messagesVar)[matchId];

export function holdMessages(matchId: number, messages: readonly Message[]) {
  const held = messagesVar()[matchId];
  // Most readings bring nothing new, and then no bubble is drawn again.
  if (JSON.stringify(messages) === JSON.stringify(held)) return;
  // Of the others, only the bubbles of new and changed messages are.
  const unchanged = new Map(held?.map((message) => [JSON.stringify(message), message]));
  const merged = messages.map((message) => unchanged.get(JSON.stringify(message)) ?? message);
  messagesVar({ ...messagesVar(), [matchId]: merged });
}
