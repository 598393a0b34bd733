import { topPicksOf } from "../world/meeting/topPicks";
import { viewOf } from "../world/members/views";
import type { Family } from "./family";

export const topPicks: Family = {
  forMembers: {
    selectTopPicks: (_, visit) => ({
      unSwipedEnablePickupUsers: topPicksOf(visit.world, visit.me).map((member) => ({
        targetUser: viewOf(visit, member),
      })),
    }),
    // Nothing uses the day's free like up so far.
    getIsTopPicksFreeLikable: () => true,
  },
};
