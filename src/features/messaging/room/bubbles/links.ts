// Only what plainly is a web address: the package's own finder takes "30分" for a telephone number.
// Japanese sets no space after an address, so it ends with the last Latin sign that is no punctuation.
export const webAddressPattern = /(?<![\w@.])(?:https?:\/\/|www\.)[!-~]*[\w/=#%&+~-]/gi;

/** Without a scheme it would be taken for a path inside the app. */
export const addressOfLink = (text: string) => (/^www\./i.test(text) ? `https://${text}` : text);
