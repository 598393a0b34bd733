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

/** The deck goes on where it is while the same members come next, and otherwise starts afresh. */
export function deckWith<Card extends { id: number }>(deck: Deck<Card> | undefined, waiting: readonly Card[]) {
  const toCome = cardsToCome(deck);
  const added = waiting.slice(toCome.length);
  const comeNext = toCome.every(({ id }, place) => id === waiting[place]?.id);
  // A deck that has ended takes no more cards, and none takes a member twice.
  const canGrow = toCome.length > 0 && !added.some(({ id }) => deck?.swipedIds.includes(id));
  if (!deck || !comeNext || (added.length > 0 && !canGrow)) {
    return { listId: (deck?.listId ?? 0) + 1, users: waiting, swipedIds: [] };
  }
  const upToDate = deck.users.map((card) => waiting.find(({ id }) => id === card.id) ?? card);
  return { ...deck, users: [...upToDate, ...added] };
}
