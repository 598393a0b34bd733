/*
 * Follows a change of income through the profile editor: a raise is saved, waits for its proof,
 * and can be taken back. Most tests start from a member whose raise is already waiting, then make
 * the withdrawal or the reading around it fail, come late or get lost. The row shows what the page
 * believes, while `savedForms` shows what the next save really sends, and the two have to agree.
 * Answers are staged before the press that needs them.
 */
import { pressBack } from "../stage/phone";
import { alertBox, answerAlert, overlay, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import {
  choose,
  completeWheel,
  editButton,
  openEditor,
  RAISED,
  row,
  savedForms,
  saveLink,
  taro,
  wheel,
} from "./editorSteps";

const REMINDER = "変更した年収は、年収証明を提出するまで反映されません";
const CERTIFIED = "年収を変更すると証明書類の再提出が必要です";

/**
 * The row shows `Lt1000` as 750~1000万, and the forms below send `Lt750` for 500~750万. `as const`
 * keeps the two strings as literal types instead of plain `string`.
 */
const waitingRaise = { latestIncome: { id: 1, status: "Screening", income: "Lt1000" } } as const;

test("a raise waits for its proof, and every save reminds of it", async ({ page, stage }) => {
  await openEditor(page, stage);
  await choose(page, "年収", "750~1000万");
  await saveLink(page).click();
  await answerAlert(page, RAISED, "保存する");
  await answerAlert(page, REMINDER, "提出する");
  await expect(title(page, "各種証明")).toBeVisible();

  await pressBack(page);
  // The profile still shows the old income, while the editor's row below shows the raise with its
  // mark 未提出.
  await expect(page.getByRole("list", { name: "仕事・学歴" })).toContainText("500~750万");
  await editButton(page).click();
  // The row's text runs together: the label 年収, the mark 未提出, then the value.
  await expect(row(page, "年収")).toHaveText("年収未提出750~1000万");

  await saveLink(page).click();
  await answerAlert(page, RAISED, "保存する");
  await answerAlert(page, REMINDER, "今はやめる");
  await editButton(page).click();
  await row(page, "年収").click();
  // While a raise waits, pressing the row asks this question instead of opening the picker.
  await answerAlert(page, RAISED, "提出する");
  await expect(title(page, "各種証明")).toBeVisible();
});

test("a raise that is taken back is gone from the row and from its picker", async ({ page, stage }) => {
  await openEditor(page, stage, taro(waitingRaise));
  await stage.next("RestoreIncome", { network: true });
  await row(page, "年収").click();
  await answerAlert(page, RAISED, "元に戻す");
  await answerAlert(page, "処理に失敗しました");
  await expect(row(page, "年収")).toHaveText("年収未提出750~1000万");

  // Holding the answer gives the test time to see the overlay that covers the page during the
  // withdrawal.
  await stage.next("RestoreIncome", { hold: "restore" });
  await row(page, "年収").click();
  await answerAlert(page, RAISED, "元に戻す");
  await expect(overlay(page)).toBeVisible();
  await stage.release("restore");
  await expect(row(page, "年収")).toHaveText("年収500~750万");

  await row(page, "年収").click();
  // The picker has to forget the raise as well as the row. If it still stood on the old choice,
  // completing it without a change would bring the raise back into the form.
  await expect(wheel(page, "年収").locator("option:checked")).toHaveText("500~750万");
  await completeWheel(page, "年収");
  await saveLink(page).click();
  await expect(editButton(page)).toBeVisible();
  expect(await savedForms(stage)).toMatchObject([{ income: "Lt750" }]);
  // One request failed on the network and one succeeded.
  expect(await stage.received("RestoreIncome")).toHaveLength(2);
});

test("a raise whose withdrawal was answered to nobody is gone too", async ({ page, stage }) => {
  await openEditor(page, stage, taro(waitingRaise));
  // The withdrawal is carried out but its answer never arrives, so the page has to find out by
  // other means that the raise is gone. Nine times covers requests that are sent again.
  await stage.next("RestoreIncome", { lost: true }, { times: 9 });
  await row(page, "年収").click();
  await answerAlert(page, RAISED, "元に戻す");
  await expect(row(page, "年収")).toHaveText("年収500~750万");
  await saveLink(page).click();
  await expect(editButton(page)).toBeVisible();
  expect(await savedForms(stage)).toMatchObject([{ income: "Lt750" }]);
});

test("a raise whose save was answered to nobody can be taken back, and is not asked for again", async ({
  page,
  stage,
}) => {
  await openEditor(page, stage);
  await choose(page, "年収", "750~1000万");
  await stage.next("UpdateProfiles", { lost: true });
  await saveLink(page).click();
  await answerAlert(page, RAISED, "保存する");
  await answerAlert(page, "プロフィールの更新に失敗しました");
  // The page reports a failure, yet the row shows the raise as waiting, because the server did
  // take the save.
  await expect(row(page, "年収")).toHaveText("年収未提出750~1000万");

  await row(page, "年収").click();
  await answerAlert(page, RAISED, "元に戻す");
  await expect(row(page, "年収")).toHaveText("年収500~750万");
  await saveLink(page).click();
  await expect(editButton(page)).toBeVisible();
  // The second form must carry the old income; sending `Lt1000` again would ask for the raise just
  // taken back.
  expect(await savedForms(stage)).toMatchObject([{ income: "Lt1000" }, { income: "Lt750" }]);
});

test("a raise is taken back also when the reading after it fails", async ({ page, stage }) => {
  await openEditor(page, stage, taro(waitingRaise));
  // With each reading failing, the row can only follow from the successful withdrawal itself.
  await stage.next("CurrentUser", { network: true }, { times: 9 });
  await row(page, "年収").click();
  await answerAlert(page, RAISED, "元に戻す");
  await expect(row(page, "年収")).toHaveText("年収500~750万");
  await expect(alertBox(page)).toBeHidden();

  await choose(page, "年収", "1億以上");
  // Choosing the placeholder drops 1億以上, and the row falls back to 500~750万 rather than to the
  // withdrawn raise.
  await choose(page, "年収", "選択してください");
  await expect(row(page, "年収")).toHaveText("年収500~750万");
});

test("a reading from before does not bring back the raise that was taken back", async ({ page, stage }) => {
  await openEditor(page, stage, taro(waitingRaise));
  await row(page, "職業").click();
  await expect(title(page, "職業")).toBeVisible();
  // Coming back from the job screen starts a reading. It is held here so that it ends after the
  // withdrawal, although it began before.
  await stage.next("CurrentUser", { hold: "reading" });
  await pressBack(page);

  await row(page, "年収").click();
  // The wait is set up before the alert is answered, or the response could pass unnoticed.
  const restored = page.waitForResponse((response) => !!response.request().postData()?.includes("RestoreIncome"));
  await answerAlert(page, RAISED, "元に戻す");
  await restored;
  await expect(row(page, "年収")).not.toContainText("未提出");
  await stage.release("reading");
  await expect(overlay(page)).toBeHidden();
  await expect(row(page, "年収")).toHaveText("年収500~750万");
});

test("a certified income opens only after a warning", async ({ page, stage }) => {
  await openEditor(page, stage, taro({ isIncomeConfirmed: true }));
  await row(page, "年収").click();
  await answerAlert(page, CERTIFIED, "今はやめる");
  await row(page, "年収").click();
  await answerAlert(page, CERTIFIED, "編集する");
  await expect(wheel(page, "年収").getByRole("option").first()).toHaveText("選択してください");
  await expect(wheel(page, "年収")).not.toContainText("未設定");
});

test("the income stays shut while its proof is under review", async ({ page, stage }) => {
  // With the proof handed in, the mark reads 審査中 instead of 未提出, and the row only tells that a
  // review is going on.
  await openEditor(page, stage, taro({ ...waitingRaise, incomeConfirmationStatus: "Screening" }));
  await row(page, "年収").click();
  await answerAlert(page, "ただいま審査中です", "閉じる");
  await expect(row(page, "年収")).toHaveText("年収審査中750~1000万");
  await expect(wheel(page, "年収")).toBeHidden();
});
