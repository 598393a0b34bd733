/*
 * Turns the member's unread counters into badge values for the home tabs, keyed by tab name, with
 * MyPage adding up four counters.
 */
import { useUnreadCount } from "~/member/current/unreadCounters";

/**
 * 999 stays a number, 1000 becomes "999+", and zero or less gives undefined instead of a 0.
 */
function badgeOf(count: number) {
  if (count > 999) return "999+";
  return count > 0 ? count : undefined;
}

export function useTabBadges() {
  const unreadCount = useUnreadCount();
  const { normalNewsCount, footprintCount, ambassadorReferralFirstViewCount, ambassadorReferralCount } = unreadCount;
  return {
    PickupTab: badgeOf(unreadCount.pickupCount),
    Approach: badgeOf(unreadCount.approachedCount),
    MessageList: badgeOf(unreadCount.messageCount),
    MyPage: badgeOf(normalNewsCount + footprintCount + ambassadorReferralFirstViewCount + ambassadorReferralCount),
  };
}
