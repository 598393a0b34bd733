/*
 * Checks that the queue holds no news twice and that one news at a time is the target.
 */
import type { ActionNews } from "~/api/records";
import {
  clearTargetNews,
  finishNews,
  markTargetAsScreen,
  newsQueueVar,
  popNews,
  putBackNews,
  queueNews,
} from "./newsQueue";

const news = (id: number): ActionNews => ({ id, type: "Action", kind: "System" });
const queuedIds = () => newsQueueVar().queue.map(({ id }) => id);

beforeEach(() => {
  newsQueueVar({ queue: [] });
  queueNews([news(1), news(2)]);
});

test("an answer adds neither the news on screen nor a waiting one again", () => {
  // News 1 is now the target and 2 still waits, so of the three answered below only 3 is new.
  popNews();
  queueNews([news(1), news(2), news(3)]);
  expect(queuedIds()).toEqual([2, 3]);
});

test("a news that could not be shown is the next again", () => {
  putBackNews(popNews()!);
  expect(queuedIds()).toEqual([1, 2]);
});

test("only its own ending frees a news", () => {
  const first = popNews()!;
  markTargetAsScreen();
  clearTargetNews();
  expect(popNews()?.id).toBe(2);

  // News 2 is the target now and not marked as a screen, so neither call frees it and `popNews`
  // gives nothing.
  finishNews(first);
  clearTargetNews();
  queueNews([news(3)]);
  expect(popNews()).toBeUndefined();
});
