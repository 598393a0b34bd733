/*
 * Reports screen views to analytics and route changes to the crash reporter, reading the current
 * route from rootNavigationRef when a callback runs.
 */
import { useRef } from "react";
import { crashReporter } from "~/core/crash/crashReporter";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { useAnalytics } from "~/member/analytics/useAnalytics";

/** The navigator's callbacks that log each change of the route in front, inner tabs included. */
export function useScreenViews() {
  const { logScreenView } = useAnalytics();
  const lastRouteName = useRef<string>(undefined);

  function logFirstScreen() {
    const screenName = rootNavigationRef.getCurrentRoute()?.name;
    if (screenName) logScreenView({ screenName });
  }

  function logScreenChange() {
    const previousRouteName = lastRouteName.current;
    const currentRouteName = rootNavigationRef.getCurrentRoute()?.name;
    // There is no current route until the navigator is ready. An equal name means that only
    // parameters or other navigation state changed: MessageRoom going from one matchId to another
    // is not logged as a new view.
    if (!currentRouteName || currentRouteName === previousRouteName) return;

    lastRouteName.current = currentRouteName;
    logScreenView({ screenName: currentRouteName });
    crashReporter.noteRouteChange({ previousRouteName, currentRouteName });
  }

  return { logFirstScreen, logScreenChange };
}
