/*
 * Leads into the app by start addresses, links and notifications, and checks both the screen that
 * comes up and what lies below it, which the back button brings to light. A start address loads
 * the app afresh, while openLink and tapNotification act on the app as it stands. The member's
 * status decides whether a link is followed: applicants stay where they are. For notifications
 * that start the app, the login is held so that the tap comes before the first screen.
 */
import { addCouple, addMatch, enterRoom } from "../messaging/steps";
import { allAnswered } from "../stage/answers";
import { enterQuietly } from "../stage/entering";
import { field } from "../stage/finding";
import { leaveApp, openLink, pressBack, receiveNotification, tapNotification } from "../stage/phone";
import { homeTabs, overlay, screen, tab, title } from "../stage/screens";
import { expect, test } from "../stage/walk";

test.use({ hasSeenSearchWelcome: true });

test("the screen of a start link has a way back: a room to the messages, all else to the my page", async ({
  page,
  stage,
}) => {
  await enterRoom(page, stage, await addCouple(stage, { me: { gender: "Man" } }));
  await expect(screen(page, "MessageRoom")).toBeVisible();
  await page.getByRole("button", { name: "戻る" }).click();
  await expect(tab(page, "やりとり", true)).toBeVisible();

  // goto loads the app anew, so the room visited before is gone and the way back has to be built
  // from the address alone.
  await page.goto("/paid-plan/PlatinumMember");
  await expect(title(page, "有料会員")).toBeVisible();
  await page.getByRole("button", { name: "閉じる" }).click();
  await expect(tab(page, "マイページ", true)).toBeVisible();

  await page.goto("/approach");
  await expect(tab(page, "いいね", true)).toBeVisible();
});

test("an applicant's start link is not followed", async ({ page, stage }) => {
  await enterQuietly(page, stage, { status: "Screening", to: "/setting" });
  await expect(screen(page, "Screening")).toBeVisible();
  await expect(title(page, "設定")).toBeHidden();
});

test("links that are not for an applicant leave the half-filled profile as it was", async ({ page, stage }) => {
  await enterQuietly(page, stage, { status: "Unscreened" });
  // The text has not been submitted and serves as a marker: a screen that was replaced and built
  // again would come back without it.
  await field(page, "推し").fill("落語");
  for (const link of ["velmoria://mypage", "velmoria://member-status"]) {
    await openLink(page, link);
    // A check for hidden passes at once, so whatever the link sets off has to end first.
    await allAnswered(page);
    await expect(homeTabs(page)).toBeHidden();
    await expect(title(page, "各種証明")).toBeHidden();
    await expect(field(page, "推し")).toHaveValue("落語");
  }
});

test("a link to a tab returns to the one Home, and the address stays as it was", async ({ page, stage }) => {
  await enterQuietly(page, stage);
  await expect(homeTabs(page)).toBeVisible();
  // A web address under /app opens a screen just as the velmoria scheme does.
  await openLink(page, "https://app.staging.velmoria.example/app/setting");
  await expect(title(page, "設定")).toBeVisible();

  await openLink(page, "velmoria://message-list");
  await expect(tab(page, "やりとり", true)).toBeVisible();
  // A second Home would bring a second my page tab, and includeHidden would count it even when
  // covered. The pattern is open at the end because an unread count can follow the name.
  await expect(page.getByRole("tab", { name: /^マイページ/, includeHidden: true })).toHaveCount(1);
  // The list ignores the back button while it loads.
  await expect(page.getByText("過去のマッチング")).toBeVisible();
  await expect(overlay(page)).toHaveCount(0);
  await pressBack(page);
  await expect(tab(page, "ピックアップ", true)).toBeVisible();
  await expect(page).toHaveURL("/");
});

test("a link to another room opens a room of its own", async ({ page, stage }) => {
  const first = await addCouple(stage);
  const second = await addMatch(stage, first.me);
  await enterRoom(page, stage, first);
  await expect(screen(page, "MessageRoom")).toBeVisible();
  await openLink(page, `velmoria://message-room/${second.matchId}`);
  // Each room brings one back button, so two of them mean that the first room still lies under the
  // second.
  await expect(page.getByRole("button", { name: "戻る", includeHidden: true })).toHaveCount(2);

  await openLink(page, `velmoria://message-room/${first.matchId}`);
  // The first room was still there and is returned to, which takes the second away. Opening it
  // once more would have given three buttons.
  await expect(page.getByRole("button", { name: "戻る", includeHidden: true })).toHaveCount(1);
});

test("the return from the identity check leaves only the my page below the certifications", async ({ page, stage }) => {
  await enterQuietly(page, stage, { to: "/setting" });
  await expect(title(page, "設定")).toBeVisible();
  await openLink(page, "velmoria://member-status?from=quicktrust");
  await expect(title(page, "各種証明")).toBeVisible();
  // One press leads to the my page, although the settings were open when the link came: they no
  // longer lie in between.
  await pressBack(page);
  await expect(tab(page, "マイページ", true)).toBeVisible();
});

test("a notification is reported when it arrives and when it is tapped, and only the tap opens it", async ({
  page,
  stage,
}) => {
  const id = await enterQuietly(page, stage);
  await expect(homeTabs(page)).toBeVisible();
  const data = { notificationId: "n1", url: "news-list", shouldShowAlertForeground: false };
  const report = { as: id, variables: { notificationId: "n1" } };

  await receiveNotification(page, data);
  // An array must match in length as well, so this asks for exactly one report on arrival and the
  // later check for exactly two.
  await expect.poll(() => stage.received("UpdateOpenedAt")).toMatchObject([report]);
  await expect(homeTabs(page)).toBeVisible();

  // The report of the tap fails, and the screen has to open regardless.
  await stage.next("UpdateOpenedAt", { status: 500 });
  await tapNotification(page, data);
  await expect(title(page, "お知らせ")).toBeVisible();
  await expect.poll(() => stage.received("UpdateOpenedAt")).toMatchObject([report, report]);

  // An address outside the app's own paths opens in a page of its own. The wait for that page
  // begins before the tap can open it.
  const [browser] = await Promise.all([
    page.context().waitForEvent("page"),
    tapNotification(page, { url: `${stage.url}/start` }),
  ]);
  await expect(browser).toHaveURL("/start");
});

test("a notification that starts the app opens once the first screen stands", async ({ page, stage }) => {
  // Keeps the app loading, so that the tap comes while there is no screen to open anything on. The
  // report does not wait for the login: it is received before the release.
  await stage.next("LoginWithToken", { hold: "login" });
  await enterQuietly(page, stage);
  await expect(page.getByLabel("読み込み中")).toBeVisible();
  await tapNotification(page, { notificationId: "n1", url: "footprint-list" });
  await expect.poll(() => stage.received("UpdateOpenedAt")).toHaveLength(1);

  await stage.release("login");
  await expect(title(page, "足あと")).toBeVisible();
  await pressBack(page);
  await expect(homeTabs(page)).toBeVisible();
});

test("a notification that starts the app leaves an applicant where they belong", async ({ page, stage }) => {
  await stage.next("LoginWithToken", { hold: "login" });
  // Shares the name "login" with the hold above, so one release lets both answers go.
  await stage.next("CurrentUser", { hold: "login" });
  await enterQuietly(page, stage, { status: "Screening" });
  await expect(page.getByLabel("読み込み中")).toBeVisible();
  await tapNotification(page, { notificationId: "n1", url: "my-profile-edit" });

  await stage.release("login");
  // Shows that the tap was taken in, so the missing profile editor is a decision about the
  // applicant and not a lost notification.
  await expect.poll(() => stage.received("UpdateOpenedAt")).toHaveLength(1);
  await expect(screen(page, "Screening")).toBeVisible();
  await expect(page.getByText("プロフィール編集")).toHaveCount(0);
});

test.describe("with notifications allowed", () => {
  test.use({ permissions: ["notifications"] });

  test("leaving the app puts the unread total on its icon", async ({ page, stage }) => {
    const id = await enterQuietly(page, stage, { unreadCount: { messageCount: 2 } });
    await expect(tab(page, "やりとり")).toContainText("2");
    // The total of 7 differs from the 2 messages known so far, so a 7 in the page title must have
    // been read after this change.
    await stage.changeMember(id, { unreadCount: { totalCount: 7 } });
    await leaveApp(page);
    await expect(page).toHaveTitle("(7) ヴェルモリア");
  });
});
