/*
 * Types into the form's text fields and checks what they keep, show and report. Plain input goes
 * through Playwright, while japaneseKeyboard speaks to the browser directly to keep text in the
 * composing state, which fill cannot do. Results are read from the field, from the form's held
 * values and from the alerts.
 */
import type { Locator, Page } from "@playwright/test";
import { expect, test } from "../stage/walk";
import { openForms } from "./formBench";

const fieldOf = (page: Page, name: string) => page.getByRole("textbox", { name });
/**
 * The line is not drawn by the input itself but by the element two levels above it.
 */
const expectLine = (field: Locator, colour: string) =>
  expect(field.locator("../..")).toHaveCSS("border-bottom-color", colour);

/**
 * Uses the DevTools protocol, so it works in Chromium only. compose replaces the unfinished text
 * with the caret at its end, and commit puts the final text in its place.
 */
async function japaneseKeyboard(page: Page) {
  const browser = await page.context().newCDPSession(page);
  return {
    compose: (text: string) =>
      browser.send("Input.imeSetComposition", { text, selectionStart: text.length, selectionEnd: text.length }),
    commit: (text: string) => browser.send("Input.insertText", { text }),
  };
}

test("a name is cut to its limit only when the composing ends, and the line follows text and error", async ({
  page,
}) => {
  const { button, expectHeld } = await openForms(page);
  const keyboard = await japaneseKeyboard(page);
  const name = fieldOf(page, "表示名");
  await expectLine(name, "rgb(229, 229, 228)");

  await name.tap();
  await keyboard.compose("やまだはなこさんです");
  // These 14 characters exceed the limit of 10 and must stay whole, since cutting them would
  // disturb the conversion.
  await keyboard.compose("やまだはなこさんともうします");
  await expect(name).toHaveValue("やまだはなこさんともうします");
  // Of the 11 characters committed the last is cut, which leaves 10 in the field and in the form.
  await keyboard.commit("山田花子さんと申します");
  await expect(name).toHaveValue("山田花子さんと申しま");
  await expectHeld({ nickname: "山田花子さんと申しま" });
  await expectLine(name, "rgb(62, 58, 57)");
  await expect(name).toHaveCSS("outline-style", "none");

  await name.clear();
  await button("送信").tap();
  await expectLine(name, "rgb(219, 78, 59)");
  await expect(page.getByRole("alert")).toHaveText([
    "表示名を入力してください",
    "内容を入力してください",
    "通報理由を選択してください",
  ]);
  // Of the three fields complained about, the first one gets the focus.
  await expect(name).toBeFocused();
});

test("the message under a field changes with the text and goes when the text is right", async ({ page }) => {
  await openForms(page);
  const name = fieldOf(page, "表示名");
  // A lone space and an empty field are different mistakes with different messages, and the second
  // must replace the first.
  await name.fill(" ");
  await expect(page.getByRole("alert")).toHaveText("空白だけの表示名は使えません");
  await name.clear();
  await expect(page.getByRole("alert")).toHaveText("表示名を入力してください");
  await name.fill("はな");
  await expect(page.getByRole("alert")).toHaveCount(0);
});

test("a field of several lines grows with its text, up to 1000 characters", async ({ page }) => {
  await openForms(page);
  const detail = fieldOf(page, "お問い合わせ内容");
  const height = async () => (await detail.boundingBox())!.height;
  const oneLine = await height();
  await detail.fill("一\n二\n三");
  // Three lines need not be three times as high, as part of the height may not grow with the text;
  // hence 2.5.
  expect(await height()).toBeGreaterThan(2.5 * oneLine);

  await detail.fill("あ".repeat(1001));
  await expect(detail).toHaveValue("あ".repeat(1000));
  expect((await detail.boundingBox())!.width).toBeLessThanOrEqual(350);
});

test("a tap on an inner label starts the typing, and the screening label belongs to the text that was sent", async ({
  page,
}) => {
  await openForms(page);
  await page.getByText("行った街").tap();
  // Tapping the inner label must lead into the field, and the label takes the placeholder's role,
  // so that one is empty.
  await expect(fieldOf(page, "行った街")).toBeFocused();
  await expect(fieldOf(page, "行った街")).toHaveAttribute("placeholder", "");

  const area = fieldOf(page, "居住地(詳細)");
  const status = area.locator("..").getByText("確認中");
  // Any text other than the one sent hides the label. Going back to 港区 brings it up again without
  // another sending.
  await area.fill("港区芝");
  await expect(status).toHaveCount(0);
  await area.fill("港区");
  await expect(status).toBeVisible();
});

test("code cells take the focus when asked, keep the digits of a pasted message, and show a refusal", async ({
  page,
}) => {
  const { button, expectHeld } = await openForms(page);
  const code = fieldOf(page, "認証コード");
  await button("コードを求める").tap();
  await expect(code).toBeFocused();

  // Arrives in one piece without key events, like a paste. It holds eight digits, 12345610: the
  // dash is dropped and the first six are kept, so the 10 minutes stay out of the code.
  await page.keyboard.insertText("認証コードは 123-456 です。10分間有効です");
  await expectHeld({ code: "123456" });
  await page.keyboard.press("Enter");
  await expect(code).not.toBeFocused();

  await button("コードを断る").tap();
  await expect(page.getByRole("alert")).toHaveText("認証コードが違います");
  // The reset has to clear both the digits and the refusal, which belonged to them.
  await button("やり直す").tap();
  await expect(code).toHaveValue("");
  await expect(page.getByRole("alert")).toHaveCount(0);
});

test("a birthday goes on after its last digit wherever it is tapped, also with full-width digits", async ({ page }) => {
  const { expectHeld } = await openForms(page);
  const keyboard = await japaneseKeyboard(page);
  const birthday = fieldOf(page, "生年月日");
  // Taps near the left end, where the caret would normally land before the digits that are already
  // there.
  await birthday.tap({ position: { x: 10, y: 20 } });
  await keyboard.compose("２");
  await keyboard.compose("２３");
  await keyboard.commit("２３");
  // The full-width ２３ has become 23 and completed the eight digits, so this 9 finds no room and is
  // dropped.
  await page.keyboard.type("9");

  await expectHeld({ birthday: "19950423" });
  await expect(birthday.locator("..")).toHaveText("1995/04/23");
});
