// The day's top picks.
import type { Member } from "../members/member";
import { workedOut } from "../members/views";
import type { World } from "../world";
import { candidatesFor, hasApproached, shuffledFor } from "./candidates";
import { today } from "./pickup";

/** The top members come first. The set is chosen before the liked ones leave it, so a like makes it shorter. */
export function topPicksOf(world: World, me: Member) {
  const rankOf = (member: Member) => Number(!!workedOut(world, member).isTopVelmoria);
  return shuffledFor(`top picks ${me.id} ${today(world)}`, candidatesFor(world, me))
    .filter((member) => !member.userSetting.isPickupHidden)
    .sort((one, other) => rankOf(other) - rankOf(one))
    .slice(0, world.settings.topPickCount)
    .filter((member) => !hasApproached(world, me, member));
}

export const hasFreeTopPicksLike = (world: World, me: Member) => me.topPicksFreeLikeDay !== today(world);
