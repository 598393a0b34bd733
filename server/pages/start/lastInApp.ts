/*
 * Orders the members who have not withdrawn by their last access, the latest first.
 */
import { hasWithdrawn } from "../../world/joining/accounts";
import type { Member } from "../../world/members/member";
import type { World } from "../../world/world";

/**
 * An unreadable date counts as 0, since NaN would upset the sort.
 */
const lastSeen = ({ lastAccessedAt }: Member) => Date.parse(lastAccessedAt ?? "") || 0;

export const lastInAppFirst = (world: World) =>
  [...world.members.values()]
    .filter((member) => !hasWithdrawn(member))
    .sort((one, other) => lastSeen(other) - lastSeen(one));
