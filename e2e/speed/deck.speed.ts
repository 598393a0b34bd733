import { enterDay, expectLeft, topCard } from "../pickup/deck";
import { overlay } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { framesDuring, report } from "./measuring";

const CARDS = 30;
// Two frames of 16.7 ms are 33.3: one dropped frame counts.
const SLOW_FRAME_MS = 33;

test("the deck follows the hand", async ({ page, stage }) => {
  await enterDay(page, stage, { cards: CARDS + 2, member: { gender: "Woman" } });
  await expect(topCard(page)).toBeVisible();
  await expect(overlay(page)).toHaveCount(0);
  await page.waitForTimeout(3000);

  // No locator is asked meanwhile: that would be work for the page too.
  const frames = await framesDuring(page, async () => {
    for (let thrown = 0; thrown < CARDS; thrown++) {
      await page.mouse.move(300, 300);
      await page.mouse.down();
      await page.mouse.move(100, 300, { steps: 20 });
      await page.mouse.up();
      await page.waitForTimeout(700);
    }
  });
  await expectLeft(page, 2);

  const slow = frames.filter((length) => length > SLOW_FRAME_MS).length;
  report("Slow frames while 30 cards are thrown", (100 * slow) / frames.length, 1, "%", `${slow} of ${frames.length}`);
});
