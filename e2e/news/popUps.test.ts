/*
 * Checks when a news comes up as a card over the app, in what order, and when it must hold back.
 * The walks stage news for a member, move between tabs and screens, and close the cards by their
 * text with `closeNews`. Because that step waits for the named card, a row of such calls also
 * proves the order and that nothing else stood between. Most set everything up before the app
 * starts; where a news or sale has to arrive later, the walk first waits for a sign that the start
 * is over.
 */
import { addMemberWithDay, closePickup, pickupTitle } from "../pickup/deck";
import { logInByPhone, logOut } from "../registration/login";
import { addQuietMember, enterAs, enterQuietly } from "../stage/entering";
import { button } from "../stage/finding";
import { eventsLike, sent } from "../stage/log";
import { openLink, pressBack } from "../stage/phone";
import { tab, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { addFlexibleNews, closeNews, newsCard } from "./steps";

test.use({ hasSeenSearchWelcome: true, permissions: ["clipboard-read", "clipboard-write"] });

test("two rank changes come over the message list, one after the other", async ({ page, stage }) => {
  const userId = await enterQuietly(page, stage, { to: "mypage" });
  // The news are added once this page stands, so the app has to find them when the tab changes and
  // not at its start.
  await expect(button(page, "設定")).toBeVisible();
  for (const kind of ["RankUpTo3", "RankUpToTopVelmoria"]) await stage.addNews({ userId, type: "Action", kind });

  await tab(page, "やりとり").click();
  await expect(newsCard(page).getByRole("img", { name: "星3" })).toBeVisible();
  await closeNews(page, "ヴェルモリアランクアップ");
  await button(page, "シェアする").click();
  // Polled, because the event reaches the server some time after the press.
  await expect
    .poll(() => sent(stage, "CreateUserEventLog"))
    .toContainEqual({
      userEventLogInput: {
        eventName: "SharePassedScreeningScreen",
        screenName: "RankChangeModal",
        metaData: { newsKind: "RankUpToTopVelmoria" },
      },
    });
  await closeNews(page, "トップヴェルモリアに");
  await tab(page, "マイページ").click();
  await expect(newsCard(page)).toBeHidden();
});

test("the next news waits while a news has led to another screen, and a double press counts once", async ({
  page,
  stage,
}) => {
  const me = await addQuietMember(stage);
  await addFlexibleNews(stage, me, "ひとつめ", { primaryButtonText: "プランを見る", primaryButtonUrl: "paid-plan" });
  // This one, the picture and the sale below must be passed over: after the first news the walk
  // expects ふたつめ, with no card to close in between.
  await stage.addNews({ userId: me, type: "Action", title: "見せないもの" });
  await stage.addNews({
    userId: me,
    type: "Action",
    kind: "FullImageModal",
    imageUrl: `${stage.url}/pictures/none.jpg`,
  });
  await stage.addNews({ userId: me, type: "Action", kind: "TrialTicketSale", title: "終わったセール" });
  for (const name of ["ふたつめ", "みっつめ"]) await addFlexibleNews(stage, me, name);
  // Has to come before the app loads, so that the app's timers run on the clock that `runFor`
  // moves.
  await page.clock.install();
  await enterAs(page, stage, me);

  await button(page, "プランを見る").dblclick();
  await expect(title(page, "有料会員")).toBeVisible();
  // Gives a waiting news five seconds of the page's time to come up over the plans, which it must
  // not do.
  await page.clock.runFor(5000);
  await expect(newsCard(page)).toBeHidden();
  await pressBack(page);
  await closeNews(page, "ふたつめ");
  await closeNews(page, "みっつめ");
  await tab(page, "やりとり").click();
  await expect(newsCard(page)).toBeHidden();
  // The double press above may log one event only.
  await expect.poll(() => eventsLike(stage, /^on_press_flexible_news_modal_cta$/)).toHaveLength(1);
});

test("a request to verify again leads to the identity check, whatever its address", async ({ page, stage }) => {
  const me = await addQuietMember(stage, { status: "Unidentified", identificationStatus: "None" });
  // `type` here replaces the one that `addFlexibleNews` sets. The address names the settings, yet
  // the button must lead to the identity check, so the kind decides.
  await addFlexibleNews(stage, me, "再提出のお願い", {
    type: "Action",
    kind: "RequestIdentificationRescreening",
    primaryButtonText: "再提出する",
    primaryButtonUrl: "setting",
  });
  await enterAs(page, stage, me);
  await button(page, "再提出する").click();
  await expect(title(page, "本人確認")).toBeVisible();
});

test("a sale that has begun since the start is shown with its countdown", async ({ page, stage }) => {
  const userId = await enterQuietly(page, stage);
  // The sale must be staged after the app has asked for its offers at the start; otherwise it
  // would not be one that has begun since.
  await expect.poll(() => sent(stage, "CurrentUserOffers")).not.toEqual([]);
  await tab(page, "いいね").click();
  // Due in one hour, 3,600,000 ms. A moment later the card counts 59 minutes and some seconds,
  // hence the open seconds in the pattern below.
  await stage.changeMember(userId, { offers: { welcomeSale: { dueDate: Date.now() + 3_600_000 } } });
  await addFlexibleNews(stage, userId, "ウェルカムセール", {
    kind: "WelcomeSale",
    primaryButtonText: "見る",
    primaryButtonUrl: "paid-plan",
  });

  await tab(page, "ピックアップ").click();
  await expect(newsCard(page)).toContainText(/キャンペーン終了まで残り00:59:\d\d/);
  await button(page, "見る").click();
  await expect.poll(stage.events).toContain("on_press_flash_sale_news_modal_cta");
});

test("a failed read of the sales holds the news back only until the next visit", async ({ page, stage }) => {
  const me = await addQuietMember(stage);
  await addFlexibleNews(stage, me, "おしらせ");
  // Enough failures to cover every repeated try, so that the first visit never learns of the
  // sales.
  await stage.next("CurrentUserOffers", { network: true }, { times: 99 });
  await enterAs(page, stage, me);
  await expect.poll(() => sent(stage, "GetUnreadActionNews")).toHaveLength(1);
  await tab(page, "いいね").click();

  // Zero times takes the standing failure back, and the next visit can read the sales.
  await stage.next("CurrentUserOffers", {}, { times: 0 });
  await tab(page, "ピックアップ").click();
  await closeNews(page, "おしらせ");
});

test("the pickup shows a news over its cards, and the tab under it does not again", async ({ page, stage }) => {
  const { id } = await addMemberWithDay(stage);
  await addFlexibleNews(stage, id, "おしらせ");
  // Held until the pickup is in view, so that the news has to come up over its cards and not
  // before them.
  await stage.next("GetUnreadActionNews", { hold: "news" });
  await stage.enter(page, { member: id });
  await expect(pickupTitle(page)).toBeVisible();
  await stage.release("news");
  await closeNews(page, "おしらせ");
  await closePickup(page);
  // The news was closed over the pickup, so the tab beneath must count it as seen.
  await tab(page, "いいね").click();
  await expect(newsCard(page)).toBeHidden();
});

test("a news whose screen is left under it keeps its turn", async ({ page, stage }) => {
  const me = await addQuietMember(stage);
  for (const name of ["ひとつめ", "ふたつめ"]) await addFlexibleNews(stage, me, name);
  await enterAs(page, stage, me, "message-list");
  await expect(newsCard(page)).toContainText("ひとつめ");
  // Puts the pickup over the list while the card is still open. The same news must be there to
  // close, and the second must follow it.
  await openLink(page, "velmoria://pickup");
  await closeNews(page, "ひとつめ");
  await closeNews(page, "ふたつめ");
});

test("cards higher than a small window keep their controls in it", async ({ page, stage }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  const userId = await addQuietMember(stage);
  // 300 times five characters makes 1,500, far more than a window of 640 pixels can show at once.
  await addFlexibleNews(stage, userId, "長いお知らせ", { body: "本文です。".repeat(300) });
  await stage.addNews({ userId, type: "Action", kind: "FullImageModal", picture: { kind: "news", height: 2700 } });
  await enterAs(page, stage, userId);

  // A ratio of 1 asks for the whole card inside the window, not just a part of it.
  await expect(newsCard(page)).toBeInViewport({ ratio: 1 });
  await closeNews(page, "長いお知らせ");
  await expect(newsCard(page)).toBeInViewport({ ratio: 1 });
  // This kind is closed by pressing its picture.
  await button(page, "お知らせの画像").click();
  await expect(newsCard(page)).toBeHidden();
});

test("the next member on the phone sees none of the last one's news", async ({ page, stage }) => {
  const first = await addQuietMember(stage);
  await addFlexibleNews(stage, first, "設定のご案内", { primaryButtonText: "設定を見る", primaryButtonUrl: "setting" });
  // Still unseen when the first member signs out, so it is the one that could wrongly turn up for
  // the second.
  await addFlexibleNews(stage, first, "前の会員へ");
  const second = await addQuietMember(stage, { phoneNumber: "09000009001" });
  await addFlexibleNews(stage, second, "次の会員へ");
  await enterAs(page, stage, first);

  await button(page, "設定を見る").click();
  await logOut(page);
  await logInByPhone(page, "09000009001");
  await closeNews(page, "次の会員へ");
  // Visits three tabs in turn, to give a leftover news the chance to come up. `as const` keeps the
  // names as literals for `tab`.
  for (const name of ["やりとり", "ピックアップ", "マイページ"] as const) await tab(page, name).click();
  await expect(newsCard(page)).toBeHidden();
});
