export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The server's own time. A walk can set it; it then runs on from there. */
export function createClock() {
  let aheadMs = 0;
  const now = () => Date.now() + aheadMs;
  return {
    now,
    /** Now, or that many milliseconds from now, as the schema's `DateTime`. */
    text: (fromNowMs = 0) => new Date(now() + fromNowMs).toISOString(),
    set(moment: number) {
      aheadMs = moment - Date.now();
    },
    /** Lets something happen as if it were that moment. */
    at<T>(moment: number, happen: () => T) {
      const before = aheadMs;
      aheadMs = moment - Date.now();
      try {
        return happen();
      } finally {
        aheadMs = before;
      }
    },
  };
}
