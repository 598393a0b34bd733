import { expect, test } from "../stage/walk";
import { openBench } from "./bench";

test("of two modals only the first opens; a double tap on it counts once and leads to the next", async ({ page }) => {
  const { button, notes } = await openBench(page, "overlays");
  await button("モーダルを二つ開く").tap();
  await expect(page.getByText("一枚目")).toBeVisible();
  await page.touchscreen.tap(10, 10);
  await expect(page.getByText("二枚目")).toBeHidden();

  await button("次へ進む").dblclick();
  await expect(page.getByText("二枚目")).toBeVisible();
  await expect(notes).toHaveText(["次へ進む", "onClosed", "onFinalize"]);

  await page.touchscreen.tap(10, 422);
  await expect(page.getByText("二枚目")).toBeHidden();
});

for (const key of ["Escape", "the browser's Back"]) {
  test(`${key} leaves an alert alone, closes modals from the top, and then goes back`, async ({ page }) => {
    const back = () => (key === "Escape" ? page.keyboard.press("Escape") : page.goBack());
    const { button, notes } = await openBench(page, "overlays");
    for (const name of ["下から", "モーダルを重ねる", "アラートを重ねる"]) await button(name).click();

    await back();
    await page.getByRole("alertdialog", { name: "いちばん上" }).getByRole("button", { name: "OK" }).click();
    await expect(page.getByText("二枚目")).toBeVisible();

    await back();
    await expect(page.getByText("二枚目")).toBeHidden();
    await expect(page.getByText("画面のモーダル")).toBeVisible();

    await back();
    await expect(notes).toHaveText(["onModalHide"]);
    await back();
    await expect(notes).toHaveText(["onModalHide", "戻る"]);
  });
}

test("alerts come one after another and show text as text", async ({ page }) => {
  const { button, notes } = await openBench(page, "overlays");
  await button("アラートを二つ開く").tap();
  await expect(page.getByRole("alertdialog")).toContainText("<b>タグ</b>");
  await button("終了").tap();
  await expect(page.getByRole("alertdialog")).toHaveAccessibleName("次のアラート");
  await expect(notes).toHaveText(["終了"]);
});

test("every failure is told in Japanese, but a refused sign-in not here", async ({ page, stage }) => {
  const { button, notes } = await openBench(page, "overlays");
  async function expectAlert(title: string) {
    await expect(page.getByRole("alertdialog")).toHaveText(`${title}OK`);
    await button("OK").tap();
  }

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
