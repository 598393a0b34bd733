// What the server knows of the member's own appeal. The answers land in the cache, where every screen follows them.
import { useReactiveVar } from "@apollo/client";
import { useEffect } from "react";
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
import { startOfMonthInJapan } from "~/core/dates/dates";
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import { memberVar } from "~/core/signIn/memberVar";
import { type Client, readAfterChange } from "~/member/current/serverReads";

export type FreeAppeals = { isMonthlyOpen: boolean; isFirstPlanOpen: boolean };

export const countOf = (free: FreeAppeals) => Number(free.isMonthlyOpen) + Number(free.isFirstPlanOpen);

/** The month last asked about. The tabs live for days, so it is worked out anew for every reading. */
const monthVar = memberVar<number | undefined>(undefined);
const noteMonth = () => monthVar(startOfMonthInJapan(Date.now()));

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

const ASK_AGAIN_MS = 30_000;

const runningOf = (answer: GetMyRunningAppealQuery | undefined) =>
  answer?.getMyRunningAppeal?.id ? answer.getMyRunningAppeal : undefined;

export const readRunningAppeal = async (client: Client) =>
  runningOf(await readAfterChange<GetMyRunningAppealQuery>(client, GetMyRunningAppealDocument));

/** The appeal that runs now. From its end by the phone's clock on, which may be ahead, the server is asked again. */
export function useRunningAppeal() {
  const { data, client } = useGetMyRunningAppealQuery();
  const appeal = runningOf(data);
  const endedAt = appeal && Number(appeal.endedAt);

  useEffect(() => {
    if (!endedAt) return;
    let askAt = endedAt;
    // It looks at the clock, as the countdown does: a timer stands still while an Android phone sleeps.
    const timer = setInterval(() => {
      if (Date.now() < askAt) return;
      askAt = Date.now() + ASK_AGAIN_MS;
      readRunningAppeal(client).catch(reportError);
    }, 1000);
    return () => clearInterval(timer);
  }, [endedAt, client]);

  return appeal;
}
