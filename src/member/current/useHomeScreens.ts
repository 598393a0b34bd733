import { useOnFocus } from "~/core/navigation/useOnFocus";
import { useCurrentUser } from "./CurrentUserProvider";
import { useUnreadCount } from "./unreadCounters";

/** For each of the home tabs: reads the badges again whenever the tab comes to the front. */
export function useHomeScreens() {
  const { refetchUnreadCount } = useCurrentUser();
  const { updateUnreadCountFromDb } = useUnreadCount();
  useOnFocus(() => void refetchUnreadCount().then(updateUnreadCountFromDb));
}
