/*
 * Plays days of swiping against a newly made world and checks tickets, card order and the state of
 * likes. Each test gets its own world from dayOf, so nothing carries over. The day's cards are
 * picked before the first swipe, and the ids noted then drive the rest.
 */
import type { SwipeType } from "~/api/generated";
import { DAY } from "../clock";
import { addMember } from "../members/newMember";
import { createWorld } from "../seed/createWorld";
import { likesReceivedBy, likesSkippedBy } from "./approaches";
import { cardsLeftOf, selectTodaysSet, skippedToday, undoSkip } from "./pickup";
import { swipe } from "./swipe";

function dayOf(memberId?: number) {
  const world = createWorld();
  // A new member starts with addMember's 20 tickets, and the empty afterStartBonus marks a sign-up
  // whose bonus days have not begun. A given id must exist in the seeded world.
  const me = memberId ? world.members.get(memberId)! : addMember(world, { afterStartBonus: {} });
  const ids = selectTodaysSet(world, me).cards.map(({ userId }) => userId);
  const send = (targetUserId: number, swipedType: SwipeType, fromScreenName = "Pickup") =>
    swipe({ world, me, origin: "http://localhost" }, { targetUserId, swipedType, fromScreenName });
  return { world, me, ids, send };
}

test("an undo goes by the order of the skips, puts the card first and is charged once", () => {
  const { world, me, ids, send } = dayOf();
  send(ids[5]!, "Skip");
  send(ids[2]!, "Skip");
  expect(skippedToday(world, me)[0]?.id).toBe(ids[2]);

  undoSkip(world, me, ids[2]!);
  expect(() => undoSkip(world, me, ids[2]!)).toThrow("戻せるお相手がいません");
  expect(cardsLeftOf(world, me)[0]?.userId).toBe(ids[2]);
  // 20 less one for the undo that worked; the refused one cost nothing.
  expect(me.bonusTicket).toBe(19);
});

test("a newcomer's last card grants three tickets, once a day and for three days", () => {
  const { world, me, ids, send } = dayOf();
  // The filter swipes as it goes, in card order, so only the last id may report the grant.
  expect(ids.filter((id) => send(id, "Skip").hasGivenBonusTicket)).toEqual(ids.slice(-1));
  undoSkip(world, me, ids[0]!);
  expect(send(ids[0]!, "Like").hasGivenBonusTicket).toBe(false);
  // 20 + 3 for the last card - 1 for the undo; finishing again adds nothing.
  expect(me.bonusTicket).toBe(22);

  const laterRules = [1, 2, 3].map(() => {
    world.clock.set(world.clock.now() + DAY);
    return selectTodaysSet(world, me).bonusRule;
  });
  // The day already played was the first, so two more follow and the fourth has none.
  expect(laterRules).toEqual(["AfterStart", "AfterStart", "None"]);
});

test("two waiting likes are among the cards, and only a skip in their own tab turns one down", () => {
  const { world, me, ids, send } = dayOf(1);
  const admirers = () => likesReceivedBy(world, me).flatMap(({ userId }) => (ids.includes(userId) ? userId : []));
  const [one, other] = admirers();
  expect(admirers()).toHaveLength(2);

  send(one!, "Skip");
  send(other!, "Skip", "Approach");
  expect(admirers()).toEqual([one]);
});

test("whoever is liked back after a skip keeps the place among the skipped", () => {
  const { world, me, send } = dayOf(1);
  for (const { userId } of likesReceivedBy(world, me)) send(userId, "Skip", "Approach");
  const skipped = likesSkippedBy(world, me);
  send(skipped[0]!.userId, "Like", "Approach");
  // The list taken before the like shows the new status, so it holds the match itself and not a
  // copy.
  expect(skipped[0]!.status).toBe("Accepted");
  expect(likesSkippedBy(world, me)).toEqual(skipped);
});
