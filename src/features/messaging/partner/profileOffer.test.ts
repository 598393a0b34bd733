/*
 * Checks that a match past its limit loses the offer only if nobody has written, and that the
 * title turns on whether anything beyond the opening message exists.
 */
import { isWorthAnOffer, offerTextsOf } from "./profileOffer";

test.each([
  ["FirstSystemMessageWhenMatch", "WithinTimeLimit", true, "今すぐメッセージを送りましょう"],
  ["FirstSystemMessageWhenMatch", "OverTimeLimit", false, "今すぐメッセージを送りましょう"],
  ["Text", "OverTimeLimit", true, "あなたの返信を待っています！"],
] as const)("after a %s, %s: offered %s", (type, timeLimitStatus, isOffered, title) => {
  expect(isWorthAnOffer({ latestMessage: { id: 1, type }, timeLimitStatus })).toBe(isOffered);
  expect(offerTextsOf("さくら", [{ type }, { type: "FirstSystemMessageWhenMatch" }]).title).toContain(title);
});
