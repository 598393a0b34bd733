/*
 * Follows the day's pickup as the member leaves it and comes back: on the next day, from another
 * screen, by a link, or after a sign-out. A walk stages a set of cards, enters as its member, and
 * then compares the cards in view with the selections the server has received. Many hold an answer
 * back under a name and release it later, to fix which of two things happens first. The phone's
 * clock and the server's are moved where the day or the hour decides.
 */
import { cards, gridCard, scrollCards } from "../search/grid";
import { enterAs, enterQuietly } from "../stage/entering";
import { button, headerButton, text } from "../stage/finding";
import { drag } from "../stage/fingers";
import { countOf } from "../stage/log";
import { leaveAndReturn, openLink, pressBack, returnToApp } from "../stage/phone";
import { answerAlert, modal, screen, tab, title, topTab } from "../stage/screens";
import { expect, test } from "../stage/walk";
import {
  addMemberWithDay,
  addWomen,
  closePickup,
  enterDay,
  expectLeft,
  expectOnTop,
  leaveUntilTomorrow,
  pickupTitle,
  reopenByHand,
  swipe,
  triggers,
} from "./deck";

test("a return on the next day brings that day's cards and top picks", async ({ page, stage }) => {
  const { id } = await enterDay(page, stage);
  await reopenByHand(page);
  await swipe(page, "left");
  // The swipe has to reach the server while it is still today.
  await countOf(stage, "Swipe").toBe(1);
  await leaveUntilTomorrow(page, stage);
  // Staged after the server's clock has moved, so that the set belongs to the new day. The top
  // picks are asked for next, for the same reason, to learn which card must stand first.
  await stage.pickup({ userId: id, cards: await addWomen(stage, "あした") });
  const { data } = await stage.act(id, "SelectTopPicks");
  await returnToApp(page);
  await expectOnTop(page, "あした");
  await expectLeft(page, 1);
  // A single new selection for the return, counted among all the triggers so far.
  await expect
    .poll(async () => (await triggers(stage)).filter((trigger) => trigger === "foreground_refetch"))
    .toHaveLength(1);

  await swipe(page, "left");
  await expect(text(page, "本日は以上です")).toBeVisible();
  const firstTopPick = data.selectTopPicks.unSwipedEnablePickupUsers[0].targetUser.id;
  await expect(cards(page).first()).toHaveAttribute("data-testid", `MemberCard-${firstTopPick}`);

  await gridCard(page, firstTopPick).click();
  await button(modal(page).filter({ hasText: "プラチナプラン" }), "閉じる").click();
  // The button stands at the far end of the row, out of view until it is scrolled sideways.
  await scrollCards(page, { left: 3000 });
  await button(page, "もっと見る").click();
  await expect(title(page, "トップピックス")).toBeVisible();
  await expect(pickupTitle(page)).toBeHidden();
});

test("yesterday's card is out of reach while today's are on their way, and back when they do not come", async ({
  page,
  stage,
}) => {
  await enterDay(page, stage, { cards: await addWomen(stage, "きのう") });
  await expectOnTop(page, "きのう");
  await leaveUntilTomorrow(page, stage);
  // Held first and failed on release, which gives the walk both states: today's cards on their
  // way, and not coming.
  await stage.next("SelectPickupUsers", { hold: "set", status: 500 });
  await returnToApp(page);
  // One selection at the opening and one for the return.
  await countOf(stage, "SelectPickupUsers").toBe(2);

  // From here on the member may leave: the app's own overlay has gone.
  await button(page, "閉じる").click({ trial: true });
  // A trial press checks that the button could be pressed without pressing it, so the card stays.
  // The short timeout makes the blocked case fail within a second.
  const press = () => button(page, "いいね").click({ trial: true, timeout: 1000 });
  await expect(press()).rejects.toThrow("intercepts pointer events");
  await stage.release("set");
  // Passes the function and not its promise, so that each new try presses again.
  await expect(press).toPass();
  await expectOnTop(page, "きのう");
});

test("a return from another screen selects again only after an hour", async ({ page, stage }) => {
  // `setUTCHours` returns milliseconds, which the sums below need. From noon, 70 minutes more stay
  // within the same day.
  const noon = new Date().setUTCHours(3, 0); // In Japan.
  await page.clock.setSystemTime(noon);
  await enterDay(page, stage);
  for (const minutes of [50, 70]) {
    await expectLeft(page, 15);
    await headerButton(page, "絞り込み").click();
    await expect(title(page, "ピックアップ設定")).toBeVisible();
    // Both times count from noon, not from each other: 50 minutes is under the hour and brings no
    // selection, 70 is over it.
    await page.clock.setSystemTime(noon + minutes * 60_000);
    // Still one selection while the settings are open. The second can come only with the step
    // back.
    await expect.poll(() => triggers(stage)).toEqual(["mount"]);
    await pressBack(page);
  }
  await expect.poll(() => triggers(stage)).toEqual(["mount", "focus_refetch"]);
});

test("a sign-out does not save the settings that it takes away", async ({ page, stage }) => {
  const { id } = await enterDay(page, stage);
  await expectLeft(page, 15);
  await headerButton(page, "絞り込み").click();
  await expect(title(page, "ピックアップ設定")).toBeVisible();
  // Revoked while the settings are open, so that the return to the app signs the member out from
  // there. Leaving them in the usual way would save.
  await stage.revokeTokens(id);
  await leaveAndReturn(page);
  await answerAlert(page, "再ログインが必要です");
  await expect(screen(page, "Welcome")).toBeVisible();
  expect(await stage.received("UpdateUserSettingPreference")).toEqual([]);
});

test("top picks that do not come hold the end of the day up only briefly", async ({ page, stage }) => {
  await stage.next("SelectTopPicks", { hold: "top picks" }, { times: 3 });
  // With no cards the day is over at once, and the end must show although the top picks are still
  // held.
  await enterDay(page, stage, { cards: 0 });
  await expect(text(page, "有料会員へ変更をして")).toBeVisible();
  await expect(cards(page)).toHaveCount(0);
  await stage.release("top picks");
  await expect(cards(page).first()).toBeVisible();
});

test("a late check opens nothing over where the member has gone, and the server's no is heeded", async ({
  page,
  stage,
}) => {
  const { id } = await addMemberWithDay(stage);
  await stage.next("TodaysPickupUsersSelectedInfo", { hold: "check" });
  await enterAs(page, stage, id);
  await countOf(stage, "TodaysPickupUsersSelectedInfo").toBe(1);
  await tab(page, "マイページ").click();
  // The answer comes when the member is already on another tab, and must not open the pickup
  // there.
  await stage.release("check");

  await stage.next("IsAllowedAutoPickupSelection", { answer: false });
  await tab(page, "ピックアップ").click();
  // The list must match in length too: the server has been asked once, for this visit, and not for
  // the late check.
  await expect.poll(() => stage.received("IsAllowedAutoPickupSelection")).toMatchObject([{ outcome: "ok" }]);

  await leaveAndReturn(page);
  await expectLeft(page, 15);
  // One selection in all, the one after the return, so none was made when the server said no.
  expect(await stage.received("SelectPickupUsers")).toHaveLength(1);
  await closePickup(page);
  await page.reload();
  await expectLeft(page, 15);
});

test("a link switches the top tab each time it comes", async ({ page, stage }) => {
  await enterQuietly(page, stage, { to: "/pickup/Recommend" });
  // The second round matters: the same link has to work again after it has been used once.
  for (let time = 0; time < 2; time++) {
    await expect(topTab(page, "トップピックス")).toHaveAttribute("aria-selected", "true");
    // A top tab that does not exist leads to the search.
    await openLink(page, "velmoria://pickup/Unknown");
    await expect(topTab(page, "さがす")).toHaveAttribute("aria-selected", "true");
    await openLink(page, "velmoria://pickup/Recommend");
  }
});

test("leaving the settings saves them, and a first choice of jobs adds its cards", async ({ page, stage }) => {
  const { id } = await enterDay(page, stage, {
    member: { isJobCertified: true, featureFlags: { featureFlagTrustMode: true } },
  });
  // A woman with the job chosen below, so that the choice has a card to add to the 15.
  await stage.addMember({ gender: "Woman", profile: { jobCategoryId: 1 } });
  await button(modal(page), "閉じる").click();
  await expect(page.getByTestId("FilterDot")).toBeVisible();
  await headerButton(page, "絞り込み").click();
  await drag(page.getByRole("slider", { name: "年齢の上限" }), { x: -40 });
  await page.getByRole("checkbox", { name: "経営者" }).click();
  await expect(text(page, "1/3選択中")).toBeVisible();
  await pressBack(page);

  // More than the 15 of the set: the choice of a job has added one or two.
  await expect(pickupTitle(page)).toHaveText(/1[67]人/);
  await expect(page.getByTestId("FilterDot")).toHaveCount(0);
  // A precision of -1 allows a distance of less than 5, so an upper age above 55 and below 65
  // passes; where a drag ends is not exact to the year.
  await expect
    .poll(() => stage.member(id))
    .toMatchObject({
      userSettingPreference: { ageFrom: 0, ageTo: expect.closeTo(60, -1) },
      trustModeJobCategoryIds: [1],
    });
});
