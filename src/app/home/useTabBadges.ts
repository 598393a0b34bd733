import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useUnreadCount } from "~/member/current/unreadCounters";

function badgeOf(count: number) {
  if (count > 999) return "999+";
  return count > 0 ? count : undefined;
}

export function useTabBadges() {
  const { unreadPickupCount, unreadApproachedCount } = useUnreadCount();
  const { messageCount, normalNewsCount, footprintCount, ambassadorReferralFirstViewCount, ambassadorReferralCount } =
    useCurrentUser().unreadCount;

  return {
    PickupTab: badgeOf(unreadPickupCount),
    Approach: badgeOf(unreadApproachedCount),
    MessageList: badgeOf(messageCount),
    MyPage: badgeOf(normalNewsCount + footprintCount + ambassadorReferralFirstViewCount + ambassadorReferralCount),
  };
}
