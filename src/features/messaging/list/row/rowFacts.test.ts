/*
 * Checks the facts that `rowFactsOf` draws from a latest message and its viewer: who wrote last,
 * what may be read, and when to remind.
 */
import { rowFactsOf } from "./rowFacts";

const firstJudgedAt = "2026-06-01T00:00:00Z";
/**
 * Exactly 48 hours after the match, which is not yet late enough for a reminder; the cases that
 * add 1 ms go past the limit.
 */
const twoDaysLater = Date.parse("2026-06-03T00:00:00Z");
const viewer = {
  myId: 1,
  now: twoDaysLater,
  needsBlurOpponentMessage: false,
  hasUserMessage: false,
  isOverTimeLimit: false,
};

// `toMatchObject` compares just the facts a case names, so the others may differ unnoticed.
test.each([
  [{ userId: 2 }, {}, { isPartnerLast: true, isUnread: true, preview: "本文", needsRemind: false }],
  [{ userId: 2 }, { isOverTimeLimit: true }, { isUnread: false }],
  [{ userId: 2 }, { needsBlurOpponentMessage: true }, { preview: "メッセージが来ています" }],
  [{ userId: null }, { needsBlurOpponentMessage: true }, { preview: "メッセージが来ています", isPartnerLast: false }],
  [{ userId: 1 }, { needsBlurOpponentMessage: true }, { preview: "本文", isOwnLast: true, isUnread: false }],
  [{ userId: 2 }, { myId: undefined }, { preview: "" }],
  [{ type: "CommunicationOptions" }, { now: twoDaysLater + 1 }, { hasNoConversation: true, needsRemind: true }],
  [{}, { now: twoDaysLater + 1, hasUserMessage: true }, { needsRemind: false }],
] as const)("a latest message %j, seen with %j: %j", (latest, seen, facts) => {
  const latestMessage = { id: 9, type: "Text", body: "本文", ...latest } as const;
  const match = { opponentUserId: 2, firstJudgedAt, unreadMessageCount: 1, latestMessage };
  expect(rowFactsOf(match, { ...viewer, ...seen })).toMatchObject(facts);
});
