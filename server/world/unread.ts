import type { UnreadCount } from "~/api/records";
import type { Member } from "./members/member";
import type { Match } from "./records";
import { isReachable, matchesOf, partnerIdOf } from "./relations";
import type { World } from "./world";

const hasUserMessage = (match: Match) => match.messages.some((message) => message.userId !== null);

/** Counted from the state, except the counters that a walk has set. */
export function unreadCountOf(world: World, me: Member): UnreadCount {
  const matches = matchesOf(world, me).filter((match) => {
    const partner = world.members.get(partnerIdOf(match, me));
    return isReachable(world, me, partner) && partner.status !== "Suspend";
  });
  const unreadIn = (some: Match[]) =>
    some.flatMap((match) => match.messages).filter(({ userId, readAt }) => userId !== me.id && !readAt[me.id]).length;

  const counts = {
    approachedCount: matches.filter((match) => match.status === "Approaching" && match.targetUserId === me.id).length,
    messageCountOfMatchHasNoUserMessage: unreadIn(matches.filter((match) => !hasUserMessage(match))),
    messageCountOfMatchHasUserMessage: unreadIn(matches.filter(hasUserMessage)),
    // This world holds no pickups, news, footprints or referrals so far.
    pickupCount: 0,
    actionNewsCount: 0,
    normalNewsCount: 0,
    footprintCount: 0,
    ambassadorReferralFirstViewCount: 0,
    ambassadorReferralCount: 0,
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
