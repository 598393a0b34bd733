/*
 * Reduces a match and its viewer to the flags and texts of a row's second line. It reads no clock
 * and no member record itself: `now` and `myId` come in with the viewer.
 */
import type { MatchWithOpponentUser } from "~/api/records";
import { timeOf } from "../../model/matches";
import { rowTimeOf } from "../../model/timeTexts";

const REMIND_AFTER_MS = 48 * 60 * 60 * 1000;

type Match = Pick<MatchWithOpponentUser, "opponentUserId" | "latestMessage" | "firstJudgedAt" | "unreadMessageCount">;

type Viewer = {
  myId: number | undefined;
  now: number;
  needsBlurOpponentMessage: boolean;
  hasUserMessage: boolean;
  isOverTimeLimit: boolean;
};

/** What a row's second line says about its match. */
export function rowFactsOf(match: Match, viewer: Viewer) {
  const { myId, now } = viewer;
  const latest = match.latestMessage;
  // Without a match time the reminder falls back to `now`, making the difference 0, so nobody is
  // reminded.
  const matchedAt = timeOf(match.firstJudgedAt);
  // The first test matters while `myId` is undefined: a missing `userId` would equal it, and the
  // message would pass for the member's own.
  const isOwnLast = !!latest?.userId && latest.userId === myId;
  // Until the member's record is there, nobody knows whether they may read the text.
  const body = myId === undefined ? "" : (latest?.body ?? "");
  return {
    isOwnLast,
    isPartnerLast: latest?.userId === match.opponentUserId,
    isSystemLast: !!latest?.bySystem,
    isUnread: !isOwnLast && match.unreadMessageCount > 0 && !viewer.isOverTimeLimit,
    hasNoConversation: latest?.type === "FirstSystemMessageWhenMatch" || latest?.type === "CommunicationOptions",
    needsRemind: !viewer.hasUserMessage && Math.abs(now - (matchedAt ?? now)) > REMIND_AFTER_MS,
    preview: viewer.needsBlurOpponentMessage && !isOwnLast ? "メッセージが来ています" : body,
    time: rowTimeOf(timeOf(latest?.createdAt) ?? matchedAt ?? now, now),
  };
}
