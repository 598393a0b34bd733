/*
 * Drives the campaign's entry page and the forms behind it as a member would, against a staged
 * server. Each test puts the member in a given state, opens the campaign link and judges both the
 * screen and the requests that were sent. Answers that must fail, wait or differ are set with
 * stage.next before the step that asks for them, since the request would otherwise get its usual
 * answer.
 */
import type { Page } from "@playwright/test";
import { row, unidentified } from "../certification/steps";
import { refused } from "../news/steps";
import { enterQuietly } from "../stage/entering";
import { button, text } from "../stage/finding";
import { sent } from "../stage/log";
import { openLink, pressBack } from "../stage/phone";
import { alertBox, answerAlert, homeTabs, tab, title } from "../stage/screens";
import { expect, test } from "../stage/walk";

const agreement = (page: Page) => page.getByRole("checkbox");

test("a refused entry can be sent again, and an accepted one stands when the reload fails", async ({ page, stage }) => {
  // 60 is the lowest rate that may enter; the next test takes 59 and is kept out.
  await enterQuietly(page, stage, { profileInputRate: 60, to: "someone-vl-entry" });
  await expect(button(page, "応募する")).toBeDisabled();
  await agreement(page).click();
  await stage.next("EntrySomeone", refused);
  await button(page, "応募する").click();
  await answerAlert(page, "エラーが発生しました");
  await expect(agreement(page)).toBeChecked();
  // The refusal makes the page read the round a second time, so the failure set below can only hit
  // the third read.
  await expect.poll(() => sent(stage, "Someone")).toHaveLength(2);

  await stage.next("Someone", { network: true });
  // The double press must make one entry: one refused and one accepted give the two counted at the
  // end.
  await button(page, "応募する").dblclick();
  await expect(text(page, "エントリーありがとうございます")).toBeInViewport();
  await expect.poll(() => sent(stage, "Someone")).toHaveLength(3);
  // The third read has failed by now, so this state can only come from the accepted entry itself.
  await expect(button(page, "応募済み")).toBeDisabled();
  await expect(alertBox(page)).toBeHidden();
  expect(await sent(stage, "EntrySomeone")).toHaveLength(2);
  await pressBack(page);
  await expect(homeTabs(page)).toBeVisible();
});

test("a thin profile cannot enter, and is led to the my page", async ({ page, stage }) => {
  await enterQuietly(page, stage, { profileInputRate: 59, to: "someone-vl-entry/2" });
  await agreement(page).click();
  await expect(button(page, "応募する")).toBeDisabled();
  await expect(button(page, "本人確認")).toBeHidden();
  await button(page, "プロフィール入力率60%以上").click();
  await expect(button(page, "設定")).toBeVisible();
});

test("a member whose papers are being checked reads that, instead of an entry", async ({ page, stage }) => {
  await enterQuietly(page, stage, { ...unidentified, identificationStatus: "Screening", to: "someone-vl-entry/2" });
  await button(page, "本人確認").click();
  await expect(title(page, "各種証明")).toBeVisible();
  await expect(row(page, "本人確認")).toContainText("審査が終わるまでお待ちください");
});

test("a chosen member's form gets the nickname exactly as it is", async ({ page, stage }) => {
  // Unescaped in an address, & would end the value and # would start the fragment; $& in a
  // replacement string would insert the matched text.
  const nickname = "A&B#花 $&";
  await enterQuietly(page, stage, { passedSomeoneIds: [1], profile: { nickname }, to: "someone-vl-entry/1" });
  await button(page, "フォームに回答する").click();
  await expect(title(page, "あの人とデート！参加確定フォーム")).toBeVisible();
  await expect(page.frameLocator("iframe").getByText(nickname, { exact: true })).toBeVisible();
});

test("the link waits for the member's record, which names the round", async ({ page, stage }) => {
  // Holds up to nine reads of the record, so a repeated read cannot slip through before the
  // release.
  await stage.next("CurrentUser", { hold: "record" }, { times: 9 });
  await enterQuietly(page, stage, { featureFlags: { featureFlagActiveSomeoneId: 3 }, to: "someone-vl-entry" });
  await expect(title(page, "あの人とデート！応募")).toBeVisible();
  await stage.release("record");
  await expect(button(page, "応募する")).toBeVisible();
  // Exactly one request, with round 3 from the record: nothing was asked while the round was still
  // unknown.
  expect(await sent(stage, "Someone")).toEqual([{ someoneId: 3 }]);
});

test("the link's page closes onto the tab that the member was on", async ({ page, stage }) => {
  await enterQuietly(page, stage);
  await tab(page, "マイページ").click();
  await expect(button(page, "設定")).toBeVisible();
  await openLink(page, "velmoria://someone-vl-entry");
  await expect(button(page, "応募する")).toBeVisible();
  await pressBack(page);
  await expect(tab(page, "マイページ")).toHaveAttribute("aria-selected", "true");
});

test("the waiting list has a form of its own, and who was not chosen has none", async ({ page, stage }) => {
  await stage.next("Someone", { answer: { screeningStatus: "Pending" } });
  await enterQuietly(page, stage, { to: "someone-vl-entry/1" });
  await expect(title(page, "繰り上げ当選参加希望の方はこちら")).toBeVisible();
  await button(page, "フォームに回答する").click();
  await expect(title(page, "あの人とデート！参加希望フォーム")).toBeVisible();

  // The same link is opened again without a reload, so the page has to ask anew to show the other
  // result.
  await stage.next("Someone", { answer: { screeningStatus: "Ashikiri" } });
  await openLink(page, "velmoria://someone-vl-entry/1");
  await expect(title(page, "選考結果のお知らせ")).toBeVisible();
  await expect(button(page, "フォームに回答する")).toBeHidden();
});
