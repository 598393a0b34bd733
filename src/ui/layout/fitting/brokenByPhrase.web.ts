type ByPhrase = typeof import("./brokenByPhrase");

// Left to itself, a line of Japanese ends after any letter, also in the middle of a word.
export const brokenByPhrase = { wordBreak: "auto-phrase" } as object as ByPhrase["brokenByPhrase"];

/** The style sees to it here. */
export const inWholePhrases: ByPhrase["inWholePhrases"] = (children) => ({ children });
