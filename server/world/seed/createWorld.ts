/*
 * Builds the whole seeded world in memory: it starts from an empty world and hands the same object
 * to one seeding function after another, each of which adds its share. Later steps look up members
 * by id that earlier ones added, so the order of the calls matters. The history step written here
 * winds the world's clock back before each like, message and visit, so that each gets a time in
 * the past, and then returns the clock to the present.
 */
import { HOUR, MINUTE } from "../clock";
import { acceptApproach, addApproach, addMessage } from "../meeting/relations";
import { createEmptyWorld, type World } from "../world";
import { addCertificationMembers } from "./certifications";
import { addAccountSamples } from "./accountSamples";
import { addCampaigner } from "./campaigner";
import { addCorrespondent } from "./correspondent";
import { addCrowd } from "./crowd";
import { addFixedPictures } from "./fixedPictures";
import { addLikeSamples } from "./likeSamples";
import { addFirstNews } from "./news";
import { addPickupNewcomer } from "./pickupNewcomer";
import { addPlanShoppers } from "./planShoppers";
import { addProfileSamples } from "./profileSamples";
import { addRegulars } from "./regulars";
import { addSeekers } from "./seekers";

const conversation = [
  "はじめまして！マッチングありがとうございます。",
  "こちらこそ、ありがとうございます。コーヒーお好きなんですね☕",
  "はい、休みの日はだいたい喫茶店にいます。おすすめのお店はありますか？",
];

/** Likes, matches and visits of members 1 and 2, so that their badges and lists have something to show. */
function addHistory(world: World) {
  const member = (id: number) => world.members.get(id)!;
  const startedAt = world.clock.now();
  // Counts back from the one `startedAt` and not from the clock's current time, so repeated calls
  // do not add up.
  const ago = (ms: number) => world.clock.set(startedAt - ms);
  const visit = (fromUserId: number, toUserId: number, { isRead }: { isRead: boolean }) =>
    world.footprints.push({ id: world.nextId(), fromUserId, toUserId, createdAt: world.clock.text(), isRead });

  for (const [me, partners] of [
    [member(1), [100, 102, 104]],
    [member(2), [101, 103]],
  ] as const) {
    partners.forEach((id, place) => {
      // Places 0, 1 and 2 lie 3, 33 and 63 hours back, so the first partner of each list is the
      // newest match.
      ago((place * 30 + 3) * HOUR);
      const match = addApproach(world, member(id), me);
      acceptApproach(world, match);
      if (place === 0) return; // The newest match has no message yet.

      conversation.forEach((body, turn) => {
        // Messages follow the match at steps of 20 minutes: for place 1, matched 33 hours ago, the
        // first comes 32 hours 40 minutes ago and the third 32 hours ago.
        ago((place * 30 + 3) * HOUR - (turn + 1) * 20 * MINUTE);
        // Before a new message goes in, the earlier ones are marked as read by both sides. `??=`
        // keeps my reading time if there is one, and the partner gets the same time. The third
        // message comes from the partner and no later turn touches it, so this loop never marks
        // it.
        for (const { readAt } of match.messages) readAt[id] = readAt[me.id] ??= world.clock.text();
        addMessage(world, match, { userId: turn % 2 === 0 ? id : me.id, type: "Text", body });
      });
    });
  }

  ago(2 * HOUR);
  for (const id of [106, 108, 110, 112, 2]) addApproach(world, member(id), member(1));
  for (const id of [105, 107, 109]) addApproach(world, member(id), member(2));

  for (const [me, first] of [
    [member(1), 114],
    [member(2), 111],
  ] as const) {
    // Four groups of three ids, two apart so that they stay within one gender of the crowd. For
    // member 1, with `first` 114: liked 114 to 118, turned down 120 to 124, visitors 126 to 130,
    // visited 132 to 136.
    for (const place of [0, 1, 2]) {
      ago((place * 26 + 5) * HOUR);
      addApproach(world, me, member(first + 2 * place));
      addApproach(world, member(first + 6 + 2 * place), me).status = "Rejected";
      visit(first + 12 + 2 * place, me.id, { isRead: place > 0 });
      visit(me.id, first + 18 + 2 * place, { isRead: false });
    }
  }

  // Ends the backdating. The appeals below and the seeding steps after this one read the same
  // clock and would otherwise count from 57 hours ago.
  world.clock.set(Date.now());
  for (const userId of [141, 143]) {
    world.appeals.push({ id: world.nextId(), userId, kind: "paid", endedAt: world.clock.now() + HOUR });
  }
}

/** The made-up world as it is at every start. */
export function createWorld() {
  const world = createEmptyWorld();
  addRegulars(world);
  addCrowd(world);
  // Needs the regulars 1 and 2 and the crowd from 100 on: its lookups assert that the member
  // exists. The news, like samples and seekers below lean on those first two steps in the same
  // way.
  addHistory(world);
  addFirstNews(world);
  addProfileSamples(world);
  addPickupNewcomer(world);
  addAccountSamples(world);
  addSeekers(world);
  addPlanShoppers(world);
  addLikeSamples(world);
  addFixedPictures(world);
  addCertificationMembers(world);
  addCorrespondent(world);
  addCampaigner(world);
  return world;
}
