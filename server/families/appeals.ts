import type * as Op from "~/api/generated";
import { candidatesFor } from "../world/meeting/candidates";
import { viewOf, workedOut } from "../world/members/views";
import type { World } from "../world/world";
import type { Family } from "./family";

const runningAppeals = ({ appeals, clock }: World) => appeals.filter(({ endedAt }) => endedAt > clock.now());

export const appeals: Family = {
  forMembers: {
    getMyRunningAppeal(_, { world, me }) {
      const appeal = runningAppeals(world).find(({ userId }) => userId === me.id);
      return appeal && { ...appeal, isAutoAppeal: appeal.kind === "automatic" };
    },
    getNowReceivingAppeals(_, visit) {
      const candidates = candidatesFor(visit.world, visit.me);
      return runningAppeals(visit.world).flatMap((appeal) => {
        const member = candidates.find(({ id }) => id === appeal.userId);
        return member ? { ...appeal, user: viewOf(visit, member) } : [];
      });
    },
    getIsFreeAppealRunnable: ({ startAtMonthDate }: Op.GetIsFreeAppealRunnableQueryVariables, { world, me }) =>
      workedOut(world, me).isPlatinumMember &&
      !world.appeals.some(
        ({ userId, kind, endedAt }) => userId === me.id && kind === "monthly" && endedAt > startAtMonthDate,
      ),
    getIsInitialSubscriptionFreeAppealAvailable: (_, { world, me }) =>
      me.gender === "Man" &&
      workedOut(world, me).hasSubscribed &&
      !world.appeals.some(({ userId, kind }) => userId === me.id && kind === "firstPlan"),
  },
};
