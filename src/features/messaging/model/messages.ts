import type { Message } from "~/api/records";

export const LONGEST_MESSAGE = 10_000;

export const isBlank = (text: string) => text.trim() === "";

export const isRead = (message: Message) => !!(message.userReadAt || message.targetUserReadAt);

/** The operator's messages count too. */
export const unreadIdsOf = (messages: readonly Message[], myId: number) =>
  messages.filter((message) => message.userId !== myId && !isRead(message)).map(({ id }) => id);

export const hasMessageOf = (messages: readonly Message[], userId: number) =>
  messages.some((message) => message.userId === userId);

export const countPartnerMessages = (messages: readonly Message[], myId: number) =>
  messages.filter(({ type, userId }) => (type === "Text" || type === "Image") && !!userId && userId !== myId).length;

export const countOwnTexts = (messages: readonly Message[], myId: number, text: string) =>
  messages.filter(({ type, userId, body }) => type === "Text" && userId === myId && body === text).length;

/**
 * A text that has left the phone. The server names no id for it, so it is known by its `turn`:
 * it is the member's first, second, … text with this body in its match.
 */
export type SentText = { body: string; turn: number; createdAt: number };

export const isAmong = (messages: readonly Message[], myId: number, { body, turn }: SentText) =>
  countOwnTexts(messages, myId, body) >= turn;
