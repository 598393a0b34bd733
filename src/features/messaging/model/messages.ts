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

/** What a member sends. The `body` of a picture is its address on the phone, which the server never learns. */
export type Content = { type: "Text" | "Image"; body: string };

export const isAlike = (one: Content, other: Pick<Message, "type" | "body">) =>
  one.type === other.type && (one.type === "Image" || one.body === other.body);

export const countOwn = (messages: readonly Message[], myId: number, content: Content) =>
  messages.filter((message) => message.userId === myId && isAlike(content, message)).length;

/**
 * A message that has left the phone. The server names no id for it, so it is known by its `turn`:
 * it is the member's first, second, … picture, or text with this body, in its match.
 */
export type SentMessage = Content & { turn: number; createdAt: number };

export const isAmong = (messages: readonly Message[], myId: number, sent: SentMessage) =>
  countOwn(messages, myId, sent) >= sent.turn;
