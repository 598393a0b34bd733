import { openShareSheet, type ShareContent } from "~/platform/outside/share";
import type { UserEventLogEnum } from "./eventLogNames";
import { useEventLog } from "./useEventLog";

type Share = ShareContent & { eventName: UserEventLogEnum; screenName: string; metadata?: Record<string, unknown> };

export function useShare() {
  const { writeEventLog } = useEventLog();

  /** Logs a share that really went out. Fails only when the sheet does. */
  async function share({ message, url, eventName, screenName, metadata }: Share) {
    if (await openShareSheet({ message, url })) await writeEventLog({ eventName, screenName, metaData: metadata });
  }

  return { share };
}
