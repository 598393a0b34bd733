import { addMember } from "../members/newMember";
import type { World } from "../world";

/** A member who meets all that the day's cards can show: tutorial, notices, trust mode and the paid continuation. */
export function addPickupNewcomer(world: World) {
  addMember(world, {
    id: 60,
    profile: { nickname: "いつき", jobCategoryId: 28 },
    needsShowPickupTutorial: true,
    jobCertificationStatus: "Passed",
    isTrustMode: true,
    featureFlags: { featureFlagContinuousPickup: true, featureFlagTrustMode: true },
    userSetting: { isPickupHidden: true, isSearchAndRecommendHidden: true },
  });
}
