/*
 * Follows tickets from the shop's packs through the purchase by e-mail to the history and the ways
 * of earning them free. The tests steer the server's answers by operation name, holding, failing
 * or losing them, and then check that the screen neither loses nor invents anything. A hold has to
 * be set before the step that sends the request, and its release decides the order in which
 * answers arrive. The history tests share member 80, whose 45 rows come in pages of 20, 20 and 5.
 */
import type { Page } from "@playwright/test";
import { choose, saveLink, ticketToast } from "../profile-edit/editorSteps";
import { logInByPhone, logOut } from "../registration/login";
import { allAnswered } from "../stage/answers";
import { addQuietMember, quietenMember } from "../stage/entering";
import { button, exactText } from "../stage/finding";
import { leaveAndReturn, openLink, pressBack } from "../stage/phone";
import { alertBox, answerAlert } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { balance, enterAsShopper, pack, packs } from "./shopping";

const to = "/paid-ticket";
const soldOnWeb = { featureFlagTicketPurchaseToWeb: true };
const trialCountdown = (page: Page) => page.getByText("キャンペーン終了まで残り");

test("a pack leads to one e-mail, and the balance follows the purchase in the browser", async ({ page, stage }) => {
  const id = await enterAsShopper(page, stage, { to, featureFlags: soldOnWeb });
  await pack(page, 100).click();
  await expect(exactText(page, "メール経由の購入が最安値です")).toBeVisible();
  await expect(exactText(page, "チケットを最安値で購入できます。")).toBeVisible();
  await button(page, "メールを送信する").dblclick();
  await expect(page.getByText("チケット購入の")).toBeVisible();
  await button(page, "OK").click();
  await expect.poll(() => stage.received("SendTicketPurchaseToWebEmail")).toHaveLength(1);
  await expect(balance(page)).toHaveText("残チケット20枚");

  await stage.purchase({ userId: id, ticketMenuId: 3 });
  // This call fails on the return, yet the balance must still go from 20 to 120, so it may not
  // depend on this answer.
  await stage.next("UpdateUserInfoWhenForeground", { status: 500 });
  await leaveAndReturn(page);
  await expect(balance(page)).toHaveText("残チケット120枚");
});

// Either condition is enough to withhold the e-mail: the first member has the web flag but a test
// account, the second an ordinary entry without the flag.
for (const [who, fields] of [
  ["a test account", { accountType: "Test", featureFlags: soldOnWeb }],
  ["a member to whom the web sells no tickets", {}],
] as const) {
  test(`${who} is only told that the app sells none`, async ({ page, stage }) => {
    await enterAsShopper(page, stage, { to, ...fields });
    await pack(page, 30).click();
    await expect(alertBox(page)).toHaveText("アプリでは購入できません料金は発生していませんOK");
  });
}

test("the packs follow the sales", async ({ page, stage }) => {
  const id = await enterAsShopper(page, stage, { to, offers: { trialTicketSale: {} } });
  await expect(trialCountdown(page)).toBeVisible();
  await expect(pack(page, 50)).toHaveText("50枚50%OFF¥9,500¥4,750");

  await stage.changeMember(id, { offers: { secondWelcomeTicketSale: { isDiscountTarget: true } } });
  await button(page, "無料でチケットを増やす").click();
  await expect(exactText(page, "無料でチケットを増やすには")).toBeVisible();
  await pressBack(page);
  // An array is compared by count and order as well as by text, so the 50-ticket trial pack must
  // have left the list.
  await expect(packs(page)).toHaveText([
    "500枚40%OFF¥95,000¥57,000",
    "100枚35%OFF¥19,000¥12,350",
    "60枚30%OFF¥11,400¥7,980",
    "30枚25%OFF¥5,700¥4,275",
    "10枚20%OFF¥1,900¥1,520",
  ]);
  await expect(page.getByRole("timer")).toHaveText(/^あと/);

  // A sale that ends on the full hour is announced without minutes, as "12時まで".
  const extraTicketSale = { isCampaignAvailable: true, dueDate: Date.parse("2099-03-31T12:00:00+09:00") };
  await stage.changeMember(id, { offers: { trialTicketSale: null, secondWelcomeTicketSale: null, extraTicketSale } });
  await leaveAndReturn(page);
  // The percentage is rounded to a whole number: ¥10,200 instead of ¥11,400 saves 10.5%, shown as
  // 11%, and ¥5,400 instead of ¥5,700 saves 5.3%, shown as 5%. A pack at its full price has no
  // percentage.
  await expect(packs(page)).toHaveText([
    "500枚+100枚30%OFF¥95,000¥66,500",
    "100枚+20枚20%OFF¥19,000¥15,200",
    "60枚+10枚11%OFF¥11,400¥10,200",
    "30枚5%OFF¥5,700¥5,400",
    "10枚¥1,900",
  ]);
  await expect(exactText(page, "3月31日(火) 12時まで")).toBeVisible();
});

test("the trial pack goes by the phone's clock, a bonus only with the server's answer", async ({ page, stage }) => {
  await page.clock.install();
  const dueDate = Date.now() + 600_000;
  await enterAsShopper(page, stage, {
    to,
    offers: { trialTicketSale: { dueDate }, extraTicketSaleOnSubscription: { dueDate } },
  });
  await expect(trialCountdown(page)).toHaveText(/残り (10:00|0\d:\d\d)$/);
  await expect(pack(page, 100)).toContainText("+20枚");

  // Both sales end at the same moment, but the answer that would say so is held back. What
  // vanishes before the release went by the phone's clock, and what stays was waiting for the
  // server.
  await stage.next("CurrentUserOffers", { hold: "sales" });
  await stage.settings({ now: new Date(dueDate + 1).toISOString() });
  await page.clock.fastForward("10:01");
  await expect(trialCountdown(page)).toBeHidden();
  await expect(pack(page, 100)).toContainText("+20枚");
  await stage.release("sales");
  await expect(pack(page, 100)).not.toContainText("+");
});

test.describe("the history", () => {
  const rows = (page: Page) => page.getByTestId("HistoryRow");
  const open = (page: Page) => button(page, "ヴェルモリアチケット履歴").click();
  // Serves both to limit a rule to one page's request and to recognise that request among those
  // received.
  const ofPage = (page: number) => ({ variables: { input: { page } } });

  // Each round scrolls to the row that is last by then and checks again, because new rows push the
  // end further down. A check has to fail quickly, or it uses up the time in which the next scroll
  // should happen.
  async function scrollUntil(page: Page, check: () => Promise<void>) {
    await expect(async () => {
      await rows(page).last().scrollIntoViewIfNeeded({ timeout: 1000 });
      await check();
    }).toPass();
  }
  const scrollToRow = (page: Page, count: number) =>
    scrollUntil(page, async () => expect(await rows(page).count()).toBe(count));

  test.beforeEach(async ({ page, stage }) => {
    await quietenMember(stage, 80);
    await stage.enter(page, { member: 80, to });
  });

  test("loses no row to a page that answers after the member has come back", async ({ page, stage }) => {
    await stage.next("TicketHistory", { hold: "late" }, ofPage(3));
    await open(page);
    await scrollUntil(page, async () =>
      expect(await stage.received("TicketHistory")).toContainEqual(expect.objectContaining(ofPage(3))),
    );
    await pressBack(page);
    await stage.next("TicketHistory", { hold: "second" }, ofPage(2));
    await open(page);
    await expect(rows(page)).toHaveCount(20);
    // The third page, asked for on the first visit, arrives before the second page of this visit.
    // Appended as it comes, it would leave a gap after row 20.
    await stage.release("late");
    await stage.release("second");

    await scrollToRow(page, 45);
    const days = (await rows(page).allInnerTexts()).map((row) => row.slice(0, 10));
    // Holds only if no day occurs twice and the days run from newest to oldest, so it catches
    // repeated rows as well as misplaced ones.
    expect(days).toEqual([...new Set(days)].sort().reverse());

    const asked = (await stage.received("TicketHistory")).length;
    await leaveAndReturn(page);
    await allAnswered(page);
    // The return asks for the first page alone, and the 45 rows must survive it: the answer is
    // joined to the list instead of replacing it.
    expect((await stage.received("TicketHistory")).slice(asked)).toMatchObject([ofPage(1)]);
    await expect(rows(page)).toHaveCount(45);
  });

  test("goes on paging when a slow first page replaces the list that the member has scrolled", async ({
    page,
    stage,
  }) => {
    await stage.next("TicketHistory", { status: 500 }, ofPage(3));
    await open(page);
    await scrollUntil(page, () => expect(alertBox(page)).toBeVisible({ timeout: 500 }));
    await answerAlert(page, "チケット履歴の取得に失敗しました。");
    await expect(rows(page)).toHaveCount(40);
    await pressBack(page);

    // With all three pages held, the rows to scroll can only be those kept from the visit before.
    // The releases then come one by one, so that the short first page takes the list's place while
    // further paging is under way.
    await stage.next("TicketHistory", { hold: "first" }, ofPage(1));
    await stage.next("TicketHistory", { hold: "third" }, ofPage(3));
    await stage.next("TicketHistory", { hold: "second" }, ofPage(2));
    await open(page);
    await scrollUntil(page, () => expect(page.getByRole("progressbar")).toBeVisible({ timeout: 500 }));
    await stage.release("first");
    await expect(rows(page)).toHaveCount(20);
    await stage.release("second");
    await scrollUntil(page, async () => expect(await rows(page).count()).toBeGreaterThan(20));
    await stage.release("third");
    await scrollToRow(page, 45);
  });

  test("and the trial pack are not shown to the next member on the phone", async ({ page, stage }) => {
    const next = await stage.member(await addQuietMember(stage, { bonusTicket: 7 }));
    await expect(trialCountdown(page)).toBeVisible();
    await open(page);
    await expect(rows(page).first()).toBeVisible();

    await logOut(page);
    await logInByPhone(page, next.phoneNumber!);
    await button(page, "OK").click(); // The search's welcome.
    // With the new member's own answers held back, any row or countdown on show would have to come
    // from the member before.
    for (const reading of ["TicketHistory", "CurrentUserOffers"])
      await stage.next(reading, { hold: "own" }, { times: 9 });
    await openLink(page, "velmoria://paid-ticket");
    await expect(balance(page)).toHaveText("残チケット7枚");
    await expect(trialCountdown(page)).toBeHidden();
    await open(page);
    // Proves that the history is open; without it, a count of zero would also pass before the
    // screen appears.
    await expect(exactText(page, "チケット残高の内訳")).toBeVisible();
    await expect(rows(page)).toHaveCount(0);
  });

  test("tells of a failed first page and of a failed later one", async ({ page, stage }) => {
    await stage.next("TicketHistory", { status: 500 });
    await open(page);
    await expect(button(page, "再試行")).toBeVisible();

    await stage.next("TicketHistory", { status: 500 }, ofPage(2));
    await button(page, "再試行").click();
    await scrollUntil(page, () => expect(alertBox(page)).toBeVisible({ timeout: 500 }));
    await answerAlert(page, "チケット履歴の取得に失敗しました。");
    await expect(rows(page)).toHaveCount(20);
  });
});

test.describe("free tickets", () => {
  const featureFlags = { featureFlagLineLinkCampaign: true, featureFlagOnboardingBonusTicket: true };
  const open = (page: Page) => button(page, "無料でチケットを増やす").click();

  async function linkLine(page: Page, account: string) {
    // The wait for the popup starts together with the click, so a window that opens at once is not
    // missed.
    const [consent] = await Promise.all([page.waitForEvent("popup"), button(page, "友だち追加する").click()]);
    await consent.getByRole("link", { name: account }).click();
  }

  test("a LINE link is a success, whatever becomes of the readings after it", async ({ page, stage }) => {
    const id = await enterAsShopper(page, stage, { to, featureFlags });
    await open(page);
    await expect(page.getByText("ご友人推薦で、チケット30枚をプレゼント。")).toBeVisible();
    for (const reading of ["Banner", "CurrentUser"]) await stage.next(reading, { status: 500 }, { times: 99 });
    await linkLine(page, "line-new-1");
    await expect(exactText(page, "ご登録ありがとうございます")).toBeVisible();
    await expect(exactText(page, "ヴェルモリアチケットを10枚付与しました")).toBeVisible();
    await expect(alertBox(page)).toBeHidden();
    // The 20 tickets at the start and the 10 for the link.
    expect(await stage.member(id)).toMatchObject({ totalTicket: 30 });
  });

  test("another's LINE account is refused, and a link whose answer is lost still ends the offer", async ({
    page,
    stage,
  }) => {
    await enterAsShopper(page, stage, { to, featureFlags });
    await open(page);
    await linkLine(page, "line-yuto");
    await answerAlert(page, "すでに連携済みです");

    // The app reports a failure here, but the link has been made, so the offer must go all the
    // same.
    await stage.next("LinkLineAccountAndGiveTicket", { lost: true });
    await linkLine(page, "line-new-1");
    await answerAlert(page, "連携に失敗しました");
    await expect(button(page, "友だち追加する")).toBeHidden();
  });

  test("each save of the profile that earns a ticket is announced", async ({ page, stage }) => {
    await enterAsShopper(page, stage, { to, featureFlags });
    await open(page);
    for (const [item, value] of [
      ["血液型", "A型"],
      ["身長", "170cm"],
    ] as const) {
      // The toast of the previous save has to be out of view first, or it would pass for the one
      // that this save should bring.
      await expect(ticketToast(page, 1)).not.toBeInViewport();
      await button(page, "入力する").click();
      await choose(page, item, value);
      await saveLink(page).click();
      await expect(ticketToast(page, 1)).toBeInViewport();
    }
  });
});
