/*
 * Compares scrolling the search grid with some 200 members loaded and with some 2,000, by cells in
 * the page, frame length and work per frame. Both measurements use one opened app and one list,
 * which only grows, so the small one has to come first.
 */
import { cards, scrollCards, woman } from "../search/grid";
import { enterQuietly } from "../stage/entering";
import { expect, test } from "../stage/walk";
import { framesDuring, median, reportGrowth, workDuring } from "./measuring";

const PAGE_SIZE = 30;
const FRAMES = 300;

test("the search grid is as light after 2,000 members as after 200", async ({ page, stage }) => {
  for (let added = 0; added < 2000; added++) await stage.addMember({ gender: "Man" });
  await enterQuietly(page, stage, woman);
  await expect(cards(page).first()).toBeVisible();
  // Climbs from a card to the nearest ancestor that scrolls by itself. The handle serves both
  // measurements.
  const list = await cards(page)
    .first()
    .evaluateHandle((card) => {
      let around: Element = card;
      while (getComputedStyle(around).overflowY !== "auto") around = around.parentElement!;
      return around;
    });

  // FRAMES is handed over because the function runs in the page, where this file's constants do
  // not exist.
  const scrollSteadily = () =>
    list.evaluate(async (scrolled, frames) => {
      for (let frame = 0; frame < frames; frame++) {
        scrolled.scrollTop += 25;
        await new Promise(requestAnimationFrame);
      }
    }, FRAMES);

  async function measureAfter(members: number) {
    // Counts requests, not cards: 7 pages of 30 pass 200, and 67 pass 2,000.
    while ((await stage.received("SearchUsers")).length * PAGE_SIZE < members) {
      await list.evaluate((scrolled) => (scrolled.scrollTop = scrolled.scrollHeight));
      await page.waitForTimeout(150);
    }
    // Far enough above the end for no further page to be asked for.
    await scrollCards(page, { top: -14_000 });
    await page.waitForTimeout(3000);

    let frames: number[] = [];
    // One scroll of 300 × 25 = 7,500 px gives both figures.
    const work = await workDuring(page, async () => (frames = await framesDuring(page, scrollSteadily)));
    return { cells: await cards(page).count(), frame: median(frames), work: work / FRAMES };
  }

  const few = await measureAfter(200);
  const many = await measureAfter(2000);
  reportGrowth("Cells in the grid", [few.cells, many.cells], 1.5);
  reportGrowth("A frame while the grid scrolls", [few.frame, many.frame], 1.5, " ms");
  reportGrowth("The work in that frame", [few.work, many.work], 1.5, " ms");
});
