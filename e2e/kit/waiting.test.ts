/*
 * Holds back the answer to MaintenanceStatus and looks at the screen in between. While it is held
 * 送信 is disabled, and notes lists the presses that got through. Both tests queue the hold before
 * the press that sends the request, since it must already be waiting by then.
 */
import { expect, test } from "../stage/walk";
import { openBench } from "./bench";

test("the overlay blocks the screen until the answer, and the action goes out once", async ({ page, stage }) => {
  const { button, notes } = await openBench(page, "waiting");
  await stage.next("MaintenanceStatus", { hold: "answer" });
  await button("送信").dblclick();
  await expect(button("送信")).toBeDisabled();
  // A forced click skips Playwright's checks and lands on whatever covers the button, so only the
  // later click may reach notes.
  await button("下のボタン").click({ force: true });

  await stage.release("answer");
  await expect(button("送信")).toBeEnabled();
  await button("下のボタン").click();
  await expect(notes).toHaveText(["下のボタン"]);
  expect(await stage.received("MaintenanceStatus")).toHaveLength(1);
});

test("a waiting screen holds the back button, and takes the overlay along when it goes", async ({ page, stage }) => {
  const { button, notes } = await openBench(page, "waiting");
  await stage.next("MaintenanceStatus", { hold: "answer" });
  await button("待っている画面").click();
  await expect(button("送信")).toBeDisabled();
  await page.keyboard.press("Escape");

  await stage.release("answer");
  await button("下のボタン").click();
  await page.keyboard.press("Escape");
  await expect(notes).toHaveText(["下のボタン", "戻る"]);
});
