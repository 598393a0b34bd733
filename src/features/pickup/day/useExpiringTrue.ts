import { useEffect, useState } from "react";

/** Follows `flag`, but stays true for no longer than `durationMs` at a time. */
export function useExpiringTrue(flag: boolean, durationMs: number) {
  const [hasExpired, setExpired] = useState(false);
  useEffect(() => {
    if (!flag) return;
    const timer = setTimeout(() => setExpired(true), durationMs);
    return () => {
      clearTimeout(timer);
      setExpired(false);
    };
  }, [flag, durationMs]);
  return flag && !hasExpired;
}
