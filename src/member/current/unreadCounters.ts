import { useReactiveVar } from "@apollo/client";
import { UnreadCountDocument, type UnreadCountQuery, useUnreadCountQuery } from "~/api/generated";
import type { UnreadCount } from "~/api/records";
import { reportError } from "~/core/crash/crashReporter";
import { memberVar } from "~/core/signIn/memberVar";
import type { SwipeFromScreenName } from "../pickup/constants";
import { type Client, readAfterChange } from "./serverReads";

const noUnreadCount: UnreadCount = {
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

/** Orders swipes and counts by when they went out. */
let clock = 0;

const heldCountAskedAtVar = memberVar(0);
const isCountedVar = memberVar(false);
const swipesVar = memberVar<readonly { screenName: SwipeFromScreenName; sentAt: number }[]>([]);

/** Gives nothing when it fails, and the held counters then stay as they were. */
export async function readUnreadCount(client: Client) {
  const askedAt = ++clock;
  const answer = await readAfterChange<UnreadCountQuery>(client, UnreadCountDocument).catch(reportError);
  if (!answer) return undefined;
  heldCountAskedAtVar(Math.max(heldCountAskedAtVar(), askedAt));
  isCountedVar(!!answer.getUnreadCount);
  return answer.getUnreadCount ?? undefined;
}

/** Whether the server has told the counters. It does not draw anew with each of them. */
export const useIsUnreadCounted = () => useReactiveVar(isCountedVar);

/** Sends a swipe from the screen of that name. Once accepted, it lowers that screen's count until the next reading. */
export async function countSwipe<Answer>(screenName: SwipeFromScreenName, send: () => Promise<Answer>) {
  const sentAt = ++clock;
  const answer = await send();
  swipesVar([...swipesVar(), { screenName, sentAt }]);
  return answer;
}

/** What is unread: the server's last count, less the swipes of which it can't know. */
export function useUnreadCount(): UnreadCount {
  const count = useUnreadCountQuery({ fetchPolicy: "cache-only" }).data?.getUnreadCount ?? noUnreadCount;
  const askedAt = useReactiveVar(heldCountAskedAtVar);
  const later = useReactiveVar(swipesVar).filter(({ sentAt }) => sentAt > askedAt);
  const less = (held: number, from: SwipeFromScreenName) =>
    Math.max(held - later.filter(({ screenName }) => screenName === from).length, 0);

  return {
    ...count,
    pickupCount: less(count.pickupCount, "Pickup"),
    approachedCount: less(count.approachedCount, "Approach"),
  };
}
