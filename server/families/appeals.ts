/*
 * Answers members' requests about appeals: which ones are running, whether a free one is open to
 * them, and the start of a new one. The three ways to start share startAppeal and differ only in
 * the kind they pass. Every view of one's own appeal gets its `isAutoAppeal` flag from that kind.
 */
import type * as Op from "~/api/generated";
import {
  hasFirstPlanAppeal,
  hasMonthlyAppeal,
  runningAppealOf,
  runningAppeals,
  startAppeal,
} from "../world/meeting/appeals";
import { candidatesFor } from "../world/meeting/candidates";
import { viewOf } from "../world/members/views";
import type { Appeal } from "../world/records";
import type { Family } from "./family";

const ownAppealView = (appeal?: Appeal) => appeal && { ...appeal, isAutoAppeal: appeal.kind === "automatic" };

export const appeals: Family = {
  forMembers: {
    getMyRunningAppeal: (_, { world, me }) => ownAppealView(runningAppealOf(world, me.id)),
    getNowReceivingAppeals(_, visit) {
      const candidates = candidatesFor(visit.world, visit.me);
      return runningAppeals(visit.world).flatMap((appeal) => {
        // An appeal whose owner is not among the member's candidates yields an empty list, which
        // flatMap drops from the answer.
        const member = candidates.find(({ id }) => id === appeal.userId);
        return member ? { ...appeal, user: viewOf(visit, member) } : [];
      });
    },
    getIsFreeAppealRunnable: ({ startAtMonthDate }: Op.GetIsFreeAppealRunnableQueryVariables, { world, me }) =>
      hasMonthlyAppeal(world, me, startAtMonthDate),
    getIsInitialSubscriptionFreeAppealAvailable: (_, { world, me }) => hasFirstPlanAppeal(world, me),

    executeAppeal: (_, { world, me }) => ownAppealView(startAppeal(world, me, "paid")),
    executeFreeAppeal: (_, { world, me }) => ownAppealView(startAppeal(world, me, "monthly")),
    executeInitialSubscriptionFreeAppeal: (_, { world, me }) => ownAppealView(startAppeal(world, me, "firstPlan")),
  },
};
