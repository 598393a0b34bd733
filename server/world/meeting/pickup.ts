// The day's cards and top picks. A new day begins at midnight in Japan.
import { DAY, HOUR } from "../clock";
import type { Member } from "../members/member";
import { workedOut } from "../members/views";
import type { PickupCard } from "../records";
import { matchBetween } from "./relations";
import type { World } from "../world";
import { candidatesFor, hasApproached, isListed, shuffledFor } from "./candidates";
import { meetsCondition } from "./condition";

const dailyCards = 10;
const continuationCards = 5;
const trustModeCards = 2;
const topPickCount = 30;

const today = (world: World) => Math.floor((world.clock.now() + 9 * HOUR) / DAY);

/** Nothing until today's set has been chosen. */
export function todaysCardsOf(world: World, me: Member) {
  const pickup = world.pickups.get(me.id);
  return pickup?.day === today(world) ? pickup.cards : undefined;
}

/** Chooses once a day, and gives the same cards from then on. */
export function selectTodaysCards(world: World, me: Member) {
  const chosen = todaysCardsOf(world, me);
  if (chosen) return chosen;

  const { ageFrom, ageTo } = me.userSettingPreference;
  const strangers = shuffledFor(`pickup ${me.id} ${today(world)}`, candidatesFor(world, me)).filter(
    (member) =>
      !member.userSetting.isPickupHidden &&
      !matchBetween(world, me, member) &&
      meetsCondition(member, { ageFrom, ageTo }),
  );
  const cardsOf = (members: Member[], marks?: Partial<PickupCard>) =>
    members.map(({ id }): PickupCard => ({ id: world.nextId(), userId: id, isTrustModePickup: false, ...marks }));

  const cards = cardsOf(strangers.splice(0, dailyCards));
  const wished = strangers
    .filter(({ profile }) => me.trustModeJobCategoryIds.some((id) => id === profile.jobCategoryId))
    .slice(0, trustModeCards);
  cards.push(...cardsOf(wished, { isTrustModePickup: true }));
  if (me.featureFlags.featureFlagContinuousPickup) {
    const others = strangers.filter((member) => !wished.includes(member));
    cards.push(...cardsOf(others.slice(0, continuationCards), { isPreloadContinuousPickup: true }));
  }
  world.pickups.set(me.id, { day: today(world), cards });
  return cards;
}

/** The cards that are still to be swiped, each with its member; the continuation's placeholders too. */
export const cardsLeftOf = (world: World, me: Member) =>
  (todaysCardsOf(world, me) ?? []).flatMap((card) => {
    const member = world.members.get(card.userId);
    return !card.swipedType && isListed(world, me, member) ? { ...card, member } : [];
  });

export const topPicksOf = (world: World, me: Member) =>
  shuffledFor(`top picks ${me.id} ${today(world)}`, candidatesFor(world, me))
    .filter((member) => workedOut(world, member).isTopVelmoria && !member.userSetting.isPickupHidden)
    .filter((member) => !hasApproached(world, me, member))
    .slice(0, topPickCount);
