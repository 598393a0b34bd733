import { DAY } from "../clock";
import { addMember } from "../members/newMember";
import type { World } from "../world";

/** One who may end her suspension, and one who is asked to agree to new terms and a new privacy policy. */
export function addAccountSamples(world: World) {
  const userSetting = { isPickupHidden: true, isSearchAndRecommendHidden: true };
  addMember(world, {
    id: 95,
    gender: "Woman",
    profile: { nickname: "しおり" },
    status: "Suspend",
    suspension: { since: world.clock.text(-8 * DAY), statusBefore: "Active" },
    userSetting,
  });
  addMember(world, {
    id: 96,
    profile: { nickname: "あきら" },
    awaitedConsents: ["TermsOfService", "LatestPrivacyPolicy"],
    userSetting,
  });
}
