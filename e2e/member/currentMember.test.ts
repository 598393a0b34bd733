/*
 * Browser tests of what the app knows about the signed-in member: what it tells and reads at a
 * start, at a return to the app and after a change of member. They enter with chosen data, then
 * compare the screen with the stage's log of requests and events. Many wait for a known request to
 * be answered before they check, since a check made too early could pass without proving anything.
 */
import { logInByPhone, logOut } from "../registration/login";
import { enterQuietly, quietenMember } from "../stage/entering";
import { exactText } from "../stage/finding";
import { eventValues, outcomeOf } from "../stage/log";
import { leaveAndReturn, storedSignIn } from "../stage/phone";
import { homeTabs, tab } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";

test.use({ hasSeenSearchWelcome: true });

/**
 * Its answer serves as the sign that a start has done its reading.
 */
const lastOfTheFirstReads = "CheckAgreedLatestPrivacyPolicy";

/**
 * Returns a function, so that expect.poll can ask anew until the number fits. Failed requests are
 * not counted.
 */
const answered = (stage: Stage, operation: string) => async () =>
  (await stage.received(operation)).filter(({ outcome }) => outcome === "ok").length;

test("a start tells the server about the phone and reads each thing about the member once", async ({ page, stage }) => {
  const id = await enterQuietly(page, stage, { memberStatus: "Gold" });
  await expect(homeTabs(page)).toBeVisible();
  await expect.poll(answered(stage, lastOfTheFirstReads)).toBe(1);

  const logins = await stage.received("LoginWithToken");
  // The array must match in length too, so this also proves that there was one login.
  expect(logins).toMatchObject([
    { as: id, outcome: "ok", variables: { input: { platform: "Android", hasPushNotifyPermission: false } } },
  ]);
  // toMatchObject ignores additional fields, so the absence of this one needs its own check.
  expect(logins[0]?.variables).not.toHaveProperty("input.deviceName");
  for (const operation of [
    "Master",
    "CurrentUser",
    "LatestScreeningImage",
    "GetLatestLegalDocumentAgreementStatuses",
  ]) {
    // The operation is given as the message, so that a failure names the request it is about.
    await expect.poll(() => stage.received(operation), operation).toHaveLength(1);
  }
  await expect.poll(() => eventValues(stage, "login_with_token")).toHaveLength(1);
});

test("notifications that were switched off are told once, at the return to the app", async ({
  page,
  context,
  stage,
}) => {
  await context.grantPermissions(["notifications"]);
  const id = await enterQuietly(page, stage, { hasPushNotifyPermission: false });
  await expect.poll(answered(stage, lastOfTheFirstReads)).toBe(1);
  // The phone has the permission while the server's record says no, so the start has to correct
  // the record.
  await expect.poll(() => stage.member(id)).toMatchObject({ hasPushNotifyPermission: true });
  // What the first start has read may be older than what it has told.
  await page.reload();
  // The count covers both starts: one answer from before the reload and one from after it.
  await expect.poll(answered(stage, lastOfTheFirstReads)).toBe(2);

  await context.clearPermissions();
  // The second return finds the permission still missing. It tells the server again, but must not
  // add a second push_off event.
  for (const returns of [1, 2]) {
    await leaveAndReturn(page);
    await expect.poll(answered(stage, "UpdateUserInfoWhenForeground")).toBe(returns);
  }
  expect(await stage.member(id)).toMatchObject({ hasPushNotifyPermission: false });
  await expect.poll(() => eventValues(stage, "push_off")).toHaveLength(1);
});

test("a member whose first read fails is known by the answer to the login", async ({ page, stage }) => {
  // Ten failures cover repeated tries as well, so that the member can be known from the login
  // alone.
  await stage.next("CurrentUser", { network: true }, { times: 10 });
  await enterQuietly(page, stage);
  await expect(homeTabs(page)).toBeVisible();
  await expect.poll(answered(stage, "CurrentTicket")).toBeGreaterThan(0);
});

test("a sign-in without a refresh token gets one, and keeps it", async ({ page, stage }) => {
  await stage.enter(page, { member: 1, refreshToken: "none" });
  await expect.poll(answered(stage, "RefreshAccessToken")).toBe(1);
  await expect
    .poll(() => storedSignIn(page))
    .toEqual({ id: 1, accessToken: expect.any(String), refreshToken: expect.any(String) });

  await page.reload();
  await expect.poll(answered(stage, lastOfTheFirstReads)).toBe(2);
  await leaveAndReturn(page);
  await expect.poll(answered(stage, "UpdateUserInfoWhenForeground")).toBe(1);
  const operations = (await stage.log()).map(({ operation }) => operation);
  // Taken from the whole log, after a reload and a return to the app: the token is issued once and
  // used once, in that order, and the stored one serves from then on.
  expect(operations.filter((name) => name.includes("Refresh"))).toEqual(["IssueRefreshToken", "RefreshAccessToken"]);
});

test("a count that fails leaves the badges as they were", async ({ page, stage }) => {
  await enterQuietly(page, stage, { unreadCount: { approachedCount: 5, messageCount: 7 } });
  await expect(tab(page, "いいね")).toContainText("5");

  await stage.next("UnreadCount", { network: true }, { times: 10 });
  await tab(page, "マイページ").click();
  // Without this wait the badges would be checked before the count has failed, and would pass in
  // any case.
  await outcomeOf(stage, "UnreadCount").toBe("network");
  await expect(tab(page, "いいね")).toContainText("5");
  await expect(tab(page, "やりとり")).toContainText("7");
});

test("the my page shows the member's plan", async ({ page, stage }) => {
  await enterQuietly(page, stage, { memberStatus: "Gold" });
  await tab(page, "マイページ").click();
  await expect(page.getByText("会員ステータス")).toBeVisible();
  await expect(page.getByText("ゴールド", { exact: true })).toBeVisible();
});

test("the balance is the sum of the two kinds, whatever total the server names", async ({ page, stage }) => {
  // The total of 9 is wrong on purpose: 3 bought and 4 bonus tickets must show as 7.
  await enterQuietly(page, stage, { purchaseTicket: 3, bonusTicket: 4, totalTicket: 9, to: "/paid-ticket" });
  await expect(page.getByText("残チケット")).toBeVisible();
  await expect(page.getByText("残チケット").last().locator("..")).toHaveText("残チケット7枚");

  await page.getByRole("button", { name: "履歴" }).click();
  await expect(page.getByText("ボーナスチケット残高").locator("..")).toContainText("4");
  await expect(page.getByText("購入チケット残高").locator("..")).toContainText("3");
});

test("job and income can be certified once the identity has passed", async ({ page, stage }) => {
  const id = await enterQuietly(page, stage, { status: "Unidentified", identificationStatus: "None" });
  const row = (name: string) => page.getByRole("button", { name });
  await tab(page, "マイページ").click();
  await row("各種証明").click();
  await expect(exactText(page, "未")).toHaveCount(3);
  for (const name of ["職業証明", "年収証明"]) await expect(row(name)).toBeDisabled();

  await stage.changeMember(id, { status: "Active", identificationStatus: "Passed" });
  // Leaving the screen and opening it again lets it show the member as changed on the stage.
  await row("戻る").click();
  await row("各種証明").click();
  await expect(row("本人確認")).toContainText("済");
  for (const name of ["職業証明", "年収証明"]) await expect(row(name)).toBeEnabled();
});

test("the next member on the phone sees her own plan and tickets, and not his sale", async ({ page, stage }) => {
  // Done for the second member beforehand, because enterQuietly below deals with the first one.
  await quietenMember(stage, 11);
  await enterQuietly(page, stage, { to: "/mypage", offers: { welcomeSale: { textForBanner: "入会記念セール" } } });
  await expect(page.getByText("入会記念セール")).toBeVisible();
  await logOut(page);
  await logInByPhone(page, "09000000011");
  await tab(page, "マイページ").click();

  const her = await stage.member(11);
  // The ticket text is the sum of her two kinds, so his balance left on the screen would not match
  // unless the sums were equal.
  for (const text of [`${her.profile.nickname}`, "レディース", `チケット${her.purchaseTicket + her.bonusTicket}`]) {
    await expect(page.getByText(text).first()).toBeVisible();
  }
  await expect(page.getByText("入会記念セール")).toHaveCount(0);
  // The missing banner could also mean that her offers were not asked for yet. The latest request
  // of each kind must therefore have been made as member 11.
  for (const operation of ["CurrentUser", "CurrentTicket", "CurrentUserOffers"]) {
    await expect.poll(async () => (await stage.received(operation)).at(-1)).toMatchObject({ as: 11 });
  }
});
