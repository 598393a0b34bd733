/*
 * Exercises the two steps of a pickup that cost tickets, undoing a skip and extending a finished
 * deck by five cards, mostly with answers that are refused, lost or late. Faults are queued with
 * stage.next ahead of the request they are meant for and are used up by operation name, so one may
 * wait through several steps of a test. Checks then pair what the member sees with what the stage
 * recorded: requests through stage.received, the balance through stage.member. Double taps stand
 * where a second request would cost tickets again.
 */
import { button, text } from "../stage/finding";
import { doubleTap } from "../stage/fingers";
import { countOf } from "../stage/log";
import { pressBack, returnToApp } from "../stage/phone";
import { alertBox, answerAlert, homeTabs, modal, overlay } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { addWomen, enterDay, expectLeft, expectOnTop, leaveUntilTomorrow, swipe, undoButton } from "./deck";

/**
 * Handed to enterDay by the tests about the extension; the undo tests enter without it.
 */
const member = { featureFlags: { featureFlagContinuousPickup: true } };

test("an undo costs one ticket, whatever becomes of the balance's reading", async ({ page, stage }) => {
  const { id } = await enterDay(page, stage, { cards: await addWomen(stage, "あい", "かな") });
  // Nothing has been skipped yet, so the button answers with an alert and no paid question.
  await undoButton(page).click();
  await answerAlert(page, "戻せるお相手がいません");

  await swipe(page, "left");
  await undoButton(page).click();
  await expect(text(page, "あいさんの")).toContainText("プロフィールに戻しますか？");
  // The balance is read again around the undo. Those failures must stay silent, because the undo
  // itself succeeded and an alert would suggest otherwise.
  await stage.next("CurrentTicket", { status: 500 }, { times: 5 });
  await doubleTap(button(page.getByRole("dialog"), "スキップを戻す"));
  await expectOnTop(page, "あい");
  await expect(alertBox(page)).toBeHidden();
  expect(await stage.received("UndoSkip")).toHaveLength(1);
  // Members here start with 20 tickets, so one undo leaves 20 - 1 = 19 in spite of the double tap.
  expect(await stage.member(id)).toMatchObject({ totalTicket: 19 });

  // This failure strikes before the question is asked: looking up whom to bring back fails, so the
  // error comes straight from the undo button.
  await stage.next("LatestSkippedUser", { network: true });
  await undoButton(page).click();
  await answerAlert(page, "エラーが発生しました");
});

test("a refused undo changes nothing, and one whose answer is lost still brings the card", async ({ page, stage }) => {
  await enterDay(page, stage, { cards: await addWomen(stage, "あい", "かな") });
  await swipe(page, "left");
  // Two faults for one operation are used in the order queued: the first undo is refused, the
  // second is carried out but its answer gets lost.
  await stage.next("UndoSkip", { error: { message: "チケットが足りません" } });
  await stage.next("UndoSkip", { lost: true });
  // After the refusal かな stays on top. After the lost answer the member is told of an error, yet
  // あい is back, because the undo did take effect.
  for (const [told, onTop] of [
    ["チケットが足りません", "かな"],
    ["エラーが発生しました", "あい"],
  ] as const) {
    await undoButton(page).click();
    await button(page.getByRole("dialog"), "スキップを戻す").click();
    await answerAlert(page, told);
    await expectOnTop(page, onTop);
  }
  await expect(overlay(page)).toHaveCount(0);
});

test("a pickup whose last card was skipped does not leave while the member is asked to undo that", async ({
  page,
  stage,
}) => {
  await enterDay(page, stage, { cards: await addWomen(stage, "あい") });
  await expectOnTop(page, "あい");
  // Holds the selection that follows the last swipe, so that the question about the undo is open
  // before the pickup learns that its deck has ended.
  await stage.next("SelectPickupUsers", { hold: "set" });
  await swipe(page, "left");
  await undoButton(page).click();
  await expect(button(page.getByRole("dialog"), "スキップを戻す")).toBeVisible();
  // Installed once the question is visible and before the set is released, so the time after the
  // deck's end is under the test's control. The second skipped below is when the pickup might
  // leave; the question must outlast it and still work.
  await page.clock.install();
  await stage.release("set");
  await expect(overlay(page)).toHaveCount(0);
  await page.clock.fastForward(1000);
  await button(page.getByRole("dialog"), "スキップを戻す").click();
  await expectOnTop(page, "あい");
});

test("the extension's offer returns after a refusal, and is paid once for its five cards", async ({ page, stage }) => {
  const { id } = await enterDay(page, stage, { member, cards: 1, preload: 5 });
  await expectLeft(page, 1);
  await swipe(page, "left");
  await expect(modal(page)).toContainText("ピックアップを5名増やせます");
  // The refusal has two parts, a message and a detail, and the alert is expected to show both,
  // with optional white space between them.
  await stage.next("ContinuousPickupUsers", {
    error: { message: "増やせません", messageDetail: "後でお試しください" },
  });
  await button(page, "続ける").click();
  await answerAlert(page, /増やせません\s*後でお試しください/);

  // Both follow-up readings fail after the paid extension. The five cards must appear all the same
  // and without an alert, since the tickets are already spent.
  await stage.next("SelectPickupUsers", { status: 500 });
  await stage.next("CurrentTicket", { status: 500 }, { times: 5 });
  await doubleTap(button(page, "続ける"));
  await expectLeft(page, 5);
  await expect(alertBox(page)).toBeHidden();
  // One request was refused and one was paid; the double tap adds no third.
  expect(await stage.received("ContinuousPickupUsers")).toHaveLength(2);
  // The refused attempt costs nothing and the paid one six tickets: 20 - 6 = 14.
  expect(await stage.member(id)).toMatchObject({ totalTicket: 14 });
  await swipe(page, "right");
  // Counts the skip that led to the offer and the like on the first new card, which shows that the
  // added cards can be swiped as usual.
  await countOf(stage, "Swipe").toBe(2);
});

test("a finger that goes on throwing cards does not buy the five that come up under it", async ({ page, stage }) => {
  const { id } = await enterDay(page, stage, { member, cards: 1, preload: 5 });
  await expectLeft(page, 1);
  await swipe(page, "left");
  // Runs inside the page so that a click can fall in every animation frame for 700 ms. The
  // position is measured once and the element looked up anew each time, so the clicks hit whatever
  // has come up at that spot, as a restless finger would.
  await button(page, "続ける").evaluate(async (offer) => {
    const { x, y } = offer.getBoundingClientRect();
    for (const end = performance.now() + 700; performance.now() < end; await new Promise(requestAnimationFrame)) {
      document.elementFromPoint(x + 20, y + 20)?.dispatchEvent(new MouseEvent("click", { bubbles: true }));
    }
  });
  // That this button is still there shows the offer was not accepted; the balance of 20 confirms
  // it.
  await button(page, "終了する").click();
  await expect(homeTabs(page)).toBeVisible();
  expect(await stage.member(id)).toMatchObject({ totalTicket: 20 });
});

test("an offer left standing overnight makes way for the new day's cards", async ({ page, stage }) => {
  const { id } = await enterDay(page, stage, { member, cards: 0, preload: 5 });
  await expect(button(page, "続ける")).toBeVisible();
  await leaveUntilTomorrow(page, stage);
  // The new day's cards are set up while the app is away, so they are what it finds on returning.
  await stage.pickup({ userId: id, cards: 3, preload: 5 });
  await returnToApp(page);
  await expectLeft(page, 3);
  await expect(modal(page)).toHaveCount(0);
});

test("an extension whose answer is lost is told, and its cards come all the same", async ({ page, stage }) => {
  // Queued before entering, this waits until the extension is requested.
  await stage.next("ContinuousPickupUsers", { lost: true });
  await enterDay(page, stage, { member, cards: 0, preload: 5 });
  await button(page, "続ける").click();
  await answerAlert(page, "通信環境の良い場所で再度お試しください");
  await expectLeft(page, 5);
});

test("with too few tickets the offer leads to the shop, and knows the new balance afterwards", async ({
  page,
  stage,
}) => {
  // Spreading member keeps the feature flag. Five tickets are one short of the price of six, so
  // the offer shows the way to the shop.
  const { id } = await enterDay(page, stage, { member: { ...member, bonusTicket: 5 }, cards: 0, preload: 5 });
  await button(page, "チケットを購入する").click();
  await expect(page.getByTestId("PickupCount")).toBeHidden();
  // Changed while the shop is open: 6 tickets are just enough, and the offer can only turn to 続ける
  // if it takes up the new balance on the way back.
  await stage.changeMember(id, { bonusTicket: 6 });
  await pressBack(page);
  await expect(button(page, "続ける")).toBeVisible();

  await button(page, "終了する").click();
  await expect(homeTabs(page)).toBeVisible();
});
