/*
 * Exercises the identity check that runs in a frame inside the app, from its introduction to the
 * return that puts the member under review. The return can come through the link in the frame,
 * through an app link, or through a fresh start at the overview's address. The tests hold, fail or
 * count MarkQuickTrustIdentificationReturned to see when a return is recorded. They also cover
 * breaking off, failing to start and going back.
 */
import type { Page } from "@playwright/test";
import { allAnswered } from "../stage/answers";
import { enterQuietly } from "../stage/entering";
import { button, text } from "../stage/finding";
import { openLink, pressBack } from "../stage/phone";
import { alertBox, answerAlert, overlay, tab, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { enterOverview, row, unidentified } from "./steps";

/**
 * The flag replaces the photograph form by the check in the frame for a member who is still
 * unidentified.
 */
const quick = { ...unidentified, featureFlags: { featureFlagUseQuickTrustIdentification: true } };
const returnLink = (page: Page) => page.frameLocator("iframe").getByText("提出してアプリに戻る");

test("the check is broken off only on purpose, and its return is recorded before the overview opens", async ({
  page,
  stage,
}) => {
  await enterOverview(page, stage, quick);
  await row(page, "本人確認").click();
  await button(page, "本人確認をする").click();
  await expect(returnLink(page)).toBeVisible();

  // The phone's back button and the one on the page ask the same question. Cancelling stays in the
  // check; confirming returns to the introduction, where a new check can start.
  await pressBack(page);
  await answerAlert(page, "本人確認を中断しますか？", "キャンセル");
  await button(page, "戻る").click();
  await answerAlert(page, "本人確認を中断しますか？", "中断して戻る");

  await button(page, "本人確認をする").click();
  // Held so that the app link below arrives while the first return is still being recorded. The
  // page must wait under its overlay, and the count must stay at one.
  await stage.next("MarkQuickTrustIdentificationReturned", { hold: "return" });
  await returnLink(page).click();
  await expect.poll(() => stage.received("MarkQuickTrustIdentificationReturned")).toHaveLength(1);
  await openLink(page, "velmoria://member-status?from=quicktrust");
  await expect(returnLink(page)).toBeVisible();
  await expect(overlay(page)).toBeVisible();

  await stage.release("return");
  await expect(row(page, "本人確認")).toContainText("審査が終わるまでお待ちください");
  await expect(alertBox(page)).toBeHidden();
  await expect.poll(() => stage.received("MarkQuickTrustIdentificationReturned")).toHaveLength(1);
  await pressBack(page);
  await expect(tab(page, "マイページ", true)).toBeVisible();
});

test("a return that starts the app without a line is recorded by the overview; without a check it is none", async ({
  page,
  stage,
}) => {
  // The address claims a return, but no check was ever started, so nothing may be recorded.
  await enterQuietly(page, stage, { ...quick, to: "/member-status?from=quicktrust" });
  await row(page, "本人確認").click();
  await button(page, "本人確認をする").click();
  await expect(returnLink(page)).toBeVisible();
  expect(await stage.received("MarkQuickTrustIdentificationReturned")).toEqual([]);

  await stage.next("MarkQuickTrustIdentificationReturned", { status: 502 });
  // A full page load, so nothing the app held in memory survives. The overview has to deal with
  // the return itself, and the 502 queued above must not keep the row from showing the review.
  await page.goto("/member-status?from=quicktrust");
  await expect(row(page, "本人確認")).toContainText("審査が終わるまでお待ちください");
});

test("a return is recorded also on a phone without free storage", async ({ page, stage }) => {
  await enterOverview(page, stage, quick);
  // Replaces setItem in the page already open, so each later attempt to store something throws.
  // The steps below stay within that page, since a new load would bring the real method back.
  await page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new Error("full");
    };
  });
  await row(page, "本人確認").click();
  await button(page, "本人確認をする").click();
  await returnLink(page).click();
  await expect(row(page, "本人確認")).toContainText("審査が終わるまでお待ちください");
});

test("a birthday that could not be read is asked for again, and a session without address is told", async ({
  page,
  stage,
}) => {
  // One failure meets the reading when the introduction opens, the other the new attempt made by
  // the button.
  await stage.next("UserInfoForIdentify", { status: 500 }, { times: 2 });
  await enterOverview(page, stage, quick);
  await row(page, "本人確認").click();
  await expect.poll(() => stage.received("UserInfoForIdentify")).toHaveLength(1);
  // With the first reading over, the click below has to ask again instead of joining a request
  // under way.
  await allAnswered(page);
  await button(page, "本人確認をする").click();
  await answerAlert(page, "本人確認に必要な情報が取得できません");

  // Both failures are used up, so the birthday can be read now, and what stops this attempt is the
  // session.
  await stage.next("CreateQuickTrustVerificationSession", { answer: { verificationUrl: "" } });
  await button(page, "本人確認をする").click();
  await answerAlert(page, "システムエラー");
  await button(page, "本人確認をする").click();
  await expect(returnLink(page)).toBeVisible();
});

test("under review the introduction gives way to the overview, and the way back is free", async ({ page, stage }) => {
  const id = await enterOverview(page, stage, quick);
  await row(page, "本人確認").click();
  await expect(text(page, "顔認証の実施")).toBeVisible();
  // The introduction is still open when the review begins. Entering again through trust mode must
  // show the overview in its place.
  await stage.changeMember(id, { identificationStatus: "Screening" });
  await openLink(page, "velmoria://trust-mode");
  await button(page, "証明をする").click();
  await expect(row(page, "本人確認")).toContainText("審査が終わるまでお待ちください");
  // No question about breaking off comes up here. The steps back lead through trust mode and the
  // overview to the my page, and the outdated introduction is no longer among them.
  await pressBack(page);
  await expect(title(page, "トラストモード")).toBeVisible();

  await pressBack(page);
  await expect(title(page, "各種証明")).toBeVisible();
  await pressBack(page);
  await expect(tab(page, "マイページ", true)).toBeVisible();
});
