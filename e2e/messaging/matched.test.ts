/*
 * Follows the announcement that appears when a like is returned, and the ways out of it: a
 * greeting, the room, the plans and the identity check. Each test starts from likeBack, which has
 * the admirer's like stored before the page opens, and then checks which screens lie beneath the
 * one it was led to.
 */
import type { Page } from "@playwright/test";
import type { MemberChange } from "../../server/control/memberRecord";
import { unidentified } from "../certification/steps";
import { addQuietMember } from "../stage/entering";
import { button, text } from "../stage/finding";
import { openLink } from "../stage/phone";
import { answerAlert, tab, title } from "../stage/screens";
import type { Stage } from "../stage/stage";
import { expect, test } from "../stage/walk";
import { composer, freeMan, ownMessages, paidMan, rows, woman } from "./steps";

const announcement = (page: Page) => page.getByRole("heading", { name: "マッチングしました" });

/**
 * The admirer is a woman for a man and a paying man otherwise. His or her like must be on the
 * server before the page enters, because the member's own like then completes the match and brings
 * up the announcement.
 */
async function likeBack(page: Page, stage: Stage, fields: MemberChange) {
  const member = await addQuietMember(stage, fields);
  const admirer = await stage.addMember(fields.gender === "Man" ? woman : paidMan);
  await stage.act(admirer.id, "Swipe", { swipeInput: { targetUserId: member, swipedType: "Like" } });
  await stage.enter(page, { member, to: "/approach" });
  await button(page, "いいね").click();
  await expect(announcement(page)).toBeVisible();
}

test("a greeting is checked, survives a refusal, and reaches the room once", async ({ page, stage }) => {
  await likeBack(page, stage, woman);
  await expect(composer(page).nth(1)).toHaveValue(/^たけるさんはじめまして、さくらといいます。/);
  // A full-width space counts as empty too. One notice is expected, so the prefilled second
  // composer stays without one.
  await composer(page).first().fill("　");
  await button(page, "送信").first().click();
  await expect(text(page, "メッセージを入力してください。")).toHaveCount(1);

  await composer(page).nth(1).fill("よろしくお願いします");
  await stage.next("SendMessage", { error: { message: "いまは送信できません" } });
  await button(page, "送信").nth(1).click();
  await answerAlert(page, "いまは送信できません");
  // The refused greeting is still in its field. This double click sends it once more, which makes
  // two SendMessage requests with the refused one.
  await button(page, "送信").nth(1).dblclick();
  await expect(announcement(page)).toBeHidden();

  await openLink(page, "velmoria://message-list/messaging");
  await rows(page).click();
  await expect(ownMessages(page)).toContainText(["よろしくお願いします"]);
  // The greeting has been sent, so it must not come back as a draft in the room.
  await expect(composer(page)).toHaveValue("");
  await expect.poll(() => stage.received("SendMessage")).toHaveLength(2);
});

test("the way to the room closes the announcement, and back leads to the list", async ({ page, stage }) => {
  await likeBack(page, stage, woman);
  await button(page, "やりとりへ").click();
  await expect(button(page, "ビデオ通話")).toBeVisible();
  await button(page, "戻る").click();
  await expect(tab(page, "やりとり", true)).toBeVisible();
  await expect(rows(page)).toContainText("メッセージを送りましょう");
});

test("a man without a plan is led to the plans, over the my page", async ({ page, stage }) => {
  await likeBack(page, stage, freeMan);
  await expect(button(page, "送信")).toHaveCount(0);
  await button(page, "有料会員になる").click();
  // The plans can be left by a button of either name. Beneath them lies the my page, not the
  // approach page the member came from.
  await page.getByRole("button", { name: /^(戻る|閉じる)$/ }).click();
  await expect(tab(page, "マイページ", true)).toBeVisible();
});

test("a member without an identity check is led there, over the certificates", async ({ page, stage }) => {
  // The later spread wins, so unidentified replaces what woman says about the same fields.
  await likeBack(page, stage, { ...woman, ...unidentified });
  await button(page, "本人確認をする").click();
  await expect(title(page, "本人確認")).toBeVisible();
  await button(page, "戻る").click();
  await expect(title(page, "各種証明")).toBeVisible();
  await button(page, "戻る").click();
  await expect(tab(page, "マイページ", true)).toBeVisible();
});
