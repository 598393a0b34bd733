// Two members whose lists of likes hold every grade.
import type { ApproachType } from "~/api/generated";
import { HOUR } from "../clock";
import { addApproach } from "../meeting/relations";
import type { Member } from "../members/member";
import { addMember } from "../members/newMember";
import type { World } from "../world";

/**
 * Order is age here: partners are handed out one by one, each 5 hours further back, so the first
 * entry of a list is its newest like. Together with the 7 visitors, the three lists use up 21
 * partners for each member.
 */
const waiting: ApproachType[] = ["NormalLike", "NormalLike", "MessageLike", "SuperLike", "HyperLike", "UltraLike"];
const sent: ApproachType[] = ["NormalLike", "NormalLike", "SuperLike", "HyperLike"];
const skipped: ApproachType[] = ["NormalLike", "SuperLike", "HyperLike", "UltraLike"];
const visitorCount = 7;

const text = "はじめまして！プロフィールを読んで、休日の過ごし方が似ているなと思いました。ぜひお話ししてみたいです。";

/** Its partners are every second member of the crowd from `firstPartnerId` on, and so of one gender. */
function addLikesOf(world: World, me: Member, firstPartnerId: number) {
  let count = 0;
  // `count++` yields the old value for the id and leaves the new one for the time: the first
  // partner is `firstPartnerId` itself, 5 hours ago, and the 21st is 40 ids further on, 105 hours
  // ago.
  const withNextPartner = (happen: (partner: Member) => void) => {
    const partner = world.members.get(firstPartnerId + 2 * count++)!;
    world.clock.at(Date.now() - 5 * count * HOUR, () => happen(partner));
  };

  // The three newest visits, places 0 to 2, are unread.
  for (let place = 0; place < visitorCount; place++) {
    withNextPartner(({ id: fromUserId }) => {
      const createdAt = world.clock.text();
      world.footprints.push({ id: world.nextId(), fromUserId, toUserId: me.id, createdAt, isRead: place > 2 });
    });
  }
  for (const type of waiting) {
    withNextPartner((partner) => {
      const like = addApproach(world, partner, me, type);
      // Only this grade carries a text, which is attached to the like that addApproach returns.
      if (type === "MessageLike") like.likeMessage = { text, hasPassed: true, typeWithout: "NormalLike" };
    });
  }
  for (const type of sent) withNextPartner((partner) => addApproach(world, me, partner, type));
  for (const type of skipped) withNextPartner((partner) => (addApproach(world, partner, me, type).status = "Rejected"));
}

export function addLikeSamples(world: World) {
  const hidden = { isPickupHidden: true, isSearchAndRecommendHidden: true };
  const man = addMember(world, {
    id: 70,
    gender: "Man",
    profile: { nickname: "たくみ" },
    memberStatus: "Platinum",
    activeWebSubscription: { productId: 46, expiredAt: world.clock.text(60 * 24 * HOUR), isCanceled: false },
    bonusTicket: 300,
    featureFlags: { featureFlagAppeal: true },
    userSetting: hidden,
  });
  const woman = addMember(world, {
    id: 71,
    gender: "Woman",
    profile: { nickname: "さおり" },
    memberStatus: "Ladies",
    featureFlags: { featureFlagLadiesPlan: true },
    userSetting: hidden,
  });
  // Even crowd ids are women and odd ones men, so the man gets partners 200 to 240 and the woman
  // 201 to 241. All of them must be in the world by now.
  addLikesOf(world, man, 200);
  addLikesOf(world, woman, 201);
}
