/*
 * Checks where the joiners go in the native variant, and that the spoken label is free of them.
 */
import { createElement } from "react";
import { inWholePhrases } from "./brokenByPhrase";

jest.unmock("./brokenByPhrase");

test.each([
  "本人確認書類との|照合のため、|ご自身の|顔写真を|撮影してください",
  "著名人認証のため、|以下の|項目を|ご入力ください",
  "人気の|お相手の|閲覧といいねを|送ることができます。|いいねには|チケットが|必要です",
  "テンプレートを|タップして|メッセージ送信に|活用しましょう！",
  "taro@example.jp 宛に|メールで|認証コードを|送りました",
  "以下より|お問い合わせください",
  "購入後すぐに|プラチナプランに|切り替わります",
])("a line may only end at the bars of %s", (phrases) => {
  // The bars only mark the expected breaks, so they are taken out before joining and put back
  // wherever no joiner holds two letters together.
  const joined = String(inWholePhrases(phrases.replaceAll("|", "")).children);
  // A line does not end inside a foreign word by itself, and may end after its space.
  expect(joined.replace(/(?<![\u2060\0-~]|^)(?=[^\u2060])/g, "|").replaceAll("\u2060", "")).toBe(phrases);
});

test("a reader gets the whole sentence, without joiners", () => {
  const inBold = createElement("b", null, "1週\u2060間は");
  const link = createElement("a", { text: "ヘルプ" } as object);
  expect(inWholePhrases(["休会すると", inBold, link]).accessibilityLabel).toBe("休会すると1週間はヘルプ");
});

test("emoji stay whole", () => {
  const family = "👨‍👩‍👧";
  // Only さ and ん are joined: half an emoji takes no joiner, and the phrase ends after ん.
  expect(inWholePhrases(`${family}さん1️⃣`).children).toEqual([`${family}さ\u2060ん1️⃣`]);
});
