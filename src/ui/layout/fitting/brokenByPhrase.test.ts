import { inWholePhrases } from "./brokenByPhrase";

test.each([
  "本人確認書類との|照合のため、|ご自身の|顔写真を|撮影してください",
  "著名人認証のため、|以下の|項目を|ご入力ください",
  "人気の|お相手の|閲覧といいねを|送ることができます。|いいねには|チケットが|必要です",
  "テンプレートを|タップして|メッセージ送信に|活用しましょう！",
])("a line may only end at the bars of %s", (phrases) => {
  const joined = inWholePhrases(phrases.replaceAll("|", ""));
  expect(joined.replace(/([^\u2060])(?=[^\u2060])/g, "$1|").replaceAll("\u2060", "")).toBe(phrases);
});
