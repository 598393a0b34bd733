/*
 * Answers members' requests for the sticker, the lottery and the date campaign. The resolvers hold
 * hardly any rules themselves: they unpack the input, call the campaign functions on the world and
 * wrap bare results in the shape of the field. Only the lottery's modal log is written here, on
 * the member.
 */
import type * as Op from "~/api/generated";
import { dateCampaignOf, enterDateCampaign } from "../world/campaigns/dateCampaign";
import { isTicketUntold, joinLottery, lotteryStatusOf, ticketDaysOf } from "../world/campaigns/lottery";
import { applyForSticker, canApplyForSticker, stickerStatusOf } from "../world/campaigns/sticker";
import type { Family } from "./family";

export const campaigns: Family = {
  forMembers: {
    getStickerApplicationStatus: (_, { world, me }) => ({ status: stickerStatusOf(world, me) }),
    getCanApplySticker: (_, { world, me }) => canApplyForSticker(world, me),
    applySticker: ({ input }: Op.ApplyStickerMutationVariables, { world, me }) => applyForSticker(world, me, input),

    getUserVelmoriaJumboStatus: (_, { world, me }) => ({ status: lotteryStatusOf(world, me) }),
    applyVelmoriaJumbo(_, { world, me }) {
      joinLottery(world, me);
      return true;
    },
    // Tickets are counted as the entries of a collection of days; the variant below narrows it to
    // one round.
    getUserVelmoriaJumboTicketsCount: (_, { world, me }) => ({ count: ticketDaysOf(world, me).size }),
    getUserVelmoriaJumboTicketsCountByRound: (
      { input }: Op.GetUserVelmoriaJumboTicketsCountByRoundQueryVariables,
      { world, me },
    ) => ({
      count: ticketDaysOf(world, me, input.round).size,
    }),
    getShouldOpenVelmoriaJumboModal: (_, { world, me }) => isTicketUntold(world, me),
    // Each call overwrites the former entry, so just the latest is kept for the query below. The
    // assignment's value is also the answer.
    insertVelmoriaJumboModalLog: (_, { world, me }) =>
      (me.lotteryModalLog = { id: world.nextId(), userId: me.id, createdAt: world.clock.text() }),
    getUserLatestVelmoriaJumboModalLog: (_, { me }) => me.lotteryModalLog,

    someone: ({ someoneId }: Op.SomeoneQueryVariables, visit) => dateCampaignOf(visit, someoneId),
    entrySomeone({ entrySomeoneInput }: Op.EntrySomeoneMutationVariables, visit) {
      enterDateCampaign(visit, entrySomeoneInput.someoneId);
      return true;
    },
  },
};
