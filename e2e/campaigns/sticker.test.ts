/*
 * Applies for a sticker from the my page and checks which certifications are still asked for
 * first. The first test takes one application through a form error, a refusal and a lost answer,
 * and counts the requests to show that no second application goes out. The second changes the
 * member on the server and returns to the page to see it follow.
 */
import { unidentified } from "../certification/steps";
import { refused } from "../news/steps";
import { enterQuietly } from "../stage/entering";
import { button, text } from "../stage/finding";
import { countOf, sent } from "../stage/log";
import { pressBack } from "../stage/phone";
import { answerAlert, title } from "../stage/screens";
import { expect, test } from "../stage/walk";

test("a sticker is applied for once, after the form is right and the server agrees, also on a bad line", async ({
  page,
  stage,
}) => {
  await enterQuietly(page, stage, { featureFlags: { featureFlagApplySticker: true }, to: "mypage" });
  await button(page, "ヴェルモリアステッカー").click();
  await button(page, "ステッカーを申し込む").click();

  const zipCode = page.getByRole("textbox", { name: "郵便番号" });
  // Six digits and a hyphen, with no address, so both errors must show at once.
  await zipCode.fill("123-456");
  await button(page, "申し込む").click();
  await expect(page.getByRole("alert")).toHaveText(["7桁の数字で入力してください", "住所を入力してください"]);

  await zipCode.fill("0600001");
  await page.getByRole("textbox", { name: "住所" }).fill("札幌市中央区1-1");
  await stage.next("ApplySticker", refused);
  await button(page, "申し込む").click();
  // The confirmation keeps the leading zero, while the request carries the number: 0600001 is sent
  // as 600001.
  await expect(text(page, "〒0600001")).toBeVisible();
  await button(page, "OK").click();
  await answerAlert(page, refused.error.message);

  // It arrives, but neither its answer nor the status can be read.
  await stage.next("ApplySticker", { lost: true, hold: "line" });
  await button(page, "申し込む").click();
  await button(page, "OK").dblclick();
  // The double press may add only one request to the refused one. The status failure is set after
  // this wait and before the release, so it is in place when the lost answer makes the page ask.
  await countOf(stage, "ApplySticker").toBe(2);
  await stage.next("GetStickerApplicationStatus", { network: true });
  await stage.release("line");
  await answerAlert(page, "通信に失敗しました。");
  await button(page, "申し込む").click();
  await button(page, "OK").click();
  await answerAlert(page, "申込ありがとうございます");
  const application = { input: { shippmentZipCode: 600001, shippmentAddress: "札幌市中央区1-1" } };
  // Still two requests after three confirmations: the last one found the application already
  // stored and sent nothing.
  expect(await sent(stage, "ApplySticker")).toMatchObject([application, application]);

  await button(page, "ヴェルモリアステッカー").click();
  await expect(text(page, "申込済みです。")).toBeVisible();
  await expect(button(page, "ステッカーを申し込む")).toBeDisabled();
});

test("what is still to be proved leads to where that can be done, and what is proved takes no press", async ({
  page,
  stage,
}) => {
  const featureFlags = { featureFlagApplySticker: true };
  const id = await enterQuietly(page, stage, { ...unidentified, featureFlags, to: "mypage" });
  await button(page, "ヴェルモリアステッカー").click();
  await button(page, /^職業証明/).click();
  await expect(title(page, "各種証明")).toBeVisible();

  // The proofs change on the server alone, so going back has to read them again for the two
  // buttons to go.
  await stage.changeMember(id, { status: "Active", identificationStatus: "Passed", jobCertificationStatus: "Passed" });
  await pressBack(page);
  await expect(button(page, /^職業証明/)).toBeHidden();
  await expect(button(page, /^本人確認/)).toBeHidden();
  await button(page, /^年収証明/).click();
  await expect(button(page, "年収証明をする")).toBeVisible();
});
