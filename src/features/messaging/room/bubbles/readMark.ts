type Facts = {
  isOwn: boolean;
  isNewestOwn: boolean;
  isRead: boolean;
  isReadStatusDisplayEnabled: boolean;
  hasPlanFlag: boolean;
};

/** "question" offers the plan that carries read marks. */
export type ReadMark = "read" | "question" | undefined;

/** What stands over a message's time. */
export function readMarkOf({ isOwn, isNewestOwn, isRead, isReadStatusDisplayEnabled, hasPlanFlag }: Facts): ReadMark {
  if (!isOwn) return undefined;
  if (isReadStatusDisplayEnabled) return isRead && hasPlanFlag ? "read" : undefined;
  return isNewestOwn && !isRead ? "question" : undefined;
}
