// Members for the roads of certification that the regulars cannot take.
import { addMember } from "../members/newMember";
import type { World } from "../world";

const userSetting = { isPickupHidden: true, isSearchAndRecommendHidden: true };

export function addCertificationMembers(world: World) {
  // Still "Unidentified", so passing her identity takes her through the whole of passIdentity,
  // including the change to "Active".
  addMember(world, {
    id: 92,
    gender: "Woman",
    status: "Unidentified",
    profile: { nickname: "ななみ" },
    featureFlags: { featureFlagUseQuickTrustIdentification: true },
    userSetting,
  });
  // Status and flag are set side by side and have to agree, because followTrustMode runs only on
  // later changes.
  addMember(world, {
    id: 93,
    incomeConfirmationStatus: "Passed",
    isTrustMode: true,
    profile: { nickname: "しょうご" },
    featureFlags: { featureFlagTrustMode: true },
    userSetting,
  });
}
