import type { ActionNews } from "~/api/records";
import { useEventLog } from "~/member/analytics/useEventLog";
import { type UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";

/** Gives the function that records a press on the news's button or picture. */
export function usePressLog({ id, kind }: ActionNews, event: UserEvent) {
  const { sendEvent } = useUserEvent();
  const { writeEventLog } = useEventLog();
  return () => {
    sendEvent(event, { newsId: id, newsKind: kind });
    void writeEventLog({ eventName: "ClickFlexibleNews", metaData: { newsKind: kind } });
  };
}
