// Today's set as a walk lays it out.
import type { BonusPickupRuleEnum, SwipeType } from "~/api/generated";
import { BadRequest } from "../http";
import { cardsOf, dailyCards, strangersTo, today } from "../world/meeting/pickup";
import { addApproach, matchBetween } from "../world/meeting/relations";
import type { Member } from "../world/members/member";
import type { World } from "../world/world";

/** So many strangers, or these members in this order. */
type People = number | number[];

export type StagedPickup = {
  userId: number;
  cards?: People;
  preload?: People;
  /** Those of `cards` that are trust-mode picks. */
  trustMode?: number[];
  /** Swiped earlier today, beside `cards`. */
  liked?: People;
  skipped?: People;
  bonusRule?: BonusPickupRuleEnum;
  /** Otherwise the set counts as not selected until the app asks for it. */
  selected?: boolean;
};

/**
 * Replaces the member's set for today. Swiped cards come first, then the open ones, then the
 * preloaded ones.
 */
export function layOutPickup(world: World, me: Member, staged: StagedPickup) {
  const { cards = dailyCards, preload = 0, liked = 0, skipped = 0, trustMode = [] } = staged;
  const named = [cards, preload, liked, skipped].filter(Array.isArray).flat();
  // Whoever is named by id in one of the lists is left out here, so a list given as a number
  // cannot pick the same member again.
  const strangers = strangersTo(world, me).filter(({ id }) => !named.includes(id));

  function membersOf(people: People) {
    // `splice` takes the strangers out of the shared list, so each call gets others. With
    // strangers A to E, `cards: 3` and `preload: 2` give A, B, C and then D, E.
    const members = Array.isArray(people) ? people.map((id) => world.members.get(id)) : strangers.splice(0, people);
    const found = members.filter((member) => !!member);
    // Catches both an unknown id and too few strangers. All four lists are resolved before an
    // approach is added or the set is stored.
    if (found.length !== (Array.isArray(people) ? people.length : people)) {
      throw new BadRequest(`There are no members for ${JSON.stringify(people)}.`);
    }
    return found;
  }
  const swiped = (members: Member[], swipedType: SwipeType) =>
    cardsOf(world, members, { swipedType, swipedAt: world.clock.text() }).map((card) => ({
      ...card,
      swipeNumber: card.id,
    }));

  const open = cardsOf(world, membersOf(cards));
  // An id in `trustMode` that is not among the open cards has no effect.
  for (const card of open) card.isTrustModePickup = trustMode.includes(card.userId);
  const further = cardsOf(world, membersOf(preload), { isPreloadContinuousPickup: true });
  const likedMembers = membersOf(liked);
  const done = [...swiped(likedMembers, "Like"), ...swiped(membersOf(skipped), "Skip")];
  // A like needs its approach in the world as well, but a pair that already has one gets no
  // second.
  for (const member of likedMembers) if (!matchBetween(world, me, member)) addApproach(world, me, member);

  world.pickups.set(me.id, {
    day: today(world),
    cards: [...done, ...open, ...further],
    bonusRule: staged.bonusRule ?? "None",
    isSelected: staged.selected ?? false,
  });
  // Tells the caller which strangers were picked where only a number was given.
  return { cards: open.map(({ userId }) => userId), preload: further.map(({ userId }) => userId) };
}
