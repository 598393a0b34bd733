/*
 * Follows a member through the screening: the wait, the result, a refusal and the prompt for
 * notifications. A test changes the member's record on the stage, then makes the app read it again
 * by leaving and returning, by a reload or by moving the clock on, and checks which screen comes.
 * On a first screening the clock alone brings no reading; on a re-screening it does. Where the
 * clock is moved, it is installed before the app is entered, so that the app's timers obey it.
 */
import type { Locator, Page } from "@playwright/test";
import { choose, openEditor, saveLink } from "../profile-edit/editorSteps";
import { allAnswered } from "../stage/answers";
import { enterQuietly } from "../stage/entering";
import { button, text } from "../stage/finding";
import { outcomeOf } from "../stage/log";
import { deviceStoreKeys, fillDeviceStore, leaveAndReturn, pressBack } from "../stage/phone";
import { alertBox, answerAlert, homeTabs, screen, settled, title } from "../stage/screens";
import { expect, test } from "../stage/walk";

test.use({ hasSeenSearchWelcome: true });

const REREAD_MS = 10_000;

/** Lets the screen read again, more than once if a read joins an older one that was still under way. */
const rereadUntil = (page: Page, shown: Locator) =>
  expect(async () => {
    // fastForward fires each due timer at most once, so one jump stands for about one reading.
    // toPass repeats jump and check until the target shows.
    await page.clock.fastForward(REREAD_MS);
    await expect(shown).toBeVisible({ timeout: 2000 });
  }).toPass();

/**
 * Both parts together make the screening offer the early identity check. The prompt tests also use
 * them as a change of record that can be seen on the screen.
 */
const offerIdentityCheck = {
  identificationStatus: "None",
  featureFlags: { featureFlagEarlyScreeningImage: true },
} as const;

test.describe("with notifications allowed", () => {
  test.use({ permissions: ["notifications"] });

  test("a first screening is not watched, and its result comes with the return to the app", async ({ page, stage }) => {
    await page.clock.install();
    const userId = await enterQuietly(page, stage, { status: "Screening" });
    await expect(screen(page, "Screening")).toBeVisible();
    await expect.poll(async () => (await stage.member(userId)).expoPushToken).toBe("ExponentPushToken[browser]");
    // The calls of the arrival are finished before the log is measured; a late one would be
    // counted as a reading made during the wait.
    await allAnswered(page);
    const arrived = (await stage.log()).length;

    await page.clock.fastForward(3 * REREAD_MS);
    await button(page, "通知を設定する").click();
    await expect(title(page, "通知")).toBeVisible();
    await pressBack(page);
    await expect(screen(page, "Screening")).toBeVisible();
    await expect(page.getByRole("dialog")).toBeHidden();

    await stage.review({ userId, what: "screening", passed: true });
    await leaveAndReturn(page);
    await expect(screen(page, "Passed")).toBeVisible();
    // The one reading before the return is that of the notification settings.
    const operations = (await stage.log(arrived)).map(({ operation }) => operation);
    // The foreground call marks the return to the app; what precedes it belongs to the wait.
    const untilReturn = operations.slice(0, operations.indexOf("UpdateUserInfoWhenForeground"));
    expect(untilReturn.filter((operation) => operation === "CurrentUser")).toHaveLength(1);
  });

  for (const [status, leadsTo] of [
    ["Active", homeTabs],
    ["IncomeUnconfirmed", homeTabs],
    ["Suspend", (page: Page) => title(page, "マイページ")],
    ["Ban", (page: Page) => text(page, "アカウントが停止されました")],
  ] as const) {
    test(`a member who is ${status} after a re-screening is taken to where that belongs`, async ({ page, stage }) => {
      await page.clock.install();
      const id = await enterQuietly(page, stage, { status: "Rescreening" });
      await expect(screen(page, "Screening")).toBeVisible();

      // The next reading fails, so the new status can only come with a later one: a single failure
      // must not end the watching.
      await stage.next("CurrentUser", { status: 500 });
      await stage.changeMember(id, { status });
      await rereadUntil(page, leadsTo(page));
      // Only the banned member is told by an alert; the other three statuses lead on without one.
      await expect(alertBox(page)).toHaveCount(status === "Ban" ? 1 : 0);
    });
  }

  test("a result does not take away the screen that lies above", async ({ page, stage }) => {
    await page.clock.install();
    const userId = await enterQuietly(page, stage, { status: "Rescreening" });
    await button(page, "通知を設定する").click();
    await stage.review({ userId, what: "screening", passed: true });
    await leaveAndReturn(page);
    // The screening has gone from beneath while the settings stay in front. Another interval must
    // not disturb them either.
    await expect(page.getByText("入会審査中")).toHaveCount(0);
    await page.clock.fastForward(REREAD_MS);
    await expect(title(page, "通知")).toBeVisible();

    await pressBack(page);
    await expect(screen(page, "Passed")).toBeVisible();
  });

  test("a move whose save could not be read back still waits for its re-screening", async ({ page, stage }) => {
    await page.clock.install();
    await openEditor(page, stage);
    await choose(page, "居住地", "大阪府");
    // The two answers are used in order: the first reading after the save fails, and the next one
    // is held.
    await stage.next("CurrentUser", { status: 500 });
    await stage.next("CurrentUser", { hold: "arrival" });
    await saveLink(page).click();
    await answerAlert(page, "再審査", "保存する");
    // The held reading is the last one received, so the failed one is second from the end.
    await expect.poll(async () => (await stage.received("CurrentUser")).at(-2)?.outcome).toBe("status 500");
    await page.clock.fastForward(2000);
    await expect(homeTabs(page)).toBeHidden();

    await stage.release("arrival");
    await expect(screen(page, "Screening")).toBeVisible();
  });

  test("a new applicant sees the screening before the record has been read, and also without", async ({
    page,
    stage,
  }) => {
    await enterQuietly(page, stage, { status: "Unscreened" });
    await button(page, "次へ進む").click();
    await expect(screen(page, "RegistrationPhoto")).toBeVisible();
    // Nine readings are set to be held and then to fail, so the screening has to appear on the
    // strength of the application alone.
    await stage.next("CurrentUser", { status: 500, hold: "record" }, { times: 9 });
    await button(page, "審査に進む").click();
    await expect(screen(page, "Screening")).toBeVisible();

    await stage.release("record");
    await outcomeOf(stage, "CurrentUser").toBe("status 500");
    await expect(screen(page, "Screening")).toBeVisible();
  });

  test("an application whose answer was lost still leads to its result", async ({ page, stage }) => {
    const userId = await enterQuietly(page, stage, { status: "Unscreened" });
    await button(page, "次へ進む").click();
    await expect(screen(page, "RegistrationPhoto")).toBeVisible();
    // The server carries the application out but its answer does not arrive. With the readings
    // failing too, the app can only report a failure.
    await stage.next("ApplyForScreeningV2", { lost: true });
    await stage.next("CurrentUser", { network: true }, { times: 9 });
    await button(page, "審査に進む").click();
    await answerAlert(page, "プロフィール登録に失敗しました。");

    await stage.next("CurrentUser", {}, { times: 0 });
    await stage.review({ userId, what: "screening", passed: true });
    await button(page, "審査に進む").click();
    await expect(screen(page, "Passed")).toBeVisible();
    // The second press finds the result and does not apply again.
    expect(await stage.received("ApplyForScreeningV2")).toHaveLength(1);
  });

  test("the identity check is offered early, until a document has been sent", async ({ page, stage }) => {
    const id = await enterQuietly(page, stage, { status: "Screening" });
    await expect(screen(page, "Screening")).toBeVisible();
    expect(await stage.received("AutoScreeningInfo")).toEqual([]);

    await stage.changeMember(id, offerIdentityCheck);
    await leaveAndReturn(page);
    await button(page, "身分証明を行う").click();
    await expect(title(page, "各種証明")).toBeVisible();

    await stage.changeMember(id, { identificationStatus: "Screening" });
    await leaveAndReturn(page);
    // Back uncovers the screening, and the button must be gone now that a document is being
    // checked.
    await pressBack(page);
    await expect(screen(page, "Screening")).toBeVisible();
    await expect(button(page, "身分証明を行う")).toBeHidden();
  });

  test("a celebrity's sign-up that went on elsewhere leaves the screening in front", async ({ page, stage }) => {
    const id = await enterQuietly(page, stage, { status: "Screening" });
    await fillDeviceStore(page, { pendingCelebrityCertification: true });
    await page.reload();
    await expect(screen(page, "Screening")).toBeVisible();
    await allAnswered(page);
    // Looked at again once nothing is outstanding, since an answer could still have moved the
    // screen away.
    await expect(screen(page, "Screening")).toBeVisible();

    // As when the answer to the application was lost.
    await stage.changeMember(id, { celebrityCertificationStatus: "Screening" });
    await page.reload();
    await expect(screen(page, "Screening")).toBeVisible();
    // The mark is removed once the record itself shows the certification under way.
    await expect.poll(() => deviceStoreKeys(page)).not.toContain("pendingCelebrityCertification");
  });

  test("the mark that a celebrity's sign-up has left keeps nobody from the result", async ({ page, stage }) => {
    const id = await enterQuietly(page, stage, { status: "Failed" });
    // The mark is stored, yet the result of the screening comes first, for the refusal here and
    // for the pass below.
    await fillDeviceStore(page, { pendingCelebrityCertification: true });
    await page.reload();
    await expect(screen(page, "Refused")).toBeVisible();
    await stage.changeMember(id, { status: "Passed" });
    await leaveAndReturn(page);
    await expect(button(page, "早速はじめる")).toBeVisible();
  });

  const usualReasons = "入力情報に虚偽の疑いがある";
  const aboutTheScreening = "審査通過率は約10％です。";

  test("a refusal names what was wrong with the photo, or else the usual reasons", async ({ page, stage }) => {
    const id = await enterQuietly(page, stage, { status: "Failed" });
    await expect(screen(page, "Refused")).toBeVisible();

    // No two neighbours share a text, so a screen that kept the previous reason would fail.
    // Reasons that do not concern the photo fall back to the usual text.
    for (const [screeningFailedReason, shown] of [
      ["MultiplePeopleInPhoto", "複数人が写っています。"],
      ["Other", usualReasons],
      ["ExcessiveEditing", "過度な加工が施されています。"],
      ["ResidenceChange", usualReasons],
      ["FaceIsHidden", "サングラス・帽子・マスクなどで"],
      ["None", usualReasons],
      ["NoFaceInPhoto", "会員様の顔を認識できません。"],
      ["PhotoIsBlurry", "画質が粗い"],
      ["PersonalInformationIncluded", "個人を特定し得る情報"],
    ] as const) {
      await stage.changeMember(id, { screeningFailedReason });
      await leaveAndReturn(page);
      await expect(text(page, shown), screeningFailedReason).toBeVisible();
      await expect(text(page, usualReasons)).toHaveCount(shown === usualReasons ? 1 : 0);
    }
  });

  test("a second refusal tells of the restriction in place of a reason", async ({ page, stage }) => {
    const userComputed = { createdUserCount: 2 };
    // The photo's reason is set too, but with a created count of 2 the restriction takes its
    // place.
    await enterQuietly(page, stage, { status: "Failed", screeningFailedReason: "PhotoIsBlurry", userComputed });
    await expect(text(page, "一定期間再登録を制限させていただいております。")).toBeVisible();
    await expect(text(page, aboutTheScreening)).toBeVisible();
    await expect(text(page, "画質が粗い")).toBeHidden();
    await expect(text(page, "再度入会申請をご検討ください")).toBeHidden();
  });

  test("a refused celebrity reads the operator's words alone, however long", async ({ page, stage }) => {
    // Forty lines and an ending make a text that has to scroll, while the button below must stay
    // in view.
    const message = `${"ご活動の内容を確認できませんでした。\n".repeat(40)}以上です。`;
    const userId = await enterQuietly(page, stage, { status: "Failed" });
    await stage.review({ userId, what: "celebrity", passed: false, reason: message });
    await page.reload();
    await expect(text(page, "以上です。")).toBeVisible();
    await expect(text(page, aboutTheScreening)).toBeHidden();
    await expect(button(page, "トップ画面に戻る")).toBeInViewport({ ratio: 1 });

    const top = async () => (await text(page, "以上です。").boundingBox())!.y;
    const before = await top();
    await settled(page);
    // The wheel acts on what lies under the pointer, so the pointer goes over the text first.
    await page.mouse.move(195, 420);
    await page.mouse.wheel(0, 2000);
    await expect.poll(top).toBeLessThan(before - 400);

    // The operator's words belong to a refusal. A message still stored when the certification has
    // passed gives way to the usual reasons.
    for (const change of [
      { lastCelebrityCertificationFailedMessage: "" },
      { lastCelebrityCertificationFailedMessage: message, celebrityCertificationStatus: "Passed" },
    ] as const) {
      await stage.changeMember(userId, change);
      await page.reload();
      await expect(text(page, usualReasons)).toBeVisible();
    }
  });

  test("the way back to the top withdraws the account, once, and can be tried again", async ({ page, stage }) => {
    const id = await enterQuietly(page, stage, { status: "Failed" });
    await stage.next("Withdraw", { status: 500 });
    await button(page, "トップ画面に戻る").click();
    await answerAlert(page, "通信に失敗しました。");

    await stage.next("Withdraw", { hold: "answer" });
    await settled(page);
    await button(page, "トップ画面に戻る").focus();
    await page.keyboard.press("Enter");
    // The first Enter is still held, and this one must not send again: the failed try and the held
    // one make two.
    await page.keyboard.press("Enter");
    await expect(page.getByRole("progressbar")).toBeVisible();
    await stage.release("answer");
    await expect(screen(page, "Welcome")).toBeVisible();
    await expect(page.getByRole("progressbar")).toBeHidden();

    expect(await stage.received("Withdraw")).toHaveLength(2);
    expect((await stage.member(id)).status).toBe("FailedWithdrawn");
  });
});

test.describe("the prompt for notifications", () => {
  const prompt = (page: Page) => text(page, "見逃さないようお知らせします");
  // Comes with the prompt while permission can still be asked for; a member who has refused is
  // pointed to the settings without it.
  const hint = (page: Page) => text(page, "次の画面で許可を押してください");

  /** Lets a prompt that is due open, and proves that none lies over the screen. */
  async function expectNoPrompt(page: Page) {
    // runFor fires every timer on its way, so a prompt that is due would open here.
    await page.clock.runFor(2000);
    // A trial click checks that the button can receive a press, without pressing it; an overlay in
    // front would make it fail.
    await button(page, "通知を設定する").click({ trial: true });
    await expect(prompt(page)).toBeHidden();
  }

  test.beforeEach(({ page }) => page.clock.install());

  test("stays closed when the record changes", async ({ page, stage }) => {
    const id = await enterQuietly(page, stage, { status: "Rescreening" });
    await expect(hint(page)).toBeVisible();
    await button(page, "閉じる").click();
    await expect(prompt(page)).toBeHidden();

    // The change is one the screen shows, so waiting for its button proves that the record was
    // read again before the prompt is looked for.
    await stage.changeMember(id, offerIdentityCheck);
    await rereadUntil(page, button(page, "身分証明を行う"));
    await expectNoPrompt(page);
    expect(await stage.received("UpdatePushToken")).toEqual([]);
  });

  test("files the token of a member who allows, and does not ask again", async ({ page, context, stage }) => {
    const id = await enterQuietly(page, stage, { status: "Rescreening" });
    await expect(prompt(page)).toBeVisible();
    await context.grantPermissions(["notifications"]);
    await button(page, "次へ").click();
    await expect.poll(async () => (await stage.member(id)).expoPushToken).toBe("ExponentPushToken[browser]");

    await stage.changeMember(id, offerIdentityCheck);
    await rereadUntil(page, button(page, "身分証明を行う"));
    await expectNoPrompt(page);
    // One filing in all, although the record has been read again since.
    await expect.poll(() => stage.received("UpdatePushToken")).toHaveLength(1);
  });

  test("points a member who has refused to the settings, and files the token on the return", async ({
    page,
    context,
    stage,
  }) => {
    await context.grantPermissions([]);
    const id = await enterQuietly(page, stage, { status: "Screening" });
    await expect(prompt(page)).toBeVisible();
    await expect(hint(page)).toBeHidden();
    await button(page, "設定へ").click();
    await expect(prompt(page)).toBeHidden();

    await context.grantPermissions(["notifications"]);
    // The app looks at the permission again on its return and files the token then.
    await leaveAndReturn(page);
    await expect.poll(async () => (await stage.member(id)).expoPushToken).toBe("ExponentPushToken[browser]");
  });

  test("is left out, and so is the token, for those who had the soft prompt", async ({ page, context, stage }) => {
    // The flag suppresses the prompt here, and below it keeps the token unfiled even with
    // permission granted.
    await enterQuietly(page, stage, { status: "Screening", featureFlags: { featureFlagPushSoftPromptEnabled: true } });
    await expect(screen(page, "Screening")).toBeVisible();
    await expectNoPrompt(page);

    await context.grantPermissions(["notifications"]);
    await page.reload();
    await expect(screen(page, "Screening")).toBeVisible();
    await expectNoPrompt(page);
    expect(await stage.received("UpdatePushToken")).toEqual([]);
  });
});
