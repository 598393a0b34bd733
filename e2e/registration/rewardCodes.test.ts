/*
 * Checks reward codes from the form through to the sign-up. An accepted code is kept across a
 * restart, holds the login sheet open and goes along with SignUpWithPhone; after that it is spent.
 * Five unknown codes in a row lock the form for a time, and tries made meanwhile are turned away
 * without asking the server.
 */
import { button } from "../stage/finding";
import { inputsOf } from "../stage/log";
import { openLink, pressBack } from "../stage/phone";
import { answerAlert, settled } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { applyCode, continueByPhone, loginSheet } from "./login";
import { signUp } from "./wizard";

test("five wrong codes lock the form for a while; right ones go along into the sign-up", async ({ page, stage }) => {
  test.slow();
  await stage.enter(page);
  await button(page, "特典コードを入力してはじめる").click();
  await expect(button(page, "適用")).toBeDisabled();
  for (const code of ["1", "2", "3", "4", "5"]) await applyCode(page, code, "不明なコードです");
  await applyCode(page, "HARU", "複数回入力に失敗しました");
  // HARU is a good code, yet as the sixth try it is not sent, so the count stays at five.
  expect(await stage.received("ValidateRewardCode")).toHaveLength(5);
  await expect(button(page, "次へ進む")).toBeDisabled();

  await page.clock.setSystemTime(Date.now() + 10 * 60_000);
  await applyCode(page, "HARU", "春の応援を確認できました。");
  await applyCode(page, "A1TEST", "推薦コードを確認できました。");
  // Only the campaign is listed; the referral code A1TEST is accepted without an entry.
  await expect(page.getByRole("listitem")).toHaveText([/^春の応援/]);

  await button(page, "次へ進む").click();
  await button(page, "電話番号で続ける").click({ trial: true });
  await settled(page);
  // Neither a press near the top edge nor Back may close the sheet while codes are held;
  // continueByPhone needs it open.
  await page.mouse.click(195, 100);
  await pressBack(page);
  await continueByPhone(page, "09000009001");
  await signUp(page);
  expect(await inputsOf(stage, "SignUpWithPhone")).toMatchObject([
    { referralCode: "A1TEST", campaignCode: { code: "HARU", name: "春の応援" } },
  ]);

  // The codes are used up: they neither hold the sheet open nor wait for the next person.
  await openLink(page, "velmoria://login");
  await button(page, "特典コードを入力してはじめる").click();
  await expect(button(page, "次へ進む")).toBeDisabled();
});

test("while a code is held, the sheet comes back after a drag and after a restart", async ({ page, stage }) => {
  await stage.enter(page);
  await button(page, "特典コードを入力してはじめる").click();
  await applyCode(page, "A1TEST", "推薦コードを確認できました。");
  await page.reload();

  const heading = loginSheet(page).getByText("新規登録またはログイン");
  await heading.hover();
  await page.mouse.down();
  await page.mouse.move(195, 840, { steps: 10 });
  // The drag takes the button out of view, and letting go must bring it back whole.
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
  await applyCode(page, "HARU", "期間内のキャンペーンコードではありません");

  await stage.next("ValidateRewardCode", { network: true, hold: "check" });
  // With force, the clicks do not wait for the button to be ready, so the second lands while the
  // first check is held. HARU and this one make two requests.
  await button(page, "適用").dblclick({ force: true });
  await stage.release("check");
  await answerAlert(page, "通信に失敗しました。");
  expect(await stage.received("ValidateRewardCode")).toHaveLength(2);
  await expect(button(page, "次へ進む")).toBeDisabled();
});
