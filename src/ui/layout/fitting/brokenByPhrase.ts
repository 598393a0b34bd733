import { Children, isValidElement, type ReactNode } from "react";
import type { TextProps, TextStyle } from "react-native";

/**
 * For a few lines of Japanese: they end between phrases, and none is left with a single letter.
 * React Native cannot ask the phone for it yet, so `Text` joins the letters of each phrase.
 */
export const brokenByPhrase: TextStyle = {};

// A phrase ends at a space or a punctuation mark, or where its trailing hiragana do. The polite お and ご begin one.
const phraseEnd = /[、。！？\s]+|[ぁ-ん](?!合わ|替)(?=[^ぁ-ん、。！？ー]|[おご][^ぁ-ん])/g;

// Halves of an emoji and marks that belong to the letter before them must stay as they are.
const letter = "[^\\s\\ud800-\\udfff\\u0300-\\u036f\\u200d\\u3099\\u309a\\ufe00-\\ufe0f]";
const japanese = "[\\u3001-\\u3098\\u309b-\\u9fff\\uff01-\\uff9f]";
const insidePhrase = new RegExp(`${japanese}(?=${letter})|${letter}(?=${japanese})`, "g");

function joined(text: string) {
  const phrases = text.replace(phraseEnd, (end) => (/[おご]/.test(end) ? end : `${end}\0`)).split("\0");
  return phrases.map((phrase) => phrase.replace(insidePhrase, "$&\u2060")).join("");
}

/** What stands in bold or leads somewhere has its words in `text`, or between its tags. */
const wordsOf = (content: ReactNode): string =>
  Children.toArray(content)
    .map((part) =>
      isValidElement<{ text?: string; children?: ReactNode }>(part)
        ? (part.props.text ?? wordsOf(part.props.children))
        : part,
    )
    .join("")
    .replaceAll("\u2060", "");

/** Invisible joiners leave the phone no place to break a text but between its phrases. A reader gets it without. */
export function inWholePhrases(content: ReactNode): Pick<TextProps, "children" | "accessibilityLabel"> {
  return {
    children: Children.map(content, (part) => (typeof part === "string" ? joined(part) : part)),
    accessibilityLabel: wordsOf(content),
  };
}
