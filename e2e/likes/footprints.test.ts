/*
 * Follows the list of footprints and the profiles opened from it: how visitors are grouped and
 * marked as read, how pages turn, and what a like costs when its answer is slow, lost or failed.
 * Most tests begin with showVisitors, which stages the visits before the member enters. They then
 * queue a fault with stage.next ahead of the press that meets it, and finish by comparing the
 * balance with the requests received. A plain like costs 3 tickets here and a message like 9, so
 * the final balance tells how many likes were really charged.
 */
import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import { allAnswered } from "../stage/answers";
import { enterAs } from "../stage/entering";
import { centreOf, doubleTap } from "../stage/fingers";
import { button, card } from "../stage/finding";
import { inputsOf } from "../stage/log";
import { expectBalance } from "../stage/members";
import { leaveAndReturn } from "../stage/phone";
import { alertBox, answerAlert, expectInViewer, settled, tab } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { addCast, enterThroughMyPage, openCard, openLikeSheet, turnPages, visit } from "./likeSteps";

/**
 * The visits are made before the member enters, so the first reading of the list already holds
 * them, in the order of cast.others. The member has 10 tickets unless fields says otherwise.
 */
async function showVisitors(page: Page, stage: Stage, count: number, fields: MemberChange = {}) {
  const cast = await addCast(stage, { bonusTicket: 10, ...fields }, count);
  await visit(stage, cast.others, cast.me);
  await enterAs(page, stage, cast.me, "footprint-list");
  return cast;
}

test("visitors stand under their days, are then read, and the first like is confirmed", async ({ page, stage }) => {
  const { me, others } = await addCast(stage, { bonusTicket: 10, needsShowFirstLikeFromFootprintListGuide: true }, 3);
  const [first, second, third] = others;
  // The visits are an hour apart but on either side of midnight in Japan, which gives two
  // headings. The clock returns to the present before the member enters.
  await stage.settings({ now: "2025-05-02T23:30:00+09:00" });
  await visit(stage, [third], me);
  await stage.settings({ now: "2025-05-03T00:30:00+09:00" });
  await visit(stage, [first, second], me);
  await stage.settings({ now: new Date().toISOString() });

  await enterThroughMyPage(page, stage, me, "足あと");
  await expect(page.getByRole("heading", { name: /月.*日/ })).toHaveText(["5月3日(土)", "5月2日(金)"]);
  // Equal tops mean that two cards share a row: the first and second came on the same day, and the
  // third stands lower under the day before.
  const topOf = async (person: typeof first) => (await card(page, person.id).boundingBox())!.y;
  expect(await topOf(second)).toBe(await topOf(first));
  expect(await topOf(third)).toBeGreaterThan(await topOf(first));

  await openCard(page, first);
  await button(page, "いいね").click();
  await expect(page.getByText("チケット3枚で 足あとからいいねができます")).toBeVisible();
  await expect(page.getByTestId("RemainingTicketLabel")).toHaveText("残チケット10");
  await button(page, "チケットを使う").dblclick();
  await expectInViewer(page, second.name);
  await expect(page.getByText("いいね！")).toBeHidden();
  await button(page, "いいね").click();
  await expectInViewer(page, third.name);
  // Two likes at 3 tickets each take 10 down to 4, so the double click on the confirmation paid
  // once. The second like went out without being confirmed.
  await expectBalance(stage, me, 4);
  expect(await inputsOf(stage, "LikeFromFootprintList")).toEqual(
    [first, second].map(({ id }) => ({
      targetUserId: id,
      swipedType: "Like",
      fromScreenName: "ProfileDetailForFootprintList",
    })),
  );

  await button(page, "閉じる").click();
  await button(page, "戻る").click();
  await expect(tab(page, "マイページ")).toHaveText("マイページ");
});

test("who comes meanwhile counts as seen only once a return has brought them", async ({ page, stage }) => {
  const { me, others } = await showVisitors(page, stage, 1);
  await expect(card(page, others[0].id)).toBeVisible();
  // A cast of none gives just the member, who serves here as a late visitor. visit reads nothing
  // but the id.
  const { me: visitor } = await addCast(stage, { gender: "Woman" }, 0);
  await allAnswered(page);
  await visit(stage, [{ id: visitor, name: "" }], me);
  // The first return fails to read the list, so the new visitor has not been shown and the count
  // of markings must stay at 1. The second return brings the card, and with it the second marking.
  await stage.next("Footprints", { network: true });
  await leaveAndReturn(page);
  await allAnswered(page);
  expect(await stage.received("MarkAllFootprintsAsRead")).toHaveLength(1);

  await leaveAndReturn(page);
  await expect(card(page, visitor)).toBeVisible();
  await expect.poll(() => stage.received("MarkAllFootprintsAsRead")).toHaveLength(2);
});

test("each page that is shown leaves a footprint, and the last cannot be skipped", async ({ page, stage }) => {
  const { others } = await showVisitors(page, stage, 5);
  const [, , third, fourth, fifth] = others;
  await openCard(page, third);
  await expectInViewer(page, third.name);
  for (const next of [fourth, fifth]) {
    await turnPages(page, 1);
    await expectInViewer(page, next.name);
  }
  await expect(button(page, "スキップ")).toBeDisabled();
  await turnPages(page, -1);

  // Turning back counts as well: the fourth profile appears twice, once on the way to the fifth
  // and once on the way back.
  await expect
    .poll(() => inputsOf(stage, "CreateFootprint"))
    .toEqual([third, fourth, fifth, fourth].map(({ id }) => ({ toUserId: id, source: "FootprintList" })));
});

test("a like plays, turns the page, and is not offered again", async ({ page, stage }) => {
  const { others } = await showVisitors(page, stage, 2);
  await openCard(page, others[0]);
  // The wait starts before the press because the text soon goes away again; begun afterwards, it
  // could miss it.
  const played = page.getByText("いいね！").waitFor();
  await button(page, "いいね").click();
  await played;
  await expectInViewer(page, others[1].name);
  await expect(page.getByText("いいね！")).toBeHidden();
  await turnPages(page, -1);
  await expectInViewer(page, others[0].name);
  await expect(button(page, "いいね")).toBeDisabled();
  await expect.poll(() => stage.received("LikeFromFootprintList")).toHaveLength(1);
});

test("a profile that cannot be read disturbs no other, and can be read again", async ({ page, stage }) => {
  const { others } = await showVisitors(page, stage, 5);
  const [, second, third] = others;
  const ofThird = { variables: { input: { userId: third.id } } };
  // The failure is tied to the third visitor's id, so the neighbours load normally. It is set for
  // many times over, so that repeated readings fail too until it is lifted below.
  await stage.next("OtherUser", { network: true }, { ...ofThird, times: 100 });
  await openCard(page, second);
  await expectInViewer(page, second.name);

  await turnPages(page, 1);
  await expect(page.getByText("うまく接続できませんでした")).toBeInViewport({ ratio: 1 });
  await expect(button(page, "いいね")).toBeDisabled();
  await stage.next("OtherUser", {}, { ...ofThird, times: 0 });
  await button(page, "再試行").click();
  await expectInViewer(page, third.name);
});

test("a slow like on the last page goes out once, however often the heart is pressed", async ({ page, stage }) => {
  const { me, others } = await showVisitors(page, stage, 2);
  await stage.next("LikeFromFootprintList", { hold: "like" });
  await openCard(page, others[1]);
  const played = page.getByText("いいね！").waitFor();
  await button(page, "いいね").dblclick();
  await played;
  await expect(page.getByText("いいね！")).toBeHidden();
  await button(page, "いいね").click({ force: true });
  await stage.release("like");
  // One like was paid, 10 less 3, although the heart was double-clicked and then pressed again by
  // force while the answer was held. On the last page there is no next profile to turn to, so the
  // same heart stays under the finger.
  await expectBalance(stage, me, 7);
  await expect(button(page, "いいね")).toBeDisabled();
  await expect.poll(() => stage.received("LikeFromFootprintList")).toHaveLength(1);
});

test("an offer whose price counts on an unanswered like goes when that like fails", async ({ page, stage }) => {
  const { me, others } = await showVisitors(page, stage, 1);
  await openCard(page, others[0]);
  const field = page.getByRole("textbox", { name: "メッセージ" });

  // The unanswered like already counts as paid in the sheet, so a message like is offered for the
  // remaining 6 of its 9 tickets. When the like fails that price no longer holds, and the dialog
  // must close, whether the member is still choosing a grade or already writing.
  for (const isWriting of [false, true]) {
    await stage.next("LikeFromFootprintList", { network: true, hold: "like" });
    await button(page, "いいね").click();
    await openLikeSheet(page);
    await expect(button(page, /^スーパーいいね\s*3枚$/)).toBeVisible();
    if (isWriting) {
      await button(page, /^メッセージ付きいいね\s*6枚$/).click();
      await field.fill("はじめまして");
    }
    await stage.release("like");
    await answerAlert(page, "エラーが発生しました");
    await expect(page.getByRole("dialog")).toBeHidden();
  }

  await openLikeSheet(page);
  await button(page, /^メッセージ付きいいね\s*9枚$/).click();
  // The text written before the failure survived the closing of the dialog. The balance then falls
  // from 10 to 1, so neither failed like was charged.
  await expect(field).toHaveValue("はじめまして");
  await button(page, "送信").click();
  await expectBalance(stage, me, 1);
});

test("the second half of a double tap on a grade does not send the like beneath the sheet", async ({ page, stage }) => {
  // The guide is switched off so that a stray tap would send the like at once instead of meeting
  // the confirmation.
  const { me, others } = await showVisitors(page, stage, 2, { needsShowFirstLikeFromFootprintListGuide: false });
  await openCard(page, others[0]);
  // Measured before the sheet opens, since the second tap is aimed at the spot where the heart
  // lies beneath it.
  const beneath = await centreOf(button(page, "いいね"));
  await openLikeSheet(page);
  // By the second tap, the sheet itself has slid away.
  await doubleTap(button(page, /^メッセージ付きいいね\s*9枚$/), { pauseMs: 250, at: beneath });
  await page.getByRole("textbox", { name: "メッセージ" }).fill("はじめまして");
  await expectBalance(stage, me, 10);
  expect(await stage.received("LikeFromFootprintList")).toEqual([]);
});

test("a lost answer is no failure while the server can be asked; a failed message like keeps its text", async ({
  page,
  stage,
}) => {
  // 13 tickets cover exactly what the test pays for and leave one: 3 for the like whose answer is
  // lost, nothing for the message like that fails, and 9 when it is sent again.
  const { me, others } = await showVisitors(page, stage, 3, { bonusTicket: 13 });
  const [first, second, third] = others;
  // The server carries out this like and its answer is lost. No alert may appear, the page turns,
  // and the heart is disabled on coming back.
  await stage.next("LikeFromFootprintList", { lost: true });
  await openCard(page, first);
  await button(page, "いいね").click();
  await expectInViewer(page, second.name);
  await expect(page.getByText("いいね！")).toBeHidden();
  await turnPages(page, -1);
  await expectInViewer(page, first.name);
  await expect(button(page, "いいね")).toBeDisabled();

  async function openMessageSheet() {
    await button(page, "上位いいね").click();
    await button(page, /^メッセージ付きいいね\s*9枚$/).click();
  }
  const field = page.getByRole("textbox", { name: "メッセージ" });
  await turnPages(page, 1);
  await expectInViewer(page, second.name);
  await openMessageSheet();
  // Blank space alone does not count as a message.
  await field.fill(" \n");
  await expect(button(page, "送信")).toBeDisabled();
  await field.fill(" はじめまして ");
  await stage.next("MessageLikeFromFootprintList", { network: true });
  await button(page, "送信").dblclick();
  await answerAlert(page, "エラーが発生しました");
  await expectInViewer(page, third.name);

  await openMessageSheet();
  // Drafts belong to the person they were written to: the third's field is empty, while the
  // second's still holds the text with its outer spaces.
  await expect(field).toHaveValue("");
  await settled(page);
  await page.keyboard.press("Escape");
  await expect(field).toBeHidden();
  await turnPages(page, -1);
  await expectInViewer(page, second.name);
  await openMessageSheet();
  await expect(field).toHaveValue(" はじめまして ");
  await button(page, "送信").click();
  await expectInViewer(page, third.name);
  await expectBalance(stage, me, 1);
  // One request failed and one succeeded, so the double click on 送信 sent a single one.
  expect(await stage.received("MessageLikeFromFootprintList")).toHaveLength(2);
  await expect(alertBox(page)).toBeHidden();

  await expect(page.getByText("メッセージ付きいいね")).toBeHidden();
  await allAnswered(page);
  await button(page, "いいね").click();
  // The single ticket left does not pay for a like at 3, so the shop is offered instead.
  await expect(button(page, "チケット購入する")).toBeVisible();
});

test("the list pages on, and comes back at the visitor last seen", async ({ page, stage }) => {
  const { others } = await showVisitors(page, stage, 23);
  await openCard(page, others[0]);
  await expectInViewer(page, others[0].name);
  await turnPages(page, 9);
  await expectInViewer(page, others[9]!.name);
  await button(page, "閉じる").click();
  // The list comes back at the tenth visitor, whose profile was open last, and not at the first,
  // whose card was pressed.
  await expect(card(page, others[9]!.id)).toBeInViewport({ ratio: 1 });

  await card(page, others[19]!.id).scrollIntoViewIfNeeded();
  await expect(card(page, others[22]!.id)).toBeVisible();
  // Two readings are enough for all 23 visitors.
  expect(await stage.received("Footprints")).toHaveLength(2);
});

test("a list that could not be read says so, and marks nothing as read", async ({ page, stage }) => {
  // Queued ahead of showVisitors, which opens the list itself and so makes the reading that has to
  // fail.
  await stage.next("Footprints", { network: true });
  const { others } = await showVisitors(page, stage, 1);
  await expect(page.getByText("うまく接続できませんでした")).toBeVisible();
  expect(await stage.received("MarkAllFootprintsAsRead")).toEqual([]);
  await button(page, "再試行").click();
  await expect(card(page, others[0].id)).toBeVisible();
  await expect.poll(() => stage.received("MarkAllFootprintsAsRead")).toHaveLength(1);
});
