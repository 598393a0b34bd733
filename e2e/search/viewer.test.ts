/*
 * Drives the profile viewer as it opens from the search grid: what a page shows, how taps and
 * drags move it, how likes are confirmed, paid and taken back, and where the grid stands
 * afterwards. openSample opens a prepared profile, openThird a member further down the results
 * whose follower is known too. After a like the viewer turns to the next member even when the call
 * fails, so the like tests wait for that nickname and use pageBack where a failed like is to be
 * repeated.
 */
import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import { expectPicture, samples } from "../profile/looking";
import { addQuietMember, enterAs, quietenMember } from "../stage/entering";
import { button, text } from "../stage/finding";
import { drag } from "../stage/fingers";
import { inputsOf } from "../stage/log";
import { nicknameOf, ticketsOf } from "../stage/members";
import { answerAlert, expectInViewer, settled } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { gridCard, scrollUntil, serverResults, woman } from "./grid";

const fromSearch = (targetUserId: number | undefined) => ({
  targetUserId,
  swipedType: "Like",
  fromScreenName: "ProfileDetailForSearchUser",
});
/**
 * A drag to the right, which brings back the member before.
 */
const pageBack = (page: Page) => drag(page.getByTestId("ProfilePages"), { x: 180 }, 900);

/** Opens the third member of a woman's search. He and the next have names of their own, and the plain price. */
async function openThird(page: Page, stage: Stage, fields: MemberChange = {}, his: MemberChange = {}) {
  // fields comes last, so that a test can switch the guide on again.
  const member = await addQuietMember(stage, { ...woman, needsShowFirstLikeFromSearchGuide: false, ...fields });
  const { ids } = await serverResults(stage, member);
  // These are ids[2] and ids[3]. Both are renamed below because the pages are told apart by
  // nickname, and his is spread last so that it can override the rank.
  const [him, next] = ids.slice(2) as [number, number];
  await stage.changeMember(him, { profile: { nickname: "さぶろう" }, fiveLevelRank: "Star3", ...his });
  await stage.changeMember(next, { profile: { nickname: "しろう" }, fiveLevelRank: "Star3" });
  await enterAs(page, stage, member);
  await gridCard(page, him).click();
  await expectInViewer(page, await nicknameOf(stage, him));
  return { member, ids, him, next };
}

async function openSample(page: Page, stage: Stage, id: number) {
  // The sample is made visible and new, and the woman's results are sorted by recent start, so
  // that scrolling can reach the card. All this has to be in place before she enters.
  await stage.changeMember(id, { userSetting: { isSearchAndRecommendHidden: false }, isNewUser: true });
  await stage.changeMember(samples.identifiedWoman, { userSettingPreference: { sortCondition: "RecentStart" } });
  await quietenMember(stage, samples.identifiedWoman);
  await enterAs(page, stage, samples.identifiedWoman);
  await scrollUntil(page, gridCard(page, id));
  await expect(gridCard(page, id).getByRole("button")).toHaveAccessibleName(/新規登録/);
  await gridCard(page, id).click();
  await expectInViewer(page, await nicknameOf(stage, id));
}

test("a card opens its member's whole profile, and leaves a footprint", async ({ page, stage }) => {
  await openSample(page, stage, samples.everythingSet);
  await expectPicture(page.getByRole("img", { name: "写真 1/3" }));
  const profile = page.getByTestId("ProfilePages");
  for (const fact of ["33歳", "建築士 (住宅設計) / 青葉設計", "1000~1200万", "メッセージから"]) {
    await expect(profile).toContainText(fact);
  }
  // Given a list, toHaveText wants exactly these headings in this order, so a missing or an extra
  // section fails too.
  await expect(profile.getByRole("heading", { level: 2 })).toHaveText([
    "認証",
    "自己紹介",
    "ご友人からの推薦",
    "趣味・興味",
    "近況",
    "基本情報",
    "仕事・学歴",
    "ライフスタイル",
    "恋愛・結婚",
  ]);
  await expect
    .poll(() => inputsOf(stage, "CreateFootprint"))
    .toEqual([{ toUserId: samples.everythingSet, source: "Search" }]);
});

test("in the viewer taps page the photos, and a finger on them scrolls the profile", async ({ page, stage }) => {
  await openSample(page, stage, samples.threePhotos);
  const photo = (place: number) => page.getByRole("img", { name: `写真 ${place}/3` });
  // Each pair is where to tap and which photo must then show. The middle of a page 390 wide is
  // 195, so 200 goes on and 190 goes back. The third tap finds no fourth photo and stays on 3.
  for (const [x, place] of [
    [200, 2],
    [200, 3],
    [200, 3],
    [190, 2],
  ] as const) {
    await settled(page);
    await page.touchscreen.tap(x, 200);
    await expect(photo(place)).toBeInViewport({ ratio: 0.9 });
  }
  await drag(photo(2), { y: -190 });
  await expect(photo(2)).not.toBeInViewport({ ratio: 0.9 });
});

test("a woman's first like is confirmed, her second is not, and each costs one ticket", async ({ page, stage }) => {
  const { member, him, next } = await openThird(page, stage, {
    purchaseTicket: 10,
    bonusTicket: 0,
    needsShowFirstLikeFromSearchGuide: true,
    featureFlags: { featureFlagWomanToManSearchNormalLikeOneTicket: true },
  });
  await button(page, "いいね").click();
  await expect(text(page, "さぶろうさんに いいねしますか？")).toBeVisible();
  await expect(text(page, "チケット1枚で さがすからいいねができます")).toBeVisible();
  await page.getByRole("button", { name: /チケットを使う/ }).click();
  await expectInViewer(page, await nicknameOf(stage, next));
  await button(page, "いいね").click();

  // The second press brought no sheet to answer, yet both likes arrive, in order. At one ticket
  // each, 10 tickets become 8.
  await expect.poll(() => inputsOf(stage, "SwipeLikeFromSearch")).toEqual([him, next].map(fromSearch));
  await expect.poll(() => ticketsOf(stage, member)).toBe(8);
  await expect.poll(async () => (await stage.member(member)).needsShowFirstLikeFromSearchGuide).toBe(false);
});

test("a like pressed just before the viewer is closed still goes out, once", async ({ page, stage }) => {
  const { him } = await openThird(page, stage);
  // A trial click waits until the button can be pressed but does not press it. It is needed
  // because evaluateAll below does not wait for the buttons.
  await button(page, "いいね").click({ trial: true });
  // Both presses in one go: a busy machine would let the page turn between two.
  await page.getByRole("button", { name: /^(いいね|閉じる)$/ }).evaluateAll((buttons: HTMLElement[]) => {
    // The like has to come first: the close then follows within the same script, before any answer
    // to the like can have arrived.
    for (const name of ["いいね", "閉じる"]) buttons.find((one) => one.ariaLabel === name)?.click();
  });
  await expect(gridCard(page, him)).toBeVisible();
  await expect.poll(() => inputsOf(stage, "SwipeLikeFromSearch")).toEqual([fromSearch(him)]);
});

test("a super like from the sheet that recommends it is taken back when it fails", async ({ page, stage }) => {
  const { member, him, next } = await openThird(page, stage, {}, { recommendHigherLikeWhenLikedByOthers: true });
  await stage.next("SuperLikeFromSearch", { network: true });
  await button(page, "いいね").click();
  await expect(text(page, "スーパーいいねを送ってみませんか？")).toBeVisible();
  await page.getByRole("button", { name: /^スーパーいいね/ }).click();
  await answerAlert(page, "エラーが発生しました");
  await expectInViewer(page, await nicknameOf(stage, next));

  // Back to the member whose super like failed. He must be open to a like again, as if none had
  // been sent.
  await pageBack(page);
  await expectInViewer(page, await nicknameOf(stage, him));
  await button(page, "いいね").click();
  await expect.poll(() => ticketsOf(stage, member)).toBe(17);
  // The log keeps failed calls too, so this single entry is the one that failed, and the repeated
  // like went out as another kind.
  expect(await inputsOf(stage, "SuperLikeFromSearch")).toEqual([fromSearch(him)]);
});

test("the text of a failed message like waits for its member", async ({ page, stage }) => {
  const { member, him, next } = await openThird(page, stage);
  async function openMessageSheet() {
    await button(page, "上位いいね").click();
    await page.getByRole("button", { name: /^メッセージ付きいいね/ }).click();
    return page.getByRole("textbox", { name: "メッセージ" });
  }
  await stage.next("MessageLikeFromSearch", { network: true });
  await (await openMessageSheet()).fill("はじめまして");
  await button(page, "送信").click();
  await answerAlert(page, "エラーが発生しました");
  await expectInViewer(page, await nicknameOf(stage, next));

  await pageBack(page);
  await expectInViewer(page, await nicknameOf(stage, him));
  // The page has turned away and back since the text was typed, so the text must outlive the sheet
  // it was written in.
  await expect(await openMessageSheet()).toHaveValue("はじめまして");
  await button(page, "送信").click();
  await expect.poll(() => ticketsOf(stage, member)).toBe(17);
  // Entry 0 is the attempt that failed, entry 1 the repeated one.
  expect((await inputsOf(stage, "MessageLikeFromSearch"))[1]).toEqual({
    targetUserId: him,
    approachMessage: "はじめまして",
  });
});

test("the grid returns to the member last seen", async ({ page, stage }) => {
  const { ids } = await openThird(page, stage);
  // With pages 390 wide this jumps from ids[2] straight to ids[20], far enough down that the grid
  // has to scroll to show the card.
  await page.getByTestId("ProfilePages").evaluate((pages) => (pages.scrollLeft = 20 * 390));
  await expectInViewer(page, await nicknameOf(stage, ids[20]!));
  await button(page, "閉じる").click();
  await expect(gridCard(page, ids[20]!)).toBeInViewport({ ratio: 1 });
});

test("a member who is blocked in the viewer has left the grid, which returns to where he stood", async ({
  page,
  stage,
}) => {
  const { ids } = await openThird(page, stage);
  await page.getByTestId("ProfilePages").evaluate((pages) => (pages.scrollLeft = 20 * 390));
  await expectInViewer(page, await nicknameOf(stage, ids[20]!));
  await button(page, "メニュー").click();
  await button(page, "ブロックする").click();
  await answerAlert(page, "ブロックしますか？");
  await answerAlert(page, "ブロックしました");
  // With ids[20] gone, ids[21] moves up into that place, so this is the card that must be in view.
  await expect(gridCard(page, ids[21]!)).toBeInViewport({ ratio: 1 });
  await expect(gridCard(page, ids[20]!)).toHaveCount(0);
});
