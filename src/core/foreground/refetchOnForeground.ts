import { useReactiveVar } from "@apollo/client";
import { useEffect, useEffectEvent } from "react";
import { DateUtils, isLongAgo } from "../dates/dates";
import { memberVar } from "../signIn/memberVar";

const shouldRefetchVar = memberVar(false);

/** Raises the flag when the app was away across a change of day, or for an hour or more. */
function checkAndSetRefetchFlag(leftAt: string | undefined) {
  if (leftAt && isLongAgo(leftAt, DateUtils.now())) shouldRefetchVar(true);
}

function resetRefetchOnForegroundFlag() {
  shouldRefetchVar(false);
}

/**
 * Runs `refetch` once after each long absence, whatever becomes of it, and lowers the flag.
 * A caller that gives none reads and lowers the flag itself.
 */
export function useRefetchOnForeground(refetch?: () => Promise<unknown>) {
  const shouldRefetchOnAppStateChange = useReactiveVar(shouldRefetchVar);

  // As a dependency of the effect, every new `refetch` would run again until the flag falls.
  const refetchAndLower = useEffectEvent(() => {
    refetch?.().then(resetRefetchOnForegroundFlag, resetRefetchOnForegroundFlag);
  });
  useEffect(() => {
    if (shouldRefetchOnAppStateChange) refetchAndLower();
  }, [shouldRefetchOnAppStateChange]);

  return { shouldRefetchOnAppStateChange, checkAndSetRefetchFlag, resetRefetchOnForegroundFlag };
}
