/*
 * Saves the profile editor under good and bad conditions and checks what the member sees and what
 * the server received. The tests queue answers on the stage before they press save, since a queued
 * failure or hold applies to requests still to come. A held save stays open until it is released
 * by its name, which leaves room to press back or follow a link in between. The forms that were
 * sent are read back at the end, so a doubled or unwanted save shows up as an extra entry.
 */
import { exactText, field } from "../stage/finding";
import { leaveAndReturn, openLink, pressBack } from "../stage/phone";
import { alertBox, answerAlert, homeTabs, overlay, screen, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import {
  choose,
  editButton,
  hana,
  openEditor,
  RAISED,
  row,
  savedForms,
  saveLink,
  taro,
  ticketToast,
} from "./editorSteps";

const RESCREENING = "登録情報に重要な変更がある場合は、再審査を実施します";

test("filling items in for the first time earns tickets, and each save says so", async ({ page, stage }) => {
  const { id, totalTicket } = await stage.addMember(taro());
  await stage.enter(page, { member: id, to: "/my-profile-detail" });
  await editButton(page).click();
  const badges = exactText(page, "+1");
  // Each item still empty carries one badge; the four filled in below bring 29 down to 25.
  await expect(badges).toHaveCount(29);

  await choose(page, "身長", "170cm");
  await field(page, "行った街").fill("鎌倉");
  await saveLink(page).click();
  await expect(title(page, "たろう")).toBeVisible();
  await expect(ticketToast(page, 2)).toBeInViewport();
  await expect(page.getByText("170cm")).toBeVisible();
  await expect(page.getByText("鎌倉")).toBeVisible();
  // The next save earns the same two tickets, so this toast has to be gone first, or the later
  // check could pass on the old one.
  await expect(ticketToast(page, 2)).not.toBeInViewport();

  await editButton(page).click();
  await field(page, "食事").fill("寿司");
  await field(page, "推し").fill("猫");
  await saveLink(page).click();
  await expect(ticketToast(page, 2)).toBeInViewport();
  await expect(page.getByText("寿司")).toBeVisible();

  await editButton(page).click();
  await expect(badges).toHaveCount(25);
  // The second form carries the height again, although only the meal and the favourite were new: a
  // save sends earlier values along too. Matching is partial, so further fields do not matter, but
  // the number of forms does.
  expect(await savedForms(stage)).toMatchObject([{ height: 170 }, { height: 170, recentVisitedTown: "鎌倉" }]);
  expect((await stage.member(id)).totalTicket).toBe(totalTicket + 4);
});

test("a failed save keeps the input, and a slow one goes out once and needs no reading", async ({ page, stage }) => {
  await openEditor(page, stage, hana());
  await choose(page, "血液型", "A型");
  await stage.next("UpdateProfiles", { network: true });
  await saveLink(page).click();
  await answerAlert(page, "プロフィールの更新に失敗しました");
  await expect(row(page, "血液型")).toContainText("A型");

  await stage.next("UpdateProfiles", { hold: "save" });
  // Both readings fail, so the toast and the preview below have to come from the answer to the
  // save alone.
  await stage.next("CurrentUser", { network: true }, { times: 2 });
  // The second click must not send another form. Together with the failed attempt that makes
  // exactly two in the check at the end.
  await saveLink(page).dblclick();
  await expect(overlay(page)).toBeVisible();
  // Back is pressed while the save is still held; the member must nevertheless end up on the
  // preview with her toast.
  await pressBack(page);
  await stage.release("save");

  await expect(ticketToast(page, 1)).toBeInViewport();
  await expect(title(page, "はな")).toBeVisible();
  await expect(overlay(page)).toBeHidden();
  await expect(alertBox(page)).toBeHidden();
  expect(await savedForms(stage)).toMatchObject([{ bloodType: "A" }, { bloodType: "A" }]);
});

test("a save that is answered after a link has led elsewhere does not pull the member away", async ({
  page,
  stage,
}) => {
  await openEditor(page, stage);
  await stage.next("UpdateProfiles", { hold: "save" });
  await saveLink(page).click();
  await expect(overlay(page)).toBeVisible();
  await openLink(page, "velmoria://mypage");
  await expect(homeTabs(page)).toBeVisible();

  await stage.release("save");
  // Waiting for the overlay to go makes sure the late answer has been handled before the tabs are
  // checked once more.
  await expect(overlay(page)).toBeHidden();
  await expect(homeTabs(page)).toBeVisible();
});

test("a save that finds the sign-in gone only asks for a new login", async ({ page, stage }) => {
  await openEditor(page, stage);
  await choose(page, "血液型", "B型");
  await stage.next("UpdateProfiles", { error: { message: "Unauthorized" } });
  await saveLink(page).click();
  await answerAlert(page, "再ログインが必要です");
  await expect(screen(page, "Welcome")).toBeVisible();
  // No second alert about a failed update may follow the one that asks for the login.
  await expect(alertBox(page)).toBeHidden();
  await expect(overlay(page)).toBeHidden();
});

test("the editor below the preview is the one that opens again, so it never holds an older form", async ({
  page,
  stage,
}) => {
  const id = await openEditor(page, stage);
  await saveLink(page).click();
  await editButton(page).click();
  await choose(page, "血液型", "B型");
  await saveLink(page).click();
  await expect(editButton(page)).toBeVisible();

  // Two rounds of editing have gone by, yet one step back from the preview must show the editor
  // with the latest blood type, not the form of the first round.
  await pressBack(page);
  await expect(row(page, "血液型")).toContainText("B型");
  // The reopened editor also has to follow a change made elsewhere, so B gives way to O after a
  // reading.
  await stage.changeMember(id, { profile: { bloodType: "O" } });
  await leaveAndReturn(page);
  await expect(row(page, "血液型")).toContainText("O型");
});

test("a woman changes her income and residence without a question", async ({ page, stage }) => {
  const id = await openEditor(page, stage, hana());
  await choose(page, "年収", "未設定");
  await choose(page, "居住地", "大阪府");
  await saveLink(page).click();
  await expect(title(page, "はな")).toBeVisible();
  // The status is still Active, so neither change has sent her to the screening.
  expect(await stage.member(id)).toMatchObject({
    status: "Active",
    profile: { income: "None", residencePrefecture: "Osaka" },
  });
});

test("a lower income and a move are one question, and lead to the screening for good", async ({ page, stage }) => {
  await openEditor(page, stage);
  await choose(page, "年収", "300~500万");
  await choose(page, "居住地", "大阪府");
  await saveLink(page).click();
  await expect(alertBox(page)).toContainText(RESCREENING);
  // Back must leave the question standing, because the next line still has to answer it.
  await pressBack(page);
  await answerAlert(page, RESCREENING, "今はやめる");
  await expect(saveLink(page)).toBeEnabled();
  // Declining ends the attempt before anything is sent.
  expect(await savedForms(stage)).toEqual([]);

  await saveLink(page).click();
  await answerAlert(page, RESCREENING, "保存する");
  await expect(screen(page, "Screening")).toBeVisible();
  // The screening cannot be left with back, so the editor is no longer reachable behind it.
  await pressBack(page);
  await expect(screen(page, "Screening")).toBeVisible();
  expect(await savedForms(stage)).toMatchObject([{ income: "Lt500", residencePrefecture: "Osaka" }]);
});

test("a raise and a move are two questions, and either can stop the save", async ({ page, stage }) => {
  await openEditor(page, stage);
  await choose(page, "年収", "1億以上");
  await choose(page, "居住地", "大阪府");

  await saveLink(page).click();
  // The questions come one after the other, the raise first. Declining the first stops the save at
  // once; declining the second stops it even though the first was accepted.
  await answerAlert(page, RAISED, "今はやめる");
  await saveLink(page).click();
  await answerAlert(page, RAISED, "保存する");
  await answerAlert(page, RESCREENING, "今はやめる");
  await expect(saveLink(page)).toBeEnabled();
  expect(await savedForms(stage)).toEqual([]);

  // Without the reading the tabs below never learn of the new status: the editor leads the way itself.
  await stage.next("CurrentUser", { network: true }, { times: 2 });
  await saveLink(page).click();
  await answerAlert(page, RAISED, "保存する");
  await answerAlert(page, RESCREENING, "保存する");
  await expect(screen(page, "Screening")).toBeVisible();
  await expect(alertBox(page)).toBeHidden();
  // Three presses of save, but only the one with both questions accepted sent a form.
  expect(await savedForms(stage)).toHaveLength(1);
});
