// The server marks a news as read when it hands it out, so one that leaves here unseen is gone for good.
import type { ActionNews } from "~/api/records";
import { memberVar } from "~/core/signIn/memberVar";

type NewsQueue = {
  queue: readonly ActionNews[];
  /** The news being handled. While there is one, no other is taken. */
  target?: ActionNews;
  /** The target is being shown as the identity-passed screen, which has to say when it is left. */
  isTargetScreen?: boolean;
};

/** Not React state: several screens may ask in the same tick, before anything is drawn. */
export const newsQueueVar = memberVar<NewsQueue>({ queue: [] });

/** "wished": a screen has asked for the unread news, and the request waits for a counter above 0. */
export const newsFetchVar = memberVar<"idle" | "wished" | "underWay">("idle");

export function wishForUnreadNews() {
  if (newsFetchVar() === "idle") newsFetchVar("wished");
}

export function queueNews(answer: readonly ActionNews[]) {
  const held = newsQueueVar();
  const isNew = ({ id }: ActionNews) => id !== held.target?.id && !held.queue.some((news) => news.id === id);
  newsQueueVar({ ...held, queue: [...held.queue, ...answer.filter(isNew)] });
}

/** Makes the head of the queue the target. */
export function popNews() {
  const { queue, target } = newsQueueVar();
  const [head, ...rest] = queue;
  if (target || !head) return undefined;
  newsQueueVar({ queue: rest, target: head });
  return head;
}

export const isTarget = (news: ActionNews) => newsQueueVar().target === news;

export function putBackNews(news: ActionNews) {
  if (isTarget(news)) newsQueueVar({ queue: [news, ...newsQueueVar().queue] });
}

export function finishNews(news: ActionNews) {
  if (isTarget(news)) newsQueueVar({ queue: newsQueueVar().queue });
}

export function markTargetAsScreen() {
  newsQueueVar({ ...newsQueueVar(), isTargetScreen: true });
}

/** Ends the news that the identity-passed screen stands for, and no other: modals end by themselves. */
export function clearTargetNews() {
  const { target, isTargetScreen } = newsQueueVar();
  if (target && isTargetScreen) finishNews(target);
}
