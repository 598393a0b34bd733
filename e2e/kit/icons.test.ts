/*
 * Judges icons by their pixels: blankIcons takes one screenshot and looks in each figure's
 * rectangle for a second shade of grey. The badge test compares two screenshots of the same badge
 * byte for byte, before and after another one is hidden.
 */
import type { Page } from "@playwright/test";
import sharp from "sharp";
import { expect, test } from "../stage/walk";
import { openBench } from "./bench";

/** The names whose place on the sheet is of one colour throughout. */
async function blankIcons(page: Page) {
  // With the scale "css" one image pixel is one CSS pixel, so the rectangles measured in the page
  // can index the bytes directly, one grey byte to a pixel.
  const { data: greys, info } = await sharp(await page.screenshot({ scale: "css" }))
    .greyscale()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const places = await page.getByRole("figure").evaluateAll((figures) =>
    figures.map((figure) => {
      // With x 10.5 and width 24, left becomes 11 and width 23: columns 11 to 33, short of the
      // edge at 34.5.
      const { x, y, width, height } = figure.getBoundingClientRect();
      // A point inside the edges, which may fall between two pixels.
      const area = { left: Math.ceil(x), top: Math.ceil(y), width: Math.floor(width) - 1, height: height - 1 };
      return { name: figure.ariaLabel, area };
    }),
  );
  const isBlank = ({ left, top, width, height }: (typeof places)[number]["area"]) => {
    // The bytes lie row after row: in an image 1200 wide, left 5 and top 2 start at 2405, the next
    // line at 3605.
    const lineStarts = Array.from({ length: height }, (_, line) => (top + line) * info.width + left);
    return new Set(lineStarts.flatMap((start) => [...greys.subarray(start, start + width)])).size < 2;
  };
  return places.filter(({ area }) => isBlank(area)).map(({ name }) => name);
}

test("every name draws something, and an unknown name nothing", async ({ page }) => {
  // The screenshot covers just the viewport. A figure below it would yield no bytes and count as
  // blank, hence the great height.
  await page.setViewportSize({ width: 1200, height: 5000 });
  await openBench(page, "icons");

  await expect(page.getByRole("figure")).toHaveCount(150);
  await expect(page.getByRole("progressbar")).toHaveCount(0);
  await expect.poll(() => blankIcons(page)).toEqual([]);
  await expect(page.getByRole("group", { name: "知らない名前" }).locator("*")).toHaveCount(0);

  const label = page.getByRole("figure", { name: "companyNamePrivate" }).getByRole("img");
  expect(await label.boundingBox()).toMatchObject({ width: 150, height: 22 });
});

test("gold badges keep their look while earlier copies are hidden", async ({ page }) => {
  const { button } = await openBench(page, "icons");
  const second = page.getByRole("group", { name: "二つ目のバッジ" });
  const before = await second.screenshot();

  await button("一つ目を隠す").tap();

  await expect(page.getByRole("group", { name: "一つ目のバッジ" })).toBeHidden();
  expect((await second.screenshot()).equals(before)).toBe(true);
});
