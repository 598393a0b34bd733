type ByPhrase = typeof import("./brokenByPhrase");

// Left to itself, a line of Japanese ends after any letter, also in the middle of a word or before the last one.
export const brokenByPhrase = { wordBreak: "auto-phrase", textWrap: "pretty" } as object as ByPhrase["brokenByPhrase"];

/** The style sees to it here. */
export const inWholePhrases: ByPhrase["inWholePhrases"] = (children) => ({ children });
