// The day's set as the member works through it.
import type { BonusPickupRuleEnum, SelectPickupUsersMutation } from "~/api/generated";
import type { AnyUser } from "~/api/records";
import { isLongAgo } from "~/core/dates/dates";
import { PICKUP_CONSTANTS } from "~/member/pickup/constants";

export type PickupSet = NonNullable<SelectPickupUsersMutation["selectPickupUsers"]>;

export type PickupCard = AnyUser & { isTrustModePick: boolean; isPreloadContinuousPickup: boolean };

export type Day = {
  /** One higher for each list of cards; 0 until the first set has come. */
  listId: number;
  cards: readonly PickupCard[];
  topIndex: number;
  /** Today's, by the server's last word and with every throw since, whatever became of it. */
  swipeCount: number;
  likeCount: number;
  /** Whose cards have gone to the right on this screen. */
  likedIds: readonly number[];
  bonusRule: BonusPickupRuleEnum;
  totalNumberOfPickup: number;
  isAvailableContinuousPickup: boolean;
};

export const noDay: Day = {
  listId: 0,
  cards: [],
  topIndex: 0,
  swipeCount: 0,
  likeCount: 0,
  likedIds: [],
  bonusRule: "None",
  totalNumberOfPickup: 0,
  isAvailableContinuousPickup: false,
};

export const cardsOf = (set: PickupSet): PickupCard[] =>
  set.unSwipedEnablePickupUsers.map((pick) => ({
    ...pick.targetUser,
    isTrustModePick: pick.isTrustModePickup,
    isPreloadContinuousPickup: !!pick.isPreloadContinuousPickup,
  }));

/** `cards` are those of the set that are still open. The others were swiped too late for the set's counts. */
export function withSet(day: Day, set: PickupSet, cards: readonly PickupCard[]): Day {
  const late = cardsOf(set).filter(({ id }) => !cards.some((card) => card.id === id));
  return {
    listId: day.listId + 1,
    cards,
    topIndex: 0,
    swipeCount: set.likedCount + set.skippedCount + late.length,
    likeCount: set.likedCount + late.filter(({ id }) => day.likedIds.includes(id)).length,
    likedIds: day.likedIds,
    bonusRule: set.activeBonusPickupRule,
    totalNumberOfPickup: set.totalNumberOfPickup,
    isAvailableContinuousPickup: set.isAvailableContinuousPickup,
  };
}

/** The place counts only for the list that it was told of: a new one may have come during the throw. */
export const withTopCard = (day: Day, listId: number, topIndex: number): Day =>
  day.listId === listId ? { ...day, topIndex } : day;

export const withSkip = (day: Day): Day => ({ ...day, swipeCount: day.swipeCount + 1 });

export const withLike = (day: Day, userId: number): Day => ({
  ...withSkip(day),
  likeCount: day.likeCount + 1,
  likedIds: [...day.likedIds, userId],
});

/** For a member who must leave the deck although no new set has come. */
export const withoutMember = (day: Day, userId: number): Day => ({
  ...day,
  listId: day.listId + 1,
  cards: day.cards.slice(day.topIndex).filter(({ id }) => id !== userId),
  topIndex: 0,
});

export const remainingCountOf = ({ cards, topIndex }: Day) =>
  cards.slice(topIndex).filter((card) => !card.isPreloadContinuousPickup).length;

export const isPreloadOnTop = ({ cards, topIndex }: Day) => !!cards[topIndex]?.isPreloadContinuousPickup;

export const isInVelmoriaTicketChance = ({ bonusRule, swipeCount, totalNumberOfPickup }: Day) =>
  (bonusRule === "AfterStart" || bonusRule === "AfterStartForUrban") && swipeCount < totalNumberOfPickup;

export function isLikeLimitReached({ likeCount }: Day, member: { isMan: boolean; isIdentified: boolean }) {
  const limit: number = PICKUP_CONSTANTS.LIKE_LIMIT_COUNT_BEFORE_IDENTIFICATION;
  return member.isMan && !member.isIdentified && limit > 0 && likeCount >= limit;
}

/** Whether a return to the screen selects again. */
export const isSetStale = (fetchedAt: Date | undefined, now: Date) => !!fetchedAt && isLongAgo(fetchedAt, now);
