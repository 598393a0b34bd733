/*
 * Taps on the notices section and reads how balloons and notices come, report and fade, and what
 * the badges and buttons there show.
 */
import { expect, test } from "../stage/walk";
import { openBench } from "./bench";

test("a balloon fades and tells so once, although its owner redraws every second", async ({ page }) => {
  const { button, notes } = await openBench(page, "notices");
  await button("本人確認").tap();
  await expect(page.getByText("本人確認済み")).toBeVisible();

  await expect(notes).toHaveText(["onFadeOut"]);
  await expect(page.getByText("本人確認済み")).toHaveCount(0);
});

test("a notice can be pressed while it shows, and lets touches through once it has faded", async ({ page }) => {
  const { button, notes } = await openBench(page, "notices");
  await button("マッチング").tap();
  await button("1人目と成立").tap();
  // The faded notice is still in the page, two levels above its text, but its button can no longer
  // be found by role.
  await expect(page.getByText("1人目と成立").locator("../..")).toHaveCSS("opacity", "0");
  await expect(button("1人目と成立")).toHaveCount(0);

  await button("マッチング").tap();
  // Full opacity shows that a new notice starts visible again after the first one has faded.
  await expect(page.getByText("2人目と成立").locator("../..")).toHaveCSS("opacity", "1");
  await expect(notes).toHaveText(["メッセージへ"]);
});

test("counts stop at 99+, only an advertisement says PR, and a retry is handed nothing", async ({ page }) => {
  const { button, notes } = await openBench(page, "notices");
  // The pattern would also match a bare 100, so a count that was not cut would break this list.
  await expect(page.getByText(/^(0|99|99\+|100)$/)).toHaveText(["0", "99", "99+"]);
  await expect(button("広告")).toHaveText("PR");
  await expect(button("キャンペーン")).toHaveText("");

  await button("提出").tap();
  await button("広告").tap();
  await button("再試行").tap();
  // The empty brackets after 再試行 show that the handler was called without the press event.
  await expect(notes).toHaveText(["提出", "広告", "再試行()"]);
  await expect(button("提出")).toHaveCSS("width", "48px");
});
