// A video call, as the browser's stand-in for the engine holds it.
import type { Page } from "@playwright/test";
import { button } from "../stage/finding";
import { answerAlert } from "../stage/screens";
import { expect } from "../stage/walk";

export const countdown = (page: Page) => page.getByRole("timer").filter({ hasText: /^\d+:\d\d$/ });

export async function call(page: Page) {
  await button(page, "ビデオ通話").click();
  await answerAlert(page, "通話を開始しますか？");
  // This control is there once the channel has been joined.
  await expect(button(page, "スピーカーをオンにする")).toBeVisible();
}

/** Two browsers share no channel, so the walk carries it over. */
export async function carryChannel(matchId: number, one: Page, other: Page) {
  for (const [from, to] of [
    [one, other],
    [other, one],
  ] as const) {
    await from.exposeFunction("carry", (data: object) =>
      to.evaluate((data) => Object(window).line.postMessage(data), data),
    );
    await from.evaluate((name) => {
      const line = (Object(window).line = new BroadcastChannel(name));
      line.addEventListener("message", ({ data }) => Object(window).carry(data));
    }, `match-${matchId}`);
  }
}
