// Nobody has entered any of these campaigns yet.
import type * as Op from "~/api/generated";
import { dateCampaignOf } from "../world/campaigns/dateCampaign";
import { workedOut } from "../world/members/views";
import type { Family } from "./family";

export const campaigns: Family = {
  forMembers: {
    getStickerApplicationStatus: (_, { world, me }) => ({
      status: workedOut(world, me).isTopVelmoria ? "CanFirstApply" : "CannotApply",
    }),
    getCanApplySticker: (_, { world, me }) => workedOut(world, me).isTopVelmoria,

    getUserVelmoriaJumboStatus: (_, { me }) => ({
      status: me.featureFlags.featureFlagVelmoriaJumbo ? "can_apply" : "before_start",
    }),
    getUserVelmoriaJumboTicketsCount: () => ({ count: 0 }),
    getUserVelmoriaJumboTicketsCountByRound: () => ({ count: 0 }),
    getShouldOpenVelmoriaJumboModal: () => false,
    getUserLatestVelmoriaJumboModalLog: () => null,

    someone: ({ someoneId }: Op.SomeoneQueryVariables, visit) =>
      someoneId === visit.me.featureFlags.featureFlagActiveSomeoneId ? dateCampaignOf(visit, someoneId) : null,
  },
};
