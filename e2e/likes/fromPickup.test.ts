import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import { enterQuietlyAs } from "../stage/quietStage";
import { answerAlert } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { button, expectBalance, inputsOf } from "./likeSteps";

const FREE_SUPER_LIKE = "ConsumeFreeSuperLikeForInactiveSuperLikeUserFromPickup";

/** Opens the day's cards, whose first two members are much liked. */
async function openPickup(page: Page, stage: Stage, fields: MemberChange) {
  const { id: me } = await stage.addMember({ needsShowPickupTutorial: false, ...fields });
  const { cards } = await stage.pickup({ userId: me, cards: 5 });
  for (const id of cards.slice(0, 2)) await stage.changeMember(id, { recommendHigherLikeWhenLikedByOthers: true });
  await enterQuietlyAs(page, stage, me);
  return { me, cards };
}

const sheet = (page: Page) => page.getByText("お相手にあなたを優先的に表示できます");

/** The deck's buttons take no press for a moment after each answer. */
const openSheet = (page: Page, name: "いいね" | "上位いいね") =>
  expect(async () => {
    if (await sheet(page).isHidden()) await button(page, name).click({ timeout: 5000 });
    await expect(sheet(page)).toBeVisible({ timeout: 2000 });
  }).toPass();

test("a super like that the server refuses brings the true balance for the next", async ({ page, stage }) => {
  const { me } = await openPickup(page, stage, { bonusTicket: 3 });
  await openSheet(page, "いいね");
  await expect(button(page, /^メッセージ付きいいね\s*6$/)).toBeVisible();
  await expect(button(page, /^いいね\s*無料$/)).toBeVisible();
  await stage.changeMember(me, { bonusTicket: 0 });
  await button(page, /^スーパーいいね\s*3$/).click();
  await answerAlert(page, "ネットワークエラー");

  await openSheet(page, "いいね");
  await button(page, /^スーパーいいね\s*3$/).click();
  await expect(page.getByText("チケットが足りません")).toBeVisible();
  expect(await stage.received("SuperLike")).toHaveLength(1);
  expect(await stage.received("Swipe")).toEqual([]);
});

test("a super like that is shown as free goes out free, once", async ({ page, stage }) => {
  await stage.settings({ featureFlagFreeSuperLikeForSuperLikeInactiveUser: true });
  const { cards } = await openPickup(page, stage, { bonusTicket: 0 });
  await button(page, "OK").click();
  await openSheet(page, "いいね");
  await button(page, /^スーパーいいね\s*無料$/).click();
  await expect.poll(() => inputsOf(stage, FREE_SUPER_LIKE)).toEqual([{ targetUserId: cards[0] }]);
  await expect(sheet(page)).toBeHidden();

  await openSheet(page, "いいね");
  await expect(button(page, /^スーパーいいね\s*3$/)).toBeVisible();
  expect(await stage.received("SuperLike")).toEqual([]);
});

test("the free super like does not exist while its switch is off", async ({ page, stage }) => {
  await stage.next("GetIsEligibleForSuperLikeInactiveUserOnPickup", {
    answer: { getIsEligibleForSuperLikeInactiveUserOnPickup: true },
  });
  await openPickup(page, stage, { bonusTicket: 0 });
  await openSheet(page, "上位いいね");
  await button(page, /^スーパーいいね\s*3$/).click();
  await expect(page.getByText("チケットが足りません")).toBeVisible();
});

test("a message like that fails leaves card and text; sent again, it takes the card", async ({ page, stage }) => {
  const { me, cards } = await openPickup(page, stage, { bonusTicket: 6 });
  const field = page.getByRole("textbox", { name: "メッセージ" });
  async function openMessageSheet() {
    await openSheet(page, "上位いいね");
    await button(page, /^メッセージ付きいいね\s*6$/).click();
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
