import { useCreateUserEventLogMutation } from "~/api/generated";
import type { UserEventLogEnum } from "./eventLogNames";

type EventLogEntry = { eventName: UserEventLogEnum; screenName?: string; metaData?: Record<string, unknown> };

/** The server's own event log. Writing to it never fails: a lost entry is nothing to the member. */
export function useEventLog() {
  const [createUserEventLog] = useCreateUserEventLogMutation();

  async function writeEventLog(userEventLogInput: EventLogEntry) {
    await createUserEventLog({ variables: { userEventLogInput } }).catch(() => {});
  }

  return { writeEventLog };
}
