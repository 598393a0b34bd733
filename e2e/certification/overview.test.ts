/*
 * Checks what the overview of proofs shows for different records and where its rows lead. Each
 * test puts a member in a state, by entry fields or by a staged review, and reads the rows: done,
 * still open, refused or absent. Opening a row then leads to an introduction or to an alert.
 */
import { enterQuietly } from "../stage/entering";
import { button, text } from "../stage/finding";
import { answerAlert, tab, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { enterOverview, row } from "./steps";

test("an identified man finds job and income open, each with its introduction", async ({ page, stage }) => {
  await enterQuietly(page, stage);
  await tab(page, "マイページ").click();
  await page.getByRole("button", { name: "各種証明" }).click();
  await expect(row(page, "本人確認")).toContainText("済");
  await expect(row(page, "本人確認")).toBeDisabled();

  for (const [name, promise] of [
    ["職業証明", "毎日最大3名"],
    ["年収証明", "毎日最大2名"],
  ] as const) {
    await expect(row(page, name)).toContainText("未");
    await row(page, name).click();
    await expect(text(page, "信頼を証明し")).toBeVisible();
    await expect(text(page, promise)).toBeVisible();
    await button(page, "戻る").click();
  }
});

test("a refusal asks for another try only if a better picture would help", async ({ page, stage }) => {
  // Without an income in the profile the income row leads to an alert instead of the form, as
  // checked further down.
  const userId = await enterQuietly(page, stage, { to: "/mypage", profile: { income: "None" } });
  // A missing company name can be mended with another picture, so that row asks for a new
  // submission. The reason "Other" gives no such hope, and its row must not ask.
  await stage.review({ userId, what: "job", passed: false, reason: "NoCompanyName" });
  await stage.review({ userId, what: "income", passed: false, reason: "Other" });
  await page.getByRole("button", { name: "各種証明" }).click();
  await expect(row(page, "職業証明")).toContainText("詳細を確認し、再提出してください");
  await expect(row(page, "年収証明")).not.toContainText("再提出");

  await row(page, "年収証明").click();
  await answerAlert(page, "年収を設定してください");

  await row(page, "職業証明").click();
  await button(page, "職業証明をする").click();
  await button(page, "書類提出へ進む").click();
  await expect(text(page, "会社名が未記入となっているため")).toBeVisible();
});

test("the celebrity box is there only under its flag", async ({ page, stage }) => {
  await enterOverview(page, stage, { featureFlags: { featureFlagCelebrityCertification: false } });
  // The title and a known row come first, so that the celebrity row is looked for on a finished
  // page.
  await expect(title(page, "各種証明")).toBeVisible();
  await expect(row(page, "本人確認")).toContainText("済");
  await expect(row(page, "著名人認証")).toBeHidden();
});
