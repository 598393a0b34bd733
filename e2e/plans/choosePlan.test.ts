/*
 * Covers choosing a plan and what happens on buying: the app itself sells nothing and, depending
 * on the account, offers an e-mail that leads to the web. enterAsShopper sets up the member, and
 * its options (group, account type, flags, offers, gender) decide which path a test takes. The buy
 * button's text serves as the main probe, since it names both the chosen plan and its total. Real
 * purchases are made through the stage or a second browser page, after which the app must drop its
 * plan screen on return.
 */
import { button, exactText } from "../stage/finding";
import { sent } from "../stage/log";
import { leaveAndReturn, openLink, pressBack, tapNotification } from "../stage/phone";
import { alertBox, answerAlert, overlay, tab, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { buyButton, enterAsShopper, planCard, planTab } from "./shopping";

/**
 * The alert that meets a purchase inside the app, whichever way the member got there.
 */
const NOT_HERE = "アプリでは購入できません";

test("each tab prices its plans and keeps its own choice", async ({ page, stage }) => {
  await enterAsShopper(page, stage, { to: "/paid-plan" });
  await expect(title(page, "有料会員")).toBeVisible();
  // An array fixes number and order of the cards as well. Discounts are rounded down: 6,300 of
  // 9,800 saves 35.7 percent and shows 35%.
  await expect(page.getByRole("radio")).toHaveText([
    "12ヶ月69%OFF¥9,800/月¥3,000/月",
    "6ヶ月56%OFF¥9,800/月¥4,300/月",
    "3ヶ月35%OFF¥9,800/月¥6,300/月",
    "1ヶ月¥9,800",
  ]);
  await expect(exactText(planCard(page, 6), "¥9,800/月")).toHaveCSS("text-decoration-line", "line-through");
  // Six months are preselected, and the total is months times monthly price: 6 × 4,300 = 25,800.
  await expect(buyButton(page)).toHaveText("6ヶ月プランに加入する - 合計¥25,800");

  await planCard(page, 12).click();
  await expect(buyButton(page)).toHaveText("12ヶ月プランに加入する - 合計¥36,000");
  await planTab(page, "プラチナプラン").click();
  await expect(buyButton(page)).toHaveText("6ヶ月プランに加入する - 合計¥59,400");
  await planTab(page, "ゴールドプラン").click();
  // Gold still has its 12 months, although Platinum was shown in between with 6 chosen.
  await expect(buyButton(page)).toHaveText("12ヶ月プランに加入する - 合計¥36,000");
  await expect(planCard(page, 12)).toBeChecked();
});

test("the buy button waits for the prices, also when they come only at the second try", async ({ page, stage }) => {
  // Fails and holds so many readings that the app's own repeats cannot get through before the test
  // wants them to.
  await stage.next("Master", { status: 500, hold: "prices" }, { times: 99 });
  await enterAsShopper(page, stage, { to: "/paid-plan" });
  await expect(buyButton(page)).toBeDisabled();
  await expect(page.getByRole("radio")).toHaveCount(0);

  await stage.release("prices");
  await expect(button(page, "再試行")).toBeVisible();
  // Ends the failures still queued; otherwise the retry would run into the next one.
  await stage.next("Master", {}, { times: 0 });
  await button(page, "再試行").click();
  await expect(buyButton(page)).toHaveText("6ヶ月プランに加入する - 合計¥25,800");
  await expect(buyButton(page)).toBeEnabled();
  await planTab(page, "プラチナプラン").click();
  await expect(buyButton(page)).toHaveText("6ヶ月プランに加入する - 合計¥59,400");
  await expect(page.getByRole("radio")).toHaveCount(4);
});

test("a single month is warned of, and buying ends in the e-mail for the chosen plan", async ({ page, stage }) => {
  // The path opens the Platinum tab directly, which the plan platinum-1 in the e-mail confirms.
  const id = await enterAsShopper(page, stage, { to: "/paid-plan/PlatinumMember", email: "abcdef@example.jp" });
  await planCard(page, 1).click();
  await buyButton(page).click();
  await answerAlert(page, "長期プランの方がお得です。", "キャンセル");
  await expect(alertBox(page)).toBeHidden();

  await buyButton(page).click();
  // The next alert has its button that sends in the same place.
  await button(page, "1ヶ月プランで続ける").dblclick();
  await answerAlert(page, NOT_HERE, "メールを送信する");
  await expect(page.getByText("a***f@example.jp 宛に")).toBeVisible();
  // A single request in spite of the double click: the second click must not press the sending
  // button of the alert that follows.
  expect(await sent(stage, "SendAppSubscriptionToWebEmail")).toEqual([{ plan: "platinum-1" }]);
  expect(await stage.member(id)).toMatchObject({ memberStatus: "Free" });
});

test("group B is offered the e-mail first, and can ask again after a failure", async ({ page, stage }) => {
  await enterAsShopper(page, stage, { to: "/paid-plan", abTestAppSubscriptionsToWeb: "B" });
  // Held first, so that the member can press back while the e-mail is under way, and then failed.
  await stage.next("SendAppSubscriptionToWebEmail", { status: 500, hold: "mail" });
  await planCard(page, 12).click();
  await buyButton(page).click();
  await expect(exactText(page, "有料プランを最安値で購入できます。")).toBeVisible();
  await button(page, "メールを送信する").click();
  await expect(overlay(page)).toBeVisible();
  // Back must not leave the plans here, since the next steps use the same buy button without
  // entering again.
  await pressBack(page);
  await stage.release("mail");
  await expect(overlay(page)).toBeHidden();
  await expect(page.getByText("ご案内メールを送りました")).toBeHidden();

  await buyButton(page).click();
  // Declining the e-mail leads to the same alert that others get, from which it can be requested
  // after all.
  await button(page, "通常価格で購入する").click();
  await answerAlert(page, NOT_HERE, "メールを送信する");
  await expect(page.getByText("ご案内メールを送りました")).toBeVisible();
  // One mail from two requests, as the first failed; it names gold-12, so the chosen plan survived
  // the failure.
  expect(await stage.received("mail")).toMatchObject([{ variables: { plan: "gold-12" } }]);
});

test("a test account is never led to the web", async ({ page, stage }) => {
  await enterAsShopper(page, stage, { to: "/paid-plan", accountType: "Test", offers: { welcomeSale: {} } });
  await buyButton(page).click();
  // A string is compared with the whole text, so a button for the e-mail would make this fail.
  await expect(alertBox(page)).toHaveText(`${NOT_HERE}料金は発生していませんOK`);
});

test("without Platinum there is the regular Gold plan alone", async ({ page, stage }) => {
  // The path, group B and the sale would each call for something else; with the flag off, the
  // regular Gold price and the plain alert must win.
  await enterAsShopper(page, stage, {
    to: "/paid-plan/PlatinumMember",
    featureFlags: { featureFlagPlatinumPlan: false },
    abTestAppSubscriptionsToWeb: "B",
    offers: { welcomeSale: {} },
  });
  await expect(buyButton(page)).toHaveText("6ヶ月プランに加入する - 合計¥25,800");
  await expect(planTab(page, "プラチナプラン")).toBeHidden();
  await expect(page.getByText("プランの変更について")).toBeHidden();
  await buyButton(page).click();
  await expect(alertBox(page)).toContainText(NOT_HERE);
});

test("who gets a plan while writing is left in the room, and returns to the my page", async ({ page, stage }) => {
  const id = await enterAsShopper(page, stage, { to: "/paid-plan", memberStatus: "TrialGold" });
  const match = await stage.match({ userId: id, targetUserId: 100 });
  await expect(buyButton(page)).toBeEnabled();
  // Opens the room on top of the plans, which stay beneath it until the purchase.
  await tapNotification(page, { notificationId: "n1", url: `message-room/${match.id}` });
  await page.getByRole("textbox").fill("書きかけ");

  await stage.purchase({ userId: id, productId: 43 });
  await leaveAndReturn(page);
  // Counts in the whole page, not just what is visible: the plans under the room must be gone,
  // while the half-written message stays.
  await expect(page.getByText("プランに加入する")).toHaveCount(0);
  await expect(page.getByRole("textbox")).toHaveValue("書きかけ");

  // With the plans removed from the stack, back goes from the room to my page.
  await pressBack(page);
  await expect(tab(page, "マイページ", true)).toBeVisible();
});

test("a woman is sent away from the men's plans, and chooses among her own", async ({ page, stage }) => {
  const id = await enterAsShopper(page, stage, { to: "/paid-plan", gender: "Woman" });
  await expect(tab(page, "マイページ", true)).toBeVisible();

  await openLink(page, "velmoria://paid-ladies-plan");
  // 2,000 instead of 2,980 saves 32.9 percent, shown as 32%. Three months at a total of 7,500 come
  // to 2,500 each.
  await expect(planCard(page, 6)).toHaveText("6ヶ月32%OFF¥2,980¥2,000/月おすすめ");
  await planCard(page, 3).click();
  await expect(buyButton(page)).toHaveText("3ヶ月プランに加入する - 合計¥7,500");
  await buyButton(page).click();
  await answerAlert(page, NOT_HERE, "メールを送信する");
  await button(page, "OK").click();

  // A second page in the same browser context plays the desktop. Its requests for the stage's root
  // address are aborted; other addresses still load.
  const desk = await page.context().newPage();
  await desk.route(`${stage.url}/`, (phone) => phone.abort());
  await desk.setViewportSize({ width: 1440, height: 900 });
  await desk.goto("/start");
  const card = desk.getByRole("listitem").filter({ hasText: "レディース 3ヶ月 ¥7,500" });
  await card.getByRole("button", { name: "Buy on the web" }).click();
  // The card vanishes once the purchase is through, so the page is not closed too early.
  await expect(card).toBeHidden();
  await desk.close();
  expect(await stage.member(id)).toMatchObject({ memberStatus: "Ladies", activeWebSubscription: { productId: 50 } });

  // The app was left on the plans for women; having one now, she must come back to my page.
  await leaveAndReturn(page);
  await expect(tab(page, "マイページ", true)).toBeVisible();
});
