import type { Page } from "@playwright/test";
import { enterAsSeeded } from "../stage/entering";
import { button, checkbox, text } from "../stage/finding";
import { sent } from "../stage/log";
import { leaveAndReturn, pressBack } from "../stage/phone";
import { answerAlert, homeTabs, screen, title } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { beginWithdrawal, isFoundBy, row } from "./steps";

async function openSuspension(page: Page, stage: Stage) {
  await enterAsSeeded(page, stage, 1, "/setting");
  await beginWithdrawal(page);
  await expect(text(page, /退会する前に休会を\s検討しませんか？/)).toBeVisible();
  await button(page, "休会する").click();
  await expect(title(page, "休会")).toBeVisible();
  await expect(button(page, "休会する")).toBeDisabled();
  await checkbox(page, "注意事項を確認しました").click();
}

async function suspend(page: Page) {
  await button(page, "休会する").click();
  await answerAlert(page, "休会処理を行いますか？", "休会する");
}

async function expectSuspendedPage(page: Page) {
  await expect(row(page, "各種証明")).toBeVisible();
  await expect(homeTabs(page)).toHaveCount(0);
}

test("a member who suspends instead of withdrawing stays on the my page, and is not found", async ({ page, stage }) => {
  expect(await isFoundBy(stage, 200, 1)).toBe(true);
  await openSuspension(page, stage);
  await suspend(page);
  await answerAlert(page, "休会処理を完了しました");
  await expectSuspendedPage(page);
  await pressBack(page);
  await expectSuspendedPage(page);
  await page.reload();
  await expectSuspendedPage(page);
  expect(await sent(stage, "SuspendUser")).toHaveLength(1);
  expect(await isFoundBy(stage, 200, 1)).toBe(false);
});

test("a refused suspension can be tried again, and counts although the record cannot be read", async ({
  page,
  stage,
}) => {
  await openSuspension(page, stage);
  await stage.next("SuspendUser", { error: { message: "現在は休会できません" } });
  await suspend(page);
  await answerAlert(page, "エラーが発生しました");

  await stage.next("CurrentUser", { network: true }, { times: 9 });
  await suspend(page);
  await answerAlert(page, "休会処理を完了しました");
  await row(page, "各種証明").click();
  await expect(text(page, "休会から1週間以上経っていないため")).toBeVisible();
  await expect(button(page, "通常会員に戻る")).toBeDisabled();
  await expect(button(page, "休会を続ける")).toHaveCount(0);
});

test("after a week the member returns, by a second press when the first reading failed", async ({ page, stage }) => {
  await enterAsSeeded(page, stage, 95);
  await button(page, "設定").click();
  await row(page, "休会解除").click();
  await stage.next("CurrentUser", { network: true });
  await button(page, "通常会員に戻る").click();
  await answerAlert(page, "エラーが発生しました");
  await button(page, "通常会員に戻る").click();
  await expect(homeTabs(page)).toBeVisible();
});

test("the suspended member's page follows what the support decides", async ({ page, stage }) => {
  await enterAsSeeded(page, stage, 8);
  await expectSuspendedPage(page);
  await stage.changeMember(8, { status: "Active" });
  await leaveAndReturn(page);
  await expect(homeTabs(page)).toBeVisible();

  await stage.changeMember(8, { status: "Suspend" });
  await leaveAndReturn(page);
  await expectSuspendedPage(page);
  await stage.changeMember(8, { status: "Ban" });
  await leaveAndReturn(page);
  await answerAlert(page, "アカウントが停止されました");
  await expect(screen(page, "Welcome")).toBeVisible();
});

test("a suspended member who gives up the withdrawal is back on the one my page", async ({ page, stage }) => {
  await enterAsSeeded(page, stage, 8);
  await button(page, "設定").click();
  await beginWithdrawal(page);
  await button(page, "ヴェルモリアを続ける").click();
  await expectSuspendedPage(page);
  await expect(page.getByText("各種証明")).toHaveCount(1);
  await expect(page.getByText("確認事項")).toHaveCount(0);
});
