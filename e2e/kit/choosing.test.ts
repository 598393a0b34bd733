/*
 * Drives the pickers, check boxes, radio options, switches and tags of the forms section by touch
 * and keyboard. The outcome is read from two places: the values that the form holds, and the notes
 * that presses leave in order. pickerOf ties a row's button to the combobox of the same name. Its
 * closing actions finish once that combobox is gone, so the step after them starts on a page
 * without it.
 */
import type { Page } from "@playwright/test";
import { settled } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { countScrolls } from "./bench";
import { openForms } from "./formBench";

function pickerOf(page: Page, name: string) {
  const row = page.getByRole("button", { name });
  const selector = page.getByRole("combobox", { name });
  // The action is already under way when it comes in as a promise; a caller that has to wait first
  // must chain that wait into it, as tapAbove does.
  async function closeBy(action: Promise<void>) {
    await action;
    await expect(selector).toHaveCount(0);
  }
  return {
    row,
    shownRow: selector.locator("option:checked"),
    rows: selector.locator("option"),
    turnTo: (label: string) => selector.selectOption({ label }),
    press: (button: "完了" | "キャンセル") => closeBy(page.getByRole("button", { name: button }).tap()),
    // A tap at fixed coordinates gets none of the waiting for a steady target that a locator's tap
    // has, so settled goes before it.
    tapAbove: () => closeBy(settled(page).then(() => page.touchscreen.tap(195, 100))),
    pressBack: () => closeBy(page.keyboard.press("Escape")),
  };
}

test("only 完了 stores a height; キャンセル forgets the turn and a tap above keeps it", async ({ page }) => {
  const { notes, expectHeld } = await openForms(page);
  const height = pickerOf(page, "身長");
  await height.row.tap();
  await height.turnTo("170cm");
  await height.press("完了");
  await expectHeld({ height: 170 });
  await expect(height.row).toHaveText("身長170cm");

  await height.row.tap();
  await height.turnTo("180cm");
  await height.press("キャンセル");
  // The selector is opened again because the cancelled 180cm would show there: it has to start
  // from the stored 170cm.
  await height.row.tap();
  await expect(height.shownRow).toHaveText("170cm");
  await height.turnTo("160cm");
  await height.tapAbove();
  // The tap above leaves 160 in the selector but not in the form. The next 完了 stores it without
  // any further turn.
  await expectHeld({ height: 170 });

  await height.row.tap();
  await height.press("完了");
  await expectHeld({ height: 160 });
  // Four closings have left two notes, since キャンセル and the tap above report nothing.
  await expect(notes).toHaveText(["完了(170)", "完了(160)"]);
});

test("完了 takes the first row of an untouched selector, and nothing old after the form was reset", async ({
  page,
}) => {
  const { button, notes, expectHeld } = await openForms(page);
  const reason = pickerOf(page, "通報理由");
  await expect(reason.row).toHaveText("選択してください");
  // Nothing is turned between opening and 完了, yet the form gets a value although the row showed
  // just its placeholder.
  await reason.row.tap();
  await reason.press("完了");
  await expectHeld({ reason: "Fake" });

  const blood = pickerOf(page, "血液型");
  await blood.row.tap();
  await blood.turnTo("A型");
  await blood.press("完了");
  await blood.row.tap();
  // Two old values are now about: A型 stored in the form and B型 left in the selector. After the
  // reset the selector must show neither.
  await blood.turnTo("B型");
  await blood.pressBack();
  await button("やり直す").tap();

  await blood.row.tap();
  await expect(blood.shownRow).toHaveText("未設定");
  await blood.press("完了");
  await expectHeld({ blood: "None" });
  await expect(notes).toHaveCount(0);
});

test("a guarded picker opens only when released, and its placeholder row means the default", async ({ page }) => {
  const { button, expectHeld } = await openForms(page);
  const income = pickerOf(page, "年収");
  // The row first brings up a question. キャンセル leaves the picker shut, so the same row can be
  // tapped again, and OK opens it.
  await income.row.tap();
  await button("キャンセル").tap();

  await income.row.tap();
  await button("OK").tap();
  await expect(income.rows).toHaveText(["選択してください", "500~750万", "750~1000万"]);
  await income.turnTo("750~1000万");
  await income.press("完了");
  await expectHeld({ income: "High" });

  await income.row.tap();
  await button("OK").tap();
  // The placeholder row does not empty the value: High gives way to Middle.
  await income.turnTo("選択してください");
  await income.press("完了");
  await expectHeld({ income: "Middle" });
});

test("a check box toggles by its box, its text or its parent, but not by its link or when disabled", async ({
  page,
}) => {
  const { notes, expectHeld } = await openForms(page);
  const agreed = page.getByRole("checkbox", { name: "利用規約に同意する" });
  await agreed.tap();
  await page.getByRole("link", { name: "利用規約" }).tap();
  // Without force, Playwright would wait for the disabled box to become enabled until the test
  // timed out.
  await page.getByRole("checkbox", { name: "重要なお知らせ" }).tap({ force: true });
  await expect(notes).toHaveText(["利用規約"]);
  await expectHeld({ agreed: true, notify: true });

  // The label's first four characters are the link, so the tap is aimed at the words further
  // right.
  await page.getByText("に同意する").tap({ position: { x: 100, y: 10 } });
  await expect(agreed).not.toBeChecked();

  await page.getByRole("link", { name: "外から切り替える" }).tap();
  await expect(page.getByRole("checkbox", { name: "非公開にする" })).toBeChecked();
});

test("radio options, switches and tags report their presses and show what their owner says", async ({ page }) => {
  const { notes, expectHeld } = await openForms(page);
  await page.getByRole("radio", { name: "1ヶ月以内" }).tap();
  // A press on the option that is already chosen reports nothing: 期間 stands once in the notes
  // below.
  await page.getByRole("radio", { name: "1ヶ月以内" }).tap();
  await expectHeld({ period: "Month" });

  // The second switch reports オフ when tapped and still stays checked, because it shows its owner's
  // value and not the press.
  for (const name of ["足あとを残す", "オンのまま"]) {
    await page.getByRole("switch", { name }).tap();
    await expect(page.getByRole("switch", { name })).toBeChecked();
  }

  await page.getByRole("checkbox", { name: "東京" }).tap();
  await page.getByRole("radio", { name: "弁護士" }).tap();
  await expect(page.getByRole("radio", { checked: true })).toHaveText(["1ヶ月以内", "弁護士"]);
  await expect(notes).toHaveText(["期間", "オン", "オフ", "東京"]);
});

test("Space sets check boxes, radio options, switches and tags, and Enter follows a link", async ({ page }) => {
  const { notes, expectHeld } = await openForms(page);
  // Here press focuses the element before it sends the key, so the order of the Tab stops plays no
  // part. The literal types from "as const" are needed because getByRole does not accept a plain
  // string as a role.
  for (const [role, name, key] of [
    ["checkbox", "利用規約に同意する", "Space"],
    ["radio", "1ヶ月以内", "Space"],
    ["switch", "足あとを残す", "Space"],
    ["checkbox", "千葉", "Space"], // disabled
    ["checkbox", "東京", "Space"],
    ["link", "利用規約", "Enter"],
    ["link", "外から切り替える", "Enter"],
  ] as const) {
    await page.getByRole(role, { name }).press(key);
  }
  // 千葉 is missing, being disabled, and so is 外から切り替える, whose effect is checked by the box it
  // toggles.
  await expect(notes).toHaveText(["期間", "オン", "東京", "利用規約"]);
  await expect(page.getByRole("checkbox", { name: "非公開にする" })).toBeChecked();
  await expectHeld({ agreed: true, period: "Month" });
});

test("the focus going into the sheet scrolls nothing, which would cut its slide short", async ({ page }) => {
  await openForms(page);
  // Counting starts before the tap, since browsers by default scroll a newly focused element into
  // view.
  const scrolls = await countScrolls(page);
  await pickerOf(page, "身長").row.tap();
  await expect(page.getByRole("combobox")).toBeInViewport();
  expect(await scrolls()).toBe(0);
});
