/*
 * Checks how `NewsTokenizer` splits Japanese text, where bold marks and addresses touch the words
 * around them. Each body runs through the real lexer, and the tokens are written out as a short
 * notation that is compared with the expected string.
 */
import { MarkedLexer, type Token } from "react-native-marked";
import { NewsTokenizer } from "./NewsTokenizer";

/** `<words>` in bold, `[words](address)` for what leads somewhere. */
const drawn = (tokens: Token[] = []): string =>
  tokens
    .map((token) => {
      // Nested tokens come before `text`, which for a bold token still holds the raw source, so a
      // link inside bold would be missed.
      const inner = "tokens" in token && token.tokens ? drawn(token.tokens) : "text" in token ? token.text : "";
      if (token.type === "strong") return `<${inner}>`;
      return token.type === "link" ? `[${inner}](${token.href})` : inner;
    })
    .join("");

// Covers both what must change and what must not: stars standing alone and stars inside code
// remain as written.
test.each([
  [
    "詳細はhttps://example.com/a?b=1をご覧ください",
    "詳細は[https://example.com/a?b=1](https://example.com/a?b=1)をご覧ください",
  ],
  ["（https://example.com/a）。", "（[https://example.com/a](https://example.com/a)）。"],
  ["me@example.comまで", "[me@example.com](mailto:me@example.com)まで"],
  ["[こちら](https://example.com/秋)へ", "[こちら](https://example.com/秋)へ"],
  ["今年の**「秋のキャンペーン」**を、**冬**にも", "今年の<「秋のキャンペーン」>を、<冬>にも"],
  ["**ご注意！**本日**20%OFF**です", "<ご注意！>本日<20%OFF>です"],
  [
    "全プラン**50%**オフ、**[こちら](https://example.com)**から",
    "全プラン<50%>オフ、<[こちら](https://example.com)>から",
  ],
  ["「A*」と「B*」の料金", "「A*」と「B*」の料金"],
  ["2 ** 3 と `**「」**を`", "2 ** 3 と **「」**を"],
])("%s", (body, shown) => {
  expect(drawn(MarkedLexer(body, { gfm: true, tokenizer: new NewsTokenizer() }))).toBe(shown);
});
