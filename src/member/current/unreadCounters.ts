import { useReactiveVar } from "@apollo/client";
import type { UnreadCount } from "~/api/records";
import { memberVar } from "~/core/signIn/memberVar";

export const noUnreadCount: UnreadCount = {
  pickupCount: 0,
  dateMessageCount: 0,
  approachedCount: 0,
  messageCountOfMatchHasNoUserMessage: 0,
  messageCountOfMatchHasUserMessage: 0,
  messageCount: 0,
  actionNewsCount: 0,
  normalNewsCount: 0,
  footprintCount: 0,
  ambassadorReferralFirstViewCount: 0,
  ambassadorReferralCount: 0,
  totalCount: 0,
};

const countersVar = memberVar({ unreadPickupCount: 0, unreadApproachedCount: 0 });

/** After a swipe that succeeded on the screen of that name. */
function updateUnreadCount(screenName: string) {
  const { unreadPickupCount, unreadApproachedCount } = countersVar();
  countersVar({
    unreadPickupCount: unreadPickupCount - (screenName === "Pickup" ? 1 : 0),
    unreadApproachedCount: unreadApproachedCount - (screenName === "Approach" ? 1 : 0),
  });
}

function updateUnreadCountFromDb(counts: Pick<UnreadCount, "pickupCount" | "approachedCount"> | undefined) {
  if (counts) countersVar({ unreadPickupCount: counts.pickupCount, unreadApproachedCount: counts.approachedCount });
}

/** The two badges that fall with every swipe, without waiting for the server's next count. They can fall below 0. */
export function useUnreadCount() {
  return { ...useReactiveVar(countersVar), updateUnreadCount, updateUnreadCountFromDb };
}
