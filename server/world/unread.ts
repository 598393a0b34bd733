import type { UnreadCount } from "~/api/records";
import { uncommentedReferralsOf } from "./campaigns/referrals";
import { footprintsOn, likesReceivedBy } from "./meeting/approaches";
import { isListed } from "./meeting/candidates";
import { acceptedMatchesOf, hasWrittenIn, partnerOf, timeLimitStatusOf, unreadMessageCountOf } from "./meeting/matches";
import { cardsLeftOf } from "./meeting/pickup";
import type { Member } from "./members/member";
import { unreadActionNewsOf, unreadNewsOf } from "./news";
import type { Match } from "./records";
import type { World } from "./world";

/** Counted from the state, except the counters that a walk has set. */
export function unreadCountOf(world: World, me: Member): UnreadCount {
  // The app counts nothing in a match whose time is over, and can't open it.
  const matches = acceptedMatchesOf(world, me).filter(
    (match) => isListed(world, me, partnerOf(world, match, me)) && timeLimitStatusOf(world, match) !== "OverTimeLimit",
  );
  const unreadIn = (some: Match[]) => some.reduce((sum, match) => sum + unreadMessageCountOf(match, me.id), 0);

  const counts = {
    pickupCount: cardsLeftOf(world, me).filter((card) => !card.isPreloadContinuousPickup).length,
    approachedCount: likesReceivedBy(world, me).length,
    messageCountOfMatchHasNoUserMessage: unreadIn(matches.filter((match) => !hasWrittenIn(match, me))),
    messageCountOfMatchHasUserMessage: unreadIn(matches.filter((match) => hasWrittenIn(match, me))),
    footprintCount: footprintsOn(world, me).filter(({ isRead }) => !isRead).length,
    actionNewsCount: unreadActionNewsOf(world, me).length,
    normalNewsCount: unreadNewsOf(world, me, "Normal").length,
    ambassadorReferralCount: uncommentedReferralsOf(world, me).length,
    // Nothing in this world raises these two.
    ambassadorReferralFirstViewCount: 0,
    dateMessageCount: 0,
    ...me.pinnedCounts,
  };

  const messageCount =
    counts.messageCount ?? counts.messageCountOfMatchHasNoUserMessage + counts.messageCountOfMatchHasUserMessage;
  const myPageCount =
    counts.normalNewsCount +
    counts.footprintCount +
    counts.ambassadorReferralFirstViewCount +
    counts.ambassadorReferralCount;
  const totalCount = counts.totalCount ?? counts.pickupCount + counts.approachedCount + messageCount + myPageCount;
  return { ...counts, messageCount, totalCount };
}
