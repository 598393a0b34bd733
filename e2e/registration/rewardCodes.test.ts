import type { Page } from "@playwright/test";
import { pressBack } from "../stage/phone";
import { enterQuietly } from "../stage/quietStage";
import { answerAlert, screen } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { button, continueByPhone, loginSheet, storedSignUpInput } from "./login";

async function apply(page: Page, code: string, told: string) {
  await page.getByRole("textbox", { name: "特典コード" }).fill(code);
  await button(page, "適用").click();
  await answerAlert(page, told);
}

test("five wrong codes lock the form for a while; right ones go along into the sign-up", async ({ page, stage }) => {
  await stage.enter(page);
  await button(page, "特典コードを入力してはじめる").click();
  await expect(button(page, "適用")).toBeDisabled();
  for (const code of ["1", "2", "3", "4", "5"]) await apply(page, code, "不明なコードです");
  await apply(page, "HARU", "複数回入力に失敗しました");
  expect(await stage.received("ValidateRewardCode")).toHaveLength(5);
  await expect(button(page, "次へ進む")).toBeDisabled();

  await page.clock.setSystemTime(Date.now() + 10 * 60_000);
  await apply(page, "HARU", "春の応援を確認できました。");
  await apply(page, "A1TEST", "推薦コードを確認できました。");
  await expect(page.getByRole("listitem")).toHaveText([/^春の応援/]);

  await button(page, "次へ進む").click();
  await button(page, "電話番号で続ける").click({ trial: true });
  await page.mouse.click(195, 100);
  await pressBack(page);
  await continueByPhone(page, "09000009001");
  await expect(screen(page, "RegistrationStart")).toBeVisible();
  expect(await storedSignUpInput(page)).toMatchObject({ referralCode: "A1TEST", campaignCode: { code: "HARU" } });
});

test("while a code is held, the sheet comes back after a drag and after a restart", async ({ page, stage }) => {
  await stage.enter(page);
  await button(page, "特典コードを入力してはじめる").click();
  await apply(page, "A1TEST", "推薦コードを確認できました。");
  await page.reload();

  const heading = loginSheet(page).getByText("新規登録またはログイン");
  await heading.hover();
  await page.mouse.down();
  await page.mouse.move(195, 840, { steps: 10 });
  await expect(button(page, "電話番号で続ける")).not.toBeInViewport();
  await page.mouse.up();
  await expect(button(page, "電話番号で続ける")).toBeInViewport({ ratio: 1 });
  await button(page, "電話番号で続ける").click();
  await expect(page.getByRole("textbox", { name: "電話番号" })).toBeVisible();
});

test("a refused code is told in the server's words, a lost connection in ours", async ({ page, stage }) => {
  await stage.settings({ endedCampaigns: ["HARU"], featureFlagAmbassadorCampaign: true });
  await stage.enter(page);
  await button(page, "特典コードを入力してはじめる").click();
  await expect(page.getByText("特別推薦プログラム")).toBeVisible();
  await apply(page, "HARU", "期間内のキャンペーンコードではありません");

  await stage.next("ValidateRewardCode", { network: true, hold: "check" });
  await button(page, "適用").dblclick({ force: true });
  await stage.release("check");
  await answerAlert(page, "通信に失敗しました。");
  expect(await stage.received("ValidateRewardCode")).toHaveLength(2);
  await expect(button(page, "次へ進む")).toBeDisabled();
});

test("a member's campaign is listed once applied, and stays when the list cannot be read", async ({ page, stage }) => {
  test.skip(true, "waits for the settings");
  await enterQuietly(page, stage, { to: "/setting" });
  await button(page, "特典コード").click();
  await apply(page, "HARU", "春の応援を確認できました。");
  await expect(page.getByRole("listitem")).toHaveText([/^春の応援/]);

  await stage.next("getRewardCode", { network: true });
  await apply(page, "A1TEST", "推薦コードを確認できました。");
  await apply(page, "HARU", "このコードは使用できません");
  await expect(page.getByRole("listitem")).toHaveText([/^春の応援/]);
});
