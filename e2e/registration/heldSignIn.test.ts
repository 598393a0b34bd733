// A login on a phone where somebody is still signed in: a banned member, or one who has followed the login link.
import type { Page } from "@playwright/test";
import { addQuietMember, enterQuietly } from "../stage/entering";
import { button } from "../stage/finding";
import { deviceStoreKeys, leaveAndReturn, openLink, pressBack, storedSignIn, tapNotification } from "../stage/phone";
import { alertBox, answerAlert, homeTabs, screen } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import {
  applyCode,
  askForCode,
  continueByPhone,
  enterCode,
  logInByLine,
  loginSheet,
  openLineConsent,
  openLoginSheet,
  storedSignUpInput,
} from "./login";

test.use({ hasSeenSearchWelcome: true });

/**
 * Leaves the member signed in with the welcome screen on top. The tabs are awaited first, so that
 * the link meets an app which has already started with the sign-in. The id is given back to
 * compare with the stored sign-in later.
 */
async function followLoginLink(page: Page, stage: Stage) {
  const id = await enterQuietly(page, stage);
  await expect(homeTabs(page)).toBeVisible();
  await openLink(page, "velmoria://login");
  return id;
}

test("a look at the login, and one that is refused, cost the member nothing", async ({ page, stage }) => {
  const id = await followLoginLink(page, stage);
  await openLoginSheet(page);
  await (await openLineConsent(page)).close();
  await expect(loginSheet(page)).toBeHidden();
  // Queued only after the first consent window is closed, so that it falls to the login of
  // "line-mio". As that login fails, the sign-in stored at the end must still be the former
  // member's.
  await stage.next("LoginWithLine", { status: 500 });
  await logInByLine(page, "line-mio");
  await answerAlert(page, "認証コードの送信に失敗しました。");
  await expect(loginSheet(page)).toBeHidden();

  await pressBack(page);
  await expect(homeTabs(page)).toBeVisible();
  expect(await storedSignIn(page)).toMatchObject({ id });
});

test("another member's login takes the former one's screens and traces away", async ({ page, stage }) => {
  const id = await addQuietMember(stage, { lineAccount: "line-ken" });
  await followLoginLink(page, stage);
  // Holding the new member's offers keeps open the moment between the two members. Until the
  // release there must be a progress bar, no tab, not even a hidden one, and nothing of the former
  // member in the device store.
  await stage.next("CurrentUserOffers", { hold: "offers" }, { as: id, times: 2 });
  await logInByLine(page, "line-ken");
  await expect.poll(async () => (await stage.received("CurrentUserOffers")).at(-1)?.as).toBe(id);
  await expect(page.getByRole("progressbar")).toBeVisible();
  await expect(page.getByRole("tab", { includeHidden: true })).toHaveCount(0);
  await expect.poll(() => deviceStoreKeys(page)).toEqual([]);

  await stage.release("offers");
  await expect(homeTabs(page)).toBeVisible();
  expect(await storedSignIn(page)).toMatchObject({ id });
  expect((await stage.log()).filter(({ outcome }) => outcome === "Unauthorized")).toEqual([]);
});

test("a newcomer's login ends the sign-in, and keeps the code entered before it", async ({ page, stage }) => {
  await followLoginLink(page, stage);
  await button(page, "特典コードを入力してはじめる").click();
  await applyCode(page, "A1TEST", "推薦コードを確認できました。");
  await button(page, "次へ進む").click();
  await continueByPhone(page, "09000009001");
  await expect(screen(page, "RegistrationStart")).toBeVisible();

  // The reload drops what was held in memory, so the screen, the missing sign-in and the reward
  // code must all come from storage.
  await page.reload();
  await expect(screen(page, "RegistrationStart")).toBeVisible();
  expect(await storedSignIn(page)).toBeNull();
  expect(await storedSignUpInput(page)).toMatchObject({ phoneNumber: "09000009001", referralCode: "A1TEST" });
});

test("a refusal of a banned member's sign-in does not cut off whoever is fetching their SMS", async ({
  page,
  stage,
}) => {
  const id = await addQuietMember(stage, { phoneNumber: "09000009001" });
  await stage.enter(page, { member: 13 });
  await openLoginSheet(page);
  await askForCode(page, "09000009001");
  await expect(page.getByRole("textbox", { name: "認証コード" })).toBeVisible();

  // The order matters: the sign-in is revoked while the code is awaited, and the poll waits until
  // a request has really been refused. Were the code entered sooner, the login could be over
  // before the refusal, and the walk would prove nothing.
  await stage.revokeTokens(13);
  await leaveAndReturn(page);
  await expect.poll(async () => (await stage.received("UnreadCount")).at(-1)?.outcome).toBe("Unauthorized");
  await enterCode(page);
  await expect(homeTabs(page)).toBeVisible();
  await expect(alertBox(page)).toBeHidden();
  // There is one login request, and it carries no member's sign-in, although member 13 was still
  // signed in when the SMS was asked for.
  expect(await stage.received("LoginWithPhone")).toMatchObject([{ as: null }]);
  expect(await storedSignIn(page)).toMatchObject({ id });
});

test("a banned member reaches no member's screen by a link or a notification", async ({ page, stage }) => {
  await stage.enter(page, { member: 13 });
  await expect(screen(page, "Welcome")).toBeVisible();
  await openLink(page, "velmoria://my-profile-edit");
  await tapNotification(page, { notificationId: "n1", url: "my-profile-edit" });
  // Waits until the tap has been dealt with. Otherwise the count of zero below could hold merely
  // because the app had not reacted yet.
  await expect.poll(() => stage.received("UpdateOpenedAt")).toHaveLength(1);

  await openLoginSheet(page);
  await expect(loginSheet(page)).toBeVisible();
  await expect(page.getByText("プロフィール編集")).toHaveCount(0);
});

test("a refused sign-in is told on a member's screen that lies over the welcome screen", async ({ page, stage }) => {
  const id = await followLoginLink(page, stage);
  await expect(screen(page, "Welcome")).toBeVisible();
  // Revoked before the link opens the profile screen, so that the refusal comes while that screen
  // lies over the welcome screen.
  await stage.revokeTokens(id);
  await openLink(page, "velmoria://my-profile-edit");
  await answerAlert(page, "再ログインが必要です");
  expect(await storedSignIn(page)).toBeNull();
});
