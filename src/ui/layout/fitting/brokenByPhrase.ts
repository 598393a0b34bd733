import type { TextStyle } from "react-native";

/**
 * For a few lines of Japanese. React Native cannot ask the phone for it yet: there `Text` makes the lines that
 * have this style equally long, so that none is left with a single letter.
 */
export const brokenByPhrase: TextStyle = {};

const WORD_JOINER = "\u2060";

// A phrase ends at a punctuation mark, or where its trailing hiragana do. The polite お and ご begin one.
const phraseEnd = /[、。！？]+|[ぁ-ん](?=[^ぁ-ん、。！？ー]|[おご][^ぁ-ん])/g;

/** For a title that wraps. Invisible joiners leave the phone no place to break it but between its phrases. */
export function inWholePhrases(title: string) {
  const phrases = title.replace(phraseEnd, (end) => (/[おご]/.test(end) ? end : `${end}\0`)).split("\0");
  return phrases.map((phrase) => [...phrase].join(WORD_JOINER)).join("");
}
