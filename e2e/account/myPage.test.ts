/*
 * Checks the member's own page: the card, the boxes, the menu, the sales and prompts at its head
 * and the banners below. A test changes the member's record on the stage, then leaves the page and
 * comes back, because the return makes the page read the record again; a change alone would not
 * show. Banners and advertisements are read by questions of their own, so each can be held or fail
 * without the other. What was seen, pressed or opened is read from the stage's log.
 */
import type { Page } from "@playwright/test";
import { allAnswered } from "../stage/answers";
import { enterAsSeeded, enterQuietly } from "../stage/entering";
import { button, text } from "../stage/finding";
import { eventValues, screensOpened, sent } from "../stage/log";
import { openedBy, pressBack } from "../stage/phone";
import { answerAlert, tab, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { row } from "./steps";

/**
 * The length decides about the prompt: 99 characters still bring the call for an introduction, 100
 * no longer do. `as const` keeps the status a literal type instead of any string.
 */
const introduction = (length: number) => ({
  latestSelfIntroduction: { id: 9001, status: "Passed", selfIntroduction: "あ".repeat(length) } as const,
});

/**
 * Another screen and the way back are enough for a new reading, so the page need not be reloaded.
 */
async function leaveAndComeBack(page: Page) {
  await button(page, "設定").click();
  await button(page, "戻る").click();
}

test("the my page shows the card, the boxes, the menu and the bell", async ({ page, stage }) => {
  await stage.changeMember(1, {
    jobCertificationStatus: "None",
    incomeConfirmationStatus: "None",
    profileInputRate: 85,
    unreadCount: { normalNewsCount: 150, footprintCount: 0 },
  });
  await enterAsSeeded(page, stage, 1);
  await tab(page, "マイページ").click();

  await expect(text(page, "85%完了")).toBeVisible();
  // Each pattern takes a label together with its state, so the 未 of one box cannot pass for that
  // of another.
  for (const box of [/チケット\s*100/, /本人確認\s*済/, /職業証明\s*未/, /年収証明\s*未/]) {
    await expect(button(page, box)).toBeVisible();
  }
  await expect(button(page, /本人確認\s*済/)).toBeDisabled();
  await expect(row(page, "会員ステータス")).toContainText("ノーマル");
  // The three people do not come from the record's `footprintCount`, which was set to 0 above. The
  // next test lets `FootprintCount` fail to see them stay.
  await expect(row(page, "足あと")).toHaveText("足あとマッチング率が2.8倍今週で3人のお相手が興味を持っています");
  await expect(row(page, "お知らせ")).toHaveText("150");

  await button(page, "プロフィールを確認・編集").click();
  await expect(button(page, "プロフィールを編集する")).toBeVisible();
});

test("a return to the page reads the record once, and what fails to come stays as it was", async ({ page, stage }) => {
  await enterAsSeeded(page, stage, 1, "/mypage");
  await expect(text(page, "今週で3人")).toBeVisible();
  await button(page, "設定").click();
  await expect(row(page, "ログアウト")).toBeVisible();

  await stage.changeMember(1, { memberStatus: "Gold" });
  // Only this question fails: the status must turn to Gold while the footprints keep the number
  // they had.
  await stage.next("FootprintCount", { network: true });
  // The entry has read the record too, so only the difference counts: one more reading after the
  // way back, however many came before.
  const before = (await sent(stage, "CurrentUser")).length;
  await pressBack(page);
  await expect(row(page, "会員ステータス")).toContainText("ゴールド");
  await expect(text(page, "今週で3人")).toBeVisible();
  await expect.poll(() => sent(stage, "CurrentUser")).toHaveLength(before + 1);
});

test("the head of the page shows one sale after the other, then the prompt, then nothing", async ({ page, stage }) => {
  // Both sales and an introduction that is too short claim the head of the page from the start.
  // The test takes them away from the front, one by one, to see the next come up.
  const id = await enterQuietly(page, stage, {
    to: "/mypage",
    ...introduction(99),
    offers: {
      trialTicketSale: { textForBanner: "お試しチケット" },
      welcomeSale: { textForBanner: "入会記念セール", isAvailableForPlatinum: false },
    },
  });
  await expect(button(page, /お試しチケット/)).toContainText("あと");
  await expect(text(page, "入会記念セール")).toHaveCount(0);
  await button(page, /お試しチケット/).click();
  await expect(title(page, "ヴェルモリアチケット")).toBeVisible();

  // The sale ends while its screen is open, so the return to the page has to find it gone.
  await stage.changeMember(id, { offers: { trialTicketSale: null } });
  await pressBack(page);
  await button(page, /入会記念セール/).click();
  await expect(tab(page, "マイページ")).toBeHidden();

  await stage.changeMember(id, { offers: { welcomeSale: null } });
  await pressBack(page);
  await expect(text(page, "自己紹介を入力しましょう")).toBeVisible();

  const card = button(page, /%完了/);
  await stage.changeMember(id, introduction(100));
  await leaveAndComeBack(page);
  await expect(text(page, "自己紹介を入力しましょう")).toHaveCount(0);
  // With nothing left above it the card moves up, until its upper edge lies less than 90 pixels
  // from the top.
  await expect.poll(async () => (await card.boundingBox())?.y).toBeLessThan(90);
});

test("each banner of the plans leads a Gold member to what he can buy, or says that there is nothing", async ({
  page,
  stage,
}) => {
  const offers = { subscriptionSpecialSale: { textForBanner: "特別セール", isAvailableForPlatinum: true } };
  const id = await enterQuietly(page, stage, { to: "/mypage", memberStatus: "Gold", offers });
  const banners = [button(page, /^特別セール/), button(page, "プラチナ会員のご案内")];
  for (const banner of banners) {
    await banner.click();
    await answerAlert(page, "現在、プラチナプランへの変更は受け付けていません");
  }

  // The second change comes on top of the first. The flag opens the upgrade to a Gold member; as
  // TrialGold, both banners lead him to the plan's own screen instead.
  for (const [change, opened] of [
    [{ featureFlags: { featureFlagPlatinumPlan: true } }, "UpgradePlatinum"],
    [{ memberStatus: "TrialGold" }, "PlatinumMember"],
  ] as const) {
    await stage.changeMember(id, change);
    await leaveAndComeBack(page);
    // A banner leads by what the page has read, so a press before the new record has come would
    // still follow the old one.
    await allAnswered(page);
    for (const banner of banners) {
      await banner.click();
      await expect.poll(async () => (await screensOpened(stage)).at(-1)).toBe(opened);
      await pressBack(page);
    }
  }
});

test("the way back from the job prompt leads over the certifications", async ({ page, stage }) => {
  // With 100 characters the introduction is long enough, so its prompt does not take the place of
  // the one for the job.
  const id = await enterQuietly(page, stage, {
    to: "/mypage",
    ...introduction(100),
    userComputed: { isInvitedByAmbassador: true },
  });
  await button(page, "確認").click();
  await expect(tab(page, "マイページ")).toBeHidden();
  // The member came straight from the prompt, yet the first step back shows the certifications and
  // only the second his page.
  await pressBack(page);
  await expect(title(page, "各種証明")).toBeVisible();
  await pressBack(page);
  await expect(text(page, "職業証明をしましょう")).toBeVisible();

  // Without a proven identity there is no job to prove yet.
  await stage.changeMember(id, { identificationStatus: "Screening" });
  await leaveAndComeBack(page);
  await button(page, "確認").click();
  await expect(title(page, "各種証明")).toBeVisible();
});

test("an advertisement is counted once when seen, and at each press", async ({ page, stage }) => {
  await enterAsSeeded(page, stage, 1, "/mypage");
  const advertisement = button(page, "記念日のレストラン");
  const counted = {
    surface: "my_page_banner",
    advertisementId: 1,
    advertisementName: "記念日のレストラン",
    position: 5,
  };
  const impressions = () => eventValues(stage, "on_impression_advertisement_banner");

  const advertiser = await openedBy(page, () => button(page, "提携サービスのご案内").click());
  expect(new URL(advertiser.url()).searchParams.get("uuid")).toBe((await stage.member(1)).uuid);
  // The press before went to another banner, with the advertisement out of sight, so no impression
  // may be counted yet.
  expect(await impressions()).toEqual([]);

  await advertisement.scrollIntoViewIfNeeded();
  await expect.poll(impressions).toEqual([counted]);
  // Moves the advertisement out of sight, so that the press has to bring it back. Being seen a
  // second time must not add an impression, which the last line checks.
  await button(page, "提携サービスのご案内").scrollIntoViewIfNeeded();
  await expect(advertisement).not.toBeInViewport();
  expect((await openedBy(page, () => advertisement.click())).url()).toContain("/pages/advertiser");
  await expect.poll(() => eventValues(stage, "on_press_advertisement_banner")).toEqual([counted]);
  expect(await impressions()).toEqual([counted]);
});

test("the other service's banner opens its page, and LINE's goes once it has brought its tickets", async ({
  page,
  stage,
}) => {
  await enterAsSeeded(page, stage, 1, "/mypage");
  const other = await openedBy(page, () => button(page, "ZQのご紹介").click());
  expect(new URL(other.url()).search).toBe("?utm_source=vl&utm_medium=banner&utm_campaign=1");
  await expect.poll(() => stage.events()).toContain("on_press_zq_banner");

  const banner = button(page, "LINE連携キャンペーン");
  const consent = await openedBy(page, () => banner.click());
  await consent.getByRole("link", { name: "line-new-1" }).click();
  await expect(text(page, "ヴェルモリアチケットを10枚付与しました")).toBeVisible();
  await button(page, "閉じる").last().click();
  // The member had 100 tickets and the link to LINE brought 10, which makes 110.
  await expect(row(page, "チケット")).toContainText("110");
  await expect(banner).toHaveCount(0);
});

test("the menu stays in its place when the banners come, and moves up when there are none", async ({ page, stage }) => {
  // Held back, so that the row can be measured before and after the banners come. An equal height
  // on the page shows that their room was kept from the start.
  await stage.next("Banner", { hold: "banners" });
  await enterAsSeeded(page, stage, 1, "/mypage");
  await expect(text(page, "今週で3人")).toBeVisible();
  const top = async () => (await row(page, "足あと").boundingBox())!.y;
  const before = await top();
  await stage.release("banners");
  await expect(button(page, "ご友人を推薦する")).toBeVisible();
  expect(await top()).toBe(before);

  // Both questions must fail, as either alone could still bring something to show. They are set
  // before the reload, which asks them anew.
  for (const question of ["Banner", "advertisements"]) await stage.next(question, { network: true });
  await page.reload();
  await expect(text(page, "今週で3人")).toBeVisible();
  // Without banners the row gives up their 108 pixels: from 500 it would go to 392. The move may
  // come after the footprints are shown, so the position is polled.
  await expect.poll(top).toBe(before - 108);
});

test("the banners go with a failed reading and come back with the next; advertisements stay", async ({
  page,
  stage,
}) => {
  // The clock has to be replaced before the page sets its timers, or the jumps below would not
  // move them. Each jump of 5 minutes and 1 second brings a new reading: the first meets the
  // failure, the second an ordinary answer.
  await page.clock.install();
  await enterAsSeeded(page, stage, 1, "/mypage");
  const banner = button(page, "ご友人を推薦する");
  await expect(banner).toBeVisible();

  await stage.next("Banner", { network: true });
  await page.clock.fastForward("05:01");
  await expect(banner).toHaveCount(0);
  await expect(button(page, "記念日のレストラン")).toBeVisible();
  // The advertisements were asked for a second time as well. Only `Banner` was told to fail, so
  // they stay.
  await expect.poll(() => sent(stage, "advertisements")).toHaveLength(2);

  await page.clock.fastForward("05:01");
  await expect(banner).toBeVisible();
});
