/*
 * Edits the texts that are screened before they count: the self introduction and the list of
 * qualifications. Each has its own screen, opened from a row of the editor, and its own request,
 * separate from the form that the editor saves. Readings are held or made to fail around a save,
 * so that the row's new state has to come from the save itself. After a refusal the same screen
 * opens again with the old input and the reason.
 */
import type { Page } from "@playwright/test";
import { field } from "../stage/finding";
import { sent } from "../stage/log";
import { leaveAndReturn } from "../stage/phone";
import { alertBox, answerAlert } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { hana, openEditor, row, saveLink, screenedItem } from "./editorSteps";

/**
 * Anchored to the start of the name, because the row's name also holds its text and state, which
 * change during the test.
 */
const introductionRow = (page: Page) => page.getByRole("button", { name: /^自己紹介/ });

test("a self introduction is written, screened, refused and corrected", async ({ page, stage }) => {
  const userId = await openEditor(page, stage, hana());
  await introductionRow(page).click();
  await expect(page.getByText("0 / 1000文字")).toBeVisible();
  await expect(saveLink(page)).toBeDisabled();

  // The line breaks and the wide space around the 19 characters do not count towards the minimum
  // of 20.
  await field(page, "自己紹介").fill(`\n　${"あ".repeat(19)}\n`);
  await expect(page.getByText("20文字以上入力してください")).toBeVisible();
  await expect(saveLink(page)).toBeDisabled();

  // Twenty characters meet the minimum, while the counter includes both line breaks: 20 + 2 = 22.
  // The text is also sent with them, untrimmed.
  const selfIntroduction = `\n${"あ".repeat(20)}\n`;
  await field(page, "自己紹介").fill(selfIntroduction);
  await expect(page.getByText("22 / 1000文字")).toBeVisible();
  // With readings held, the row can only show the screening because the save put it there.
  await stage.next("CurrentUser", { hold: "reading" }, { times: 99 });
  await saveLink(page).click();
  await expect(introductionRow(page)).toContainText("審査中");
  await expect(alertBox(page)).toBeHidden();
  expect(await sent(stage, "UpdateSelfIntroduction")).toEqual([{ selfIntroduction }]);
  // Ends the standing hold before the waiting readings are let go, so later ones are answered
  // normally.
  await stage.next("CurrentUser", {}, { times: 0 });
  await stage.release("reading");
  await introductionRow(page).click();
  await answerAlert(page, "ただいま審査中です", "閉じる");

  await stage.review({ userId, what: "selfIntroduction", passed: false, reason: "LedOtherSite" });
  await leaveAndReturn(page);
  await expect(introductionRow(page)).toContainText("否認");
  await introductionRow(page).click();
  await expect(page.getByRole("alert")).toHaveText(
    "審査が否認されました。外部サービスへの誘導は禁止されています。修正の上、再度保存してください。",
  );
  await expect(field(page, "自己紹介")).toHaveValue(selfIntroduction);
  await expect(saveLink(page)).toBeEnabled();
});

test("a self introduction that could not be sent stays on the screen", async ({ page, stage }) => {
  await openEditor(page, stage, hana());
  await introductionRow(page).click();
  await field(page, "自己紹介").fill("あ".repeat(30));
  await stage.next("UpdateSelfIntroduction", { status: 500 });
  await saveLink(page).click();
  await answerAlert(page, "自己紹介の更新に失敗しました");
  await expect(field(page, "自己紹介")).toHaveValue("あ".repeat(30));
  await expect(saveLink(page)).toBeEnabled();
});

test("a refused list is corrected, and goes out once without its empty fields", async ({ page, stage }) => {
  // The refused list has two entries. Clearing the first and filling the third leaves a gap in
  // front and keeps the second, so two values go out in order.
  const qualificationForMe = screenedItem("Qualification", "Failed", "連絡ください", "簿記2級");
  await openEditor(page, stage, hana({ profile: { qualificationForMe } }));
  await row(page, "資格").click();
  await expect(page.getByRole("alert")).toContainText("外部サービスへの誘導や公序良俗に反する内容は禁止されています。");
  await field(page, "資格 1").clear();
  await field(page, "資格 3").fill("保育士");

  await stage.next("CreateProfileItemWithScreening", { status: 500 });
  await saveLink(page).click();
  await answerAlert(page, "エラーが発生しました");

  await stage.next("CurrentUser", { status: 500 }, { times: 99 });
  // Both clicks run in one go inside the page, leaving no time for an answer or a wait between
  // them, and still only one request may follow.
  await saveLink(page).evaluate((link: HTMLElement) => [link.click(), link.click()]);
  await expect(row(page, "資格")).toContainText("確認中簿記2級,保育士");
  const item = { input: { type: "Qualification", values: ["簿記2級", "保育士"] } };
  // One entry is the attempt that failed with 500, the other the double click.
  expect(await sent(stage, "CreateProfileItemWithScreening")).toEqual([item, item]);
});
