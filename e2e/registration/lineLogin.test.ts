/*
 * Walks the login by LINE from the press on the sheet through the consent window, the link that
 * comes back and the token exchange to the app's own login. Failures and delays are queued on the
 * stage before the step that sends the request. The counts of "lineToken" and "LoginWithLine" then
 * tell how far an attempt got: a declined one adds to neither, and a repeated link adds no second
 * exchange.
 */
import type { Page } from "@playwright/test";
import { addQuietMember, quietenMember } from "../stage/entering";
import { deviceStoreKeys, leaveAndReturn, openLink, pressBack } from "../stage/phone";
import { alertBox, answerAlert, homeTabs, screen } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { logInByLine, logInByPhone, loginSheet, openLineConsent, openLoginSheet, storedSignUpInput } from "./login";
import { passStart } from "./wizard";

test.use({ hasSeenSearchWelcome: true });

/** What LINE answers when `account` agrees, as the link in which that reaches an Android phone. */
async function redirectLink(consent: Page, account: string) {
  const address = await consent.getByRole("link", { name: account }).getAttribute("href");
  return `lineauth://result${new URL(address!).search}`;
}

test("a member logs in by LINE, finds that marked afterwards, and may decline", async ({ page, stage }) => {
  const id = await addQuietMember(stage, { lineAccount: "line-ken" });
  await stage.enter(page);
  await logInByLine(page, "line-ken");
  await expect(homeTabs(page)).toBeVisible();

  await stage.revokeTokens(id);
  await leaveAndReturn(page);
  await answerAlert(page, "再ログインが必要です");
  await openLoginSheet(page);
  // An array checks the number and the order of the buttons as well as their texts. The mark of
  // the last login is part of the LINE button's text, which is why the steps in login.ts look for
  // the beginning of a label only.
  await expect(loginSheet(page).getByRole("button")).toHaveText(["LINEで続ける前回ログイン", "電話番号で続ける"]);
  expect(await deviceStoreKeys(page)).not.toContain("AUTH");

  const consent = await openLineConsent(page);
  await consent.getByRole("link", { name: "キャンセル" }).click();
  await expect(loginSheet(page)).toBeHidden();
  await expect(screen(page, "Welcome")).toBeVisible();
  await expect(page.getByRole("progressbar")).toBeHidden();
  await expect(alertBox(page)).toBeHidden();
  // Both counts stay at one from the first login, so declining has sent neither an exchange nor a
  // login.
  expect(await stage.received("lineToken")).toHaveLength(1);
  expect(await stage.received("LoginWithLine")).toHaveLength(1);
});

test("a new person's LINE token leads into the sign-up, and is not stored in the clear", async ({ page, stage }) => {
  await stage.enter(page);
  await openLoginSheet(page);
  const consent = await openLineConsent(page);
  expect(Object.fromEntries(new URL(consent.url()).searchParams)).toMatchObject({
    scope: "profile openid",
    bot_prompt: "aggressive",
  });
  await consent.getByRole("link", { name: "line-new-1" }).click();

  await expect(screen(page, "RegistrationStart")).toBeVisible();
  // An exact comparison: a token stored here as a further readable field would fail it.
  expect(await storedSignUpInput(page)).toEqual({ loginType: "Line", isCelebrity: false });
  await expect.poll(stage.events).toContain("login_with_line");
  // The second window has not started an app of its own.
  expect(await stage.received("MaintenanceStatus")).toHaveLength(1);
});

test("a member who took LINE for the phone number goes back to the login, and in", async ({ page, stage }) => {
  await quietenMember(stage, 1);
  await stage.enter(page);
  await logInByLine(page, "line-new-1");
  await passStart(page);

  await pressBack(page);
  await expect(screen(page, "RegistrationStart")).toBeVisible();
  await pressBack(page);
  await expect(screen(page, "Welcome")).toBeVisible();
  // The saved screen is awaited to be gone before the reload, which could otherwise overtake its
  // removal and bring the sign-up back.
  await expect.poll(() => deviceStoreKeys(page)).not.toContain("LAST_REGISTRATION_SCREEN");
  await page.reload();
  await logInByPhone(page, "09000000001");
  await expect(homeTabs(page)).toBeVisible();
});

for (const isDismissedFirst of [true, false]) {
  test(`only LINE's own link counts, ${isDismissedFirst ? "after" : "before"} the browser says "dismissed"`, async ({
    page,
    stage,
  }) => {
    await stage.enter(page);
    await stage.next("LoginWithLine", { hold: "login" });
    await openLoginSheet(page);
    const consent = await openLineConsent(page);
    // Both links are read while the consent window is open, because one of the two runs closes it
    // in the next step.
    const [own, foreign] = [await redirectLink(consent, "line-new-1"), await redirectLink(consent, "line-yuto")];
    if (isDismissedFirst) {
      await consent.close();
      await expect(loginSheet(page)).toBeHidden();
    }

    // Three links that must not count come first: another route, a wrong state and a wrong scheme.
    // The own link then comes twice while its login is held. One login and one exchange must
    // result, and the registration shows that it was the account of "line-new-1", not that of
    // "line-yuto".
    await openLink(page, "velmoria://mypage");
    await openLink(page, foreign.replace(/state=.*/, "state=guessed"));
    await openLink(page, foreign.replace("lineauth:", "velmoria:"));
    await openLink(page, own);
    await openLink(page, own);
    await expect.poll(() => stage.received("LoginWithLine")).toHaveLength(1);

    // In the first run the window is closed already. In the second this is the dismissal that
    // comes after the link, and it must not end the login under way.
    await consent.close();
    await expect(loginSheet(page)).toBeHidden();
    await expect(page.getByRole("progressbar")).toBeVisible();
    await stage.release("login");
    await expect(screen(page, "RegistrationStart")).toBeVisible();
    expect(await stage.received("lineToken")).toHaveLength(1);
  });
}

test("a failed exchange ends silently, a failed login is told, and the next attempt works", async ({ page, stage }) => {
  await quietenMember(stage, 1);
  await stage.enter(page);
  await stage.next("lineToken", { network: true });
  await logInByLine(page, "line-yuto");
  await expect(loginSheet(page)).toBeHidden();
  await expect(alertBox(page)).toBeHidden();

  await stage.next("LoginWithLine", { error: { message: "SuspendedSignUp" } });
  await logInByLine(page, "line-yuto");
  await answerAlert(page, "登録できません", "TOPに戻る");
  await expect(loginSheet(page)).toBeHidden();
  expect(await stage.events()).not.toContain("login_with_line");

  // Both queued failures are used up by now, so this attempt gets the server's ordinary answer.
  await logInByLine(page, "line-yuto");
  await expect(homeTabs(page)).toBeVisible();
});
