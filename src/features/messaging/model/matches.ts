/*
 * Answers small questions about a match or a user: what to call them, where the time limit stands,
 * and which comes first in a list. Times pass through `timeOf`, whose undefined the sorts turn
 * into 0, so undated entries sink to the end.
 */
import type { MatchWithOpponentUser, User } from "~/api/records";

type Match = MatchWithOpponentUser;
type Dated = Pick<Match, "reMatchedAt" | "firstJudgedAt">;

export const nicknameOf = (user: Pick<User, "profile">) => user.profile.nickname ?? "";

/**
 * `||` and not `??`, since a name of blanks trims to an empty string and has to give way to the
 * nickname.
 */
export const displayNameOf = (match: Pick<Match, "assignedNickname" | "opponentUser">) =>
  match.assignedNickname?.trim() || nicknameOf(match.opponentUser);

/**
 * Not the opposite of `isOverTimeLimitStatus`: a missing status is false for both.
 */
export const isMatchingTimeLimitStatus = ({ timeLimitStatus }: Pick<Match, "timeLimitStatus">) =>
  timeLimitStatus === "Unlimited" || timeLimitStatus === "WithinTimeLimit";

export const isOverTimeLimitStatus = ({ timeLimitStatus }: Pick<Match, "timeLimitStatus">) =>
  timeLimitStatus === "OverTimeLimit";

export const hasLeft = ({ status }: Pick<User, "status">) => status === "Withdrawn" || status === "Ban";

/** In milliseconds; nothing for a missing or unreadable time. */
export function timeOf(text: string | null | undefined) {
  const time = Date.parse(text ?? "");
  return Number.isNaN(time) ? undefined : time;
}

/**
 * An empty renewal falls back to the first day, but one that is filled and unreadable does not: it
 * gives undefined.
 */
export const getLastMatchedAt = (match: Dated) => timeOf(match.reMatchedAt || match.firstJudgedAt);

/** Newest first. */
export const sortMatchesByLastMatchedAt = (one: Dated, other: Dated) =>
  (getLastMatchedAt(other) ?? 0) - (getLastMatchedAt(one) ?? 0);

type Conversation = { isFavorited: boolean; latestMessage?: { createdAt?: string | null } | null };

/**
 * Decides only within a group: two pinned or two unpinned conversations differ by 0 in the sort
 * below, and `||` then moves on to this time.
 */
const lastWrittenAt = (match: Conversation) => timeOf(match.latestMessage?.createdAt) ?? 0;

/** The pinned ones first, then by their latest message. */
export const sortConversations = (one: Conversation, other: Conversation) =>
  Number(other.isFavorited) - Number(one.isFavorited) || lastWrittenAt(other) - lastWrittenAt(one);
