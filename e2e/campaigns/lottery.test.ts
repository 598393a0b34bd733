/*
 * Follows the lottery campaign from joining to the result, and checks how the ticket announcement
 * takes turns with news, alerts and the matched screen. The server and the page are set to the
 * same moment, as what is shown depends on the date. Tests of order hold answers back with
 * stage.next and let them go with stage.release, so that two things arrive in a known order. A
 * ticket counts as told through insertVelmoriaJumboModalLog, which is why the tests count those
 * requests.
 */
import type { Page, Route } from "@playwright/test";
import { rows } from "../messaging/steps";
import { addFlexibleNews, closeNews, newsCard, refused } from "../news/steps";
import { addWomen, swipe, topCard } from "../pickup/deck";
import { addQuietMember, enterAs, quietenMember } from "../stage/entering";
import { button, text } from "../stage/finding";
import { sent } from "../stage/log";
import { likeBySwipe } from "../stage/members";
import { pressBack } from "../stage/phone";
import { alertBox, answerAlert, tab, title } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";

const announcement = (page: Page) => text(page, "今日の抽選券を１枚獲得しました");
/**
 * Finds the answer by the body of its request. Call it before the step that lets the answer come,
 * because waitForResponse does not see responses that have already passed.
 */
const ticketAnswer = (page: Page) =>
  page.waitForResponse((response) => !!response.request().postData()?.includes("getShouldOpen"));

/**
 * Call this before entering: the page's clock has to be installed before the app starts its
 * timers, or runFor could not move them.
 */
async function addMemberOn(page: Page, stage: Stage, now: string) {
  await stage.settings({ now });
  await page.clock.install({ time: new Date(now) });
  return addQuietMember(stage, { featureFlags: { featureFlagVelmoriaJumbo: true } });
}

test("a member joins, hears of the day's ticket once, and finds the result afterwards", async ({ page, stage }) => {
  const me = await addMemberOn(page, stage, "2024-12-20T12:00:00+09:00");
  await enterAs(page, stage, me, "velmoria-jumbo");
  await expect(text(page, "開催までお待ちください")).toBeVisible();
  await stage.next("applyVelmoriaJumbo", refused);
  await button(page, "第1弾に参加する").click();
  await answerAlert(page, refused.error.message);

  // Joining succeeds but the status read after it fails, so the message and the disabled button
  // have to rest on the join alone.
  await stage.next("getUserVelmoriaJumboStatus", { network: true });
  await button(page, "第1弾に参加する").click();
  await answerAlert(page, "参加を受け付けました");
  await expect(button(page, "第1弾は参加済みです")).toBeDisabled();

  await stage.match({ userId: 100, targetUserId: me });
  await pressBack(page);
  await tab(page, "やりとり").click();
  await expect(announcement(page)).toBeVisible();
  await expect(page.getByTestId("LotteryTickets")).toHaveText("獲得した抽選券1");
  await expect.poll(() => sent(stage, "insertVelmoriaJumboModalLog")).toHaveLength(1);

  // A fresh load forgets what the page knew, so the silence that follows must come from the
  // server's answer.
  await page.goto(stage.url);
  const answered = ticketAnswer(page);
  await tab(page, "やりとり").click();
  await answered;
  // Gives the page's timers a second to bring up an announcement that should not come; one on
  // screen would also cover the tab pressed next.
  await page.clock.runFor(1000);
  await tab(page, "マイページ").click();
  await expect.poll(() => sent(stage, "insertVelmoriaJumboModalLog")).toHaveLength(1);

  const later = "2025-01-20T12:00:00+09:00";
  await stage.settings({ now: later });
  // Both clocks have to move, or the page and the server would disagree on whether the campaign is
  // over.
  await page.clock.setSystemTime(new Date(later));
  await quietenMember(stage, me);
  await enterAs(page, stage, me, "velmoria-jumbo");
  await expect(text(page, "キャンペーンは終了しました。")).toBeVisible();
  await expect(page.getByTestId("LotteryTickets")).toHaveText(["獲得した抽選券1", "獲得した抽選券0"]);
  await button(page, "当選結果を確認する").click();
  await expect(title(page, "お知らせ")).toBeVisible();
});

test("the ticket waits for a news that is up, and counts as told only when it is shown", async ({ page, stage }) => {
  const me = await addMemberOn(page, stage, "2024-12-20T12:00:00+09:00");
  await stage.act(me, "applyVelmoriaJumbo");
  await stage.match({ userId: 100, targetUserId: me });
  await addFlexibleNews(stage, me, "おしらせ");
  await stage.next("getShouldOpenVelmoriaJumboModal", { hold: "ticket" });
  await enterAs(page, stage, me, "message-list");
  await expect(newsCard(page)).toBeVisible();

  const answered = ticketAnswer(page);
  await stage.release("ticket");
  await answered;
  // A trial click checks that the button can be reached without pressing it, so nothing lies over
  // the news while the ticket's answer is already in.
  await newsCard(page).getByTestId("CloseButton").click({ trial: true });
  // The answer alone must not be logged as told; the log comes once the news is closed and the
  // announcement shows.
  expect(await sent(stage, "insertVelmoriaJumboModalLog")).toEqual([]);
  await closeNews(page, "おしらせ");
  await expect(announcement(page)).toBeVisible();
  await expect.poll(() => sent(stage, "insertVelmoriaJumboModalLog")).toHaveLength(1);
});

test("a news and the ticket wait for an alert that is up", async ({ page, stage }) => {
  const me = await addMemberOn(page, stage, "2024-12-20T12:00:00+09:00");
  await stage.changeMember(me, { bonusTicket: 3 });
  await stage.act(me, "applyVelmoriaJumbo");
  // This match is 27 hours older than the set time, 09:00 on the 19th against 12:00 on the 20th.
  await stage.match({ userId: 100, targetUserId: me, at: "2024-12-19T09:00:00+09:00" });
  await stage.match({ userId: 101, targetUserId: me });
  await addFlexibleNews(stage, me, "おしらせ");
  await stage.next("GetUnreadActionNews", { hold: "news" });
  await stage.next("getShouldOpenVelmoriaJumboModal", { hold: "ticket" });
  await stage.next("ReMatch", refused);
  await enterAs(page, stage, me, "message-list");
  await rows(page).last().click();
  await button(page, "再マッチング").click();
  await expect(alertBox(page)).toBeVisible();

  const answered = ticketAnswer(page);
  // Both answers arrive while the alert is still open, so either could wrongly cover it.
  for (const hold of ["news", "ticket"]) await stage.release(hold);
  await answered;
  await page.clock.runFor(1000);
  await expect(newsCard(page).or(announcement(page))).toHaveCount(0);
  await answerAlert(page, refused.error.message);
  // Which of the two comes first is left open, but the check wants a single element, so both at
  // once would not pass.
  await expect(newsCard(page).or(announcement(page))).toBeVisible();
});

test("a news that the ticket overtakes on its way to the screen comes after it", async ({ page, stage }) => {
  const me = await addMemberOn(page, stage, "2024-12-20T12:00:00+09:00");
  await stage.act(me, "applyVelmoriaJumbo");
  await stage.match({ userId: 100, targetUserId: me });
  const imageUrl = `${stage.url}/pictures/sticker-photo.jpg`;
  await stage.addNews({ userId: me, type: "Action", kind: "FullImageModal", imageUrl });
  await stage.next("getShouldOpenVelmoriaJumboModal", { hold: "ticket" });
  // Catches the first request for the picture and leaves it hanging until the test continues it.
  // The route is set before entering, or the request could be missed.
  const measuring = new Promise<Route>((resolve) => void page.route(imageUrl, resolve, { times: 1 }));
  await enterAs(page, stage, me, "message-list");

  const picture = await measuring;
  await stage.release("ticket");
  await expect(announcement(page)).toBeVisible();
  const measured = page.waitForResponse(imageUrl);
  await picture.continue();
  // Waits for the whole picture, so the news is ready while the announcement is still up and has
  // to queue behind it.
  await (await measured).finished();
  await page.getByRole("dialog").getByRole("button", { name: "閉じる" }).last().click();
  await expect(newsCard(page)).toBeVisible();
});

test("the matched screen tells of the ticket that its match has earned", async ({ page, stage }) => {
  const me = await addMemberOn(page, stage, "2024-12-20T12:00:00+09:00");
  await stage.act(me, "applyVelmoriaJumbo");
  const cards = await addWomen(stage, "さくら", "ゆい");
  // The woman's like has to be there before the swipe, as it is what turns the swipe to the right
  // into a match.
  await likeBySwipe(stage, cards[0], me);
  await stage.pickup({ userId: me, cards });
  await enterAs(page, stage, me);
  await expect(topCard(page)).toBeVisible();
  await swipe(page, "right");
  await expect(text(page, /マッチングしました/)).toBeVisible();
  await expect(announcement(page)).toBeVisible();
});
