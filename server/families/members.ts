/*
 * Opens another member's profile by id, refusing when that member cannot be reached from the
 * caller.
 */
import type * as Op from "~/api/generated";
import { otherUserView } from "../world/members/views";
import { refusal } from "../world/refusal";
import { isReachable } from "../world/meeting/relations";
import type { Family } from "./family";

export const members: Family = {
  forMembers: {
    otherUser({ input }: Op.OtherUserQueryVariables, visit) {
      const member = visit.world.members.get(input.userId);
      // Has to run before the reachability check, so that a member marked this way is already
      // withdrawn when the check looks at them. An unknown id skips this step and reaches
      // isReachable as undefined.
      if (member?.leavesWhenOpened) member.status = "Withdrawn";
      if (!isReachable(visit.world, visit.me, member)) {
        throw refusal("OtherUserUsecaseError:NotFound", "このお相手は表示できません");
      }
      return otherUserView(visit, member);
    },
  },
};
