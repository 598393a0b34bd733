/*
 * Plays through the deck with mouse, buttons and touch, and checks that one gesture throws one
 * card and sends one request, in the order of the cards. Helpers from the deck module set up the
 * day and report what went out, swipesSent as strings such as "Like" plus a user id. Many tests
 * hold an answer under a name, act while it is outstanding, then release it to see what the deck
 * does afterwards. Steps that measure a position first wait for the page to settle, because a
 * moving card would give a stale point.
 */
import { enterAs } from "../stage/entering";
import { button, text } from "../stage/finding";
import { centreOf, doubleTap, drag, pressAfterRest, touch } from "../stage/fingers";
import { countOf, eventsLike } from "../stage/log";
import { likeBySwipe } from "../stage/members";
import { leaveAndReturn } from "../stage/phone";
import { answerAlert, modal, overlay, settled, tab, title, topTab } from "../stage/screens";
import { expect, test } from "../stage/walk";
import {
  addMemberWithDay,
  addWomen,
  closePickup,
  dragTopCard,
  enterDay,
  expectLeft,
  expectOnTop,
  pickupTitle,
  swipe,
  swipesSent,
  topCard,
  triggers,
} from "./deck";

test("the pickup opens by itself; a long drag likes, a short one springs back", async ({ page, stage }) => {
  // Three photos, so that the label 写真 1/3 can later reveal an unwanted turn of the photo.
  const threePhotos = await stage.addMember({ gender: "Woman", resizedProfileImages: [{}, {}, {}] });
  const [first, third] = await addWomen(stage, "あい", "かな");
  await enterDay(page, stage, { cards: [first, threePhotos.id, third] });
  await expectLeft(page, 3);

  await swipe(page, "right");
  await expectLeft(page, 2);
  // Both the general events and those for a man are expected, in this order.
  await expect.poll(() => eventsLike(stage, /^(swipe|like)/)).toEqual(["swipe", "swipe_by_man", "like", "like_by_man"]);

  const atRest = await centreOf(topCard(page));
  // 60 px is too short to throw with the mouse; the throws in these tests use 180. The card has to
  // come back to the very centre measured before.
  await dragTopCard(page, 60);
  await expect.poll(() => centreOf(topCard(page))).toEqual(atRest);
  // Still the first photo, so the short drag was not taken for a tap on the picture either.
  await expect(topCard(page).getByRole("img", { name: "写真 1/3" })).toBeVisible();

  // toMatchObject on an array also compares its length, so a Swipe sent by the short drag would
  // fail here.
  await expect
    .poll(() => stage.received("Swipe"))
    .toMatchObject([
      { variables: { swipeInput: { targetUserId: first, swipedType: "Like", fromScreenName: "Pickup" } } },
    ]);
  await expect.poll(() => triggers(stage)).toEqual(["mount"]);
  expect(await stage.received("SelectPickupUsers")).toHaveLength(1);
  expect(await stage.received("IsAllowedAutoPickupSelection")).toEqual([]);
});

test("a button pressed twice throws one card", async ({ page, stage }) => {
  const { cards } = await enterDay(page, stage);
  // The second click must not reach the next card: 15 cards become 14, and the like that follows
  // goes to the second member.
  await button(page, "スキップ").dblclick();
  await expectLeft(page, 14);
  await swipe(page, "right");
  await expect.poll(() => swipesSent(stage)).toEqual([`Skip ${cards[0]}`, `Like ${cards[1]}`]);
});

test("the menu of a card that is leaving does not open over the next member", async ({ page, stage }) => {
  await enterDay(page, stage);
  await expectLeft(page, 15);
  await settled(page);
  // One tap goes to the skip button, the other to where the menu of the top card was before the
  // throw. The point is computed before the first tap, as arguments are evaluated first.
  await doubleTap(button(page, "スキップ"), { at: await centreOf(button(topCard(page), "メニュー")) });
  await expectLeft(page, 14);
  await expect(text(page, "ブロックする")).toHaveCount(0);
});

test("a like counts although the pickup is closed before its card has flown", async ({ page, stage }) => {
  const { cards } = await enterDay(page, stage);
  await expectLeft(page, 15);
  await settled(page);
  // The same pair of taps with the close button as the second target, so the pickup closes while
  // the card is still on its way. The like must be sent nonetheless.
  await doubleTap(button(page, "いいね"), { at: await centreOf(button(page, "閉じる")) });
  await expect(pickupTitle(page)).toBeHidden();
  await expect.poll(() => swipesSent(stage)).toEqual([`Like ${cards[0]}`]);
});

test("a match keeps its screen, also when it ends a pickup that then leaves by itself", async ({ page, stage }) => {
  const cards = await addWomen(stage, "あい", "かな", "さき");
  // The member is set up without entering, because the likes below and the clock have to be in
  // place before the app starts.
  const { id } = await addMemberWithDay(stage, { cards });
  // かな and さき already like the member, so his right swipes on them make matches, while the left
  // swipe on あい does not.
  await likeBySwipe(stage, cards[1], id);
  await likeBySwipe(stage, cards[2], id);
  await page.clock.install();
  await enterAs(page, stage, id);

  await swipe(page, "left");
  await swipe(page, "right");
  await expect(text(page, "マッチングしました")).toBeVisible();
  await page.getByRole("link", { name: "続ける" }).click();
  await expectOnTop(page, "さき");
  await expectLeft(page, 1);

  await swipe(page, "right");
  // The first selection came with the start, the second is asked for at the deck's end. Waiting
  // for it makes sure that the pickup knows it is finished before time moves on.
  await countOf(stage, "SelectPickupUsers").toBe(2);
  await page.clock.runFor(2000); // Long past the moment at which the pickup would leave.
  await expect(text(page, "マッチングしました")).toBeVisible();
  await page.getByRole("link", { name: "続ける" }).click();
  await expect(topTab(page, "さがす")).toBeVisible();
  await expect(pickupTitle(page)).toBeHidden();
});

test("failed selections can be retried, and failed swipes are told while the deck goes on", async ({ page, stage }) => {
  // Two kinds of failure, an HTTP error and an answer of null, which must both lead to the retry
  // button.
  await stage.next("SelectPickupUsers", { status: 500 });
  await stage.next("SelectPickupUsers", { answer: null });
  await enterDay(page, stage);
  await button(page, "再試行").click();
  // Without this wait the next press could hit the button left over from the first failure.
  await countOf(stage, "SelectPickupUsers").toBe(2);
  await button(page, "再試行").click();
  await expectLeft(page, 15);

  await stage.next("Swipe", { error: { message: "すでにいいね済みです", code: "SwipeLikeUsecaseError:AlreadyLiked" } });
  await stage.next("Swipe", { network: true });
  for (const told of ["すでにいいね済みです", "ネットワークエラー"]) {
    await swipe(page, "right");
    await answerAlert(page, told);
  }
  await expectLeft(page, 13);
  await closePickup(page);
  // The deck went down from 15 to 13, but neither swipe was accepted, so the tab still counts 15.
  await expect(tab(page, "ピックアップ")).toContainText("15");
});

test("the deck's end waits for every answer, and a failure there brings nobody back", async ({ page, stage }) => {
  const { cards } = await enterDay(page, stage, { cards: 3 });
  // The first selection must be answered before the next faults are queued, or it would use up the
  // network error meant for the deck's end.
  await expectLeft(page, 3);
  await stage.next("Swipe", { hold: "first" });
  await stage.next("SelectPickupUsers", { network: true });
  for (const side of ["right", "left", "right"] as const) await swipe(page, side);
  await expect.poll(() => swipesSent(stage)).toEqual([`Like ${cards[0]}`, `Skip ${cards[1]}`, `Like ${cards[2]}`]);
  await expect(overlay(page)).toBeVisible();
  // Still the selection from the start alone: three swipes are out, but the answer to the first is
  // held, so the set is not asked for yet.
  await expect.poll(() => stage.received("SelectPickupUsers")).toHaveLength(1);

  await stage.release("first");
  await expect(button(page, "再試行")).toBeVisible();
  // The failed selection must not bring swiped members back beneath the retry button.
  await expect(topCard(page)).toHaveCount(0);
  await button(page, "再試行").click();
  await expect(text(page, "本日は以上です")).toBeVisible();
});

test("a slow set after a block lists neither the blocked member nor one swiped meanwhile", async ({ page, stage }) => {
  const cards = await addWomen(stage, "あい", "かな", "さき");
  await enterDay(page, stage, { cards });
  await expectOnTop(page, "あい");
  // Held for two requests, so that another selection caused by the swipes would be as slow as the
  // one caused by the block.
  await stage.next("SelectPickupUsers", { hold: "set" }, { times: 2 });
  await button(topCard(page), "メニュー").click();
  await button(page, "ブロックする").click();
  await answerAlert(page, "ブロックしますか？");
  await answerAlert(page, "ブロックしました");
  await expect.poll(() => triggers(stage)).toEqual(["mount", "user_action"]);

  await swipe(page, "left");
  await swipe(page, "left");
  // A handle to the present card. Once it is detached, the late set has been drawn; without that
  // wait the checks below could pass on the old deck.
  const before = await topCard(page).elementHandle();
  await stage.release("set");
  await expect.poll(() => before!.evaluate((card) => card.isConnected)).toBe(false);
  await expectOnTop(page, "さき");
  await expectLeft(page, 1);
});

test("an unidentified man's third like is his last, also before its answer", async ({ page, stage }) => {
  await stage.next("Swipe", { hold: "like" });
  // With two likes already given, the coming swipe is the third.
  await enterDay(page, stage, { member: { status: "Unidentified" }, liked: 2 });
  await swipe(page, "right");
  // The limit is applied on sending, not on the answer; the modal in contrast waits for the
  // answer, as the next check shows.
  await expect(button(page, "いいね")).toBeDisabled();
  await expect(modal(page)).toHaveCount(0);

  await stage.release("like");
  await expect(modal(page)).toContainText("マッチングしやすく");
  await button(modal(page), "閉じる").click();
  await countOf(stage, "ClosePickupAlert").toBe(1);

  // Even a drag to the left now ends at the request for identification, and no second Swipe goes
  // out.
  await dragTopCard(page, -180);
  await button(page, "本人確認をする").click();
  await expect(page.getByRole("heading", { name: "各種証明" })).toBeVisible();
  await expect.poll(() => swipesSent(stage)).toHaveLength(1);
});

test("a held like goes out from the recommending sheet, and a super like from the deck's own", async ({
  page,
  stage,
}) => {
  // This flag makes a like on her open a sheet that recommends a higher kind of like, so the drag
  // alone sends nothing.
  const popular = await stage.addMember({ gender: "Woman", recommendHigherLikeWhenLikedByOthers: true });
  const [second, third] = await addWomen(stage, "かな", "さき");
  await enterDay(page, stage, { cards: [popular.id, second, third] });
  await dragTopCard(page, 180);
  await stage.next("Swipe", { hold: "like" });
  await page.getByRole("button", { name: /^いいね ?無料/ }).click();
  // The card has gone although the answer is still held: the deck does not wait for it before
  // showing the next member.
  await expectOnTop(page, "かな");
  await stage.release("like");

  await pressAfterRest(button(page, "上位いいね"), text(page, "かなさんに"));
  await page.getByRole("button", { name: /^スーパーいいね/ }).click();
  await expectOnTop(page, "さき");
  // The super like is absent here because it travels as its own operation, SuperLike, checked
  // next.
  await expect.poll(() => swipesSent(stage)).toEqual([`Like ${popular.id}`]);
  await expect
    .poll(() => stage.received("SuperLike"))
    .toMatchObject([{ variables: { input: { targetUserId: second } } }]);
});

test("the buttons show that they rest until a slow answer has come, also when it is a failure", async ({
  page,
  stage,
}) => {
  const { cards } = await enterDay(page, stage);
  // Both options in one entry: the answer is held back and, once released, turns out to be a
  // network error.
  await stage.next("Swipe", { hold: "slow", network: true });
  await button(page, "いいね").click();
  await expectLeft(page, 14);
  // The card has already gone, so the disabled buttons are what tells the member that the deck is
  // still busy.
  for (const name of ["スキップ", "上位いいね", "いいね"]) await expect(button(page, name)).toBeDisabled();

  await stage.release("slow");
  await answerAlert(page, "ネットワークエラー");
  await button(page, "スキップ").click();
  await expect.poll(() => swipesSent(stage)).toEqual([`Like ${cards[0]}`, `Skip ${cards[1]}`]);
});

test("a like from the sheet waits for a deck that is still busy with the card before", async ({ page, stage }) => {
  const popular = await stage.addMember({ gender: "Woman", recommendHigherLikeWhenLikedByOthers: true });
  const [first, third] = await addWomen(stage, "あい", "さき");
  // Queued before entering because the skip is the first swipe of the deck.
  await stage.next("Swipe", { hold: "skip" });
  await enterDay(page, stage, { cards: [first, popular.id, third] });
  await button(page, "スキップ").click();
  await expectLeft(page, 2);
  await dragTopCard(page, 180);
  const plainLike = page.getByRole("button", { name: /^いいね ?無料/ });
  await plainLike.click();
  // The sheet closes at once, but the deck stays at 2: the like is accepted and put off until the
  // skip is answered. After the release both go out in order, skip first.
  await expect(plainLike).toHaveCount(0);
  await expectLeft(page, 2);

  await stage.release("skip");
  await expectOnTop(page, "さき");
  await expect.poll(() => swipesSent(stage)).toEqual([`Skip ${first}`, `Like ${popular.id}`]);
});

test("a finger that comes down while the last card still flies throws the next one", async ({ page, stage }) => {
  const { cards } = await enterDay(page, stage);
  await dragTopCard(page, 180);
  // The card beneath the one in flight. The button goes down on it before the count has dropped to
  // 14, so the press begins while it is not yet the top card.
  const { x, y } = await centreOf(page.getByTestId("NextCard"));
  await page.mouse.move(x, y);
  await page.mouse.down();
  await expectLeft(page, 14);
  // Moves in eight steps, as a single jump would give the page one move event and no real drag.
  await page.mouse.move(x - 180, y, { steps: 8 });
  await page.mouse.up();
  await expect.poll(() => swipesSent(stage)).toEqual([`Like ${cards[0]}`, `Skip ${cards[1]}`]);
});

test("a message like throws its card and sends nothing more", async ({ page, stage }) => {
  await enterDay(page, stage);
  await button(page, "上位いいね").click();
  await page.getByRole("button", { name: /^メッセージ付きいいね/ }).click();
  await page.getByRole("textbox").fill("はじめまして");
  await page.getByRole("button", { name: /送/ }).click();
  await expectLeft(page, 14);
  await expect.poll(() => stage.received("MessageLike")).toHaveLength(1);
  // The like is carried by MessageLike; a Swipe for the same card as well would count it twice.
  expect(await swipesSent(stage)).toEqual([]);
});

test.describe("by touch", () => {
  test.use({ hasTouch: true });

  test("a long profile scrolls, only a sideways finger moves the card, and photos come ahead", async ({
    page,
    stage,
  }) => {
    const others = await addWomen(stage, "かな", "さき", "たえ");
    // The deck is 42 followed by these three, so others[2] is its fourth card and far from being
    // on top.
    const fourthPhoto = (await stage.member(others[2])).resizedProfileImages[0]!.imageUrlMedium!;
    // Listening starts before the entry, because the photo may be requested while the deck is
    // loading. The promise is awaited later.
    const askedAhead = page.waitForRequest((request) => request.url() === fourthPhoto);
    await enterDay(page, stage, { cards: [42, ...others] });
    await askedAhead;
    await expect(overlay(page)).toHaveCount(0);
    await settled(page);
    // The profile scrolls inside the card's first child, so the card itself can stay in place
    // while this value grows.
    const scrolled = () => topCard(page).evaluate((card) => card.firstElementChild!.scrollTop);
    const atRest = await centreOf(topCard(page));

    const onPhoto = await touch(page, { x: 195, y: 400 });
    await onPhoto.move([{ y: -200 }]);
    await onPhoto.lift();
    await expect.poll(scrolled).toBeGreaterThan(150);
    // As far sideways as upwards, and it still counts as scrolling: the value passes 280, the card
    // keeps its place and nothing is sent.
    await drag(topCard(page), { x: 150, y: -150 });
    await expect.poll(scrolled).toBeGreaterThan(280);
    expect(await centreOf(topCard(page))).toEqual(atRest);
    expect(await swipesSent(stage)).toEqual([]);

    const finger = await touch(page, atRest);
    await finger.move([{ x: 120 }]);
    const stamp = (await topCard(page).getByText("いいね！").boundingBox())!;
    // Although the profile is scrolled, the stamp must be in view: its top has to lie between 320
    // and 400.
    expect(Math.abs(stamp.y - 360)).toBeLessThan(40);
    await finger.lift();
    await expectOnTop(page, "かな");

    // Only 40 px, less than the mouse drag of 60 that springs back, and yet this one throws the
    // card.
    await drag(topCard(page), { x: -40 }, 1500);
    await expectOnTop(page, "さき");
    // So quick that its first step is already 6 px downwards.
    const slanting = await touch(page, { x: 350, y: 400 });
    await slanting.move([{ x: -300, y: 130 }], 1600);
    await slanting.lift();
    // The slanting throw, 300 px to the left and 130 down, counts as a skip and not as scrolling.
    await expect.poll(() => swipesSent(stage)).toEqual(["Like 42", `Skip ${others[0]}`, `Skip ${others[1]}`]);
  });
});

test("a secret photo stays blurred on its card, and its note follows the viewer's identity", async ({
  page,
  stage,
}) => {
  // The unblurred addresses as the stage knows them, to be searched for in what the page receives.
  const clear = (await stage.member(38)).resizedProfileImages.map((photo) => photo.imageUrlMediumNonBlur!);
  const answers: Promise<string>[] = [];
  // Attached before the entry so that the first answers are recorded too. Bodies are collected as
  // promises, and one that cannot be read counts as empty text and does not fail the test.
  page.on("response", (response) => {
    if (response.url().endsWith("/graphql")) answers.push(response.text().catch(() => ""));
  });
  await stage.pickup({ userId: 31, cards: [38] });
  await enterAs(page, stage, 31);
  await expect(topCard(page)).toContainText(/マッチングするまでは\s*写真を秘密にしている会員です/);
  await expect(topCard(page)).toContainText(/マッチング後に写真を確認するには、\s*本人確認書類の提出が必要です/);

  const shown = await topCard(page)
    .getByRole("img", { name: /^写真 1/ })
    .getAttribute("src");

  // The documents are passed while the app is open; leaving and returning makes it notice. The
  // note about them must then go, while the one about the secret photos stays.
  await stage.review({ userId: 31, what: "identification", passed: true });
  await leaveAndReturn(page);
  await expect(title(page, "本人確認完了")).toBeVisible();
  await page.getByRole("link", { name: "続ける" }).click();
  await expect(topCard(page)).not.toContainText("本人確認書類の提出が必要です");
  await expect(topCard(page)).toContainText("写真を秘密にしている会員です");
  const received = (await Promise.all(answers)).join();
  // Proves that the recording works: the address shown does occur in the answers. Otherwise the
  // empty list below could mean that nothing was captured.
  expect(received).toContain(shown);
  expect(clear.filter((address) => received.includes(address))).toEqual([]);
});
