import type { Page } from "@playwright/test";
import { logInByPhone, loginSheet, openLoginSheet } from "../registration/login";
import { allAnswered } from "../stage/answers";
import { enterAsSeeded } from "../stage/entering";
import { button, field, radio, text } from "../stage/finding";
import { eventsLike, outcomeOf, sent } from "../stage/log";
import { deviceStoreKeys, fillDeviceStore, leaveAndReturn, openedBy, pressBack, storedSignIn } from "../stage/phone";
import { alertBox, answerAlert, screen, tab } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { beginWithdrawal, choose } from "./steps";

const goOn = (page: Page) => button(page, "退会手続きを進める");

async function openFirstStep(page: Page, stage: Stage, member: number) {
  await enterAsSeeded(page, stage, member, "/setting");
  await beginWithdrawal(page);
  await button(page, "退会手続きに進む").click();
}

/** From the first step to the survey. */
async function giveReason(page: Page, reason: string) {
  await page.getByRole("checkbox").click();
  await goOn(page).click();
  await expect(radio(page, reason)).toBeVisible();
  await expect(goOn(page)).toBeDisabled();
  await radio(page, reason).click();
  await goOn(page).click();
  await expect(text(page, "退会する前にアンケートの")).toBeVisible();
}

async function confirmWithdrawal(page: Page) {
  await button(page, "退会する").click();
  await answerAlert(page, "本当に退会してよろしいですか？");
}

const surveyEvents = (stage: Stage) => eventsLike(stage, /^withdrawal_wl_/);

test("a member withdraws without answering, and nothing of him is left", async ({ page, stage }) => {
  await stage.changeMember(1, { purchaseTicket: 1, bonusTicket: 2 });
  await openFirstStep(page, stage, 1);
  await fillDeviceStore(page, { USER_INCOME: "kept" });
  await expect(text(page, /未使用のチケットが\s3枚\(570円分\) 残っています/)).toBeVisible();
  await expect(page.getByRole("checkbox")).toHaveText("確認しました");
  await expect(goOn(page)).toBeDisabled();
  await giveReason(page, "その他");
  await goOn(page).click();
  await expect(text(page, "未回答")).toHaveCount(4);
  await confirmWithdrawal(page);

  await expect(screen(page, "Welcome")).toBeVisible();
  await expect.poll(() => deviceStoreKeys(page)).toEqual(["USER_INCOME"]);
  const unanswered = { reasonForUsingVelmoria: null, pointOfImprovement: null, wantedFeatures: null };
  expect(await sent(stage, "Withdraw")).toEqual([
    { withdrawInput: { reason: "Other", ...unanswered, otherDescription: null } },
  ]);
  expect(await surveyEvents(stage)).toEqual([]);
  expect(await stage.member(1)).toMatchObject({ status: "Withdrawn", purchaseTicket: 0, bonusTicket: 0 });

  await logInByPhone(page, "09000000001");
  await expect(screen(page, "RegistrationStart")).toBeVisible();
});

test("a web plan must be stopped first; a lost answer ends in the request for a new login", async ({ page, stage }) => {
  await openFirstStep(page, stage, 10);
  await expect(text(page, "手続きをしないと、退会できません")).toBeVisible();
  await expect(page.getByRole("checkbox")).toHaveCount(0);
  await expect(goOn(page)).toBeDisabled();
  const web = await openedBy(page, () => page.getByRole("link", { name: "Webページ" }).click());
  await expect(web.getByText("会員プランの管理")).toBeVisible();
  expect(web.url()).toMatch(/\/purchase\/membership$/);
  expect((await stage.act(10, "Withdraw", { withdrawInput: {} })).errors?.[0]?.message).toContain("自動更新を停止");

  await web.setViewportSize({ width: 1400, height: 900 });
  await web.goto("/start");
  await web.evaluate(() => document.querySelector("iframe")?.remove());
  await web.getByRole("button", { name: "Stop the renewal" }).click();
  await expect(web.getByRole("button", { name: "Stop the renewal" })).toHaveCount(0);
  await web.close();
  await leaveAndReturn(page);
  await expect(page.getByRole("checkbox")).toHaveText("確認・注意事項を確認しました");

  await giveReason(page, "その他");
  await field(page, "その他のご意見やご感想を自由にご記載ください").fill("お世話になりました");
  await goOn(page).click();
  for (const then of [{ error: { message: "退会できません" } }, { lost: true }]) {
    await stage.next("Withdraw", then);
    await confirmWithdrawal(page);
    await answerAlert(page, "通信に失敗しました。");
    await expect(text(page, "お世話になりました")).toBeVisible();
  }

  await confirmWithdrawal(page);
  await answerAlert(page, "再ログインが必要です");
  await expect.poll(() => deviceStoreKeys(page)).toEqual([]);
  await openLoginSheet(page);
  await expect(loginSheet(page)).toBeVisible();
  await expect(alertBox(page)).toHaveCount(0);
  expect(await storedSignIn(page)).toBeNull();
});

test("a member who found a partner names her, and is invited to tell their story", async ({ page, stage }) => {
  const nickname = String((await stage.member(102)).profile.nickname);
  await openFirstStep(page, stage, 1);
  await giveReason(page, "ヴェルモリアで恋人ができた");
  await radio(page, "いいえ").click();
  await radio(page, "お相手は退会済み").click();
  await choose(page, "マッチングしてから初めて会うまでの期間", "2週間以内");
  await choose(page, "マッチングしてから交際までの期間", "3ヶ月以内");
  await expect(goOn(page)).toBeDisabled();
  await page.getByPlaceholder("ご入力ください", { exact: true }).fill("30歳の看護師");
  await expect(goOn(page)).toBeEnabled();
  await radio(page, new RegExp(nickname)).click();
  await goOn(page).click();

  for (const told of [nickname, "2週間以内", "3ヶ月以内", /^いいえ$/]) await expect(text(page, told)).toBeVisible();
  await stage.next("Withdraw", { network: true });
  await button(page, "退会する").click();
  await answerAlert(page, "通信に失敗しました。");
  expect(await surveyEvents(stage)).toEqual([]);

  // Every other request is refused from now on.
  await stage.next("Withdraw", { hold: "farewell" });
  await button(page, "退会する").click();
  await expect.poll(() => sent(stage, "Withdraw")).toHaveLength(2);
  await leaveAndReturn(page, { isWaiting: true });
  await outcomeOf(stage, "UpdateUserInfoWhenForeground").toBe("Unauthorized");
  await stage.release("farewell");

  const line = await openedBy(page, () => button(page, "LINE追加して特典を受け取る").click());
  expect(line.url()).toContain("line-add-friend");
  await button(page, "閉じる").last().click();
  await openLoginSheet(page);

  const [, last] = (await sent(stage, "Withdraw")) as { withdrawInput: { withdrawalSurveyLoveStory: object } }[];
  expect(last?.withdrawInput.withdrawalSurveyLoveStory).toEqual({
    loverId: 102,
    periodFromMatchingToFirstMeeting: "WithinTwoWeeks",
    periodFromMatchingToRelationship: "WithinThreeMonths",
    isInterestedInVelmoriaReport: false,
  });
  // Each is a request of its own, so they may arrive in any order.
  const answered = [
    "enter",
    "is_interested_in_report",
    "lover_id",
    "period_to_first_meeting",
    "period_to_relationship",
  ];
  await expect
    .poll(async () => (await surveyEvents(stage)).sort())
    .toEqual(answered.map((name) => `withdrawal_wl_${name}`));
});

test("the box of partners asks for its next page at its end, and again after a failure", async ({ page, stage }) => {
  for (let place = 0; place < 20; place++) {
    const { id: targetUserId } = await stage.addMember({ gender: "Woman" });
    const { id: matchId } = await stage.match({ userId: 1, targetUserId });
    await stage.act(1, "SendMessage", { sendMessageInput: { matchId, type: "Text", body: "こんにちは" } });
  }
  await openFirstStep(page, stage, 1);
  await giveReason(page, "ヴェルモリアで恋人ができた");
  const partners = radio(page, /歳/);
  await expect(partners).toHaveCount(20);

  await stage.next("getMatchedUsersHavingMessage", { network: true });
  await expect(async () => {
    await partners.first().scrollIntoViewIfNeeded();
    await partners.last().hover();
    await page.mouse.wheel(0, 100);
    await expect(partners).toHaveCount(22, { timeout: 2000 });
  }).toPass();
  expect(await sent(stage, "getMatchedUsersHavingMessage")).toEqual([1, 2, 2].map((page) => ({ input: { page } })));
  await expect(alertBox(page)).toHaveCount(0);
});

test("without the catalogue and the partners a member can still go on, or stay", async ({ page, stage }) => {
  await stage.next("Master", { network: true }, { times: 99 });
  await stage.next("getMatchedUsersHavingMessage", { network: true });
  await openFirstStep(page, stage, 1);
  await expect(text(page, "100枚残っています")).toBeVisible();
  await page.getByRole("checkbox").click();
  await goOn(page).click();
  await expect(button(page, "再試行")).toBeVisible();
  await stage.next("Master", {}, { times: 0 });
  await button(page, "再試行").click();
  await radio(page, "ヴェルモリアで恋人ができた").click();
  await goOn(page).click();

  await radio(page, "お相手は退会済み").click();
  await button(page, "再試行").click();
  await expect(radio(page, /歳/)).toHaveCount(2);
  await pressBack(page);
  await expect(radio(page, "ヴェルモリアで恋人ができた")).toBeChecked();
  await expect.poll(() => surveyEvents(stage)).toHaveLength(2);

  await button(page, "ヴェルモリアを続ける").click();
  await expect(tab(page, "ピックアップ", true)).toBeVisible();
  await expect(page.getByText("確認事項")).toHaveCount(0);
});

test("a member who found a partner elsewhere is asked for a rating at the last step", async ({ page, stage }) => {
  await openFirstStep(page, stage, 1);
  await stage.changeMember(1, { needsRequestAppReview: true });
  await leaveAndReturn(page);
  await allAnswered(page);
  await giveReason(page, "ヴェルモリア以外で恋人ができた");
  expect(await sent(stage, "completeRequestAppReview")).toEqual([]);
  await goOn(page).click();
  await expect.poll(() => sent(stage, "completeRequestAppReview")).toHaveLength(1);
});
