/*
 * Covers the job and company screens, which save on their own while the profile form stays open
 * beneath them. The form sends job and company too, so the tests save on the upper screen first
 * and then save the form, to see that it does not put older values back. Readings are made to fail
 * or wait in between, so that the form cannot lean on a fresh copy of the member. The later tests
 * look at the questions put to certified members, at double presses and at failed loading.
 */
import type { Page } from "@playwright/test";
import { allAnswered } from "../stage/answers";
import { field, radio, text } from "../stage/finding";
import { sent } from "../stage/log";
import { leaveAndReturn, pressBack } from "../stage/phone";
import { alertBox, answerAlert, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { choose, editButton, openEditor, row, savedForms, saveLink, screenedItem, taro } from "./editorSteps";

/**
 * The ids sent to the server: 4 goes with the choice 医師 and 15 with 弁護士.
 */
const DOCTOR = 4;
const LAWYER = 15;

async function chooseCategory(page: Page, name: string) {
  await row(page, "職業分類").click();
  await radio(page, name).click();
  // The row is back only when the page of choices has closed, so the caller's next press lands on
  // the job screen.
  await expect(row(page, "職業分類")).toContainText(name);
}

test("a new job survives the profile form that was open beneath it", async ({ page, stage }) => {
  await openEditor(page, stage, taro({ profile: { jobCategoryId: DOCTOR } }));
  await row(page, "職業").click();
  await chooseCategory(page, "弁護士");
  await field(page, "職業詳細").fill("PR");
  await saveLink(page).click();
  await expect(row(page, "職業")).toContainText("確認中弁護士 (PR)");

  await choose(page, "血液型", "A型");
  await saveLink(page).click();
  await expect(editButton(page)).toBeVisible();
  await expect(text(page, "弁護士").first()).toBeVisible();
  // The form was opened with category 4. Saving only a blood type must still send 15, the job
  // saved in the meantime.
  expect(await savedForms(stage)).toMatchObject([{ jobCategoryId: LAWYER, bloodType: "A" }]);
});

test("job and company count as saved, and are not undone, when reading them back fails", async ({ page, stage }) => {
  await openEditor(page, stage, taro({ profile: { jobCategoryId: DOCTOR } }));
  await row(page, "職業").click();
  await chooseCategory(page, "弁護士");
  // From here on the member cannot be read, so the rows and the form must take their values from
  // what was just saved.
  await stage.next("CurrentUser", { status: 500 }, { times: 99 });
  await saveLink(page).click();

  await row(page, "会社名").click();
  await field(page, "会社名（所属先）").fill("青空商事");
  await saveLink(page).click();
  await expect(row(page, "会社名")).toContainText("確認中青空商事");
  await expect(row(page, "職業")).toContainText("弁護士");
  await expect(alertBox(page)).toBeHidden();

  await row(page, "会社名").click();
  await radio(page, /非公開/).click();
  await saveLink(page).click();
  await expect(title(page, "プロフィール編集")).toBeVisible();
  // The second save changes only who sees the name, but the name is sent along with it.
  expect((await sent(stage, "UpdateCompanyInfo")).map(({ input }) => input)).toEqual([
    { companyName: "青空商事", companyNamePublicSetting: "Public" },
    { companyName: "青空商事", companyNamePublicSetting: "Private" },
  ]);

  await saveLink(page).click();
  await expect(editButton(page)).toBeVisible();
  expect(await savedForms(stage)).toMatchObject([{ jobCategoryId: LAWYER, companyName: "青空商事" }]);

  await editButton(page).click();
  await row(page, "職業").click();
  await chooseCategory(page, "医師");
  await saveLink(page).click();
  await expect(row(page, "職業")).toContainText("医師");
  await saveLink(page).click();
  // `{}` matches any form; the first one was checked above. The poll is needed because nothing
  // before it waits for the second save to finish.
  await expect.poll(() => savedForms(stage)).toMatchObject([{}, { jobCategoryId: DOCTOR, companyName: "青空商事" }]);
});

test("a job that was saved although its answer was lost is not undone by the next save", async ({ page, stage }) => {
  await openEditor(page, stage, taro({ profile: { jobCategoryId: DOCTOR } }));
  await row(page, "職業").click();
  await chooseCategory(page, "弁護士");
  // The server stores the job but the page never hears of it, so an error is shown for a save that
  // did happen.
  await stage.next("UpdateJobInfo", { lost: true }, { times: 9 });
  await saveLink(page).click();
  await answerAlert(page, "職業情報の更新に失敗しました");
  // The page may still be reading the member after the failed save. That has to finish before
  // `CurrentUser` starts to fail, or the form could not learn of category 15.
  await allAnswered(page);

  await stage.next("CurrentUser", { status: 500 }, { times: 99 });
  await pressBack(page);
  await saveLink(page).click();
  await expect(editButton(page)).toBeVisible();
  expect(await savedForms(stage)).toMatchObject([{ jobCategoryId: LAWYER }]);
});

test("a job needs a category, and two taps on one leave only the page of choices", async ({ page, stage }) => {
  await openEditor(page, stage, taro({ profile: { jobCategoryId: null } }));
  await row(page, "職業").click();
  await expect(row(page, "職業分類")).toContainText("選択してください");
  await expect(saveLink(page)).toBeDisabled();

  await row(page, "職業分類").click();
  await expect(radio(page, "フリーター")).toBeHidden();
  await radio(page, "医師").click({ trial: true }); // A new page takes no press for a moment.
  // Two clicks in one go: the first closes the page of choices, and the second must not close the
  // job screen as well.
  await radio(page, "医師").evaluate((tag: HTMLElement) => [tag.click(), tag.click()]);
  await expect(row(page, "職業分類")).toContainText("医師");
  await expect(saveLink(page)).toBeEnabled();

  await row(page, "職業分類").click();
  await expect(radio(page, "医師")).toBeChecked();
});

test("a certified member is asked before the category changes, and only then", async ({ page, stage }) => {
  const question = "職業分類を変更すると、職業証明が再度必要になります";
  const id = await openEditor(page, stage, taro({ isJobCertified: true, profile: { jobCategoryId: DOCTOR } }));
  await row(page, "職業").click();
  await chooseCategory(page, "弁護士");
  await saveLink(page).click();
  // Declining keeps the job screen open with 弁護士 still picked, so the test can go on from there.
  await answerAlert(page, question, "今はやめる");

  // 医師 is the saved category again, so only the detail differs and the save goes through without a
  // question.
  await chooseCategory(page, "医師");
  await field(page, "職業詳細").fill("小児科");
  await saveLink(page).click();

  await row(page, "職業").click();
  await row(page, "職業詳細").click();
  // The detail saved a moment ago is being checked and cannot be edited, but the category still
  // can.
  await answerAlert(page, "ただいま確認中です");
  await chooseCategory(page, "弁護士");
  await saveLink(page).click();
  await answerAlert(page, question, "保存する");

  await expect(row(page, "職業")).toContainText("弁護士 (小児科)");
  // Two requests for three presses of save: the declined one sent nothing.
  expect(await sent(stage, "UpdateJobInfo")).toEqual([
    { input: { jobCategoryId: DOCTOR, jobDetail: "小児科" } },
    { input: { jobCategoryId: LAWYER, jobDetail: "小児科" } },
  ]);
  // Changing the category has cost the member the certificate on the server.
  expect((await stage.member(id)).isJobCertified).toBe(false);
});

test("a certified member is asked about a new company name, not about who sees it", async ({ page, stage }) => {
  const companyNameForMe = screenedItem("CompanyName", "Failed", "青空商事");
  const id = await openEditor(page, stage, taro({ isJobCertified: true, profile: { companyNameForMe } }));
  await row(page, "会社名").click();
  // Only the visibility changes here, so no question comes up although the member is certified.
  await radio(page, "非公開").click();
  await saveLink(page).click();

  await row(page, "会社名").click();
  await expect(radio(page, "非公開")).toBeChecked();
  const refusal = text(page, "否認");
  await expect(refusal).toBeVisible();
  await field(page, "会社名（所属先）").fill("夕凪物産");
  // The refusal belongs to 青空商事 and goes as soon as another name is typed.
  await expect(refusal).toBeHidden();
  // On another phone.
  await stage.changeMember(id, { profile: { companyNamePublicSetting: "Matched" } });
  // Returning to the app brings in the visibility set elsewhere but keeps the typed name. The
  // second request below carries both: 夕凪物産 with `Matched`.
  await leaveAndReturn(page);
  await expect(radio(page, "非公開")).not.toBeChecked();
  await saveLink(page).click();
  await answerAlert(page, "会社名を変更すると、職業証明が再度必要になります", "保存する");

  await expect(row(page, "会社名")).toContainText("確認中夕凪物産");
  expect(await sent(stage, "UpdateCompanyInfo")).toEqual([
    { input: { companyName: "青空商事", companyNamePublicSetting: "Private" } },
    { input: { companyName: "夕凪物産", companyNamePublicSetting: "Matched" } },
  ]);
});

test("a failed save keeps the input, and a late one takes no other screen away", async ({ page, stage }) => {
  await openEditor(page, stage, taro({ profile: { jobCategoryId: DOCTOR } }));
  await row(page, "職業").click();
  await field(page, "職業詳細").fill("小児科");
  await stage.next("UpdateJobInfo", { status: 500 });
  await saveLink(page).click();
  await answerAlert(page, "職業情報の更新に失敗しました");
  await expect(field(page, "職業詳細")).toHaveValue("小児科");

  // The save itself succeeds, but the reading that follows is held. The company screen is opened
  // meanwhile, and the end of the save must not close it.
  await stage.next("CurrentUser", { hold: "reading" }, { times: 99 });
  await saveLink(page).dblclick();
  await row(page, "会社名").click();
  await expect(title(page, "会社名")).toBeVisible();
  await stage.release("reading");

  // The editor lies beneath the company screen, so its text is only checked for being in the page.
  // Its arrival shows that the late reading has been taken in.
  await expect(page.getByText("医師 (小児科)")).toBeAttached();
  await expect(title(page, "会社名")).toBeVisible();
  await pressBack(page);
  await expect(title(page, "プロフィール編集")).toBeVisible();
  // One failed save and one good one: the double click counted once.
  expect(await stage.received("UpdateJobInfo")).toHaveLength(2);
});

test("without the categories the job screen offers to try again", async ({ page, stage }) => {
  // Staged before the editor opens, so that no earlier reading of the categories can succeed.
  await stage.next("Master", { status: 500 }, { times: 99 });
  await openEditor(page, stage, taro({ profile: { jobCategoryId: DOCTOR } }));
  await row(page, "職業").click();
  const retry = page.getByRole("button", { name: "再試行" });
  await expect(retry).toBeVisible();

  // Zero times replaces the failures that are left of the 99, and the retry gets the ordinary
  // answer.
  await stage.next("Master", {}, { times: 0 });
  await retry.click();
  await expect(row(page, "職業分類")).toContainText("医師");
});
