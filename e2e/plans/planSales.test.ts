/*
 * Checks which price, tab and selection the plan screen shows while sales begin, end, arrive late
 * or cannot be read. Two clocks are in play: the page's, which the tests install and wind forward,
 * and the server's, which serverPasses sets. The price on the buy button serves as the sign of
 * which sale counts, since it changes with the tab, the length and the sale. A clock has to be
 * installed before the app is entered, so that the app's timers run on it.
 */
import type { Page } from "@playwright/test";
import { exactText } from "../stage/finding";
import { openLink } from "../stage/phone";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { buyButton, enterAsShopper, HOUR, planCard, planTab } from "./shopping";

const countdown = (page: Page) => page.getByRole("timer");
const reads = async (stage: Stage) => (await stage.received("CurrentUserOffers")).length;

// Ten minutes: the sign-in outlasts the jump to the end.
const MINUTES_LEFT = 10;
const soon = () => Date.now() + MINUTES_LEFT * 60_000;
/**
 * One millisecond past the moment, so that a sale due then is over for the server.
 */
const serverPasses = (stage: Stage, moment: number) => stage.settings({ now: new Date(moment + 1).toISOString() });

test("a sale that ends takes its price and its selection with it", async ({ page, stage }) => {
  await page.clock.install();
  const dueDate = soon();
  // The second sale outlives the first by an hour, so the price after the jump is still a reduced
  // one: ¥19,200 for six months against the regular ¥25,800.
  const offers = { welcomeSale: { dueDate }, welcomeBackSale: { dueDate: dueDate + HOUR } };
  await enterAsShopper(page, stage, { to: "/paid-plan", offers });
  await planCard(page, 12).click();
  await expect(buyButton(page)).toHaveText("12ヶ月プランに加入する - 合計¥28,800");
  await expect(countdown(page)).toHaveText(/^あと00:0\d:\d\d$/);

  const before = await reads(stage);
  // The server's clock moves first; otherwise the read that the phone makes at zero would still
  // find the sale running.
  await serverPasses(stage, dueDate);
  await page.clock.fastForward(`${MINUTES_LEFT}:01`);
  await expect(buyButton(page)).toHaveText("6ヶ月プランに加入する - 合計¥19,200");
  await expect(planCard(page, 6)).toBeChecked();
  expect(await reads(stage)).toBe(before + 1);
});

test("the second welcome sale holds until the server ends it, whatever the phone's clock says", async ({
  page,
  stage,
}) => {
  await page.clock.install();
  const dueDate = soon();
  await enterAsShopper(page, stage, { to: "/mypage", offers: { secondWelcomeSale: { dueDate } } });
  await countdown(page).click();
  await expect(buyButton(page)).toHaveText("6ヶ月プランに加入する - 合計¥47,400");
  await planTab(page, "ゴールドプラン").click();
  await planCard(page, 1).click();
  await expect(buyButton(page)).toHaveText("1ヶ月プランに加入する - 合計¥9,800");
  await planCard(page, 12).click();

  // Listening starts before the jump, since the answer could otherwise arrive before anyone waits
  // for it.
  const answered = page.waitForResponse((answer) => !!answer.request().postData()?.includes("CurrentUserOffers"));
  await page.clock.fastForward(`${MINUTES_LEFT}:01`);
  await (await answered).finished();
  // The server's clock has not moved, so its answer keeps the sale: the countdown rests at zero
  // and the chosen twelve months stay.
  await expect(countdown(page)).toHaveText("あと00:00:00");
  await expect(buyButton(page)).toHaveText("12ヶ月プランに加入する - 合計¥28,800");

  await serverPasses(stage, dueDate);
  await page.clock.fastForward("01:00");
  await expect(buyButton(page)).toHaveText("6ヶ月プランに加入する - 合計¥25,800");
  await expect(countdown(page)).toBeHidden();
});

test("a sale for Platinum alone opens that tab, also when the sales come after the member", async ({ page, stage }) => {
  // Holding the sales lets the member's status show first, so the link is opened before any sale
  // is known.
  await stage.next("CurrentUserOffers", { hold: "sales" }, { times: 99 });
  const sale = { isAvailableForGold: false, dueDate: Date.parse("2099-03-31T23:59:00+09:00") };
  await enterAsShopper(page, stage, { to: "/my-plan", offers: { subscriptionSpecialSale: sale } });
  await expect(page.getByText("無料会員", { exact: true })).toBeVisible();
  await openLink(page, "velmoria://paid-plan/GoldMember");
  await expect(page.getByRole("heading", { name: "有料会員" })).toBeVisible();
  await expect(page.getByLabel("読み込み中").filter({ visible: true })).toBeVisible();
  await stage.next("CurrentUserOffers", {}, { times: 0 });
  await stage.release("sales");

  await expect(buyButton(page)).toHaveText("6ヶ月プランに加入する - 合計¥41,400");
  await planTab(page, "ゴールドプラン").click();
  await expect(buyButton(page)).toHaveText("6ヶ月プランに加入する - 合計¥25,800");
  await expect(exactText(page, "3月31日(火) 23:59まで").first()).toBeInViewport();
});

test("when the sales cannot be read, the regular plans show", async ({ page, stage }) => {
  await stage.next("CurrentUserOffers", { status: 500 }, { times: 99 });
  await enterAsShopper(page, stage, { to: "/paid-plan/PlatinumMember" });
  await expect(buyButton(page)).toHaveText("6ヶ月プランに加入する - 合計¥59,400");
});

test("the high-income sale has a picture", async ({ page, stage }) => {
  // Awaited only further down, because the picture is requested during the entry.
  const picture = page.waitForResponse(/high-income-high-match-sale\.jpg$/);
  await enterAsShopper(page, stage, { to: "/paid-plan", offers: { highIncomeHighMatchSale: {} } });
  await expect(buyButton(page)).toHaveText("6ヶ月プランに加入する - 合計¥20,400");
  await expect(page.getByRole("heading", { name: "有料会員" })).toBeVisible();
  expect((await picture).ok()).toBe(true);
  await expect(countdown(page).locator("../..").locator("img")).toHaveAttribute("src", /high-income/);
});
