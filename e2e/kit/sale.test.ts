/*
 * Runs a countdown on a held clock and checks its text and notes at chosen moments.
 */
import { expect, test } from "../stage/walk";
import { openBench } from "./bench";

test("a countdown runs out, tells so once, and starts again for a later end", async ({ page }) => {
  await page.clock.install();
  const { button, notes } = await openBench(page, "sale");
  const timer = page.getByRole("timer").filter({ hasText: "残り" });
  // pauseAt can only move forward, so the target lies a minute ahead of the present.
  await page.clock.pauseAt(Date.now() + 60_000);

  for (const told of [["onTimerEnd"], ["onTimerEnd", "onTimerEnd"]]) {
    await button("残り3秒にする").click();
    await expect(timer).toHaveText("残り00:03");
    await page.clock.runFor(1000);
    await expect(timer).toHaveText("残り00:02");
    // Ten seconds go far beyond the two that are left: the text stops at 00:00 and one note is
    // added.
    await page.clock.runFor(10_000);
    await expect(timer).toHaveText("残り00:00");
    await expect(notes).toHaveText(told);
  }
});
