/*
 * Checks what the tabs show and who gets to see them: the counts they carry, their removal when a
 * status no longer allows them, and the screen views logged as the front screen changes. Members
 * enter with chosen counters or a status, the stage then changes these, and a press on a tab, a
 * return or a link makes the app take notice. Absent tabs are counted with hidden ones included,
 * because Home could otherwise still lie under another screen.
 */
import { enterQuietly } from "../stage/entering";
import { screensOpened } from "../stage/log";
import { leaveAndReturn, openLink, pressBack } from "../stage/phone";
import { homeTabs, screen, tab, title } from "../stage/screens";
import { expect, test } from "../stage/walk";

test("each tab carries its count, and follows it at the next change of tab", async ({ page, stage }) => {
  // Powers of two, so each sum tells which counters went in: 1 + 2 + 4 + 8 = 15, while a missing
  // footprintCount would give 13.
  const myPageCounts = {
    normalNewsCount: 1,
    footprintCount: 2,
    ambassadorReferralFirstViewCount: 4,
    ambassadorReferralCount: 8,
  };
  // Two values on either side of the limit: 999 is written out, 1000 becomes "999+".
  const id = await enterQuietly(page, stage, {
    unreadCount: { approachedCount: 1000, messageCount: 999, ...myPageCounts },
  });
  await expect(homeTabs(page).getByRole("tab")).toHaveText([
    "ピックアップ",
    "999+いいね",
    "999やりとり",
    "15マイページ",
  ]);
  await expect(tab(page, "やりとり")).toHaveAccessibleName("やりとり 未読999件");

  // Changes two counters and leaves those of the my page alone, so its 15 must stay. A count of 0
  // takes the number off the tab.
  await stage.changeMember(id, { unreadCount: { approachedCount: 3, messageCount: 0 } });
  await tab(page, "マイページ").click();
  await expect(homeTabs(page).getByRole("tab")).toHaveText(["ピックアップ", "3いいね", "やりとり", "15マイページ"]);

  await stage.changeMember(id, { unreadCount: { messageCountOfMatchHasNoUserMessage: 2 } });
  await tab(page, "やりとり").click();
  await expect(page.getByRole("tab", { name: "マッチング" })).toHaveAccessibleName("マッチング 未読2件");
});

test("a member who is suspended in the shop is left with the my page alone", async ({ page, stage }) => {
  const id = await enterQuietly(page, stage, { to: "/paid-ticket" });
  await expect(title(page, "ヴェルモリアチケット")).toBeVisible();

  await stage.changeMember(id, { status: "Suspend" });
  await leaveAndReturn(page);
  await expect(title(page, "マイページ")).toBeVisible();
  await expect(page.getByRole("tab", { includeHidden: true })).toHaveCount(0);
});

// The first is caught by the guard, the second by the tabs' own watch.
for (const status of ["Rescreening", "Passed"] as const) {
  test(`a member who becomes ${status} leaves the tabs, also while they are covered`, async ({ page, stage }) => {
    const id = await enterQuietly(page, stage, { to: "/setting" });
    await expect(title(page, "設定")).toBeVisible();

    await stage.changeMember(id, { status });
    await leaveAndReturn(page);
    // Rescreening ends on the same screen as Screening, while Passed has one of its own.
    await expect(screen(page, status === "Passed" ? "Passed" : "Screening")).toBeVisible();
    await expect(page.getByRole("tab", { includeHidden: true })).toHaveCount(0);
  });
}

test("no link takes a suspended member to the tabs or the shop", async ({ page, stage }) => {
  await enterQuietly(page, stage, { status: "Suspend" });
  await expect(title(page, "マイページ")).toBeVisible();

  for (const path of ["approach", "paid-plan"]) {
    // Opens the settings anew in each round. Without this the my page of the round before would
    // still be in front and the check after the link would pass without any move.
    await openLink(page, "velmoria://setting");
    await expect(title(page, "設定")).toBeVisible();
    await openLink(page, `velmoria://${path}`);
    await expect(title(page, "マイページ")).toBeVisible();
    await expect(homeTabs(page)).toBeHidden();
  }
});

test("each change of the screen in front is logged as a screen view", async ({ page, stage }) => {
  await enterQuietly(page, stage, { to: "/mypage" });
  await expect(tab(page, "マイページ", true)).toBeVisible();
  await openLink(page, "velmoria://news-detail/1");
  await expect(title(page, "お知らせ")).toBeVisible();
  await openLink(page, "velmoria://news-detail/2");
  await pressBack(page);

  // Going from one news item to the next adds no NewsDetail entry, and a single back leads to the
  // my page. slice(-3) leaves out whatever was logged while entering.
  await expect.poll(async () => (await screensOpened(stage)).slice(-3)).toEqual(["MyPage", "NewsDetail", "MyPage"]);
});
