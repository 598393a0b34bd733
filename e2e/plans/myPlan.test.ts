/*
 * Walks the plan screen and the Platinum upgrade with members of differing status, gender and way
 * of paying. The tests enter through enterAsShopper, which switches the Platinum flag on unless
 * the given fields say otherwise, and then read the status block or the buy button. Where a
 * member's state has to change midway, the record is altered on the stage first and the screen is
 * then reopened or the app resumed, because the checks are about what a fresh look shows.
 */
import type { Page } from "@playwright/test";
import { allAnswered } from "../stage/answers";
import { button, exactText } from "../stage/finding";
import { leaveAndReturn, openLink, pressBack } from "../stage/phone";
import { alertBox, tab, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { buyButton, enterAsShopper, HOUR } from "./shopping";

/**
 * Two parents up from the label lies the block that holds the rows, so its text reads as one run
 * of labels and values.
 */
const status = (page: Page) => exactText(page, "決済方法").locator("../..");
const upgradePicture = (page: Page) => button(page, "プラチナプランにアップグレード");

test("the plan is shown while it renews, once it is cancelled, and after it has run out", async ({ page, stage }) => {
  const renewal = new Date(Date.now() + 48 * HOUR);
  // toISOString prints UTC, so nine hours are added first to make the digits read as Japanese
  // time: 2030-01-01T20:30Z becomes 2030/01/02 05:30, with the seconds cut off.
  const inJapan = new Date(+renewal + 9 * HOUR).toISOString().slice(0, 16).replace("T", " ").replaceAll("-", "/");
  const latestSubscription = { productId: 3, expiredAt: renewal.toISOString() };
  const id = await enterAsShopper(page, stage, { to: "/my-plan", memberStatus: "Gold", latestSubscription });
  const running = `ステータス有料会員プランゴールド 6ヶ月決済方法アプリ更新日${inJapan}`;
  await expect(status(page)).toHaveText(`${running}まもなく有料プランが更新されます`);

  async function lookAgain() {
    await pressBack(page);
    await expect(tab(page, "マイページ", true)).toBeVisible();
    await openLink(page, "velmoria://my-plan");
  }
  await allAnswered(page);
  // Only the flag is sent; the unchanged plan name and date expected below show that the rest of
  // the subscription is kept.
  await stage.changeMember(id, { latestSubscription: { isCancelled: true } });
  await lookAgain();
  await expect(status(page)).toHaveText(`${running}(更新キャンセル済み)`);

  await allAnswered(page);
  await stage.changeMember(id, { memberStatus: "Free", latestSubscription: { isExpired: true } });
  await lookAgain();
  await expect(status(page)).toHaveText("ステータス無料会員プラン-決済方法-更新日-");
  await upgradePicture(page).click();
  await expect(buyButton(page)).toHaveText("6ヶ月プランに加入する - 合計¥59,400");
});

test("the upgrade's link waits for the member, offers his length, and no way to the web", async ({ page, stage }) => {
  await enterAsShopper(page, stage, {
    to: "/upgrade-platinum",
    memberStatus: "Gold",
    latestSubscription: { productId: 3 },
  });
  // Product 3 runs for six months, so that length is preselected: half of ¥19,800 is ¥9,900 a
  // month, and six of those make ¥59,400.
  await expect(page.getByRole("radio", { checked: true })).toHaveText("6ヶ月50%OFF¥19,800/月¥9,900/月");
  await expect(buyButton(page)).toHaveText("6ヶ月プランに加入する - 合計¥59,400");
  await buyButton(page).click();
  await expect(alertBox(page)).toHaveText("アプリでは購入できません料金は発生していませんOK");
});

test("a plan that the app does not know has no name, and is upgraded by the month", async ({ page, stage }) => {
  await enterAsShopper(page, stage, { to: "/my-plan", memberStatus: "Gold", latestSubscription: { productId: 999 } });
  await expect(status(page)).toContainText("有料会員プラン-決済方法アプリ");
  await upgradePicture(page).click();
  await expect(buyButton(page)).toHaveText("1ヶ月プランに加入する - 合計¥19,800");
});

test("a woman who is offered no plan finds her status where a man finds the plans", async ({ page, stage }) => {
  await enterAsShopper(page, stage, { to: "/mypage", gender: "Woman" });
  await button(page, /^会員ステータス/).click();
  await expect(title(page, "会員プラン")).toBeVisible();
  await expect(status(page)).toContainText("無料会員");
});

test("without Platinum the upgrade goes back by one screen", async ({ page, stage }) => {
  const id = await enterAsShopper(page, stage, { to: "/my-plan", memberStatus: "Gold" });
  await upgradePicture(page).click();
  await expect(buyButton(page)).toBeVisible();
  // The flag that enterAsShopper set is withdrawn while the upgrade screen is open; the return
  // must land on the plan screen beneath it, not further back.
  await stage.changeMember(id, { featureFlags: { featureFlagPlatinumPlan: false } });
  await leaveAndReturn(page);
  await expect(title(page, "会員プラン")).toBeVisible();
  await expect(upgradePicture(page)).toBeHidden();
});

test("a Gold man of the web upgrades by e-mail", async ({ page, stage }) => {
  const id = await enterAsShopper(page, stage, {
    to: "/upgrade-platinum",
    memberStatus: "Gold",
    activeWebSubscription: { productId: 43 },
  });
  await upgradePicture(page).click();
  await expect(exactText(page, "アップグレードのご案内")).toBeVisible();
  // Two quick presses must still lead to a single request, which the count below checks.
  await button(page, "メールを送信する").dblclick();
  await expect(exactText(page, "ご案内を送りました")).toBeVisible();
  await button(page, "OK").click();
  await expect(exactText(page, "ご案内を送りました")).toBeHidden();
  expect(await stage.received("SendAppSubscriptionUpgradeToWebEmail")).toHaveLength(1);

  await stage.purchase({ userId: id, productId: 47 });
  await leaveAndReturn(page);
  await expect(status(page)).toContainText("プラチナ 6ヶ月決済方法クレジットカード（Web経由）");
  await expect(upgradePicture(page)).toBeHidden();
  await pressBack(page);
  await expect(tab(page, "マイページ", true)).toBeVisible();
});
