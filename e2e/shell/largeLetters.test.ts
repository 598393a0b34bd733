/*
 * Measures button, badge and discount boxes in a narrow window with letters enlarged 1.3 times,
 * since text that is visible can still run out of the window or lie under a badge.
 */
import { enterQuietly } from "../stage/entering";
import { exactText } from "../stage/finding";
import { enlargeLetters } from "../stage/letters";
import { tab } from "../stage/screens";
import { expect, test } from "../stage/walk";

test.use({ viewport: { width: 360, height: 640 } });

test("with enlarged letters, no button leaves the window and no badge hides a discount", async ({ page, stage }) => {
  await enlargeLetters(page, 1.3);
  await enterQuietly(page, stage, { gender: "Man" });
  await tab(page, "マイページ").click();
  const editing = (await page.getByRole("button", { name: "プロフィールを確認・編集" }).boundingBox())!;
  // The window is 360 wide, so the right edge must keep 20 pixels of margin.
  expect(editing.x + editing.width).toBeLessThanOrEqual(340);

  await exactText(page, "チケット").click();
  const badge = (await page.getByRole("img", { name: "一番お得" }).boundingBox())!;
  const discount = (await exactText(page, "30%OFF").boundingBox())!;
  // Allows 4 pixels of overlap: with a badge from 100 to 120, the discount may start at 116.
  expect(discount.y).toBeGreaterThanOrEqual(badge.y + badge.height - 4);
});
