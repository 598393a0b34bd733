// A card of either deck goes left or right.
import type { SwipeInput } from "~/api/generated";
import type { MemberVisit } from "../world";
import { markCard, todaysPickupOf } from "./pickup";
import { matchBetween } from "./relations";
import { sendLike } from "./sendLike";

/**
 * An unknown target changes nothing and still gets the same answer.
 */
function skip({ world, me }: MemberVisit, { targetUserId, fromScreenName }: SwipeInput) {
  const member = world.members.get(targetUserId);
  const like = member && matchBetween(world, me, member);
  if (fromScreenName !== "Approach") {
    if (member) markCard(world, me, member, "Skip");
  } else if (like?.status === "Approaching" && like.targetUserId === me.id) {
    // Only a like still waiting for this member is turned down; one they sent themselves, or one
    // already accepted, stays as it is.
    like.status = "Rejected";
  }
  return { match: null, isMatched: false, isFirstMatch: false };
}

/** The target need not be among today's cards. */
export function swipe(visit: MemberVisit, input: SwipeInput) {
  const hasBonus = () => !!todaysPickupOf(visit.world, visit.me)?.hasGivenBonus;
  // Read before the swipe, since the swipe may finish the day's cards. The finishing swipe goes
  // from false to true and is answered with true; a later one finds true both times and is
  // answered with false.
  const hadBonus = hasBonus();
  const answer =
    input.swipedType === "Like"
      ? sendLike(visit, { targetUserId: input.targetUserId, kind: "NormalLike", usecase: "SwipeLike", price: 0 })
      : skip(visit, input);
  return { ...answer, hasGivenBonusTicket: hasBonus() && !hadBonus };
}
