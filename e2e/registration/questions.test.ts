/*
 * Walks the sign-up questions in order, back again and across restarts, and checks that answers
 * stay and that false ones are stopped. resumeAt opens the wizard at a chosen step with earlier
 * answers already told; its told option replaces one of them or leaves it out. questionNames gives
 * the order, and questions the way to answer each step. Pressing on at the last question sends the
 * sign-up, so tests that only study the steps stop short of it.
 */
import type { Page } from "@playwright/test";
import { button, radio, text } from "../stage/finding";
import { inputsOf } from "../stage/log";
import { pressBack } from "../stage/phone";
import { answerAlert, screen, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { logInByPhone } from "./login";
import {
  birthdayCells,
  manFromTokyo,
  nextButton,
  nicknameField,
  passStart,
  questionNames,
  questions,
  resumeAt,
  turnPicker,
} from "./wizard";

const notice = (page: Page) => text(page, "再審査が必要です");

test("the start needs both ticks, and keeps them while the terms are read", async ({ page, stage }) => {
  await resumeAt(page, stage, "RegistrationStart");
  const pledge = page.getByRole("checkbox", { name: "18歳以上の独身であることを誓約します" });
  const consent = page.getByRole("checkbox", { name: "以下の全てに同意します" });
  const begin = button(page, "はじめる");

  await pledge.click();
  await expect(begin).toBeDisabled();
  await consent.click();
  for (const name of ["利用規約", "プライバシーポリシー"]) {
    await page.getByRole("link", { name }).click();
    await expect(title(page, name)).toBeVisible();
    await pressBack(page);
    // Nothing is ticked again here: the button can only be enabled if both ticks outlived the
    // visit to the terms.
    await expect(begin).toBeEnabled();
  }
  await pledge.click();
  await expect(begin).toBeDisabled();
});

test("a sign-up goes on at whichever step the app was ended, with every answer", async ({ page, stage }) => {
  test.slow();
  const touches = () => stage.received("UpsertTmpUser");
  await stage.enter(page);
  await logInByPhone(page, "09000009001");
  await expect(screen(page, "RegistrationStart")).toBeVisible();
  await page.goto("/");
  await passStart(page);

  // One has made the temporary user. After it, only the step in front sends one, when it opens.
  let expectedTouches = 1;
  for (const name of questionNames) {
    // For the first question the count goes from 1 to 2 as it opens, and to 3 when the restart
    // opens it again.
    await expect.poll(touches).toHaveLength(++expectedTouches);
    await page.goto(name === "RegistrationNickname" ? "/mypage" : "/");
    await expect(screen(page, name)).toBeVisible();
    await expect.poll(touches).toHaveLength(++expectedTouches);

    // The prefecture is the one step that opens with a value, so its button is enabled before any
    // answer.
    await expect(nextButton(page)).toBeEnabled({ enabled: name === "RegistrationResidencePrefecture" });
    await questions[name](page, { ...manFromTokyo, prefecture: "京都府" });
    if (name !== "RegistrationIncome") await nextButton(page).click();
  }

  await expect(notice(page)).toHaveText("登録後の大きな変更は再審査が必要です");
  for (const isAnswerShown of [
    () => expect(radio(page, "医師")).toBeChecked(),
    () => expect(button(page, "大学卒")).toBeVisible(),
    () => expect(nicknameField(page)).toHaveValue("たろう"),
    () => expect(button(page, "京都府")).toBeVisible(),
    () => expect(birthdayCells(page)).toHaveValue("19950401"),
    () => expect(radio(page, "男性")).toBeChecked(),
  ]) {
    await button(page, "戻る").click();
    await isAnswerShown();
  }
  // Going back adds no request, though six earlier steps were shown again.
  expect(await touches()).toHaveLength(expectedTouches);
  expect((await stage.log()).filter(({ outcome }) => outcome === "Unauthorized")).toEqual([]);
});

test("a gender changed on the way back changes the notices ahead", async ({ page, stage }) => {
  await resumeAt(page, stage, "RegistrationResidencePrefecture");
  await expect(notice(page)).toHaveText("登録後の変更は再審査が必要です");
  await button(page, "戻る").click();
  await expect(screen(page, "RegistrationBirthday")).toBeVisible();
  await button(page, "戻る").click();
  await radio(page, "女性").click();

  for (const name of questionNames.slice(1)) {
    await nextButton(page).click();
    await expect(screen(page, name)).toBeVisible();
    // The notices depend on the gender, so after the change every later question must be without
    // one.
    await expect(notice(page)).toBeHidden();
  }
});

test("only a real day at least eighteen years ago is a birth date", async ({ page, stage }) => {
  await page.clock.setSystemTime("2026-04-01T08:50:00+09:00");
  await resumeAt(page, stage, "RegistrationBirthday", { told: { birthday: undefined } });
  await expect(birthdayCells(page)).toBeFocused();
  // Seven digits are too few. Of the two typed next, 0 completes 19950230 and 1 is dropped.
  await page.keyboard.type("1995023");
  await expect(nextButton(page)).toBeDisabled();
  await page.keyboard.type("01");
  await expect(birthdayCells(page)).toHaveValue("19950230");
  // 30 February does not exist; 1 April 1095 does, but lies too far back to be accepted.
  for (const mistyped of ["19950230", "10950401"]) {
    await birthdayCells(page).fill(mistyped);
    await nextButton(page).click();
    await answerAlert(page, "生年月日を正しく入力してください。");
  }

  // The eighteenth birthday begins at 09:00 in Japan.
  await birthdayCells(page).fill("20080401");
  await nextButton(page).click();
  await answerAlert(page, "18歳未満の方は登録できません。");
  // Age is counted by the UTC day: 08:50 in Japan is still 23:50 on 31 March, and 09:00 is
  // midnight, when someone born on 1 April 2008 turns eighteen.
  await page.clock.setSystemTime("2026-04-01T09:00:00+09:00");
  await nextButton(page).click();
  await expect(screen(page, "RegistrationResidencePrefecture")).toBeVisible();
});

test.describe("west of Greenwich", () => {
  // Midnight UTC on 1 January 1970 is still 31 December 1969 here, so a date read in local time
  // would shift by a day.
  test.use({ timezoneId: "America/Los_Angeles" });

  test("1 January 1970 stays that day, however often the step is reopened", async ({ page, stage }) => {
    await resumeAt(page, stage, "RegistrationBirthday", { told: { birthday: undefined } });
    await birthdayCells(page).fill("19700101");
    await nextButton(page).click();
    await expect(screen(page, "RegistrationResidencePrefecture")).toBeVisible();

    await page.reload();
    await button(page, "戻る").click();
    await expect(birthdayCells(page)).toHaveValue("19700101");
    for (const name of questionNames.slice(1)) {
      await expect(screen(page, name)).toBeVisible();
      await nextButton(page).click();
    }
    await expect(screen(page, "RegistrationProfileOptional")).toBeVisible();
    // Midnight UTC on that day is timestamp 0. It has to count as an answer, and a test for a
    // truthy value would lose it.
    expect(await inputsOf(stage, "SignUpWithPhone")).toMatchObject([{ birthday: 0 }]);
    expect(await page.evaluate(() => localStorage.getItem("USER_INCOME"))).toContain('birthdayTimestamp\\":0');
  });
});

test("a prefecture is kept as soon as it is chosen", async ({ page, stage }) => {
  await resumeAt(page, stage, "RegistrationResidencePrefecture");
  await turnPicker(page, "沖縄県", "東京都");
  await page.reload();
  await expect(button(page, "沖縄県")).toBeVisible();
});

test("a name is one to ten characters, and takes the focus again on the way back", async ({ page, stage }) => {
  await resumeAt(page, stage, "RegistrationNickname", { told: { nickname: undefined } });
  // An ordinary space and a full-width one: blanks alone are no name.
  await nicknameField(page).fill(" 　");
  await expect(nextButton(page)).toBeDisabled();
  await nicknameField(page).clear();
  // Eleven letters are typed one by one, and k, the eleventh, is dropped.
  await nicknameField(page).pressSequentially("abcdefghijk");
  await expect(nicknameField(page)).toHaveValue("abcdefghij");

  await nextButton(page).click();
  await expect(screen(page, "RegistrationGraduation")).toBeVisible();
  await button(page, "戻る").click();
  await expect(nicknameField(page)).toBeFocused();
});

test("jobs that could not be read are asked for again, and a retired one is no answer", async ({ page, stage }) => {
  await stage.next("Master", { network: true }, { times: 100 });
  await resumeAt(page, stage, "RegistrationJobCategory", { told: { jobCategoryId: 3 } });
  await expect(button(page, "再試行")).toBeVisible();
  // Zero times withdraws the failures still queued, so that the retry can succeed.
  await stage.next("Master", {}, { times: 0 });
  await button(page, "再試行").click();

  await expect(radio(page, "医師")).toBeVisible();
  await expect(radio(page, "フリーター")).toBeHidden();
  // Job 3 was told as the answer but is not among the jobs offered, so it does not enable the
  // button.
  await expect(nextButton(page)).toBeDisabled();
});
