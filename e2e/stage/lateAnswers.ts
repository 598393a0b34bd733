import type { Page } from "@playwright/test";
import type { Stage } from "./stage";

/** Releases `hold`, and returns once the app has had the answer to the request that holds `word`, and time to draw it. */
export async function answerLate(page: Page, stage: Stage, hold: string, word = hold) {
  const arrival = page.waitForEvent("requestfinished", (request) => !!request.postData()?.includes(`"${word}"`));
  await stage.release(hold);
  await arrival;
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(() => requestAnimationFrame(resolve))));
}
