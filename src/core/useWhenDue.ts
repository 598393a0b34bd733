import { useEffect, useEffectEvent } from "react";

/**
 * Runs `action` once `due` has held for `delayMs`. The wait ends when nothing is due any more or the caller is gone,
 * and begins anew when something else is due.
 */
export function useWhenDue<Due>(due: Due | false | undefined, delayMs: number, action: (due: Due) => void) {
  const act = useEffectEvent(action);
  useEffect(() => {
    if (!due) return;
    const timer = setTimeout(() => act(due), delayMs);
    return () => clearTimeout(timer);
  }, [due, delayMs]);
}
