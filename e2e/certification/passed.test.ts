/*
 * Follows a man whose identity has just passed, from the announcement to the place its button
 * leads to. The review and the matches are prepared on the stage, then the app is loaded so that
 * it meets them. The number of partners waiting decides the target: the pickup tab in one test, a
 * message room in the other.
 */
import { addMatch, composer, woman } from "../messaging/steps";
import { allAnswered } from "../stage/answers";
import { addQuietMember, enterQuietly } from "../stage/entering";
import { button, text } from "../stage/finding";
import { pressBack } from "../stage/phone";
import { tab, title } from "../stage/screens";
import { expect, test } from "../stage/walk";
import { unidentified } from "./steps";

test("a passed identity is announced, and after the back button the next news still comes", async ({ page, stage }) => {
  const userId = await enterQuietly(page, stage, { ...unidentified, to: "/mypage" });
  await expect(tab(page, "マイページ", true)).toBeVisible();
  await stage.review({ userId, what: "identification", passed: true });
  await stage.addNews({ userId, type: "Action", kind: "IdentifyPassed" });
  await page.reload();
  await tab(page, "ピックアップ").click();
  await expect(title(page, "本人確認完了")).toBeVisible();
  await expect(text(page, "マッチングしたらやりとりを始めましょう。")).toBeVisible();
  await expect.poll(() => stage.received("AcceptedMatches")).toHaveLength(1);
  // The first look for matches must be finished before going back, so that the second request
  // counted below belongs to the announcement's return.
  await allAnswered(page);

  await pressBack(page);
  await expect.poll(() => stage.received("AcceptedMatches")).toHaveLength(2);
  await page.getByRole("link", { name: "続ける" }).click();
  await expect(tab(page, "ピックアップ", true)).toBeVisible();
});

test("with one partner waiting, the button leads into that room above the message list", async ({ page, stage }) => {
  const userId = await addQuietMember(stage, { ...woman, ...unidentified });
  // Two matches exist, but the member has already read the first. Only the partner who wrote is
  // waiting, so the button opens that room despite its label.
  await (await addMatch(stage, userId)).readBy(userId);
  await (await addMatch(stage, userId)).partnerWrites("はじめまして");
  await stage.review({ userId, what: "identification", passed: true });
  await stage.enter(page, { member: userId, to: "/message-list" });

  await expect(text(page, "お相手とのやりとりをはじめましょう！")).toBeVisible();
  await button(page, "ピックアップを見る").click();
  await expect(composer(page)).toBeVisible();
  await expect(text(page, "はじめまして")).toBeVisible();
  // The room lies above the list the member entered by, so going back ends there.
  await pressBack(page);
  await expect(tab(page, "やりとり", true)).toBeVisible();
});
