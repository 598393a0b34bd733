/*
 * Plays through the daily top picks from the tab to the viewer, with a stage that prepares the
 * server's answers, delays and failures. An answer has to be prepared before the step that asks
 * for it, so most of the stage.next calls stand ahead of entering. The results are read from the
 * screen, from the ticket count and from the inputs the server logged. openFirstPick is the short
 * way to an open viewer. Some tests move the page's clock into the next day, because picks and the
 * free like belong to a day.
 */
import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import { answerLate } from "../stage/answers";
import { addQuietMember, enterAs, enterQuietly, quietenMember } from "../stage/entering";
import { button, text } from "../stage/finding";
import { expectScreenOpened, inputsOf } from "../stage/log";
import { nicknameOf, ticketsOf } from "../stage/members";
import { leaveApp, returnToApp } from "../stage/phone";
import { answerAlert, expectInViewer, title, topTab } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { seeWelcomes } from "../stage/welcomes";
import {
  cards,
  drawnIds,
  expectGridToBegin,
  gridCard,
  platinumMan,
  scrollUntil,
  topPickIds,
  unverifiedWoman,
  woman,
} from "./grid";

const openTopPicks = (page: Page) => topTab(page, "トップピックス").click();

/**
 * Returns ids as they stood before any like, so ids[1] still names the following page once ids[0]
 * has been liked and has left the server's list.
 */
async function openFirstPick(page: Page, stage: Stage, fields: MemberChange) {
  const member = await addQuietMember(stage, fields);
  const ids = await topPickIds(stage, member);
  // The viewer is checked by nickname, so the second pick gets one of its own. Otherwise a page
  // that never turned could pass for one that did.
  await stage.changeMember(ids[1]!, { profile: { nickname: "にばんめ" } });
  await enterAs(page, stage, member);
  await openTopPicks(page);
  await gridCard(page, ids[0]!).click();
  await expectInViewer(page, await nicknameOf(stage, ids[0]!));
  return { member, ids };
}

test("a man without Platinum sees 24 picks, the last four blurred, and opens none", async ({ page, stage }) => {
  const member = await addQuietMember(stage, { ...platinumMan, memberStatus: "Gold" });
  await seeWelcomes(page, "search");
  await stage.enter(page, { member });
  const ids = await topPickIds(stage, member);
  await openTopPicks(page);
  await expect(text(page, "いいねにはプラチナプランへの加入とチケットが必要です")).toBeVisible();
  await button(page, "OK").click();

  await scrollUntil(page, gridCard(page, ids[23]!));
  await expect(text(page, "1日最大50枚のトップピックスで")).toBeVisible();
  // ids counts from 0: picks 0 to 19 are clear, 20 to 23 blurred, and ids[24] must not be drawn at
  // all. Its absence is checked after scrolling to ids[23], so it cannot merely be waiting further
  // down.
  expect(await drawnIds(page.getByTestId("BlurredCard"))).toEqual(ids.slice(20, 24));
  await expect(gridCard(page, ids[24]!)).toHaveCount(0);

  await gridCard(page, ids[20]!).click();
  await button(page.getByRole("dialog"), "詳細を見る").click();
  await expectScreenOpened(stage, "UpgradePlatinum");
});

test("a Gold man to whom Platinum is not on sale is told so", async ({ page, stage }) => {
  await enterQuietly(page, stage, { memberStatus: "Gold" });
  await openTopPicks(page);
  // The next press takes the first card, whoever is on it, so the tab must have changed by then or
  // the press could hit a card of the former tab.
  await expect(topTab(page, "トップピックス")).toHaveAttribute("aria-selected", "true");
  await cards(page).first().click();
  await button(page, "詳細を見る").click();
  await answerAlert(page, "現在、プラチナプランへの変更は受け付けていません");
  await expect(cards(page).first()).toBeVisible();
});

test("an unverified woman is led from a pick to the identity check", async ({ page, stage }) => {
  await enterQuietly(page, stage, unverifiedWoman);
  await openTopPicks(page);
  await expect(topTab(page, "トップピックス")).toHaveAttribute("aria-selected", "true");
  await cards(page).first().click();
  await expect(text(page, "いいねには別途ヴェルモリアチケットが必要です")).toBeVisible();
  await button(page, "本人確認をする").click();
  await expect(title(page, "各種証明")).toBeVisible();
});

test("failed picks can be tried again, and a new day brings its own set", async ({ page, stage }) => {
  await stage.settings({ topPickCount: 0 });
  await stage.next("SelectTopPicks", { network: true }, { times: 99 });
  await page.clock.setSystemTime("2026-06-01T23:50:00+09:00");
  const member = await enterQuietly(page, stage, woman);
  await openTopPicks(page);
  await expect(text(page, "うまく接続できませんでした")).toBeVisible();
  // Ends the failures prepared above. The retry then gets a real answer, empty because
  // topPickCount is 0, and the closing text replaces the error.
  await stage.next("SelectTopPicks", {}, { times: 0 });
  await button(page, "再試行").click();
  await expect(text(page, "本日のトップピックスは 以上です")).toBeVisible();

  await stage.settings({ topPickCount: 30 });
  // The app is away while the clock goes from 23:50 to 00:10, so coming back is the moment when it
  // must notice the new day and drop yesterday's empty set.
  await leaveApp(page);
  await page.clock.setSystemTime("2026-06-02T00:10:00+09:00");
  await returnToApp(page);
  await expectGridToBegin(page, await topPickIds(stage, member));
});

test("an answer without any picks ends the waiting", async ({ page, stage }) => {
  await stage.next("SelectTopPicks", { answer: null }, { times: 9 });
  await enterQuietly(page, stage, platinumMan);
  await openTopPicks(page);
  await expect(text(page, "以上です")).toBeVisible();
});

test("a like waits to learn whether it is free, and the one after the free like is paid", async ({ page, stage }) => {
  // Held before the viewer opens, since opening it asks this question. The first like is pressed
  // while the answer is outstanding and can go out only after the release.
  await stage.next("GetIsTopPicksFreeLikable", { hold: "at opening" });
  await stage.next("FreeLikeTopPicks", { hold: "free like" });
  const { member, ids } = await openFirstPick(page, stage, {
    ...platinumMan,
    needsShowFirstLikeFromTopPicksGuide: false,
  });
  await button(page, "いいね").click();
  await stage.release("at opening");
  await expectInViewer(page, await nicknameOf(stage, ids[1]!));
  await expect.poll(() => ticketsOf(stage, member)).toBe(20);

  // Pressed while the answer to the free like is still held, so the app must already count that
  // like as spent. The first like leaves 20 tickets, this one takes 5 and leaves 15.
  await button(page, "いいね").click();
  await stage.release("free like");
  await expect.poll(() => ticketsOf(stage, member)).toBe(15);
  expect(await inputsOf(stage, "FreeLikeTopPicks")).toEqual([{ targetUserId: ids[0] }]);
  expect(await inputsOf(stage, "SwipeTopPicks")).toEqual([{ targetUserId: ids[1] }]);
  expect(await topPickIds(stage, member)).toEqual(ids.slice(2));

  // Goes past the screen straight to the server, which must itself refuse a second free like on
  // the same day.
  const again = await stage.act(member, "FreeLikeTopPicks", { input: { targetUserId: ids[2] } });
  expect(again.errors?.[0]?.message).toBe("本日の無料いいねは使用済みです");
});

for (const { moves, isFree } of [
  { moves: "swipes on", isFree: true },
  { moves: "swipes on", isFree: false },
  { moves: "closes the viewer", isFree: false },
]) {
  test(`a like whose member ${moves} before its price is known is dropped (free: ${isFree})`, async ({
    page,
    stage,
  }) => {
    await stage.next("GetIsTopPicksFreeLikable", { answer: { getIsTopPicksFreeLikable: isFree }, hold: "price" });
    const { ids } = await openFirstPick(page, stage, { ...woman, needsShowFirstLikeFromTopPicksGuide: false });
    await button(page, "いいね").click();
    await expect(button(page, "いいね")).toHaveAttribute("aria-busy", "true");
    // A page is 390 wide, so this shows ids[1]. The other branch reaches the same member by way of
    // the grid, and the checks below fit both.
    if (moves === "swipes on") await page.getByTestId("ProfilePages").evaluate((pages) => (pages.scrollLeft = 390));
    else {
      await button(page, "閉じる").click();
      await gridCard(page, ids[1]!).click();
    }
    await expectInViewer(page, await nicknameOf(stage, ids[1]!));
    await answerLate(page, stage, "price", "GetIsTopPicksFreeLikable");

    await expect(button(page, "いいね")).not.toHaveAttribute("aria-busy", "true");
    await button(page, "いいね").click();
    await expectInViewer(page, await nicknameOf(stage, ids[2]!));
    // The price decides which of the two calls carries a like, so both lists are joined. A single
    // entry for ids[1] proves that the like pressed on ids[0] went out by neither.
    const sent = [...(await inputsOf(stage, "FreeLikeTopPicks")), ...(await inputsOf(stage, "SwipeTopPicks"))];
    expect(sent).toEqual([{ targetUserId: ids[1] }]);
  });
}

for (const isAway of [true, false]) {
  test(`a viewer left open over midnight offers the new day's free like (away: ${isAway})`, async ({ page, stage }) => {
    await page.clock.setSystemTime("2026-06-01T23:50:00+09:00");
    await stage.next("GetIsTopPicksFreeLikable", { answer: { getIsTopPicksFreeLikable: false } });
    const { member, ids } = await openFirstPick(page, stage, platinumMan);
    // The prepared "not free" must be used up by the old day's question before the clock moves, or
    // the new day's question would receive it.
    await expect.poll(() => stage.received("GetIsTopPicksFreeLikable")).toHaveLength(1);

    if (isAway) await leaveApp(page);
    await page.clock.setSystemTime("2026-06-02T00:10:00+09:00");
    // In the other case nothing tells the app of the new day before the press, so the like itself
    // has to find out that it is free again.
    if (isAway) {
      await returnToApp(page);
      await expect(page.getByRole("img", { name: "無料" })).toBeVisible();
    }
    await button(page, "いいね").click();
    await expect.poll(() => inputsOf(stage, "FreeLikeTopPicks")).toEqual([{ targetUserId: ids[0] }]);
    expect(await ticketsOf(stage, member)).toBe(20);
  });
}

test("without an answer the like is not free, and its guide does not come a second time", async ({ page, stage }) => {
  // Nothing in this test releases this hold, so the like has to stop waiting by itself and go on
  // as a paid one.
  await stage.next("GetIsTopPicksFreeLikable", { hold: "for ever" });
  await stage.next("GetIsTopPicksFreeLikable", { status: 500 }, { times: 99 });
  const { member, ids } = await openFirstPick(page, stage, { ...woman, needsShowFirstLikeFromTopPicksGuide: true });
  await button(page, "いいね").click();
  await expect(text(page, "チケット5枚で 人気会員にいいねを送ることができます")).toBeVisible();
  await page.getByRole("button", { name: /チケットを使う/ }).click();
  await expectInViewer(page, await nicknameOf(stage, ids[1]!));

  await page.getByTestId("ProfilePages").evaluate((pages) => (pages.scrollLeft = 15 * 390));
  await expectInViewer(page, await nicknameOf(stage, ids[15]!));
  await button(page, "閉じる").click();
  await expect(gridCard(page, ids[15]!)).toBeInViewport({ ratio: 1 });
  await gridCard(page, ids[15]!).click();
  await button(page, "いいね").click();
  // The second like met no guide that had to be answered, so its arrival shows that the guide
  // stayed away.
  await expect
    .poll(() => inputsOf(stage, "SwipeTopPicks"))
    .toEqual([{ targetUserId: ids[0] }, { targetUserId: ids[15] }]);
  await expect.poll(() => ticketsOf(stage, member)).toBeLessThan(15);
});

test("the row under the finished pickup returns to the pick last seen, and is another on the next day", async ({
  page,
  stage,
}) => {
  const member = await enterQuietly(page, stage, woman);
  const ids = await topPickIds(stage, member);
  await text(page, "本日のピックアップ").click();
  await expect(text(page, "本日は以上です")).toBeVisible();
  await gridCard(page, ids[0]!).click();
  await expectInViewer(page, await nicknameOf(stage, ids[0]!));
  await page.getByTestId("ProfilePages").evaluate((pages) => (pages.scrollLeft = 8 * 390));
  await expectInViewer(page, await nicknameOf(stage, ids[8]!));
  await button(page, "閉じる").click();
  await expect(gridCard(page, ids[8]!)).toBeInViewport({ ratio: 1 });
  await button(page, "閉じる").click();
  await text(page, "本日のピックアップ").click();
  await expectGridToBegin(page, ids);
  // One request in all: the row, the viewer and the reopened list share the picks loaded first.
  expect(await stage.received("SelectTopPicks")).toHaveLength(1);

  const tomorrow = new Date(Date.now() + 24 * 3_600_000);
  // The phone's clock first: it must know that its sign-in is due for renewal.
  await page.clock.setSystemTime(tomorrow);
  await stage.settings({ now: tomorrow.toISOString() });
  await quietenMember(stage, member);
  await button(page, "閉じる").click();
  await text(page, "本日のピックアップ").click();
  const newIds = await topPickIds(stage, member);
  // Guards the check below: if both days had the same picks, a list left over from yesterday would
  // pass.
  expect(newIds).not.toEqual(ids);
  await expectGridToBegin(page, newIds);
});
