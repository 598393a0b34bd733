/*
 * Covers the tab of received likes: a stack of cards that are skipped, liked back or blocked, the
 * reveal of a message sent with a like, and the filter of the women's plan. Likes are staged
 * before the member enters, and the latest one lies on top. The app reads the list again whenever
 * the tab or the app is returned to, so many tests rename a member on the server and take the new
 * name on the card as proof that a fresh reading has arrived. Others hold, fail or count those
 * readings to see that none disturbs the card in front.
 */
import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import { dragTopCard, expectOnTop, swipe, swipesSent, topCard } from "../pickup/deck";
import { allAnswered } from "../stage/answers";
import { enterAs } from "../stage/entering";
import { button, headerButton, text } from "../stage/finding";
import { centreOf, drag, pressAfterRest } from "../stage/fingers";
import { countOf, inputsOf } from "../stage/log";
import { act, like } from "../stage/members";
import { leaveAndReturn, leaveApp, pressBack, returnToApp } from "../stage/phone";
import { answerAlert, tab, title } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { addCast, likeWithPassedMessage } from "./likeSteps";

/** Their likes wait in the order given. */
async function addLikers(stage: Stage, count: number, fields: MemberChange = {}) {
  // The member is a woman unless fields says otherwise. The likes are sent in reverse because the
  // latest comes to the front: of three, the third likes first and the first likes last, and so
  // lies on top.
  const cast = await addCast(stage, { gender: "Woman", ...fields }, count);
  for (const { id } of cast.others.toReversed()) await like(stage, id, cast.me);
  return cast;
}

test("a skip and a like back lower the badge, and the match is announced once more on the tab", async ({
  page,
  stage,
}) => {
  const { me, others } = await addLikers(stage, 3);
  await enterAs(page, stage, me);
  await expect(tab(page, "いいね")).toContainText("3");
  await tab(page, "いいね").click();
  await expect(title(page, "お相手からのいいね")).toBeVisible();
  await expectOnTop(page, others[0].name);
  expect(await stage.received("PaginatedApproachingMatches")).toHaveLength(1);

  await button(page, "スキップ").click();
  await expectOnTop(page, others[1].name);
  await expect(tab(page, "いいね")).toContainText("2");
  await expect
    .poll(() => inputsOf(stage, "Swipe"))
    .toEqual([{ targetUserId: others[0].id, swipedType: "Skip", fromScreenName: "Approach" }]);

  await stage.next("Swipe", { hold: "like" });
  // The like back is still held, yet the next card must already be on top. The match can be
  // announced only after the release.
  await pressAfterRest(button(page, "いいね"), topCard(page).getByRole("heading", { name: others[2].name }));
  await stage.release("like");
  await expect(page.getByText("マッチングしました")).toBeVisible();
  await page.getByRole("link", { name: "続ける" }).click();
  const popup = page.getByText(`${others[1].name}さんとマッチング`, { exact: true });
  await expect(popup).toBeVisible();
  await expect(page.getByText("メッセージを送れるのは、あと24時間です。")).toBeVisible();
  await expectOnTop(page, others[2].name);
  await expect(tab(page, "いいね")).toContainText("1");
  // Nobody closes the popup; it goes by itself.
  await expect(popup).toBeHidden();
});

test("a message is revealed once, whatever later readings bring", async ({ page, stage }) => {
  const { me, others } = await addCast(stage, { gender: "Woman" }, 1);
  await likeWithPassedMessage(stage, others[0].id, me, "珈琲がお好きなんですね");
  await enterAs(page, stage, me, "approach");
  await expect(page.getByText("メッセージが届いています")).toBeVisible();
  await expect(page.getByText("珈琲がお好きなんですね")).toBeVisible();

  // The new nickname shows that a later reading did reach the card, so the absence of a second
  // announcement at the end means something.
  await stage.changeMember(others[0].id, { lastAccessedAt: new Date().toISOString(), profile: { nickname: "そら" } });
  await button(page, "閉じる").click();
  await expect(topCard(page)).toContainText("そら");
  await tab(page, "マイページ").click();
  await stage.changeMember(others[0].id, { profile: { nickname: "りく" } });
  await tab(page, "いいね").click();
  await expect(topCard(page)).toContainText("りく");
  await expect(page.getByText("が届いています")).toBeHidden();
});

test("a message left before its words stand there comes again, and the popup of a match waits for it", async ({
  page,
  stage,
}) => {
  const { me, others } = await addCast(stage, { gender: "Woman" }, 2);
  const [partner, sender] = others;
  await likeWithPassedMessage(stage, sender.id, me, "珈琲がお好きなんですね");
  // The partner likes after the sender, so the partner's card lies on top and the message waits on
  // the one beneath.
  await like(stage, partner.id, me, "ultra");
  // Installed before the app opens, so that the page's own timers run on a clock the test can
  // stop.
  await page.clock.install();
  await enterAs(page, stage, me, "approach");
  const announcement = text(page, "メッセージが届いています");
  await stage.next("Swipe", { hold: "like" });
  await expectOnTop(page, partner.name);
  const { x, y } = await centreOf(topCard(page));

  // The announcement soon makes way for the words: from here on, time passes by the walk's steps only.
  await page.clock.pauseAt(Date.now() + 5000);
  // A swipe to the right by hand, 180 pixels across and 150 above the middle of the card. Its like
  // stays held while the announcement on the next card comes up.
  await page.mouse.move(x - 90, y - 150);
  await page.mouse.down();
  await page.mouse.move(x + 90, y - 150, { steps: 8 });
  await page.mouse.up();
  // Time advances by 100 milliseconds a try, small enough not to step over the announcement, which
  // shows only briefly.
  await expect(async () => {
    await page.clock.runFor(100);
    expect(await announcement.isVisible()).toBe(true);
  }).toPass();

  await stage.release("like");
  const goOn = page.getByRole("link", { name: "続ける" });
  await expect(goOn).toBeVisible();
  await page.clock.runFor(1000);
  await goOn.click();
  await expect(announcement).toBeVisible();
  // Back is pressed while the announcement stands without its words, so the message must come
  // again. The popup of the match appears after that message has been closed.
  await pressBack(page);
  await page.clock.resume();
  await button(page, "閉じる").click();
  await expect(text(page, `${partner.name}さんとマッチング`)).toBeVisible();
  await expectOnTop(page, sender.name);
});

test("the message of a card that a quick finger throws before its reveal has opened is not lost", async ({
  page,
  stage,
}) => {
  const { me, others } = await addCast(stage, { gender: "Woman" }, 3);
  const [first, sender, last] = others;
  // Sent in this order, the likes lie as first, sender, last from the top down.
  await like(stage, last.id, me);
  await likeWithPassedMessage(stage, sender.id, me, "珈琲がお好きなんですね");
  await like(stage, first.id, me, "ultra");
  await enterAs(page, stage, me, "approach");
  await expectOnTop(page, first.name);

  // In the very frame in which the card before has gone, which no real finger would meet each time.
  const thrown = topCard(page).evaluate(async (card) => {
    // The next card is the following sibling in the page. Its photo is looked up before the throw,
    // while the first card is still there to start from.
    const photo = card.nextElementSibling!.querySelector("img")!;
    while (getComputedStyle(card).opacity !== "0") await new Promise(requestAnimationFrame);
    const finger = { bubbles: true, pointerId: 1, pointerType: "mouse", buttons: 1, clientY: 300 };
    // The finger goes down at 300, moves over 250 to 100 and lifts there, a throw of 200 pixels to
    // the left. All the events are sent in one go, so no frame is drawn in between.
    photo.dispatchEvent(new PointerEvent("pointerdown", { ...finger, clientX: 300 }));
    for (const clientX of [250, 100]) photo.dispatchEvent(new PointerEvent("pointermove", { ...finger, clientX }));
    photo.dispatchEvent(new PointerEvent("pointerup", { ...finger, clientX: 100, buttons: 0 }));
  });
  // The script above is left running and awaited afterwards. Awaiting it first would never end,
  // because it waits for the card that this drag throws.
  await dragTopCard(page, -180);
  await thrown;
  await countOf(stage, "Swipe").toBe(2);
  await expect(text(page, "メッセージが届いています")).toBeVisible();
  await pressBack(page);
  await expect(text(page, "珈琲がお好きなんですね")).toBeVisible();
  await button(page, "閉じる").click();
  await expectOnTop(page, last.name);
});

test("the last card comes back when its like has failed, and a failed reading is never an empty tab", async ({
  page,
  stage,
}) => {
  const { me, others } = await addLikers(stage, 1);
  // Each reading is counted from here: the first fails, 再試行 makes the second, and the failed like
  // causes the third. Skipping the last card leads to a fourth that fails, and its retry is the
  // fifth.
  await stage.next("PaginatedApproachingMatches", { network: true });
  await enterAs(page, stage, me, "approach");
  await button(page, "再試行").click();
  await expectOnTop(page, others[0].name);

  await stage.next("Swipe", { network: true });
  await swipe(page, "right");
  await answerAlert(page, "ネットワークエラー");
  await expect.poll(() => stage.received("PaginatedApproachingMatches")).toHaveLength(3);
  await expectOnTop(page, others[0].name);

  await stage.next("PaginatedApproachingMatches", { network: true });
  await swipe(page, "left");
  await button(page, "再試行").click();
  const nobody = text(page, "あなたにいいねした");
  await expect(nobody).toBeVisible();
  await expect.poll(() => stage.received("PaginatedApproachingMatches")).toHaveLength(5);

  await stage.next("PaginatedApproachingMatches", { network: true }, { times: 2 });
  // Readings 6 and 7 both fail, but the list is already known to be empty, so the tab keeps saying
  // so instead of showing an error.
  for (const count of [6, 7]) {
    await tab(page, "マイページ").click();
    await tab(page, "いいね").click();
    await countOf(stage, "PaginatedApproachingMatches").toBe(count);
    await expect(nobody).toBeVisible();
  }
});

async function block(page: Page) {
  await button(topCard(page), "メニュー").click();
  await button(page, "ブロックする").click();
  await answerAlert(page, "ブロックしますか？");
}

// Runs the same test for both ways in which a card can leave the stack without a like.
for (const { what, answer } of [
  { what: "skip", answer: (page: Page) => swipe(page, "left") },
  { what: "block", answer: block },
]) {
  test(`a reading that is older than a ${what} does not bring that card back`, async ({ page, stage }) => {
    const { me, others } = await addLikers(stage, 2);
    await enterAs(page, stage, me, "approach");
    await expectOnTop(page, others[0].name);
    await tab(page, "マイページ").click();
    // The rename marks the held reading. The card keeps its old name until the release and then
    // shows りく, still on top, so the list was taken in without the first card returning.
    await stage.changeMember(others[1].id, { profile: { nickname: "りく" } });
    await stage.next("PaginatedApproachingMatches", { hold: "list" });
    await tab(page, "いいね").click();
    // The reading must have reached the server before the card is answered, or it would not be the
    // older of the two.
    await expect.poll(() => stage.received("PaginatedApproachingMatches")).toHaveLength(2);

    await answer(page);
    await expect(topCard(page)).toContainText(others[1].name);
    await stage.release("list");
    await expect(topCard(page)).toContainText("りく");
  });
}

test("a profile stays where it is read while more likes come up behind a long list", async ({ page, stage }) => {
  const { me, others } = await addLikers(stage, 22);
  await enterAs(page, stage, me, "approach");
  await swipe(page, "left");
  await expectOnTop(page, others[1].name);
  // The card's first child is the element that scrolls.
  const scrolled = () => topCard(page).evaluate((card) => card.firstElementChild!.scrollTop);
  await topCard(page).hover();
  await page.mouse.wheel(0, 300);
  await expect.poll(scrolled).toBe(300);

  await tab(page, "マイページ").click();
  await stage.changeMember(others[1].id, { profile: { nickname: "りく" } });
  await tab(page, "いいね").click();
  await expect(topCard(page)).toContainText("りく");
  // The position is checked after the new name has appeared, so the fresh reading has already been
  // drawn.
  expect(await scrolled()).toBe(300);
});

test("whoever is being read stays in front of a whole page of new likes, and goes when they have gone", async ({
  page,
  stage,
}) => {
  // The first 22 like before the member enters, and the other 21 while the app is away.
  const { me, others } = await addCast(stage, { gender: "Woman" }, 43);
  const [gone, read] = others;
  for (const { id } of others.slice(0, 22).toReversed()) await like(stage, id, me);
  await enterAs(page, stage, me, "approach");
  await expectOnTop(page, gone.name);
  // The block takes this person out of the next reading, so the card in front must give way even
  // though it was being read.
  await act(stage, gone.id, "BlockUser", { targetUserId: me });
  await leaveAndReturn(page);
  await expectOnTop(page, read.name);

  await allAnswered(page);
  await leaveApp(page);
  // Not reversed this time: the last of the cast likes last, and so is the one in front once the
  // card being read has been answered.
  for (const { id } of others.slice(22)) await like(stage, id, me, "super");
  await returnToApp(page);
  await allAnswered(page);
  await pressAfterRest(button(page, "いいね"), text(page, "マッチングしました"));
  // The like went to the person who was in front before leaving, not to one of the 21 who came
  // since.
  expect(await swipesSent(stage)).toEqual([`Like ${read.id}`]);
  await page.getByRole("link", { name: "続ける" }).click();
  await expectOnTop(page, others.at(-1)!.name);
});

test("the filter narrows the likes only once it is saved", async ({ page, stage }) => {
  const { me, others } = await addLikers(stage, 2, {
    memberStatus: "Ladies",
    featureFlags: { featureFlagLadiesPlan: true },
  });
  const [younger, older] = others;
  await stage.changeMember(younger.id, { age: 24 });
  await stage.changeMember(older.id, { age: 35 });
  await enterAs(page, stage, me, "approach");
  await expectOnTop(page, younger.name);
  const filterButton = headerButton(page, "絞り込み");

  await filterButton.click();
  // The drag lifts the lower age limit above 24 but not above 35, so just the older one remains.
  await drag(page.getByRole("slider", { name: "年齢の下限" }), { x: 75 });
  // The saved filter has to show on the cards and on the button even though the next reading of
  // CurrentUser fails.
  await stage.next("CurrentUser", { network: true });
  await button(page, "検索する").click();
  await expectOnTop(page, older.name);
  await expect(filterButton).toHaveCSS("background-color", "rgb(250, 249, 240)");
  const [{ approachFilterCondition }] = await inputsOf(stage, "updateApproachFilterCondition");
  // The whole condition is sent with all of its 30 fields, not just the age that was changed.
  expect(Object.keys(approachFilterCondition)).toHaveLength(30);

  const reset = () => page.getByRole("link", { name: "条件をリセット" }).click();
  await filterButton.click();
  await reset();
  // Closing without 検索する drops the reset, so the older one stays in front. The same reset takes
  // effect below, where it is saved.
  await button(page, "閉じる").click();
  await expectOnTop(page, older.name);
  await filterButton.click();
  await reset();
  await button(page, "検索する").click();
  await expectOnTop(page, younger.name);
  await expect(filterButton).toHaveCSS("background-color", "rgba(0, 0, 0, 0)");
});

test("a man is offered no filter, which only the women's plan brings", async ({ page, stage }) => {
  // The plan's flag is on for him too, so the absence of the button comes from his gender and not
  // from the switch.
  const { me, others } = await addLikers(stage, 1, { gender: "Man", featureFlags: { featureFlagLadiesPlan: true } });
  await enterAs(page, stage, me, "approach");
  await expectOnTop(page, others[0].name);
  await expect(headerButton(page, "絞り込み")).toHaveCount(0);
});

test("a woman whose plan has run out can lift the filter of better days, and set no other", async ({ page, stage }) => {
  const { me, others } = await addLikers(stage, 2, { featureFlags: { featureFlagLadiesPlan: true } });
  const [younger, older] = others;
  await stage.changeMember(younger.id, { age: 24 });
  await stage.changeMember(older.id, { age: 35 });
  // The limit of 30 is stored on the server, so it hides the one aged 24 although she has no plan
  // now.
  await stage.changeMember(me, { userSettingPreference: { approachFilterCondition: { ageFrom: 30 } } });
  await enterAs(page, stage, me, "approach");
  await expectOnTop(page, older.name);

  await headerButton(page, "絞り込み").click();
  await button(page, "レディースプランで絞り込む").click();
  await expect(text(page, "いいねの絞り込みができます")).toBeVisible();
  await button(page.getByRole("dialog"), "閉じる").click();
  // With the filter in force, searching without the plan lifts it, and the younger one comes back.
  await button(page, "検索する").click();
  await expectOnTop(page, younger.name);
  // Nothing is left to lift, so the header button now leads straight to the offer of the plan.
  await headerButton(page, "絞り込み").click();
  await expect(text(page, "いいねの絞り込みができます")).toBeVisible();
});
