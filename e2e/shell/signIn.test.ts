/*
 * Follows a sign-in through its life: it outlasts a restart, is renewed when its token runs low,
 * and ends when the server refuses it or the member is banned. The stage revokes tokens, answers
 * with Unauthorized, or holds an answer until the sign-in it belongs to has ended. Its log then
 * tells who asked for what and with which outcome, and the device store shows what stays behind.
 * The last tests turn to people in the middle of the sign-up, whose answers must outlast a
 * refusal.
 */
import { jwtDecode } from "jwt-decode";
import { logInByPhone } from "../registration/login";
import { birthdayCells, nextButton, resumeAt } from "../registration/wizard";
import { answerLate } from "../stage/answers";
import { addQuietMember, enterQuietly } from "../stage/entering";
import { button } from "../stage/finding";
import { deviceStoreKeys, fillDeviceStore, leaveAndReturn, openLink, pressBack, storedSignIn } from "../stage/phone";
import { alertBox, answerAlert, homeTabs, screen, tab, title } from "../stage/screens";
import { expect, test } from "../stage/walk";

test.use({ hasSeenSearchWelcome: true });

test("a sign-in outlives a restart, outside the device store", async ({ page, stage }) => {
  await enterQuietly(page, stage);
  await expect(homeTabs(page)).toBeVisible();
  expect(await deviceStoreKeys(page)).not.toContain("AUTH");

  await page.reload();
  await expect(homeTabs(page)).toBeVisible();
});

// Two starts on either side of the limit: 630 seconds left still call for a renewal, 690 do not.
// as: null expects the renewal to be sent in no member's name.
for (const { secondsLeft, renewals } of [
  { secondsLeft: 630, renewals: [{ as: null }] },
  { secondsLeft: 690, renewals: [] },
]) {
  test(`a start with ${secondsLeft} seconds left of the token makes ${renewals.length} renewal`, async ({
    page,
    stage,
  }) => {
    await enterQuietly(page, stage);
    await expect(homeTabs(page)).toBeVisible();
    const { exp } = jwtDecode((await storedSignIn(page))!.accessToken);
    // Leaves the app while the clocks are changed, so that nothing of it runs on the old time.
    await page.goto("about:blank");

    // exp counts seconds and Date wants milliseconds: with an exp of 10,000 and 630 seconds left,
    // the start is at 9,370 seconds, or 9,370,000 ms.
    const later = new Date((exp! - secondsLeft) * 1000);
    await stage.settings({ now: later.toISOString() });
    // Server and browser have to agree on the moment. The fixed time keeps the seconds left from
    // shrinking while the page loads.
    await page.clock.setFixedTime(later);
    const sentTokens = new Set<string>();
    page.on("request", (request) => {
      const { authorization } = request.headers();
      if (authorization) sentTokens.add(authorization);
    });
    // The second start shows that the renewed token was stored. Otherwise it would ask for another
    // one, and the log would hold two renewals.
    for (let start = 0; start < 2; start++) {
      await page.goto("/");
      await expect(homeTabs(page)).toBeVisible();
    }
    expect(await stage.received("RefreshAccessToken")).toMatchObject(renewals);
    // A single token was sent over both starts, and it is the one stored at the end. After a
    // renewal this means that the old one was not used for any request.
    expect([...sentTokens]).toEqual([`Bearer ${(await storedSignIn(page))!.accessToken}`]);
  });
}

test("a refused sign-in is told once, and nothing of the member stays or goes out", async ({ page, stage }) => {
  const id = await enterQuietly(page, stage);
  await expect(homeTabs(page)).toBeVisible();
  // One entry that outlasts the logout and one that does not. The check for exactly USER_INCOME
  // further down covers both.
  await fillDeviceStore(page, { USER_INCOME: "kept", RECOMMEND_VISITED: "2026-01-01T00:00:00.000Z" });
  // Waits for this request to succeed, so that it is not still under way when the tokens are
  // revoked.
  await expect.poll(() => stage.received("CheckAgreedLatestPrivacyPolicy")).toMatchObject([{ outcome: "ok" }]);

  await stage.revokeTokens(id);
  // Not by a press: a late request of the tab itself may be refused first, and take the tabs away.
  await openLink(page, "velmoria://message-list");
  await expect(alertBox(page)).toContainText("再ログインが必要です");
  // Marks the place in the log where the alert stood. From here on, through the OK, the back
  // button and the reload, no request may be refused any more.
  const told = (await stage.log()).length;
  await alertBox(page).getByRole("button", { name: "OK" }).click();

  await expect(screen(page, "Welcome")).toBeVisible();
  await expect(alertBox(page)).toBeHidden();
  await expect(page.getByRole("tab", { includeHidden: true })).toHaveCount(0);
  await expect.poll(() => deviceStoreKeys(page)).toEqual(["USER_INCOME"]);

  await pressBack(page);
  await expect(screen(page, "Welcome")).toBeVisible();
  await page.reload();
  await expect(screen(page, "Welcome")).toBeVisible();
  expect((await stage.log(told)).filter((entry) => entry.outcome === "Unauthorized")).toEqual([]);
});

test("a sign-in that is refused at the start asks for a new login, not for a restart", async ({ page, stage }) => {
  await stage.next("LoginWithToken", { error: { message: "Unauthorized" } });
  await enterQuietly(page, stage, { to: "/setting" });
  await expect(alertBox(page)).toContainText("再ログインが必要です");
  await alertBox(page).getByRole("button", { name: "OK" }).click();
  await expect(screen(page, "Welcome")).toBeVisible();
  await expect(alertBox(page)).toBeHidden();
});

test("a refusal on the welcome screen is not told, and logs nobody out", async ({ page, stage }) => {
  const id = await enterQuietly(page, stage, { status: "Deactive" });
  await expect(screen(page, "Welcome")).toBeVisible();

  await stage.revokeTokens(id);
  await leaveAndReturn(page);
  // Looks at the latest request, which has to be the refused one of this return.
  await expect.poll(async () => (await stage.received("UnreadCount")).at(-1)?.outcome).toBe("Unauthorized");
  // The time of leaving goes away in the course of the return. Waiting for it keeps the check for
  // a missing alert from passing too early.
  await expect.poll(() => deviceStoreKeys(page)).not.toContain("LAST_BACKGROUND_TIMESTAMP");
  await expect(alertBox(page)).toBeHidden();
  // The refusal leaves the stored sign-in in place, unlike one that meets a member inside the app.
  expect(await storedSignIn(page)).toMatchObject({ id });
});

test("a question that outlives the sign-in can no longer block the app", async ({ page, stage }) => {
  const resizedProfileImages = [{ isMain: true }, { isMain: false }];
  const id = await enterQuietly(page, stage, { resizedProfileImages, to: "/my-profile-edit" });
  // Raises the question about the photo and leaves it open, so that it is still there when the
  // sign-in ends.
  await page.getByRole("button", { name: "サブ写真1を削除" }).click();

  await stage.revokeTokens(id);
  await leaveAndReturn(page);
  await expect(screen(page, "Welcome")).toBeVisible();
  // The older question is answered first, then the notice about the login. Agreeing to the
  // deletion after the logout must not leave a progress bar over the welcome screen.
  await answerAlert(page, "写真を削除してよろしいですか？");
  await answerAlert(page, "再ログインが必要です");
  await expect(page.getByRole("progressbar")).toBeHidden();
});

test("the first reads of a member who is thrown out never reach the next one", async ({ page, stage }) => {
  // The two members differ in their counters, 2 against 7 and 8, so the numbers on the tabs tell
  // whose answer arrived.
  const next = await addQuietMember(stage, { unreadCount: { messageCount: 2 } });
  const firstReads = ["CurrentUser", "UnreadCount"];
  for (const operation of firstReads) await stage.next(operation, { hold: "former" });
  const former = await enterQuietly(page, stage, { unreadCount: { messageCount: 7, approachedCount: 8 } });
  // Both reads have to be under way in the former member's name before the tokens are revoked.
  for (const operation of firstReads) await expect.poll(() => stage.received(operation)).not.toEqual([]);

  await stage.revokeTokens(former);
  await leaveAndReturn(page, { isWaiting: true });
  await answerAlert(page, "再ログインが必要です");
  await logInByPhone(page, (await stage.member(next)).phoneNumber!);
  await expect(tab(page, "やりとり")).toContainText("2");

  // Lets the former member's answers go after the next one is in, when they could do harm.
  await stage.release("former");
  // With nothing pending any more, each late answer has had its chance to change the tabs.
  await expect.poll(async () => (await stage.log()).filter(({ outcome }) => outcome === "pending")).toEqual([]);
  await expect(homeTabs(page).getByRole("tab")).toHaveText(["ピックアップ", "いいね", "2やりとり", "マイページ"]);
  // The latest request of each kind must be the next member's own. The operation's name is passed
  // along so that a failure says which one it was.
  for (const operation of [...firstReads, "LoginWithToken"]) {
    await expect
      .poll(async () => (await stage.received(operation)).at(-1), operation)
      .toMatchObject({ as: next, outcome: "ok" });
  }
  await expect(alertBox(page)).toBeHidden();
});

test("a member who is banned is logged out before being told", async ({ page, stage }) => {
  const id = await enterQuietly(page, stage, { to: "/setting" });
  await expect(title(page, "設定")).toBeVisible();

  await stage.changeMember(id, { status: "Ban" });
  await leaveAndReturn(page);
  await expect(alertBox(page)).toContainText("アカウントが停止されました");
  // The welcome is already there while the alert still waits for its OK, so the logout did not
  // depend on the answer.
  await expect(screen(page, "Welcome")).toBeVisible();
  await alertBox(page).getByRole("button", { name: "OK" }).click();
  await expect(alertBox(page)).toBeHidden();

  // Screens that outlived the sign-in would have asked again without one.
  expect((await stage.log()).filter((entry) => entry.outcome === "Unauthorized")).toEqual([]);

  // The logins so far, compared again after the reload: an unchanged list means that the restart
  // found no sign-in to try.
  const logins = await stage.received("LoginWithToken");
  await page.reload();
  await expect(screen(page, "Welcome")).toBeVisible();
  expect(await stage.received("LoginWithToken")).toEqual(logins);
});

test("a renewal that ends after the logout does not sign the member in again", async ({ page, stage }) => {
  const id = await enterQuietly(page, stage);
  await expect(homeTabs(page)).toBeVisible();
  // This answer will end the sign-in while the renewal is under way.
  await stage.next("UpdateUserInfoWhenForeground", { error: { message: "Unauthorized" }, hold: "refusal" });
  await leaveAndReturn(page);
  await expect.poll(() => stage.received("UpdateUserInfoWhenForeground")).toMatchObject([{ as: id }]);

  // Held from before the request is made, so that the renewal is still open when the refusal ends
  // the sign-in.
  await stage.next("RefreshAccessToken", { hold: "renewal" });
  // 55 minutes are 3,300,000 ms. This brings the token close enough to its end for the next press
  // on a tab to ask for a renewal.
  await page.clock.setSystemTime(Date.now() + 55 * 60_000);
  await tab(page, "やりとり").click();
  await expect.poll(() => stage.received("RefreshAccessToken")).toHaveLength(1);
  await stage.release("refusal");
  await alertBox(page).getByRole("button", { name: "OK" }).click();

  await answerLate(page, stage, "renewal", "refreshAccessTokenInput");
  // The new token arrived after the logout. Had it been stored, this restart would lead to the
  // tabs and not to the welcome.
  await page.reload();
  await expect(screen(page, "Welcome")).toBeVisible();
});

test("a person in the middle of the sign-up is moved by no link but the one to the login", async ({ page, stage }) => {
  await stage.enter(page);
  await expect(screen(page, "Welcome")).toBeVisible();
  // Puts the device in the state of a sign-up that was broken off, so the reload goes on at the
  // nickname.
  await fillDeviceStore(page, { LAST_REGISTRATION_SCREEN: "RegistrationNickname", SIGN_UP_INPUT: { gender: "Woman" } });
  await stage.next("Master", { error: { message: "Unauthorized" } });
  await page.reload();
  await expect(screen(page, "RegistrationNickname")).toBeVisible();

  await openLink(page, "velmoria://message-list");
  await openLink(page, "velmoria://login");
  await expect(screen(page, "Welcome")).toBeVisible();
  // Back leads to the nickname, so the login link laid the welcome over the sign-up and the link
  // to the messages before it left nothing in between.
  await pressBack(page);
  await expect(screen(page, "RegistrationNickname")).toBeVisible();
  await expect(alertBox(page)).toBeHidden();
  expect(await deviceStoreKeys(page)).toContain("SIGN_UP_INPUT");
});

test("a refusal and a member's link in the middle of the sign-up cost no answer", async ({ page, stage }) => {
  await resumeAt(page, stage, "RegistrationNickname", {
    told: { residencePrefecture: "Osaka" },
    deviceStore: { TMP_USER_ID: "1" },
  });
  await expect.poll(() => stage.received("UpsertTmpUser")).toHaveLength(1);
  // Queued after the first request has come in. Any earlier, that request would have used up the
  // refusal meant for the press on the next button.
  await stage.next("UpsertTmpUser", { error: { message: "Unauthorized" } });
  await pressBack(page);
  await expect(screen(page, "RegistrationResidencePrefecture")).toBeVisible();
  await nextButton(page).click();
  await expect.poll(async () => (await stage.received("UpsertTmpUser")).at(-1)?.outcome).toBe("Unauthorized");
  await openLink(page, "velmoria://message-list");
  // The refused request does not stop the step: the nickname follows, and the link to the messages
  // does not move the person from there.
  await expect(screen(page, "RegistrationNickname")).toBeVisible();
  await expect(alertBox(page)).toBeHidden();

  // From here on the answers have to come from what the device stored, since the reload has
  // cleared the page's memory.
  await page.reload();
  await expect(screen(page, "RegistrationNickname")).toBeVisible();
  await button(page, "戻る").click();
  await expect(button(page, "大阪府")).toBeVisible();
  await button(page, "戻る").click();
  await expect(birthdayCells(page)).toHaveValue("19950401");
});
