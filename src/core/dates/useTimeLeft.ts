import { useEffect, useState } from "react";

/** The milliseconds until `endsAt`, anew every second until they are 0. Give the caller a new `key` with a new end. */
export function useTimeLeft(endsAt: number) {
  const [now, setNow] = useState(Date.now);
  const isOver = now >= endsAt;

  useEffect(() => {
    if (isOver) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isOver]);

  return Math.max(endsAt - now, 0);
}
