/*
 * Buys tickets behind the app's back and checks that my page, the ticket history and the
 * withdrawal screen each show the new balance, which grows by 100 per purchase within one test.
 */
import { beginWithdrawal } from "../account/steps";
import { enterQuietly } from "../stage/entering";
import { button, exactText, text } from "../stage/finding";
import { leaveAndReturn, openLink } from "../stage/phone";
import { expect, test } from "../stage/walk";

test("tickets bought in the browser count on whatever screen the member comes back to", async ({ page, stage }) => {
  const userId = await enterQuietly(page, stage, { purchaseTicket: 0, bonusTicket: 0, to: "/mypage" });
  // The purchase goes straight to the stage, so the app can learn of it only by coming back to the
  // foreground.
  const buyAndReturn = async () => {
    await stage.purchase({ userId, ticketMenuId: 3 });
    await leaveAndReturn(page);
  };
  await expect(button(page, /チケット\s*0/)).toBeVisible();
  await buyAndReturn();
  await expect(button(page, /チケット\s*100/)).toBeVisible();

  await openLink(page, "velmoria://paid-ticket");
  await button(page, "ヴェルモリアチケット履歴").click();
  const rows = page.getByTestId("HistoryRow");
  await expect(rows).toHaveCount(1);
  await buyAndReturn();
  await expect(exactText(page, "購入チケット残高").locator("..")).toContainText("200");
  await expect(rows).toHaveCount(2);

  // Third purchase, this time without leaving the app: the withdrawal has to name 3 × 100 = 300.
  await stage.purchase({ userId, ticketMenuId: 3 });
  await openLink(page, "velmoria://setting");
  await beginWithdrawal(page);
  await button(page, "退会手続きに進む").click();
  await expect(text(page, "300枚")).toBeVisible();
});
