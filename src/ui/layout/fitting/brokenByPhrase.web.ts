// Left to itself, a line of Japanese ends after any letter, also in the middle of a word.
export const brokenByPhrase = {
  wordBreak: "auto-phrase",
} as object as typeof import("./brokenByPhrase").brokenByPhrase;

/** The style sees to it here. */
export const inWholePhrases = (title: string) => title;
