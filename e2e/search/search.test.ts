/*
 * Walks through the search grid: its paging, the advertisements and promotions between the cards,
 * the order, and the moments at which the results are read again. The usual path is to enter as a
 * member, let serverResults say whom the server finds, and compare that with the cards drawn while
 * scrolling. Failures and delays are queued with stage.next before the request they are meant for,
 * and a held answer arrives when it is released. The requests received show what the phone asked
 * for, and in which order.
 */
import type { Page } from "@playwright/test";
import { logInByPhone, logOut } from "../registration/login";
import { answerLate } from "../stage/answers";
import { addQuietMember, enterQuietly, quietenMember } from "../stage/entering";
import { button, headerButton, text } from "../stage/finding";
import { eventsLike, eventValues, expectScreenOpened, inputsOf } from "../stage/log";
import { leaveAndReturn, leaveApp, returnToApp } from "../stage/phone";
import { answerAlert, overlay, tab, title, topTab } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import {
  cards,
  drawnIds,
  expectGridToBegin,
  expectLit,
  gridCard,
  scrollCards,
  scrollThrough,
  scrollUntil,
  serverResults,
  sortBy,
  topPickIds,
  unverifiedWoman,
  woman,
} from "./grid";

const welcome = "気になるお相手をさがすことができます。いいねにはチケットが必要です";

/**
 * The 65 members make pages of 30, 30 and 5. The limit is set before entering so that the first
 * search obeys it. Waiting for a card means that the first page has arrived, so an answer queued
 * afterwards meets a later request.
 */
async function openGridOfThreePages(page: Page, stage: Stage) {
  await stage.settings({ searchResultLimit: 65 });
  const member = await enterQuietly(page, stage, woman);
  await expect(cards(page).first()).toBeVisible();
  return member;
}

test("a first visit is welcomed once, and the grid pages to its end between its advertisements", async ({
  page,
  stage,
}) => {
  await stage.settings({ searchResultLimit: 65 });
  const member = await addQuietMember(stage, woman);
  const { ids, cursors } = await serverResults(stage, member);
  await stage.enter(page, { member });
  await expect(text(page, welcome)).toBeVisible();
  await button(page, "OK").click();

  // The ids come back in the order in which they were first drawn, so this one comparison covers
  // gaps, strangers and order.
  expect(await scrollThrough(page, 65)).toEqual(ids);
  await scrollUntil(page, gridCard(page, ids[64]!));
  await scrollUntil(page, page.getByRole("button", { name: /^PR/ }).last(), { top: -200 });
  const impressions = () => eventValues(stage, "on_impression_search_user_list_ad");
  await expect.poll(impressions).toMatchObject([{ position: 8, surface: "search_user_list" }, { position: 58 }]);
  expect(await inputsOf(stage, "SearchUsers")).toEqual(cursors.map((cursor) => ({ cursor })));

  // The 33rd cell begins the row of the 32nd member.
  const promotion = page.getByRole("button", { name: "スーパーいいねが 多くの会員に 選ばれる理由" });
  // One advertisement and 31 members fill the 32 cells before the promotion. The 32nd member,
  // ids[31], stands beside it and so has the same top.
  await scrollUntil(page, promotion, { top: -300 });
  expect((await promotion.boundingBox())?.y).toBeCloseTo((await gridCard(page, ids[31]!).boundingBox())!.y);
  await scrollUntil(page, gridCard(page, ids[6]!), { top: -300 });
  // The way back up has passed the advertisements again, and the count is still two: an impression
  // is told once and not at each sight.
  expect(await impressions()).toHaveLength(2);

  await page.reload();
  // The form can open only when the page has loaded and nothing lies over the button, so the
  // absence of the welcome afterwards is not just a matter of looking too early.
  await headerButton(page, "絞り込み").click();
  await expect(title(page, "絞り込み")).toBeVisible();
  await expect(text(page, welcome)).toBeHidden();
});

test("whoever came by the taxi advertisement gets its offer in place of the welcome", async ({ page, stage }) => {
  const subscriptionSpecialSale = { isTaxiAdCampaignTarget: true, dueDate: Date.now() + 3_600_000 };
  await stage.enter(page, { member: await addQuietMember(stage, { offers: { subscriptionSpecialSale } }) });
  await button(page, "会員プランを見る").click();
  await expectScreenOpened(stage, "PaidPlan");
  await expect(text(page, welcome)).toBeHidden();
});

test("an advertisement opens its address, and only the first promotion has a sheet", async ({ page, stage }) => {
  const settings = { startShowingIndex: 0, showInterval: 4, promotionOffset: 1 };
  const advertisements = [
    { id: 7, name: "ご案内", imageUrl: `${stage.url}/pictures/welcome-campaign.jpg`, targetUrl: "setting" },
  ];
  const activeListPromotions = [2, 1].map((id) => ({ id, cardTitle: "", cardImageUrl: advertisements[0]?.imageUrl }));
  await stage.next("searchUserAdvertisements", { answer: { searchUserAdvertisements: { settings, advertisements } } });
  await stage.next("GetActiveListPromotion", { answer: { getActiveListPromotion: { activeListPromotions } } });
  await enterQuietly(page, stage, woman);

  await button(page, "PR ご案内").first().click();
  await button(page, "戻る").click();
  await expect
    .poll(() => eventValues(stage, "on_press_search_user_list_ad"))
    .toEqual([{ surface: "search_user_list", advertisementId: 7, advertisementName: "ご案内", position: 1 }]);

  await text(page, "選ばれる理由").first().click();
  // A click has to reach its target, so this one also shows that the first promotion pressed left
  // no sheet over the grid. Both presses are logged, followed by one press of the button that
  // leads to the tickets.
  await text(page, "選ばれる理由").nth(1).click();
  await button(page, "チケット詳細を見る").click();
  await expectScreenOpened(stage, "PaidTicket");
  await expect(text(page, "スーパーいいねの2つの特徴")).toBeHidden();
  await expect
    .poll(() => eventsLike(stage, /promotion/))
    .toEqual(["on_press_list_promotion", "on_press_list_promotion", "on_press_list_promotions_cta"]);
});

test("an unverified member sees twenty members clearly, gets no second page, and is led to the check", async ({
  page,
  stage,
}) => {
  const { ids } = await serverResults(stage, await enterQuietly(page, stage, unverifiedWoman));
  const blurred = page.getByTestId("BlurredCard");
  await scrollUntil(page, gridCard(page, ids[29]!));
  await expect(button(page, "本人確認する")).toBeVisible();
  // Of the 30 members on the first page, places 0 to 19 are clear and 20 to 29 blurred. Reaching
  // the last of them asks for nothing more, as the single request at the end shows.
  expect(await drawnIds(blurred)).toEqual(ids.slice(20, 30));

  await scrollCards(page, { top: -900 });
  await expect(button(page, "本人確認する")).toBeHidden();
  await blurred.first().click();
  await button(page, "本人確認をする").click();
  await expect(title(page, "各種証明")).toBeVisible();
  expect(await stage.received("SearchUsers")).toHaveLength(1);
});

test("a late page of the old order does not land under the new one", async ({ page, stage }) => {
  await stage.settings({ searchResultLimit: 90 });
  const member = await enterQuietly(page, stage, woman);
  const old = await serverResults(stage, member);
  // The first cursor is null, so cursors[1] asks for the second page. Naming it in the variables
  // keeps the hold away from the first page and from the first page of the new order.
  await stage.next("SearchUsers", { hold: "old page" }, { variables: { input: { cursor: old.cursors[1] } } });
  await scrollUntil(page, gridCard(page, old.ids[29]!));
  // The old request must be on its way before the order changes, or there would be no late page to
  // arrive.
  await expect.poll(() => inputsOf(stage, "SearchUsers")).toHaveLength(2);

  await sortBy(page, "新着順");
  await expectLit(headerButton(page, "並び替え"));
  const { ids, cursors } = await serverResults(stage, member);
  await expectGridToBegin(page, ids);
  await expect(gridCard(page, ids[0]!)).toBeInViewport();
  await stage.release("old page");

  expect(await scrollThrough(page, 90)).toEqual(ids);
  // The first two requests belong to the old order. From the third on they must be the new order's
  // cursors, each asked for once.
  expect((await inputsOf(stage, "SearchUsers")).slice(2)).toEqual(cursors.map((cursor) => ({ cursor })));
});

test("members of the old order never stand among those of the new one when their first page is lost", async ({
  page,
  stage,
}) => {
  const member = await openGridOfThreePages(page, stage);
  await stage.next("SearchUsers", { network: true }, { times: 2 });
  await sortBy(page, "新着順");
  await expect(text(page, "うまく接続できませんでした")).toBeVisible();
  await expect(cards(page)).toHaveCount(0);
  // Leaving the tab and coming back must not bring up the old cards: the retry button is still
  // what the member finds.
  await tab(page, "マイページ").click();
  await tab(page, "ピックアップ").click();
  await button(page, "再試行").click();
  expect(await scrollThrough(page, 65)).toEqual((await serverResults(stage, member)).ids);
});

test("an order saved on another phone begins the grid anew at its end, as soon as the record shows it", async ({
  page,
  stage,
}) => {
  const member = await openGridOfThreePages(page, stage);
  // Sent for the member without using this phone's page, which learns of the new order when the
  // app is returned to.
  await stage.act(member, "updateSearchUserSortCondition", { input: { searchConditionSortType: "RecentStart" } });
  await leaveAndReturn(page);
  await expectLit(headerButton(page, "並び替え"));

  const { ids, cursors } = await serverResults(stage, member);
  await scrollCards(page, { top: 9999 });
  await expectGridToBegin(page, ids);
  expect(await scrollThrough(page, 65)).toEqual(ids);
  // The first null is the page in the old order. After it comes the whole new order from its own
  // null, so the old order's second page was not asked for.
  expect(await inputsOf(stage, "SearchUsers")).toEqual([null, ...cursors].map((cursor) => ({ cursor })));
});

test("a lost page is not the end of the list", async ({ page, stage }) => {
  const member = await openGridOfThreePages(page, stage);
  await stage.next("SearchUsers", { network: true });
  await scrollUntil(page, button(page, "再試行"));
  await button(page, "再試行").click();
  // scrollThrough only goes down and keeps the order in which it meets the members, so it has to
  // start from the top.
  await scrollCards(page, { top: -9999 });
  expect(await scrollThrough(page, 65)).toEqual((await serverResults(stage, member)).ids);
});

test("whoever is verified while at the end of the grid gets its next page", async ({ page, stage }) => {
  const member = await enterQuietly(page, stage, unverifiedWoman);
  const { ids } = await serverResults(stage, member);
  await scrollUntil(page, gridCard(page, ids[29]!));
  await button(page, "本人確認する").click();
  // The change happens while the grid is out of sight behind the identity check. Returning to the
  // app lets it read the new status, and ids[34], a member of the second page, can then be
  // reached.
  await stage.changeMember(member, { status: "Active", identificationStatus: "Passed" });
  await leaveAndReturn(page);
  await button(page, "戻る").click();
  await scrollUntil(page, gridCard(page, ids[34]!));
});

test("a page that comes in below leaves the grid where it is", async ({ page, stage }) => {
  const { ids, cursors } = await serverResults(stage, await enterQuietly(page, stage, woman));
  await expect(cards(page).first()).toBeVisible();
  await stage.next("SearchUsers", { hold: "third page" }, { variables: { input: { cursor: cursors[2] } } });
  // Waiting for the first member of a page shows that the page has arrived. The jump to the bottom
  // then asks for the next one, so that the second jump runs into the held third page.
  for (const drawn of [ids[0], ids[30]]) {
    await expect(gridCard(page, drawn!)).toHaveCount(1);
    await scrollCards(page, { top: 99_999 });
  }
  const lastCard = gridCard(page, ids[59]!);
  await expect(lastCard).toBeInViewport();
  const top = async () => (await lastCard.boundingBox())!.y;
  const before = await top();
  await answerLate(page, stage, "third page", "SearchUsers");
  // The 61st member is the first of the third page. Only when it is drawn does measuring again say
  // anything about the page's effect; half a pixel of difference is allowed.
  await expect(gridCard(page, ids[60]!)).toHaveCount(1);
  // The spacer that stands for the rows far above is a hundredth of a pixel taller than they are.
  expect(await top()).toBeCloseTo(before, 0);
});

test("a refused order is told, and one whose answer was lost shows all the same", async ({ page, stage }) => {
  const member = await enterQuietly(page, stage, woman);
  await stage.next("updateSearchUserSortCondition", { error: { message: "混雑中" } });
  await sortBy(page, "ログイン順");
  await answerAlert(page, "エラーが発生しました");
  await expectLit(headerButton(page, "並び替え"), false);

  // Unlike the refusal above, the order is saved here and only the answer goes missing. The alert
  // is the same, but the button lights up and the grid follows the order that the server now
  // holds.
  await stage.next("updateSearchUserSortCondition", { lost: true });
  await sortBy(page, "ログイン順");
  await answerAlert(page, "エラーが発生しました");
  await expectLit(headerButton(page, "並び替え"));
  await expectGridToBegin(page, (await serverResults(stage, member)).ids);

  // Choosing the order that is already in force closes the choice and sends nothing, so the count
  // stays at two: the refused save and the lost one.
  await sortBy(page, "ログイン順");
  await expect(page.getByRole("radio")).toHaveCount(0);
  await expect.poll(() => stage.received("updateSearchUserSortCondition")).toHaveLength(2);
});

test("a locked order leads a woman to the identity check, and a Gold man to the upgrade", async ({ page, stage }) => {
  await enterQuietly(page, stage, unverifiedWoman);
  await sortBy(page, "新着順");
  await expect(button(page, "本人確認をする")).toBeVisible();

  await enterQuietly(page, stage, { memberStatus: "Gold", featureFlags: { featureFlagPlatinumPlan: true } });
  await sortBy(page, "新着順");
  await expectScreenOpened(stage, "UpgradePlatinum");
  expect(await stage.received("updateSearchUserSortCondition")).toEqual([]);
});

test("a failed first load can be tried again, and failed promotions keep nobody from searching", async ({
  page,
  stage,
}) => {
  await stage.next("SearchUsers", { network: true });
  await stage.next("GetActiveListPromotion", { status: 500 }, { times: 99 });
  const { ids } = await serverResults(stage, await enterQuietly(page, stage, woman));
  await expect(text(page, "うまく接続できませんでした")).toBeVisible();
  await button(page, "再試行").click();

  // The 34th member lies beyond the 33rd cell, where the promotion would stand, so its absence is
  // not for want of scrolling.
  await scrollUntil(page, gridCard(page, ids[33]!));
  await expect(text(page, "選ばれる理由")).toHaveCount(0);
});

test("the results are read again after an hour, on another tab or outside the app", async ({ page, stage }) => {
  // Moves the page's time without stopping its timers, so loading goes on as usual after each
  // leap.
  const at = (time: string) => page.clock.setSystemTime(`2026-06-01T${time}:00+09:00`);
  async function visitMyPageUntil(time: string) {
    await tab(page, "マイページ").click();
    await at(time);
    await tab(page, "ピックアップ").click();
  }
  await at("10:00");
  const { ids } = await serverResults(stage, await enterQuietly(page, stage, woman));
  await expect(cards(page).first()).toBeVisible();

  // A withdrawn member serves as the mark of a new reading: as long as nothing is read the grid
  // still begins with ids[0], and afterwards with ids[1].
  await stage.changeMember(ids[0]!, { status: "Withdrawn" });
  await visitMyPageUntil("10:55");
  await scrollUntil(page, gridCard(page, ids[12]!));
  expect(await stage.received("SearchUsers")).toHaveLength(1);

  // 65 minutes after the reading at 10:00, but ten after the last visit: the hour counts from the
  // reading. The grid had been scrolled to the 13th member, so seeing ids[1] also shows that it
  // went back to the top.
  await visitMyPageUntil("11:05");
  await expectGridToBegin(page, ids.slice(1));
  await expect(gridCard(page, ids[1]!)).toBeInViewport();
  await expect(overlay(page)).toHaveCount(0);

  await stage.changeMember(ids[1]!, { status: "Withdrawn" });
  await leaveApp(page);
  await at("12:10");
  await returnToApp(page);
  await expectGridToBegin(page, ids.slice(2));

  await stage.changeMember(ids[2]!, { status: "Withdrawn" });
  await stage.next("SearchUsers", { hold: "slow" });
  await leaveApp(page);
  await at("13:20");
  await returnToApp(page);
  // The overlay comes and goes while the answer is still held, so it does not wait for a slow
  // reading to end. The new members take their place once the answer is released.
  await expect(overlay(page)).toHaveCount(1);
  await expect(overlay(page)).toHaveCount(0);
  await stage.release("slow");
  await expectGridToBegin(page, ids.slice(3));
});

test("a slow reading that fails leaves the grid where it is, also after a look at a profile", async ({
  page,
  stage,
}) => {
  const { ids } = await serverResults(stage, await enterQuietly(page, stage, woman));
  await expect(cards(page).first()).toBeVisible();
  await stage.next("SearchUsers", { hold: "slow", status: 500 });
  await leaveApp(page);
  await page.clock.setSystemTime(Date.now() + 2 * 3_600_000);
  await returnToApp(page);
  await expect(overlay(page)).toHaveCount(1);
  await expect(overlay(page)).toHaveCount(0);

  await scrollUntil(page, gridCard(page, ids[12]!));
  // Counted after the reading that is still held, so that the same number at the end shows that
  // neither the look at the profile nor the failure caused another request.
  const asked = (await stage.received("SearchUsers")).length;
  await gridCard(page, ids[12]!).click();
  await button(page, "閉じる").click();
  await expect(gridCard(page, ids[12]!)).toBeInViewport();
  await answerLate(page, stage, "slow", "SearchUsers");
  await expect(gridCard(page, ids[12]!)).toBeInViewport();
  expect(await stage.received("SearchUsers")).toHaveLength(asked);
});

test("the next member on the phone finds no card, condition or top pick of the last", async ({ page, stage }) => {
  for (const id of [1, 2]) await quietenMember(stage, id);
  await stage.changeMember(2, { userSettingPreference: { searchCondition: { ageFrom: 30 } } });
  await stage.enter(page, { member: 2 });
  await button(page, "OK").click();
  await expectLit(headerButton(page, "絞り込み"));
  await topTab(page, "トップピックス").click();
  await button(page, "OK").click();
  await expectGridToBegin(page, await topPickIds(stage, 2));

  await logOut(page);
  // Holding the first search of the next member keeps open the moment in which cards of the last
  // one could show. The tabs are already there by then, so an empty grid is not just a page that
  // has yet to load.
  await stage.next("SearchUsers", { hold: "his results" });
  await logInByPhone(page, "09000000001");
  await expect(topTab(page, "さがす")).toBeVisible();
  await expect(cards(page)).toHaveCount(0);

  await stage.release("his results");
  await button(page, "OK").click();
  await expectGridToBegin(page, (await serverResults(stage, 1)).ids);
  // The member who left had saved an age of 30 and upwards. An unlit button shows that this
  // condition did not stay on the phone.
  await expectLit(headerButton(page, "絞り込み"), false);
  await topTab(page, "トップピックス").click();
  await button(page, "OK").click();
  await expectGridToBegin(page, await topPickIds(stage, 1));
});
