export type Received = { operation: string; as: number | null; variables: unknown };

/** `outcome` is "pending" until the answer has gone out, then "ok", an error's message, "network", "lost" or "status N". */
export type LogEntry = Received & { n: number; at: string; outcome: string };

/** All that the server received, in order. */
export function createLog(timeText: () => string) {
  const entries: LogEntry[] = [];
  return {
    add(received: Received, outcome = "pending") {
      const entry = { n: entries.length + 1, at: timeText(), ...received, outcome };
      entries.push(entry);
      return entry;
    },
    after: (n: number) => entries.filter((entry) => entry.n > n),
  };
}
