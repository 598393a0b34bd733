// A notification brings another screen up underneath whatever the last one has raised.
import type { Locator, Page } from "@playwright/test";
import { choose, row } from "../account/steps";
import { addCast, openCard, openLikeSheet, visit } from "../likes/likeSteps";
import { call } from "../messaging/calling";
import { addCouple, addMatch, composer, enterRoom, ownMessages, paidMan } from "../messaging/steps";
import { addWomen, enterDay, expectOnTop, topCard } from "../pickup/deck";
import { pngOf } from "../profile-edit/photoSteps";
import { allAnswered, answerLate } from "../stage/answers";
import { enterAs, enterQuietly } from "../stage/entering";
import { button, field, text } from "../stage/finding";
import { pressBack, tapNotification } from "../stage/phone";
import { alertBox, answerAlert, chooseInMenu, modal, overlay, tab, title } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";

/**
 * Brings up a room by a notification, so the screen in front gets no press that could close what
 * it has raised.
 */
const openRoom = (page: Page, matchId: number) => tapNotification(page, { url: `message-room/${matchId}` });

test("the pickup's offer sells nothing over another screen, and stands again on the return", async ({
  page,
  stage,
}) => {
  const member = { featureFlags: { featureFlagContinuousPickup: true } };
  // With no cards to show, the day begins at the offer.
  await enterDay(page, stage, { member, cards: 0, preload: 5 });
  await expect(button(page, "続ける")).toBeVisible();

  await tapNotification(page, { url: "news-list" });
  await expect(title(page, "お知らせ")).toBeVisible();
  // Counts zero instead of checking for hidden: the offer has to be taken down while the news is
  // in front, not merely covered. The button must then come back with the pickup itself.
  await expect(modal(page)).toHaveCount(0);
  await allAnswered(page);
  await pressBack(page);
  await expect(button(page, "続ける")).toBeVisible();
});

test("a blocked member leaves the pickup, also when the notice is answered over another screen", async ({
  page,
  stage,
}) => {
  await enterDay(page, stage, { cards: await addWomen(stage, "あい", "かな") });
  await expectOnTop(page, "あい");
  await button(topCard(page), "メニュー").click();
  await button(page, "ブロックする").click();
  await answerAlert(page, "ブロックしますか？");
  await expect(alertBox(page)).toContainText("ブロックしました");

  // The notice is still unanswered here and gets its OK with the news in front. The back press
  // then has to find the next card on top, which proves that the blocked one left the deck all the
  // same.
  await tapNotification(page, { url: "news-list" });
  await answerAlert(page, "ブロックしました");
  await expect(title(page, "お知らせ")).toBeVisible();
  await allAnswered(page);
  await pressBack(page);
  await expectOnTop(page, "かな");
});

/**
 * Ways to end up with a last notice on the screen. open has to stop while the notice still waits
 * for its answer, and end finds what must be in front once the screen that raised it has closed:
 * the messages tab after a room, the settings after the inquiry form.
 */
const lastNotices: { notice: string; open(page: Page, stage: Stage): Promise<void>; end(page: Page): Locator }[] = [
  {
    notice: "ブロックしました",
    async open(page, stage) {
      await enterRoom(page, stage, await addCouple(stage));
      await chooseInMenu(page, "ブロックする");
      await answerAlert(page, "ブロックしますか？");
    },
    end: (page) => tab(page, "やりとり", true),
  },
  {
    notice: "通報しました",
    async open(page, stage) {
      await enterRoom(page, stage, await addCouple(stage));
      await chooseInMenu(page, "通報する");
      await page.getByPlaceholder("記入してください").fill("投資に誘われました");
      await choose(page, "通報理由", "ビジネスへの勧誘");
      await button(page, "通報する").click();
    },
    end: (page) => tab(page, "やりとり", true),
  },
  {
    notice: "お問い合わせを受け付けました",
    async open(page, stage) {
      await enterQuietly(page, stage, { to: "/setting" });
      await row(page, "お問い合わせ").click();
      await field(page, "お問い合わせ内容").fill("通知が届きません");
      await field(page, "連絡用メールアドレス").fill("taro@example.jp");
      await choose(page, "お問い合わせカテゴリ", "各種お問い合わせ");
      await button(page, "送信する").click();
    },
    end: (page) => title(page, "設定"),
  },
];
for (const { notice, open, end } of lastNotices) {
  test(`"${notice}", read over another screen, leaves that one alone and closes its own`, async ({ page, stage }) => {
    await open(page, stage);
    await expect(alertBox(page)).toContainText(notice);
    await tapNotification(page, { url: "news-list" });
    await answerAlert(page, notice);
    // Lets running requests end before looking at the news, so that a closing set off by the
    // answer would have shown by then.
    await allAnswered(page);
    await expect(title(page, "お知らせ")).toBeVisible();
    // One press must reach the end. If the screen that raised the notice were still below the
    // news, the press would land there instead.
    await pressBack(page);
    await expect(end(page)).toBeVisible();
  });
}

test("a picture that was chosen for one partner is not sent from another's room", async ({ page, stage }) => {
  const couple = await addCouple(stage);
  // A second match of the same member, so that both rooms can be opened in one sign-in.
  const other = await addMatch(stage, couple.me);
  await enterRoom(page, stage, couple);
  // The wait for the chooser starts together with the click. If it started after, the event could
  // already have passed.
  const [chooser] = await Promise.all([page.waitForEvent("filechooser"), button(page, "画像を選択").click()]);
  await chooser.setFiles(await pngOf("red"));
  await expect(alertBox(page)).toContainText("画像を送信してよろしいですか？");

  // The question about the picture stays open while the other room comes up, and is agreed to
  // there.
  await openRoom(page, other.matchId);
  await answerAlert(page, "画像を送信してよろしいですか？");
  await composer(page).fill("こんばんは");
  await button(page, "送信").click();
  await expect(ownMessages(page)).toContainText(["こんばんは"]);
  // Checked after a text has gone through from the second room, which gives an upload started by
  // the answer time to reach the stage.
  expect(await stage.received("upload")).toEqual([]);
});

test("a list that waits in the background does not block the room over it", async ({ page, stage }) => {
  const { me, matchId } = await addCouple(stage);
  // Whoever comes back to the list reads it again.
  await stage.next("NormalNews", { hold: "news" }, { times: 2 });
  await enterAs(page, stage, me, "/news-list");
  await expect(overlay(page)).toBeVisible();

  await openRoom(page, matchId);
  await expect(composer(page)).toBeVisible();
  // The news answer is still held here, so the overlay must go because the list is no longer in
  // front, not because it has loaded.
  await expect(overlay(page)).toHaveCount(0);
  await pressBack(page);
  // The read of the returning list is held too, so the overlay stands again until the release.
  await expect(overlay(page)).toBeVisible();
  await stage.release("news");
  await expect(overlay(page)).toHaveCount(0);
});

test("a notification asks before it ends a call", async ({ page, stage }) => {
  const couple = await addCouple(stage, { me: paidMan });
  await enterRoom(page, stage, couple);
  await call(page);
  // The order matters. Cancelling first keeps the call, seen by its microphone button, so that the
  // second tap has a call left to ask about. OK then ends it and lets the my page through.
  for (const [answer, outcome] of [
    ["キャンセル", button(page, "マイクをオフにする")],
    ["OK", tab(page, "マイページ", true)],
  ] as const) {
    await tapNotification(page, { url: "mypage" });
    await answerAlert(page, "通話を終了しますか？", answer);
    await expect(outcome).toBeVisible();
  }
});

test("a menu closes when another screen comes up", async ({ page, stage }) => {
  const couple = await addCouple(stage);
  await enterRoom(page, stage, couple);
  await button(page, "メニュー").click();
  await expect(text(page, "ブロックする")).toBeVisible();
  // Nothing here closes the menu by hand, so its entry can only disappear through the change of
  // screen.
  await tapNotification(page, { url: "news-list" });
  await expect(title(page, "お知らせ")).toBeVisible();
  await expect(text(page, "ブロックする")).toBeHidden();
});

test("a like that waits for the balance asks for nothing over another screen", async ({ page, stage }) => {
  const { me, others } = await addCast(stage, { bonusTicket: 0 }, 1);
  await visit(stage, others, me);
  await enterAs(page, stage, me, "footprint-list");
  await openCard(page, others[0]);
  await openLikeSheet(page);
  // The member entered with a balance of 0 and gets 10 after the sheet is open. The answer that
  // would tell the app so is held, which keeps the like waiting under the overlay.
  await stage.changeMember(me, { bonusTicket: 10 });
  await stage.next("CurrentTicket", { hold: "balance" });
  await button(page, /^メッセージ付きいいね/).click();
  await expect(overlay(page)).toBeVisible();

  await tapNotification(page, { url: "news-list" });
  await expect(title(page, "お知らせ")).toBeVisible();
  // The balance arrives with the news in front. A dialog now would come from the like that was
  // left behind, so none may exist.
  await answerLate(page, stage, "balance", "CurrentTicket");
  await expect(page.getByRole("dialog")).toHaveCount(0);
});
