import { useEffect } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { useNews } from "~/features/news/queue/useNews";
import { useNewsHandler } from "~/features/news/queue/useNewsHandler";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";

/** Shows the operator's news over the list. The counters that announce them are read by `useHomeScreens`. */
export function useNewsModalHandler() {
  const { refetchCurrentUser } = useCurrentUser();
  const { fetchAndQueueUnreadActionNews } = useNews();
  const { handleNextNews } = useNewsHandler();

  useOnFocus(() => {
    refetchCurrentUser().catch(reportError);
    fetchAndQueueUnreadActionNews();
  });
  useEffect(() => void handleNextNews());
}
