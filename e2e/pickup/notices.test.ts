/*
 * Checks what comes up around the pickup and in which order: the tutorial, the notices of tickets
 * and proofs, the privacy policy, the news and the push prompt. The member's record and the staged
 * day decide which of them are due. The walks then close them one at a time, and since each step
 * waits for its own words, the sequence of steps is the order under test. Held answers and an
 * installed clock create the close calls, where a notice could come too late or a screen could
 * leave too early.
 */
import type { Page } from "@playwright/test";
import { cards } from "../search/grid";
import { allAnswered, answerLate } from "../stage/answers";
import { enterAs, quietenMember } from "../stage/entering";
import { button, text } from "../stage/finding";
import { countOf, outcomeOf } from "../stage/log";
import { openLink, pressBack, tapNotification } from "../stage/phone";
import { answerAlert, homeTabs, modal, tab, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import {
  addMemberWithDay,
  closePickup,
  enterDay,
  expectLeft,
  goThroughTutorial,
  pickupTitle,
  reopenByHand,
  swipe,
} from "./deck";

const softPrompt = { featureFlags: { featureFlagPushSoftPromptEnabled: true } };

/**
 * Waits until the notice has gone from the page altogether, so that the next step cannot meet it
 * while it fades.
 */
async function closeNotice(page: Page, words: string) {
  await button(modal(page).filter({ hasText: words }), "閉じる").click();
  await expect(modal(page).filter({ hasText: words })).toHaveCount(0);
}

test("after the tutorial and its settings, the pickup opens with the first real set", async ({ page, stage }) => {
  await enterDay(page, stage, { member: { needsShowPickupTutorial: true } });
  // One step in, the notification interrupts. `goThroughTutorial` expects step 1 again afterwards,
  // so the tutorial has to start over when the member comes back.
  await button(page, "次へ進む").click();
  await tapNotification(page, { url: "velmoria://news-detail/1" });
  await expect(title(page, "お知らせ")).toBeVisible();
  await expect(modal(page)).toHaveCount(0);
  await pressBack(page);
  await goThroughTutorial(page);
  await expect(button(page, "戻る")).toHaveCount(0);

  // The first try to finish fails. The member must be told, and no set may be selected on the
  // strength of it.
  await stage.next("completePickupTutorial", { network: true });
  await button(page, "はじめましょう").click();
  await answerAlert(page, "通信に失敗しました");
  expect(await stage.received("SelectPickupUsers")).toEqual([]);

  // Now finishing succeeds but reading the member afterwards fails three times, which must not
  // keep the pickup from opening.
  await stage.next("CurrentUser", { status: 500 }, { times: 3 });
  await button(page, "はじめましょう").dblclick();
  await expectLeft(page, 15);
  const order = /^(completePickupTutorial|UpdateUserSettingPreference|IsAllowedAutoPickupSelection|SelectPickupUsers)$/;
  // The first completion is the failed one and the second the retry. A double press that counted
  // twice would add a third, and the settings have to be saved before the set is selected.
  await expect
    .poll(async () => (await stage.log()).map(({ operation }) => operation).filter((name) => order.test(name)))
    .toEqual([
      "completePickupTutorial",
      "completePickupTutorial",
      "UpdateUserSettingPreference",
      "IsAllowedAutoPickupSelection",
      "SelectPickupUsers",
    ]);
});

test("on a new phone the search's welcome waits until the member is on the search", async ({ page, stage }) => {
  const { id } = await addMemberWithDay(stage, { member: { needsShowPickupTutorial: true } });
  await stage.next("TodaysPickupUsersSelectedInfo", { hold: "check" });
  await stage.enter(page, { member: id });
  // A hover needs a card that is in view with nothing over it, so the search is open here and its
  // welcome has not come up.
  await cards(page).first().hover();
  await stage.release("check");
  await goThroughTutorial(page);
  await button(page, "はじめましょう").click();
  await expectLeft(page, 15);
  await closePickup(page);
  await expect(modal(page)).toContainText("気になるお相手をさがすことができます");
});

test("the notices come one after the other, and not again at the next opening", async ({ page, stage }) => {
  await stage.settings({ featureFlagFreeSuperLikeForSuperLikeInactiveUser: true });
  // What is stored is JSON for the string `{`, which is not JSON itself, so a reader that parses
  // twice fails on it. The script runs in every document, and the check on the protocol keeps it
  // off those that have no storage, such as a blank page.
  await page.addInitScript(
    () => location.protocol === "http:" && localStorage.setItem("SHOW_PICKUP_BONUS_MODAL", '"{"'),
  );
  await enterDay(page, stage, {
    bonusRule: "AfterStart",
    member: { isIncomeConfirmed: true, isJobCertified: true, awaitedConsents: ["LatestPrivacyPolicy"] },
  });
  // One pass for each notice, in the order in which they must come.
  for (const words of ["15名がピックアップされます", "スーパーいいね１回無料", "年収証明が完了しました"]) {
    await closeNotice(page, words);
  }
  // This notice is left by its other button. The one that is still due, the privacy policy, must
  // wait until the member is back from the settings.
  await button(modal(page).filter({ hasText: "職業証明が完了しました" }), "お相手の職業を設定する").click();
  await expect(title(page, "ピックアップ設定")).toBeVisible();
  await pressBack(page);
  await modal(page)
    .getByRole("checkbox")
    .click({ position: { x: 8, y: 8 } });
  await button(page, "同意する").click();
  await expect(modal(page)).toHaveCount(0);

  // A second opening and two swipes, to show that none of the notices returns.
  await reopenByHand(page);
  await swipe(page, "left");
  await swipe(page, "left");
  await expect(modal(page)).toHaveCount(0);
});

test("the last ordinary card brings the new member's tickets before the offer that they pay for", async ({
  page,
  stage,
}) => {
  // Installed before the app loads, so that `runFor` below can move its timers.
  await page.clock.install();
  await enterDay(page, stage, {
    member: { bonusTicket: 3, featureFlags: { featureFlagContinuousPickup: true } },
    cards: 1,
    preload: 5,
    bonusRule: "AfterStart",
  });
  await button(page, "ピックアップを見る").click();
  await expect(text(page, "最後までスワイプしてヴェルモリアチケットを獲得")).toBeVisible();
  // The server's answer to the last swipe is held, so that the offer has the chance to come first.
  await stage.next("Swipe", { hold: "last" });
  await swipe(page, "left");
  // By then the offer would have come up.
  await page.clock.runFor(500);
  await stage.release("last");
  // The tickets have to be announced first; only then may the offer with its 続ける button appear.
  await closeNotice(page, "３枚プレゼント");
  await expect(button(page, "続ける")).toBeVisible();
});

test("a pickup that ends with the new member's tickets leaves once their notice has been read", async ({
  page,
  stage,
}) => {
  await page.clock.install();
  await enterDay(page, stage, { cards: 1, bonusRule: "AfterStart" });
  await button(page, "ピックアップを見る").click();
  await swipe(page, "left");
  await expect(modal(page)).toContainText("３枚プレゼント");
  // The pickup has learned that no card is left, and by then would leave.
  await allAnswered(page);
  // Passes the time after which the pickup would leave. That the notice can still be closed on the
  // next line shows that it has waited.
  await page.clock.runFor(1500);
  await closeNotice(page, "３枚プレゼント");
  await expect(pickupTitle(page)).toBeHidden();
});

test("a referred member's tenth swipe asks for the job's proof, also when the eleventh is quicker", async ({
  page,
  stage,
}) => {
  await stage.next("Swipe", { hold: "tenth" });
  // Nine are skipped already, so the first swipe below is the tenth and the second the eleventh.
  // Only the tenth's answer is held, and it arrives last.
  await enterDay(page, stage, { member: { userComputed: { isInvitedByAmbassador: true } }, skipped: 9 });
  await swipe(page, "left");
  await swipe(page, "left");
  await stage.release("tenth");
  await expect(modal(page)).toContainText("職業証明をしましよう");
});

test("where no pickup opens, the tab asks for the privacy policy and then shows the news", async ({ page, stage }) => {
  // Stilled first, then given the one consent that this walk is about.
  await quietenMember(stage, 23);
  await stage.changeMember(23, { awaitedConsents: ["LatestPrivacyPolicy"] });
  await stage.next("CheckAgreedLatestPrivacyPolicy", { hold: "policy" });
  await enterAs(page, stage, 23);
  // The news have been answered while the check of the policy is still held, so they are ready
  // first and yet have to come second.
  await outcomeOf(stage, "GetUnreadActionNews").toBe("ok");
  await stage.release("policy");
  await modal(page)
    .getByRole("checkbox")
    .click({ position: { x: 8, y: 8 } });
  await button(page, "同意する").click();
  await expect(page.getByTestId("NewsCard")).toBeVisible();
});

test("over the pickup, the news wait for its own notices", async ({ page, stage }) => {
  // The same member, not quietened here: the set brings the pickup's own notice, and the news are
  // there to wait behind it.
  await stage.pickup({ userId: 23, bonusRule: "AfterStart" });
  await enterAs(page, stage, 23);
  await expect(modal(page)).toContainText("審査通過後はチャンスです！");
  await button(page, "ピックアップを見る").click();
  await expect(page.getByTestId("NewsCard")).toBeVisible();
});

test("the push prompt holds a leaving back once, and then lets it go where it was going", async ({ page, stage }) => {
  await enterDay(page, stage, { member: softPrompt });
  await expectLeft(page, 15);
  await openLink(page, "velmoria://mypage");
  await expect(modal(page)).toContainText("リアルタイムでお知らせします");
  // The button may bear either name, so the pattern takes both.
  await modal(page)
    .getByRole("button", { name: /^(次へ|設定へ)$/ })
    .click();
  // The link that was held back is carried out after the prompt, without being opened again.
  await expect(tab(page, "マイページ", true)).toBeVisible();
  // Reported to the server once, which is what keeps the prompt from holding up every leaving.
  await countOf(stage, "MarkPushRetryShown").toBe(1);
});

test("the push prompt does not hold back a link that replaces all screens", async ({ page, stage }) => {
  await enterDay(page, stage, { member: softPrompt });
  await swipe(page, "left");
  await openLink(page, "velmoria://member-status");
  await expect(title(page, "各種証明")).toBeVisible();
  // The prompt was not shown, so it must not be reported as shown either.
  expect(await stage.received("MarkPushRetryShown")).toEqual([]);
});

test("the push prompt between the tutorial and the first set does not strand the member", async ({ page, stage }) => {
  await enterDay(page, stage, { member: { ...softPrompt, needsShowPickupTutorial: true } });
  await goThroughTutorial(page);
  // Keeps back an answer that still describes the member as before the tutorial was finished.
  await stage.next("CurrentUser", { hold: "old" });
  await button(page, "はじめましょう").click();
  await modal(page)
    .getByRole("button", { name: /^(次へ|設定へ)$/ })
    .click();
  await expectLeft(page, 15);
  // The old answer arrives when the first set is already in view. The member must still be able to
  // close the pickup and reach the tabs.
  await answerLate(page, stage, "old", "CurrentUser");
  await button(page, "閉じる").click();
  await expect(homeTabs(page)).toBeVisible();
});

test.describe("with notifications allowed", () => {
  // Applies to this group alone; the walks above run without the permission.
  test.use({ permissions: ["notifications"] });

  test("without the soft prompt the pickup files the push token by itself", async ({ page, stage }) => {
    const { id } = await enterDay(page, stage);
    await expect(pickupTitle(page)).toBeVisible();
    // Polled, since the token is filed in the background after the pickup has come into view, with
    // no press by the member.
    await expect.poll(async () => (await stage.member(id)).expoPushToken).toBe("ExponentPushToken[browser]");
  });
});
