// The cards of the likes that wait for an answer.
import type { ApproachType } from "~/api/generated";
import type { Match, User } from "~/api/records";
import { checkCarriesMessage } from "~/features/send-like/model/approachTypes";

export type ReceivedLike = User & { approachType?: ApproachType | null; approachMessage?: string | null };

export const receivedLikesOf = (matches: readonly Match[]): ReceivedLike[] =>
  matches.flatMap(({ user, approachType, passedApproachMessage }) =>
    user ? { ...user, approachType, approachMessage: passedApproachMessage } : [],
  );

export const messageOf = (like: ReceivedLike | undefined) =>
  (checkCarriesMessage(like?.approachType) && like?.approachMessage) || undefined;

/** `swipedIds` are those of `users` whose throw has begun. */
export type Deck<Card> = { listId: number; users: readonly Card[]; swipedIds: readonly number[] };

export const cardsToCome = <Card extends { id: number }>(deck: Deck<Card> | undefined) =>
  deck?.users.filter(({ id }) => !deck.swipedIds.includes(id)) ?? [];

/**
 * Only the first page of likes is read, and new ones can push somebody off it. They have gone once it names somebody
 * behind them: `order` holds everybody listed so far as the server sorts them.
 */
export const isPushedOff = (id: number, page: readonly number[], order: readonly number[]) =>
  !order.slice(order.indexOf(id)).some((behind) => page.includes(behind));

/**
 * Whoever is in front stays there while their like waits, and the deck goes on with any change behind them. It starts
 * afresh when they have gone, and when an answered card is back, since no deck takes a member twice.
 */
export function deckWith<Card extends { id: number }>(deck: Deck<Card> | undefined, waiting: readonly Card[]) {
  const frontId = cardsToCome(deck)[0]?.id;
  const front = waiting.filter(({ id }) => id === frontId);
  const toCome = [...front, ...waiting.filter(({ id }) => id !== frontId)];
  const isAnsweredBack = toCome.some(({ id }) => deck?.swipedIds.includes(id));
  if (!deck || toCome[0]?.id !== frontId || isAnsweredBack) {
    return { listId: (deck?.listId ?? 0) + 1, users: toCome, swipedIds: [] };
  }
  return { ...deck, users: [...deck.users.filter(({ id }) => deck.swipedIds.includes(id)), ...toCome] };
}
