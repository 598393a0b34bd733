/*
 * Sends likes through `sendLike` and compares the match record and the tickets left with what is
 * expected. Each case starts from a new world holding a man with tickets, a top-ranked woman and a
 * helper that sends from one to the other. The cases cover how likes in a row merge into one type
 * and add up in price, what remains when a message is turned down, that refusals change nothing,
 * and how a like to a skipped admirer makes the match.
 */
import type { LikeKind } from "~/features/send-like/model/approachTypes";
import { addMember } from "../members/newMember";
import { createEmptyWorld } from "../world";
import { decideLikeMessage, sendLike } from "./sendLike";

function meet(tickets = 1000) {
  const world = createEmptyWorld();
  const me = addMember(world, { gender: "Man", bonusTicket: tickets });
  const her = addMember(world, { gender: "Woman", fiveLevelRank: "Star5" });
  const send = (kind: LikeKind, approachMessage = "はじめまして", [from, to] = [me, her]) =>
    sendLike({ world, origin: "", me: from }, { targetUserId: to.id, kind, approachMessage, usecase: "Test" });
  return { world, me, her, send };
}

// The like itself costs 5 and is paid once. MessageLike adds 6, SuperLike 3, and HyperLike costs
// 50 in all, which gives 5 + 6 = 11, 5 + 3 + 6 = 14 and 5 + 6 + 50 = 61.
test.each<{ kinds: LikeKind[]; type: string; price: number; turnedDown: string }>([
  { kinds: ["MessageLike"], type: "MessageLike", price: 11, turnedDown: "NormalLike" },
  { kinds: ["SuperLike", "MessageLike"], type: "MessageLike", price: 14, turnedDown: "SuperLike" },
  { kinds: ["NormalLike", "MessageLike", "HyperLike"], type: "HyperMessageLike", price: 61, turnedDown: "HyperLike" },
  { kinds: ["UltraLike", "UltraLike"], type: "UltraLike", price: 400, turnedDown: "UltraLike" },
])("$kinds to a top member make one $type for $price", ({ kinds, type, price, turnedDown }) => {
  const { world, me, send } = meet();
  for (const kind of kinds) expect(send(kind).match.passedApproachMessage).toBeNull();
  expect(world.matches).toMatchObject([{ approachType: type }]);
  expect(me.bonusTicket).toBe(1000 - price);

  decideLikeMessage(world.matches[0]!, false);
  expect(world.matches).toMatchObject([{ approachType: turnedDown }]);
});

test.each<{ kind: LikeKind; message?: string; says: string }>([
  { kind: "MessageLike", message: " \n", says: "入力内容をご確認ください" },
  { kind: "MessageLike", message: "あ".repeat(101), says: "入力内容をご確認ください" },
  { kind: "NormalLike", says: "すでにいいね済みです" },
  { kind: "HyperLike", says: "チケットが足りません" },
])("a $kind that is refused with $says changes nothing", ({ kind, message, says }) => {
  // Of 54 tickets the first like takes 5. The 49 left are one short of a HyperLike.
  const { world, me, send } = meet(54);
  send("NormalLike");
  expect(() => send(kind, message)).toThrow(says);
  expect([me.bonusTicket, world.matches[0]?.approachType]).toEqual([49, "NormalLike"]);
});

test("a like to somebody whom one has skipped makes the match, after which no like follows", () => {
  const { world, me, her, send } = meet();
  send("NormalLike", "", [her, me]);
  world.matches[0]!.status = "Rejected";
  expect(send("NormalLike")).toMatchObject({ isMatched: true, isFirstMatch: true, match: { status: "Accepted" } });
  expect(() => send("UltraLike")).toThrow("すでにいいね済みです");
});
