/*
 * Opens the legend from the profile bench and checks its headings, that a touch on a mark inside
 * it explains nothing further, and that it scrolls and closes.
 */
import { openBench } from "../kit/bench";
import { expect, test } from "../stage/walk";

test("the legend explains marks, badges and photos, and closes", async ({ page }) => {
  const { button } = await openBench(page, "profile");
  await button("プロフィールについて").click();
  await expect(page.getByRole("heading", { level: 2 })).toHaveText([
    "マークについて",
    "認証バッジについて",
    "写真について",
  ]);

  await page.getByText("本人", { exact: true }).locator("..").locator("svg").click();
  await expect(page.getByText("本人確認済み")).toBeHidden();

  await page.mouse.wheel(0, 2000);
  // A trial click runs Playwright's checks without clicking, so it fails if something covers the
  // note.
  await page.getByText("※マッチング率を高めたい場合は").click({ trial: true });
  await button("閉じる").click();
  await expect(button("表示する")).toBeVisible();
});
