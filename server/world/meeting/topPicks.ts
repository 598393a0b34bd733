// The day's top picks.
import type { Member } from "../members/member";
import { workedOut } from "../members/views";
import type { World } from "../world";
import { candidatesFor, hasApproached, shuffledFor } from "./candidates";
import { today } from "./pickup";

const topPickCount = 30;

export const topPicksOf = (world: World, me: Member) =>
  shuffledFor(`top picks ${me.id} ${today(world)}`, candidatesFor(world, me))
    .filter((member) => workedOut(world, member).isTopVelmoria && !member.userSetting.isPickupHidden)
    .filter((member) => !hasApproached(world, me, member))
    .slice(0, topPickCount);
