/*
 * Browser tests of the list of likes a member has sent, and of raising one to a dearer kind. The
 * likes are first sent through the stage, then the list is opened from the my page. Where a fault
 * is wanted, it is set before the tap that is to meet it. Results are read on the screen and in
 * the stage's balance and log, because a like can be charged although its answer is lost.
 */
import type { Page } from "@playwright/test";
import { allAnswered, gatewayTimeout } from "../stage/answers";
import { button, card, headerButton } from "../stage/finding";
import { countOf, inputsOf } from "../stage/log";
import { expectBalance, like } from "../stage/members";
import { answerAlert, tab } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { addCast, answer, enterThroughMyPage, type Person, scrollTo } from "./likeSteps";

const offer = (page: Page, person: Person) => button(card(page, person.id), "上位いいね").click();
/**
 * Gives the cards in the order shown, without those that are in the page but not visible. It does
 * not wait for the list, so callers poll it.
 */
const cardIds = (page: Page) =>
  page
    .getByTestId(/^MemberCard-/)
    .filter({ visible: true })
    .evaluateAll((cards) => cards.map((one) => one.dataset.testid));
const idsOf = (people: Person[]) => people.map(({ id }) => `MemberCard-${id}`);

test("a like is raised grade by grade, each at the price shown", async ({ page, stage }) => {
  const { me, others } = await addCast(stage, { bonusTicket: 69, needsShowFirstSuperLikeFromMyLikeListGuide: true }, 3);
  for (const { id } of others) await like(stage, me, id);
  await enterThroughMyPage(page, stage, me, "あなたからのいいね");
  await expect.poll(() => cardIds(page)).toEqual(idsOf(others.toReversed()));

  await headerButton(page, "並び替え").click();
  await page.getByRole("radio", { name: "いいねが古い順" }).click();
  await expect.poll(() => cardIds(page)).toEqual(idsOf(others));
  await expect(headerButton(page, "並び替え")).toHaveCSS("background-color", "rgb(250, 249, 240)");

  await offer(page, others[0]);
  await expect(button(page, /^メッセージ付きいいね\s*6枚$/)).toBeVisible();
  await button(page, /^スーパーいいね\s*3枚$/).click();
  await expect(page.getByText("ヴェルモリアチケットが3枚必要です")).toBeVisible();
  await button(page, "チケットを使う").click();
  // Of the 12 tickets gone, the button accounts for 3. The other 9 fit the three likes sent
  // beforehand at 3 each: 69 - 9 - 3 = 57.
  await expectBalance(stage, me, 57);
  await allAnswered(page);

  await offer(page, others[0]);
  // The second click must not buy again: 57 - 50 = 7, and the log checked below holds one hyper
  // like.
  await button(page, /^ハイパーいいね\s*50枚$/).dblclick();
  await expectBalance(stage, me, 7);
  await expect(page.getByText("ハイパーいいね")).toBeHidden();
  await allAnswered(page);
  await offer(page, others[0]);
  await button(page, /^ウルトラいいね\s*200枚$/).click();
  await expect(page.getByText("チケットが足りません")).toBeVisible();
  expect(await inputsOf(stage, "HyperLikeFromMyLikeList")).toEqual([
    { targetUserId: others[0].id, swipedType: "Like", fromScreenName: "MyLikeList" },
  ]);
});

test("an ultra like may be repeated, but a lost answer never costs a second one", async ({ page, stage }) => {
  const { me, others } = await addCast(stage, { bonusTicket: 800 }, 1);
  await like(stage, me, others[0].id, "ultra");
  await enterThroughMyPage(page, stage, me, "あなたからのいいね");
  async function sendUltraLike() {
    await offer(page, others[0]);
    await button(page, /^ウルトラいいね\s*200枚$/).click();
  }

  // The stage books the like although its answer is lost: 800, less 200 for the like sent
  // beforehand and 200 for this one, makes 400. While the answer is held, a further tap gets an
  // alert and no charge.
  await stage.next("UltraLikeFromMyLikeList", { hold: "first", lost: true });
  await sendUltraLike();
  await expectBalance(stage, me, 400);
  await sendUltraLike();
  await answerAlert(page, /^先ほどのいいねを送信中です/);
  await stage.release("first");

  // This time the line stays down for a while.
  await stage.next("UltraLikeFromMyLikeList", { lost: true, hold: "second" });
  await allAnswered(page);
  await sendUltraLike();
  await expectBalance(stage, me, 200);
  // Set before the release, because the app turns to this read once the answer is lost. When it
  // fails too, the app reports an error and the like stays in doubt until the next tap.
  await stage.next("OtherUser", { network: true });
  await stage.release("second");
  await answerAlert(page, "エラーが発生しました");
  await sendUltraLike();
  await answerAlert(page, "前回のいいねがすでに届いています");
  await expectBalance(stage, me, 200);

  await sendUltraLike();
  await expectBalance(stage, me, 0);
  // Five taps make three requests: one tap was stopped while a like was under way, and one was
  // told that the earlier like had arrived.
  expect(await stage.received("UltraLikeFromMyLikeList")).toHaveLength(3);
});

test("an ultra like in doubt is looked for also after a restart, whoever else got one meanwhile", async ({
  page,
  stage,
}) => {
  const { me, others } = await addCast(stage, { bonusTicket: 1200 }, 2);
  for (const { id } of others) await like(stage, me, id, "ultra");
  await enterThroughMyPage(page, stage, me, "あなたからのいいね");
  async function sendUltraLike(to: Person) {
    await offer(page, to);
    await button(page, /^ウルトラいいね\s*200枚$/).click();
  }
  // Leaves a like to the first person in doubt. Waiting for the count to rise by one makes sure
  // that the tap for the second person falls while the first request is held.
  async function failToSend(fault: Parameters<typeof stage.next>[1]) {
    await allAnswered(page);
    const before = await stage.received("UltraLikeFromMyLikeList");
    await stage.next("UltraLikeFromMyLikeList", { ...fault, hold: "answer" });
    await sendUltraLike(others[0]);
    await countOf(stage, "UltraLikeFromMyLikeList").toBe(before.length + 1);
    // Its charge could pass for that of the one in doubt.
    await sendUltraLike(others[1]);
    await answerAlert(page, /^先ほどのいいねを送信中です/);
    await stage.next("OtherUser", { network: true });
    await stage.release("answer");
    await answerAlert(page, "エラーが発生しました");
  }

  await failToSend(gatewayTimeout);
  await stage.purchase({ userId: me, ticketMenuId: 3 });
  // 800 were left after the two likes sent beforehand. The one that timed out was charged too,
  // which makes 600, and the purchase adds 100. So the balance alone does not show whether the
  // like arrived.
  await expectBalance(stage, me, 700);
  await page.reload();
  await tab(page, "マイページ").click();
  await page.getByText("あなたからのいいね", { exact: true }).click();
  await sendUltraLike(others[0]);
  await answerAlert(page, "前回のいいねがすでに届いています");
  await expectBalance(stage, me, 700);

  // Here the like does not arrive and costs nothing, so the second person's like alone turns 700
  // into 500. That charge must not be taken for the missing one: the next tap for the first person
  // sends again, down to 300.
  await failToSend({ network: true });
  await sendUltraLike(others[1]);
  await expectBalance(stage, me, 500);
  await allAnswered(page);
  await sendUltraLike(others[0]);
  await expectBalance(stage, me, 300);
});

test("a failed upgrade leaves a long list as it is, and one who has liked back meanwhile leaves it alone", async ({
  page,
  stage,
}) => {
  const { me, others } = await addCast(stage, { bonusTicket: 100 }, 24);
  for (const { id } of others) await like(stage, me, id);
  await enterThroughMyPage(page, stage, me, "あなたからのいいね");
  const [, chosen, matched] = others;
  // With the newest like on top, the second oldest of 24 is near the end, so a list that jumped
  // back to its start would lose it from view.
  await scrollTo(page, chosen);
  async function sendSuperLike(to: Person) {
    await allAnswered(page);
    await offer(page, to);
    await button(page, /^スーパーいいね\s*3枚$/).click();
  }

  await stage.next("SuperLikeFromMyLikeList", { network: true });
  await sendSuperLike(chosen);
  await answerAlert(page, "エラーが発生しました");
  await allAnswered(page);
  await expect(card(page, chosen.id)).toBeInViewport();

  await answer(stage, matched.id, me, "Like");
  await sendSuperLike(matched);
  await answerAlert(page, "すでにいいね済みです");
  await expect(card(page, matched.id)).toBeHidden();
  await allAnswered(page);
  await expect(card(page, chosen.id)).toBeInViewport();
});

test("an order that cannot be read is told, never shown as an empty list", async ({ page, stage }) => {
  const { me, others } = await addCast(stage, {}, 2);
  for (const { id } of others) await like(stage, me, id);
  await enterThroughMyPage(page, stage, me, "あなたからのいいね");
  await expect(card(page, others[0].id)).toBeVisible();

  await stage.next("PaginatedMyApproachedMatches", { network: true, hold: "order" });
  await headerButton(page, "並び替え").click();
  await page.getByRole("radio", { name: "いいねが古い順" }).click();
  await expect(card(page, others[0].id)).toBeHidden();
  await expect(page.getByText("あなたがいいねした")).toBeHidden();
  await stage.release("order");
  await button(page, "再試行").click();
  await expect.poll(() => cardIds(page)).toEqual(idsOf(others));

  await headerButton(page, "並び替え").click();
  await page.getByRole("radio", { name: "いいねが新しい順" }).click();
  // The entry, the failed order, the retry and this last change of order make four reads, so going
  // back to the first order asks the server again.
  await expect.poll(() => stage.received("PaginatedMyApproachedMatches")).toHaveLength(4);
});
