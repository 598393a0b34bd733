import { useEffect, useEffectEvent } from "react";
import { useTopPicks } from "~/features/top-picks/TopPicksProvider";
import { useExpiringTrue } from "../day/useExpiringTrue";

const longestWaitMs = 3000;

/** Whether the end of the day still waits to learn if it has top picks to show. Later ones are added as they come. */
export function useWaitForTopPicks(isFinished: boolean) {
  const { hasLoadedTopPicks, failed, fetchTopPicks } = useTopPicks();
  const isMissing = isFinished && !hasLoadedTopPicks;

  const ask = useEffectEvent(() => void fetchTopPicks());
  useEffect(() => {
    if (isMissing) ask();
  }, [isMissing]);

  return useExpiringTrue(isMissing, longestWaitMs) && !failed;
}
