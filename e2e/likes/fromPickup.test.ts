/*
 * Sends the higher grades of like from the pickup cards and checks what each one costs: tickets, a
 * free like from the first plan, a free super like behind a switch, or a sale. Most tests open
 * five cards through openPickup, choose a grade on the sheet, and then look at the request, the
 * balance and the card on top. Several change the member on the server after the app has read it,
 * so that the price on the screen and the state on the server part ways.
 */
import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import { expectLeft } from "../pickup/deck";
import { enterAs } from "../stage/entering";
import { button } from "../stage/finding";
import { inputsOf } from "../stage/log";
import { expectBalance } from "../stage/members";
import { answerAlert } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { likeSheet, openLikeSheet } from "./likeSteps";

const FREE_SUPER_LIKE = "ConsumeFreeSuperLikeForInactiveSuperLikeUserFromPickup";

/** Opens the day's cards, whose first two members are much liked. */
async function openPickup(page: Page, stage: Stage, fields: MemberChange) {
  const { id: me } = await stage.addMember({ needsShowPickupTutorial: false, ...fields });
  const { cards } = await stage.pickup({ userId: me, cards: 5 });
  // On a card with this flag the plain いいね opens the sheet of grades instead of sending a like,
  // which is why some tests pass that name to openLikeSheet.
  for (const id of cards.slice(0, 2)) await stage.changeMember(id, { recommendHigherLikeWhenLikedByOthers: true });
  await enterAs(page, stage, me);
  return { me, cards };
}

test("a super like that the server refuses brings the true balance for the next", async ({ page, stage }) => {
  const { me } = await openPickup(page, stage, { bonusTicket: 3 });
  await openLikeSheet(page, "いいね");
  await expect(button(page, /^メッセージ付きいいね\s*6枚$/)).toBeVisible();
  await expect(button(page, /^いいね\s*無料$/)).toBeVisible();
  // The app still believes in 3 tickets, so the super like goes out and is refused. After that it
  // knows the balance is 0 and stops the next attempt itself, which keeps SuperLike at one
  // request.
  await stage.changeMember(me, { bonusTicket: 0 });
  await button(page, /^スーパーいいね\s*3枚$/).click();
  await answerAlert(page, "ネットワークエラー");

  await openLikeSheet(page, "いいね");
  await button(page, /^スーパーいいね\s*3枚$/).click();
  await expect(page.getByText("チケットが足りません")).toBeVisible();
  await expect.poll(() => stage.received("SuperLike")).toHaveLength(1);
  expect(await stage.received("Swipe")).toEqual([]);
});

test("a super like that is shown as free goes out free, once", async ({ page, stage }) => {
  await stage.settings({ featureFlagFreeSuperLikeForSuperLikeInactiveUser: true });
  const { cards } = await openPickup(page, stage, { bonusTicket: 0 });
  await button(page, "OK").click();
  await openLikeSheet(page, "いいね");
  await button(page, /^スーパーいいね\s*無料$/).click();
  await expect.poll(() => inputsOf(stage, FREE_SUPER_LIKE)).toEqual([{ targetUserId: cards[0] }]);
  await expect(likeSheet(page)).toBeHidden();

  // The free one is used up, so the next card shows the price of 3 tickets again.
  await openLikeSheet(page, "いいね");
  await expect(button(page, /^スーパーいいね\s*3枚$/)).toBeVisible();
  expect(await stage.received("SuperLike")).toEqual([]);
});

test("the free super like does not exist while its switch is off", async ({ page, stage }) => {
  // The server says that the member is eligible, but this test does not turn the switch on. The
  // sheet must go by the switch and ask for 3 tickets, which a member with none cannot pay.
  await stage.next("GetIsEligibleForSuperLikeInactiveUserOnPickup", {
    answer: { getIsEligibleForSuperLikeInactiveUserOnPickup: true },
  });
  await openPickup(page, stage, { bonusTicket: 0 });
  await openLikeSheet(page);
  await button(page, /^スーパーいいね\s*3枚$/).click();
  await expect(page.getByText("チケットが足りません")).toBeVisible();
});

test("a message like that fails leaves card and text; sent again, it takes the card", async ({ page, stage }) => {
  // Six tickets pay for exactly one message like. The failed attempt must cost nothing, or the
  // second could not go out; after it the balance is 0 and the next card meets the shortage.
  const { me, cards } = await openPickup(page, stage, { bonusTicket: 6 });
  const field = page.getByRole("textbox", { name: "メッセージ" });
  async function openMessageSheet() {
    await openLikeSheet(page);
    await button(page, /^メッセージ付きいいね\s*6枚$/).click();
  }
  await openMessageSheet();
  await field.fill("はじめまして");
  await stage.next("MessageLike", { network: true });
  await button(page, "送信").click();
  await answerAlert(page, "エラーが発生しました");

  await openMessageSheet();
  await expect(field).toHaveValue("はじめまして");
  await button(page, "送信").click();
  await expectBalance(stage, me, 0);
  await expect(page.getByTestId("TopCard")).toContainText((await stage.member(cards[1]!)).profile.nickname);
  await openMessageSheet();
  await expect(page.getByText("チケットが足りません")).toBeVisible();
});

test("the first plan's two likes go out free, and then have their prices", async ({ page, stage }) => {
  // With no tickets of either kind, a like can get through here only if it is free. The super like
  // and the message like each have a free one of their own, so using the first leaves the second
  // at 無料×1.
  await stage.changeMember(9, { needsShowPickupTutorial: false, bonusTicket: 0, purchaseTicket: 0 });
  const { cards } = await stage.pickup({ userId: 9, cards: 5 });
  await enterAs(page, stage, 9);
  await openLikeSheet(page);
  await button(page, /^スーパーいいね\s*無料×1$/).click();
  await expect
    .poll(() => inputsOf(stage, "ExecuteInitialSubscriptionFreeSuperLikeFromPickup"))
    .toEqual([{ targetUserId: cards[0] }]);

  await openLikeSheet(page);
  await expect(button(page, /^スーパーいいね\s*3枚$/)).toBeVisible();
  await button(page, /^メッセージ付きいいね\s*無料×1$/).click();
  await page.getByRole("textbox", { name: "メッセージ" }).fill("はじめまして");
  await button(page, "送信").click();
  // Two of the five cards have been taken.
  await expectLeft(page, 3);
  await openLikeSheet(page);
  await expect(button(page, /^メッセージ付きいいね\s*6枚$/)).toBeVisible();
});

test("the sale's message like is free, and is not sent once the sale has ended", async ({ page, stage }) => {
  const { me } = await openPickup(page, stage, { bonusTicket: 6, offers: { extraGuerrillaCampaignSale: {} } });
  async function write() {
    await openLikeSheet(page);
    await button(page, /^メッセージ付きいいね\s*無料$/).click();
    await page.getByRole("textbox", { name: "メッセージ" }).fill("はじめまして");
  }
  await write();
  await button(page, "送信").click();
  await expectLeft(page, 4);

  await write();
  // The sale ends on the server while the message is already written under a free price. The like
  // must fail rather than be charged: the alert appears, the balance stays at 6, and the sheet
  // then shows 6 tickets.
  await stage.changeMember(me, { offers: { extraGuerrillaCampaignSale: null } });
  await button(page, "送信").click();
  await answerAlert(page, "エラーが発生しました");
  await openLikeSheet(page);
  await expect(button(page, /^メッセージ付きいいね\s*6枚$/)).toBeVisible();
  await expectBalance(stage, me, 6);
});
