/*
 * Opens modals, dialogs, cards, toasts and alerts in the overlays section and follows them by what
 * is visible and by the order of the notes. Several tests press twice or press Back, to see that
 * one press answers one overlay and that the right one reacts. For failures, the stage is told the
 * next answer before the button that asks the server is tapped.
 */
import { centreOf, doubleTap, touch } from "../stage/fingers";
import { settled } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { openBench } from "./bench";

test("of two modals only the first opens; a double tap on it counts once and leads to the next", async ({ page }) => {
  const { button, notes } = await openBench(page, "overlays");
  await button("モーダルを二つ開く").tap();
  await expect(page.getByText("一枚目")).toBeVisible();
  await settled(page);
  // This tap beside the first modal does not close it: no onClosed comes before 次へ進む in the notes.
  await page.touchscreen.tap(10, 10);
  await expect(page.getByText("二枚目")).toBeHidden();

  await button("次へ進む").dblclick();
  await expect(page.getByText("二枚目")).toBeVisible();
  // The second click of the pair adds nothing, and the first modal reports its closing in two
  // steps.
  await expect(notes).toHaveText(["次へ進む", "onClosed", "onFinalize"]);

  await settled(page);
  // Unlike the first modal, the second one goes when its surroundings are tapped.
  await page.touchscreen.tap(10, 422);
  await expect(page.getByText("二枚目")).toBeHidden();
});

for (const key of ["Escape", "the browser's Back"]) {
  test(`${key} leaves alert and dialog alone, closes modals from the top, and then goes back`, async ({ page }) => {
    async function back() {
      if (key === "Escape") return page.keyboard.press("Escape");
      await page.goBack();
      // Until the app has made its spare entry again, another Back would leave the page.
      await page.waitForFunction(() => history.state?.isSpare);
    }
    const { button, notes } = await openBench(page, "overlays");
    // Builds a stack, from the bottom: 画面のモーダル, 二枚目, 重ねたダイアログ and the alert いちばん上. What follows
    // takes it down from the top.
    for (const name of ["下から", "モーダルを重ねる", "ダイアログを重ねる", "アラート"]) await button(name).click();

    await back();
    await page.getByRole("alertdialog", { name: "いちばん上" }).getByRole("button", { name: "OK" }).click();
    // Three times, because a dialog that swallowed just one Back would give way to a later one.
    // The click beside it must not close it either, as its own button is still needed next.
    for (let press = 0; press < 3; press++) await back();
    await page.mouse.click(10, 10);
    await button("閉じる").click();
    await expect(page.getByText("重ねたダイアログ")).toBeHidden();
    await expect(page.getByText("二枚目")).toBeVisible();

    await back();
    await expect(page.getByText("二枚目")).toBeHidden();
    await expect(page.getByText("画面のモーダル")).toBeVisible();

    // Closes the last modal. The Back after it finds nothing open and reaches the screen, which
    // notes 戻る.
    await back();
    await expect(notes).toHaveText(["閉じる", "onModalHide"]);
    await back();
    await expect(notes).toHaveText(["閉じる", "onModalHide", "戻る"]);
  });
}

test("a dialog's button leads to the next dialog, which stays; a double tap counts once", async ({ page }) => {
  const { button, notes } = await openBench(page, "overlays");
  await button("ダイアログ").tap();
  await button("提出する").tap();
  await expect(page.getByRole("alertdialog")).toHaveAccessibleName("書類を選んでください");

  // The dialog closes on the first click, so the second must neither repeat 給与明細 nor report
  // another closing.
  await button("給与明細").dblclick();
  await expect(notes).toHaveText(["提出する", "二択のonClosed", "給与明細", "三択のonClosed"]);
  await expect(page.getByRole("alertdialog")).toBeHidden();
});

test("the second half of a double tap does not answer the dialog that the first has opened", async ({ page }) => {
  const { button, notes } = await openBench(page, "overlays");
  await button("ダイアログ").tap();
  // The second touch lands where the first did, by which time the next dialog may already lie
  // under the finger.
  await doubleTap(button("提出する"));

  // Gives a wrong answer time to close the second dialog; checked at once, the dialog might still
  // be there on its way out.
  await settled(page);
  await expect(page.getByRole("alertdialog")).toHaveAccessibleName("書類を選んでください");
  await expect(notes).toHaveText(["提出する", "二択のonClosed"]);
});

test("the usual card's picture is as wide as the card, and its mark closes it", async ({ page }) => {
  const { button } = await openBench(page, "overlays");
  await button("定型のカード").tap();
  await expect(page.getByRole("dialog").locator("img")).toHaveCSS("width", "310px");
  await settled(page);
  // Just below the mark, on the card's edge.
  const { x, y } = await centreOf(button("閉じる"));
  await page.mouse.click(x, y + 18);
  await expect(page.getByRole("dialog")).toBeHidden();
});

test("a toast stands 70 px from the top, cannot be swiped away, and goes by itself", async ({ page }) => {
  // Comes before the page is opened, so that the app's timers run on this clock and can be held
  // later.
  await page.clock.install();
  const { button } = await openBench(page, "overlays");
  const toast = page.getByRole("status");
  const top = async () => (await toast.boundingBox())!.y;
  await button("トースト").tap();
  await expect.poll(top).toBe(70);

  // A reader only reads out new words in a region that was there before.
  const region = await toast.elementHandle();
  await button("チケットのトースト").tap();
  await expect(toast).toContainText("3枚プレゼント");
  // The handle stays bound to the element of the first toast, whereas a locator would search again
  // and accept a replacement.
  expect(await region!.textContent()).toContain("3枚プレゼント");
  // With time held, the toast cannot leave by its own timer, so a changed position could only come
  // from the swipe.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
  const finger = await touch(page, { x: 195, y: 96 });
  await finger.move([{ y: -80 }], 1500);
  await finger.lift();
  // Half a second for a toast that had been swiped to move on; it must still stand at 70.
  await page.clock.runFor(500);
  expect(await top()).toBe(70);

  await page.clock.resume();
  await expect(toast).not.toBeInViewport();
});

test("alerts come one after another and show text as text", async ({ page }) => {
  const { button, notes } = await openBench(page, "overlays");
  await button("アラートを二つ開く").tap();
  // Had the text been taken as markup, the tags would be missing from what the alert shows.
  await expect(page.getByRole("alertdialog")).toContainText("<b>タグ</b>");
  await button("終了").tap();
  await expect(page.getByRole("alertdialog")).toHaveAccessibleName("次のアラート");
  await expect(notes).toHaveText(["終了"]);
});

test("every failure is told in Japanese, but a refused sign-in not here", async ({ page, stage }) => {
  const { button, notes } = await openBench(page, "overlays");
  async function expectAlert(title: string) {
    // The exact text is the title followed by the button's OK, so a further message in the alert
    // would fail here.
    await expect(page.getByRole("alertdialog")).toHaveText(`${title}OK`);
    await button("OK").tap();
  }

  // A message from the server is shown as it came, even with status 500. A 502 without a body and
  // a broken connection share one general text.
  for (const [answer, title] of [
    [{ error: { message: "ただいま混み合っています" } }, "ただいま混み合っています"],
    [{ status: 500, body: { errors: [{ message: "障害が発生しています" }] } }, "障害が発生しています"],
    [{ status: 502 }, "通信に失敗しました。"],
    [{ network: true }, "通信に失敗しました。"],
  ] as const) {
    await stage.next("MaintenanceStatus", answer);
    await button("サーバーに聞く").tap();
    await expectAlert(title);
  }
  await button("端末でエラー").tap();
  await expectAlert("システムエラー");

  await stage.next("MaintenanceStatus", { error: { message: "Unauthorized" } });
  await button("サーバーに聞く").tap();
  // Five notes: four from the loop and one from the refused sign-in, while 端末でエラー adds none. They
  // are awaited first, because the check for a hidden alert would pass at once, before the answer
  // had come.
  await expect(notes).toHaveText(Array(5).fill("失敗"));
  await expect(page.getByRole("alertdialog")).toBeHidden();
});

test("a failure while drawing leaves the error screen, whose button starts anew", async ({ page }) => {
  const { button } = await openBench(page, "overlays");
  await button("描画でエラー").tap();
  await expect(page.getByText("エラーが発生しました")).toBeVisible();
  await button("アプリを再起動").tap();
  await expect(button("描画でエラー")).toBeVisible();
});
