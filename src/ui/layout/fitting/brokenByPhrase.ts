import type { TextProps, TextStyle } from "react-native";

/**
 * For a few lines of Japanese: they end between phrases, and none is left with a single letter.
 * React Native cannot ask the phone for it yet, so `Text` joins the letters of each phrase.
 */
export const brokenByPhrase: TextStyle = {};

// A phrase ends at a space or a punctuation mark, or where its trailing hiragana do. The polite お and ご begin one.
const phraseEnd = /[、。！？\s]+|[ぁ-ん](?!合わ)(?=[^ぁ-ん、。！？ー]|[おご][^ぁ-ん])/g;

// Halves of an emoji and marks that belong to the letter before them must stay as they are.
const letter = "[^\\s\\ud800-\\udfff\\u0300-\\u036f\\u200d\\u3099\\u309a\\ufe00-\\ufe0f]";
const japanese = "[\\u3001-\\u3098\\u309b-\\u9fff\\uff01-\\uff9f]";
const insidePhrase = new RegExp(`${japanese}(?=${letter})|${letter}(?=${japanese})`, "g");

/** Invisible joiners leave the phone no place to break the text but between its phrases. A reader gets it without. */
export function inWholePhrases(text: string): Pick<TextProps, "children" | "accessibilityLabel"> {
  const phrases = text.replace(phraseEnd, (end) => (/[おご]/.test(end) ? end : `${end}\0`)).split("\0");
  return {
    children: phrases.map((phrase) => phrase.replace(insidePhrase, "$&\u2060")).join(""),
    accessibilityLabel: text,
  };
}
