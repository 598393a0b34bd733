// The day's cards. A new day begins at midnight in Japan.
import type { BonusPickupRuleEnum, SwipeType } from "~/api/generated";
import { BonusTicketCountEnum as grants } from "~/member/tickets/bonusTickets";
import { NUMBER_OF_TICKET_CONSUMED_FOR_TICKET_ITEM as costs } from "~/member/tickets/ticketConstants";
import { DAY, HOUR } from "../clock";
import type { Member } from "../members/member";
import type { Pickup, PickupCard } from "../records";
import { refusal } from "../refusal";
import { chargeTickets, grantTickets } from "../tickets";
import type { World } from "../world";
import { likesReceivedBy } from "./approaches";
import { candidatesFor, isListed, shuffledFor } from "./candidates";
import { meetsCondition } from "./condition";
import { matchBetween } from "./relations";

/**
 * Admirers and strangers share these ten places; the cards for trust mode and the continuation
 * come on top.
 */
export const dailyCards = 10;
const continuationCards = 5;
const trustModeCards = 2;
const admirerCards = 2;
const afterStartDays = 3;

/**
 * A running day number, shifted by nine hours so that it steps up at 15:00 UTC. On 1 January 1970,
 * 14:59 UTC still gives 0 and 15:00 gives 1.
 */
export const today = (world: World) => Math.floor((world.clock.now() + 9 * HOUR) / DAY);

/** Also a set that a walk has laid out and that the app has not asked for yet. */
function laidOutToday(world: World, me: Member) {
  const pickup = world.pickups.get(me.id);
  return pickup?.day === today(world) ? pickup : undefined;
}

/** Nothing until today's set has been selected. */
export function todaysPickupOf(world: World, me: Member) {
  const pickup = laidOutToday(world, me);
  return pickup?.isSelected ? pickup : undefined;
}

/**
 * Every card gets an id of its own, and `marks` comes last so that it can override the defaults.
 */
export const cardsOf = (world: World, members: Member[], marks?: Partial<PickupCard>) =>
  members.map(({ id }): PickupCard => ({ id: world.nextId(), userId: id, isTrustModePickup: false, ...marks }));

/**
 * The day is part of the occasion, so repeated calls within a day see the same order, and a new
 * day brings another.
 */
const inTodaysOrder = (world: World, me: Member, members: Member[]) =>
  shuffledFor(`pickup ${me.id} ${today(world)}`, members);

/** Those who may be picked, and between whom and `me` there is no like. */
export const strangersTo = (world: World, me: Member) =>
  inTodaysOrder(world, me, candidatesFor(world, me)).filter(
    (member) => !member.userSetting.isPickupHidden && !matchBetween(world, me, member),
  );

/**
 * Of the saved preferences only the age range counts here. The hidden setting is checked again
 * because admirers do not pass through `strangersTo`.
 */
const isPreferredBy =
  ({ userSettingPreference: { ageFrom, ageTo } }: Member) =>
  (member: Member) =>
    !member.userSetting.isPickupHidden && meetsCondition(member, { ageFrom, ageTo });

/**
 * Swiped cards count as well, so nobody gets a second card in the same set.
 */
const preferredBesides = (world: World, me: Member, cards: PickupCard[]) =>
  strangersTo(world, me)
    .filter(isPreferredBy(me))
    .filter(({ id }) => !cards.some((card) => card.userId === id));

/** Puts the cards of the wished-for jobs into a set already chosen, before the continuation's. */
export function addTrustModeCards(world: World, me: Member) {
  const cards = laidOutToday(world, me)?.cards;
  // A set that already has such cards is left alone, so repeated calls do not pile them up. If
  // nobody fitted before, a later call may still add some.
  if (!cards || cards.some((card) => card.isTrustModePickup)) return;

  const wished = preferredBesides(world, me, cards)
    .filter(({ profile }) => me.trustModeJobCategoryIds.some((id) => id === profile.jobCategoryId))
    .slice(0, trustModeCards);
  // Behind the last card that is not a placeholder: with ten ordinary cards and five placeholders
  // the place is 10. Without any ordinary card, -1 + 1 puts them at the front.
  const place = cards.findLastIndex((card) => !card.isPreloadContinuousPickup) + 1;
  cards.splice(place, 0, ...cardsOf(world, wished, { isTrustModePickup: true }));
}

function bonusRuleOf(world: World, { afterStartBonus }: Member): BonusPickupRuleEnum {
  if (!afterStartBonus) return "None";
  // The count starts with the first set chosen while the bonus is there. With a first day of 100,
  // the days 100 to 102 give "AfterStart" and 103 gives "None".
  afterStartBonus.firstDay ??= today(world);
  return today(world) - afterStartBonus.firstDay < afterStartDays ? "AfterStart" : "None";
}

export const bonusDaysOf = ({ bonusRule }: Pickup) => (bonusRule.startsWith("AfterStart") ? afterStartDays : 0);

function chooseTodaysSet(world: World, me: Member) {
  const admirers = likesReceivedBy(world, me)
    .map(({ userId }) => world.members.get(userId)!)
    .filter(isPreferredBy(me))
    .slice(0, admirerCards);
  // Strangers fill what the admirers leave: with one admirer up to nine are taken. Nobody comes
  // twice, because `strangersTo` drops whoever has a like with `me`.
  const strangers = preferredBesides(world, me, []).slice(0, dailyCards - admirers.length);
  // A second shuffle under another occasion spreads the admirers through the deck instead of
  // leaving them in front.
  const cards = cardsOf(world, shuffledFor(`deck ${me.id} ${today(world)}`, [...admirers, ...strangers]));
  const pickup: Pickup = { day: today(world), cards, bonusRule: bonusRuleOf(world, me), isSelected: false };
  // The set must be stored before the next step, which looks it up in the world and splices into
  // this same `cards` array.
  world.pickups.set(me.id, pickup);

  addTrustModeCards(world, me);
  if (me.featureFlags.featureFlagContinuousPickup) {
    // By now `cards` holds the trust mode cards too, so the continuation does not repeat them.
    const further = preferredBesides(world, me, cards).slice(0, continuationCards);
    cards.push(...cardsOf(world, further, { isPreloadContinuousPickup: true }));
  }
  return pickup;
}

/** Chooses once a day, and gives the same set from then on. */
export function selectTodaysSet(world: World, me: Member) {
  const pickup = laidOutToday(world, me) ?? chooseTodaysSet(world, me);
  pickup.isSelected = true;
  return pickup;
}

/** The cards that are still to be swiped, each with its member; the continuation's placeholders too. */
export const cardsLeftOf = (world: World, me: Member) =>
  (todaysPickupOf(world, me)?.cards ?? []).flatMap((card) => {
    // Checked afresh on each call: a member who has since blocked `me` or takes a break drops out,
    // while the stored card remains.
    const member = world.members.get(card.userId);
    return !card.swipedType && isListed(world, me, member) ? { ...card, member } : [];
  });

function grantBonusAtTheEnd(world: World, me: Member, pickup: Pickup) {
  const isDue = pickup.isSelected && bonusDaysOf(pickup) > 0 && !pickup.hasGivenBonus;
  // Placeholders do not hold the bonus back, and neither do cards whose members can no longer be
  // shown.
  if (!isDue || cardsLeftOf(world, me).some((card) => !card.isPreloadContinuousPickup)) return;
  pickup.hasGivenBonus = true;
  grantTickets(world, me, grants.OnboardingALLSwiped, "ピックアップ達成ボーナス");
}

/** Notes the answer on that member's card, if today's set has one. A like stays a like. */
export function markCard(world: World, me: Member, member: Member, swipedType: SwipeType) {
  const pickup = laidOutToday(world, me);
  const card = pickup?.cards.find(({ userId }) => userId === member.id);
  // A skip may still be overwritten, for instance by a like sent later the same day.
  if (!pickup || !card || card.swipedType === "Like") return;
  // `skippedToday` sorts by `swipeNumber`, which tells the order even of swipes noted at the same
  // time.
  Object.assign(card, { swipedType, swipedAt: world.clock.text(), swipeNumber: world.nextId() });
  grantBonusAtTheEnd(world, me, pickup);
}

/** Today's skipped members who can still be shown, the latest first. */
export const skippedToday = (world: World, me: Member) =>
  (laidOutToday(world, me)?.cards ?? [])
    .filter(({ swipedType }) => swipedType === "Skip")
    .sort((one, other) => other.swipeNumber! - one.swipeNumber!)
    .map(({ userId }) => world.members.get(userId))
    .filter((member) => isListed(world, me, member));

export function undoSkip(world: World, me: Member, userId: number) {
  if (!skippedToday(world, me).some(({ id }) => id === userId)) {
    throw refusal("UndoSkipUsecaseError:NotSkipped", "戻せるお相手がいません");
  }
  // Charging comes before the card is touched, so a refusal for lack of tickets leaves the skip in
  // place.
  chargeTickets(world, me, costs.UNDO_SKIP, "スキップを戻す", "UndoSkip");

  const { cards } = laidOutToday(world, me)!;
  const [card] = cards.splice(
    cards.findIndex((each) => each.userId === userId),
    1,
  );
  // Back at the front, the card is the next to be swiped. With its marks cleared, `cardsLeftOf`
  // counts it again.
  cards.unshift({ ...card!, swipedType: undefined, swipedAt: undefined, swipeNumber: undefined });
}

export const continuationOf = (world: World, me: Member) =>
  cardsLeftOf(world, me).filter((card) => card.isPreloadContinuousPickup);

export function continuePickup(world: World, me: Member) {
  const refuse = (code: string, message: string, messageDetail: string) =>
    refusal(`ContinuousPickupUsecaseError:${code}`, message, { messageDetail });

  const pickup = todaysPickupOf(world, me);
  if (!pickup || continuationOf(world, me).length === 0) {
    throw refuse("NotAvailable", "ピックアップを増やせません", "本日ご紹介できるお相手は以上です。");
  }
  // Asked ahead of the charge so that this refusal can carry its own detail text.
  if (me.bonusTicket + me.purchaseTicket < costs.CONTINUOUS_PICKUP) {
    throw refuse("NotEnoughTickets", "チケットが足りません", "チケットを購入してから再度お試しください。");
  }
  chargeTickets(world, me, costs.CONTINUOUS_PICKUP, "連続ピックアップ", "ContinuousPickup");
  // The placeholders become ordinary cards. `continuationOf` is then empty, so a second call on
  // the same set is refused before it costs anything.
  for (const card of pickup.cards) card.isPreloadContinuousPickup = false;
  return pickup;
}
