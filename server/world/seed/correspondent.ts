// A man who may write, call and see read marks, with a match of each kind.
import { HOUR, MINUTE } from "../clock";
import { markAsRead, writeMessage } from "../meeting/messages";
import { acceptApproach, addApproach } from "../meeting/relations";
import { addMember } from "../members/newMember";
import type { World } from "../world";

/**
 * Written in this order, one turn after another, so the array has to run from oldest to newest.
 */
const conversation = [
  { isMine: false, body: "はじめまして！いいねありがとうございます。" },
  { isMine: true, body: "こちらこそ、ありがとうございます。夜景がお好きなんですね。" },
  { isMine: false, body: "はい！先週行ったお店がとても素敵でした。" },
  { isMine: false, picture: { kind: "news", height: 600 } },
  { isMine: true, body: "いい眺めですね。よかったら今度、ご一緒しませんか？" },
] as const;

export function addCorrespondent(world: World) {
  const me = addMember(world, {
    id: 75,
    gender: "Man",
    age: 32,
    memberStatus: "Platinum",
    profile: { nickname: "しょうへい" },
    featureFlags: { featureFlagPlatinumPlan: true, featureFlagMessageListHeader: true },
    userSetting: { isPickupHidden: true, isSearchAndRecommendHidden: true },
  });
  // Runs something as if it were that many milliseconds ago and hands back its result, so the
  // records get past times.
  const ago = <T>(ms: number, happen: () => T) => world.clock.at(world.clock.now() - ms, happen);

  // He approaches and the partner accepts at the same moment. The partner must already be in the
  // world.
  function matchWith(partnerId: number, hoursAgo: number) {
    return ago(hoursAgo * HOUR, () => {
      const match = addApproach(world, me, world.members.get(partnerId)!);
      acceptApproach(world, match);
      return match;
    });
  }

  matchWith(280, 2);
  matchWith(282, 30);
  // The match is made 27 hours ago because the first message follows 26 hours ago; a smaller
  // number could put messages before their match.
  const match = matchWith(286, 27);
  const partner = world.members.get(286)!;
  // Turns are 12 minutes apart: turn 0 falls 26 hours ago, and turn 4 falls 48 minutes after it.
  conversation.forEach(({ isMine, ...content }, turn) =>
    ago(26 * HOUR - turn * 12 * MINUTE, () => {
      writeMessage({ world, me: isMine ? me : partner }, match.id, content);
      // Runs inside the same past moment, so both have read each message at the time it was
      // written and nothing is left unread.
      for (const reader of [me, partner]) markAsRead(world, reader, match.messages);
    }),
  );
}
