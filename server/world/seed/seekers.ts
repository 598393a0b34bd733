/*
 * Adds two members who are themselves hidden from the pickups and the search, but have the
 * features for seeking others switched on. The man also gets likes and visits towards members of
 * the crowd, who must be in the world before this runs.
 */
import { addApproach } from "../meeting/relations";
import { addMember } from "../members/newMember";
import type { World } from "../world";

const userSetting = { isPickupHidden: true, isSearchAndRecommendHidden: true };

/** Two members for whom the switches of the search and the recommendations are on. */
export function addSeekers(world: World) {
  const man = addMember(world, {
    id: 90,
    profile: { nickname: "そうすけ" },
    memberStatus: "Platinum",
    featureFlags: { featureFlagPlatinumPlan: true, featureFlagRecommendTab: true },
    userSetting,
  });
  for (const id of [200, 202, 204]) addApproach(world, man, world.members.get(id)!);
  // Member 200 is both liked and visited, while 206, 208 and 210 are visited without a like.
  for (const toUserId of [200, 206, 208, 210]) {
    world.footprints.push({
      id: world.nextId(),
      fromUserId: man.id,
      toUserId,
      createdAt: world.clock.text(),
      isRead: true,
    });
  }

  addMember(world, {
    id: 91,
    gender: "Woman",
    profile: { nickname: "ことは" },
    needsShowFirstLikeFromSearchGuide: true,
    needsShowFirstLikeFromTopPicksGuide: true,
    featureFlags: { featureFlagWomanToManSearchNormalLikeOneTicket: true },
    userSetting,
  });
}
