// What the server knows of the member's own appeal. The answers land in the cache, where every screen follows them.
import { useReactiveVar } from "@apollo/client";
import { startOfMonth } from "date-fns/startOfMonth";
import { useEffect, useState } from "react";
import {
  GetIsFreeAppealRunnableDocument,
  type GetIsFreeAppealRunnableQuery,
  GetIsInitialSubscriptionFreeAppealAvailableDocument,
  type GetIsInitialSubscriptionFreeAppealAvailableQuery,
  GetMyRunningAppealDocument,
  type GetMyRunningAppealQuery,
  useGetIsFreeAppealRunnableQuery,
  useGetIsInitialSubscriptionFreeAppealAvailableQuery,
  useGetMyRunningAppealQuery,
} from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import { memberVar } from "~/core/signIn/memberVar";
import { type Client, readAfterChange } from "~/member/current/serverReads";

export type FreeAppeals = { isMonthlyOpen: boolean; isFirstPlanOpen: boolean };

export const countOf = (free: FreeAppeals) => Number(free.isMonthlyOpen) + Number(free.isFirstPlanOpen);

/** The month last asked about. The tabs live for days, so it is worked out anew for every reading. */
const monthVar = memberVar<number | undefined>(undefined);
const noteMonth = () => monthVar(startOfMonth(Date.now()).getTime());

export async function readFreeAppeals(client: Client): Promise<FreeAppeals> {
  const [monthly, firstPlan] = await Promise.all([
    readAfterChange<GetIsFreeAppealRunnableQuery>(client, GetIsFreeAppealRunnableDocument, {
      startAtMonthDate: noteMonth(),
    }),
    readAfterChange<GetIsInitialSubscriptionFreeAppealAvailableQuery>(
      client,
      GetIsInitialSubscriptionFreeAppealAvailableDocument,
    ),
  ]);
  return {
    isMonthlyOpen: !!monthly.getIsFreeAppealRunnable,
    isFirstPlanOpen: !!firstPlan.getIsInitialSubscriptionFreeAppealAvailable,
  };
}

export function useFreeAppeals(): FreeAppeals {
  const month = useReactiveVar(monthVar);
  useOnEachLook(() => void noteMonth());

  const monthly = useGetIsFreeAppealRunnableQuery(month ? { variables: { startAtMonthDate: month } } : { skip: true });
  const firstPlan = useGetIsInitialSubscriptionFreeAppealAvailableQuery({
    fetchPolicy: "network-only",
    nextFetchPolicy: "cache-first",
  });
  return {
    isMonthlyOpen: !!monthly.data?.getIsFreeAppealRunnable,
    isFirstPlanOpen: !!firstPlan.data?.getIsInitialSubscriptionFreeAppealAvailable,
  };
}

/** A phone whose clock is ahead reaches the end while the server still reports the appeal. */
const runningAt = (now: number, answer: GetMyRunningAppealQuery | undefined) => {
  const appeal = answer?.getMyRunningAppeal;
  return appeal?.id && Number(appeal.endedAt) > now ? appeal : undefined;
};

export async function readRunningAppeal(client: Client) {
  const answer = await readAfterChange<GetMyRunningAppealQuery>(client, GetMyRunningAppealDocument);
  return runningAt(Date.now(), answer);
}

/** The appeal that runs now. At its end it is gone, and the server is asked again. */
export function useRunningAppeal() {
  const { data, client } = useGetMyRunningAppealQuery();
  const [now, setNow] = useState(Date.now);
  const appeal = runningAt(now, data);
  const endedAt = appeal && Number(appeal.endedAt);

  useEffect(() => {
    if (!endedAt) return;
    // It looks at the clock, as the countdown does: a timer stands still while an Android phone sleeps.
    const timer = setInterval(() => {
      if (Date.now() < endedAt) return;
      clearInterval(timer);
      setNow(Date.now());
      readRunningAppeal(client).catch(reportError);
    }, 1000);
    return () => clearInterval(timer);
  }, [endedAt, client]);

  return appeal;
}
