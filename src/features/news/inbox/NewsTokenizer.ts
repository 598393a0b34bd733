import { MarkedTokenizer } from "react-native-marked";

const asLetters = (text = "") => text.replace(/[^\s*]/g, "あ");

/** Markdown expects spaces between words, and Japanese sets none. */
export class NewsTokenizer extends MarkedTokenizer {
  /** Beside a letter, a mark such as 」 would keep `**` from opening or closing. */
  override emStrong(src: string, maskedSrc: string, prevChar?: string) {
    if (!src.startsWith("**")) return super.emStrong(src, maskedSrc, prevChar);
    const found = super.emStrong(asLetters(src), asLetters(maskedSrc), asLetters(prevChar));
    if (!found) return undefined;
    const raw = src.slice(0, found.raw.length);
    const text = found.type === "strong" ? raw.slice(2, -2) : raw.slice(1, -1);
    return { ...found, raw, text, tokens: this.lexer.inlineTokens(text) };
  }

  /** The address ends where the Japanese goes on. */
  override url(src: string) {
    return super.url(/^[!-~]*/.exec(src)![0]);
  }
}
