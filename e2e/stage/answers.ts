import { type BrowserContext, expect, type Page, type Request } from "@playwright/test";
import type { Stage } from "./stage";

const requestsUnderWay = new WeakMap<BrowserContext, Set<Request>>();

/** What a gateway answers in the place of a server that has carried the request out. */
export const gatewayTimeout = { lost: true, status: 504, body: { errors: [{ message: "Gateway Timeout" }] } };

export function watchRequests(context: BrowserContext) {
  const underWay = new Set<Request>();
  requestsUnderWay.set(context, underWay);
  // The answers to others are left unread, and so never finish.
  context.on("request", (request) => /\/graphql$/.test(request.url()) && underWay.add(request));
  context.on("requestfinished", (request) => underWay.delete(request));
  context.on("requestfailed", (request) => underWay.delete(request));
}

/** Returns once the app has handled what has come in, and drawn it. */
const idle = (page: Page) =>
  page.evaluate(() => new Promise((resolve) => requestIdleCallback(() => requestAnimationFrame(resolve))));

/** Returns once the app waits for no answer any more. Never while a walk holds one. */
export async function allAnswered(page: Page) {
  const underWay = requestsUnderWay.get(page.context())!;
  await expect
    .poll(async () => {
      const before = underWay.size;
      await idle(page); // An answer that has just come may lead to the next question.
      return before + underWay.size;
    })
    .toBe(0);
}

/** Releases `hold`, and returns once the app has had the answer to the request that holds `word`, and time to draw it. */
export async function answerLate(page: Page, stage: Stage, hold: string, word = hold) {
  const arrival = page.waitForEvent("requestfinished", (request) => !!request.postData()?.includes(`"${word}"`));
  await stage.release(hold);
  await arrival;
  await idle(page);
}
