/*
 * Presses buttons, links, pills and rows, enabled and disabled, and compares the notes with the
 * presses that should count.
 */
import { expect, test } from "../stage/walk";
import { openBench } from "./bench";

test("buttons and links report, disabled ones do not, and a close mark reaches beyond its drawing", async ({
  page,
}) => {
  const { button, notes } = await openBench(page, "press");
  await button("次へ").tap();
  // force skips the wait for an enabled element, which would not end here.
  await button("押せません").tap({ force: true });
  await page.getByRole("link", { name: "再送信" }).tap({ force: true });
  await page.getByRole("link", { name: "利用規約" }).tap();

  const mark = (await button("閉じる").boundingBox())!;
  // Two clicks left of the mark's box, 14 px and 8 px away. As 閉じる is noted once, the nearer one
  // counts and the farther one misses.
  await page.mouse.click(mark.x - 14, mark.y + 9);
  await page.mouse.click(mark.x - 8, mark.y + 9);

  await expect(notes).toHaveText(["次へ", "利用規約", "閉じる"]);
  await expect(button("押せません")).toHaveCSS("background-color", "rgb(229, 229, 228)");
  await expect(button("押せません")).toHaveCSS("border-top-width", "0px");
  await expect(page.getByText("押せません")).toHaveCSS("color", "rgb(170, 169, 161)");
});

test("pills, the save link and rows report unless disabled; a row without an action is no button", async ({ page }) => {
  const { button, notes } = await openBench(page, "press");
  const save = page.getByRole("link", { name: "保存" });
  // Each name stands twice on the bench, the enabled one first and the disabled one last. The
  // disabled one is tapped first, and a note from it would double the name.
  for (const pair of [button("撮る"), button("購入する"), button("詳しく見る"), save]) {
    await pair.last().tap({ force: true });
    await pair.first().tap();
  }
  await button("メールアドレス").tap();
  await button("写真を選ぶ").tap();

  await expect(notes).toHaveText(["撮る", "購入する", "詳しく見る", "保存", "メールアドレス", "写真を選ぶ"]);
  await expect(page.getByText("バージョン")).toBeVisible();
  await expect(page.getByRole("button", { name: "バージョン" })).toHaveCount(0);
});
