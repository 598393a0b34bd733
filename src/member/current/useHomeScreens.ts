import { useOnFocus } from "~/core/navigation/useOnFocus";
import { useCurrentUser } from "./CurrentUserProvider";

/**
 * For each of the home tabs: reads the counters again whenever the tab comes to the front. `useAppState` reads them at
 * each return to the app.
 */
export function useHomeScreens() {
  const { refetchUnreadCount } = useCurrentUser();
  useOnFocus(() => void refetchUnreadCount());
}
