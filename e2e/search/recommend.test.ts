/*
 * Walks through the recommendation tab, where the top picks and five lists of members stand as
 * rows that scroll sideways. The feature flags open the tab, and expected members come from
 * topPickIds or from the cards already drawn. The walks follow a like from its row to the input
 * the server receives, and check what a member without Platinum or without the identity check gets
 * instead. They also cover rows that fail to load and the dot on the tab.
 */
import type { Page } from "@playwright/test";
import { enterAs, enterQuietly, quietenMember } from "../stage/entering";
import { button, text } from "../stage/finding";
import { drag } from "../stage/fingers";
import { expectScreenOpened, inputsOf } from "../stage/log";
import { nicknameOf } from "../stage/members";
import { expectInViewer, title, topTab } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { cards, drawnIds, expectGridToBegin, scrollUntil, topPickIds, unverifiedWoman } from "./grid";

const platinumSeeker = 90;
const featureFlags = { featureFlagRecommendTab: true, featureFlagPlatinumPlan: true };
const listReads = ["TrustedUsers", "RecentUsers", "DateFirstUsers", "LikedUsers", "FootprintUsers"];

const row = (page: Page, name: string) => page.getByRole("group", { name, exact: true });
const openRecommend = (page: Page) => topTab(page, "おすすめ").click();

test("each row opens its own members, and their likes say where they came from", async ({ page, stage }) => {
  await quietenMember(stage, platinumSeeker);
  await stage.changeMember(platinumSeeker, { needsShowFirstLikeFromSearchGuide: false });
  await enterAs(page, stage, platinumSeeker);
  await openRecommend(page);
  await expect(page.getByRole("heading")).toHaveText([
    "トップピックス",
    "本人確認済みのお相手",
    "最近入会したお相手",
    "デートから始めたいお相手",
    "いいねしたお相手",
    "最近見たお相手",
  ]);
  // The id is read before the press, while the row is in front. drawnIds looks once and does not
  // wait, so the headings must have been awaited first. The result is the part of the expected
  // input that both kinds of like share.
  async function openFirstOf(name: string) {
    const [id] = await drawnIds(row(page, name));
    await cards(row(page, name)).first().click();
    await expectInViewer(page, await nicknameOf(stage, id!));
    return { targetUserId: id, swipedType: "Like" };
  }

  const liked = await openFirstOf("いいねしたお相手");
  await expect(button(page, "いいね")).toBeDisabled();
  await button(page, "上位いいね").click();
  await page.getByRole("button", { name: /^スーパーいいね/ }).click();
  await expect
    .poll(() => inputsOf(stage, "SuperLikeFromRecommend"))
    .toEqual([{ ...liked, fromScreenName: "RecommendLiked" }]);
  await button(page, "閉じる").click();

  const dateFirst = await openFirstOf("デートから始めたいお相手");
  await button(page, "いいね").click();
  await expect
    .poll(() => inputsOf(stage, "SwipeLikeFromRecommend"))
    .toEqual([{ ...dateFirst, recommendContentType: "DateFirst" }]);
  await button(page, "閉じる").click();

  await button(page, "トップピックスをすべて見る").click();
  // The row on the tab begins with the same members as the full list, so the back button is what
  // tells that the full list is open. The picks are read after the two likes, since topPickIds
  // gives the unswiped ones.
  await expect(button(page, "戻る")).toBeVisible();
  await expectGridToBegin(page, await topPickIds(stage, platinumSeeker));
});

test("a man without Platinum is led to it from the guarded rows and the locked card", async ({ page, stage }) => {
  const ids = await topPickIds(stage, await enterQuietly(page, stage, { memberStatus: "Gold", featureFlags }));
  await openRecommend(page);
  const picks = row(page, "トップピックス");
  await scrollUntil(picks, button(page, "プラチナプランでもっと見る"), { left: 300 });
  // The row ends with its 21st pick: twenty stand clear, and ids[20] is the single blurred one.
  expect((await drawnIds(picks)).at(-1)).toBe(ids[20]);
  expect(await drawnIds(page.getByTestId("BlurredCard"))).toEqual([ids[20]]);

  await cards(row(page, "デートから始めたいお相手")).first().click();
  await expect(text(page, "プラチナプラン加入で プロフィールを確認できます")).toBeVisible();
  await button(page, "閉じる").click();
  await button(page, "プラチナプランでもっと見る").click();
  await expectScreenOpened(stage, "UpgradePlatinum");
});

test("a finger on a row moves its cards and not the tab", async ({ page, stage }) => {
  const ids = await topPickIds(stage, await enterQuietly(page, stage, { ...unverifiedWoman, featureFlags }));
  await openRecommend(page);
  const pick = (place: number) => row(page, "トップピックス").getByTestId(`MemberCard-${ids[place]}`);
  // Had the tab taken the swipe, the next card would not come into view. The second drag goes the
  // other way and brings back the first card.
  await drag(pick(1), { x: -260 });
  await expect(pick(2)).toBeInViewport({ ratio: 0.5 });
  await drag(pick(2), { x: 220 });
  await expect(pick(0)).toBeInViewport({ ratio: 0.5 });

  await button(page, "トップピックスをすべて見る").click();
  await button(page, "本人確認をする").click();
  await expect(title(page, "各種証明")).toBeVisible();
});

test("a row that fails is left out, and only when all have failed is that told", async ({ page, stage }) => {
  // Answers are used up in the order they were queued. At first all six rows fail, which brings
  // the retry button. On the second try RecentUsers meets its 500 and the top picks fail again.
  // The rows of likes and of views have no second failure queued, yet they are not among the
  // expected headings either.
  for (const read of listReads) await stage.next(read, { network: true });
  await stage.next("SelectTopPicks", { network: true }, { times: 99 });
  await stage.next("RecentUsers", { status: 500 });
  await enterQuietly(page, stage, { featureFlags });
  await openRecommend(page);
  await button(page, "再試行").click();
  await expect(page.getByRole("heading")).toHaveText(["本人確認済みのお相手", "デートから始めたいお相手"]);
});

test("the tab's dot goes with the first visit, for good", async ({ page, stage }) => {
  const dot = topTab(page, "おすすめ").getByTestId("TopTabDot");
  await enterQuietly(page, stage, { featureFlags });
  await expect(dot.first()).toBeAttached();
  await openRecommend(page);
  await expect(dot).toHaveCount(0);

  await page.reload();
  // A page that is still loading has no dot either, so the count means something only once the
  // cards are there.
  await expect(cards(page).first()).toBeVisible();
  await expect(dot).toHaveCount(0);
});
