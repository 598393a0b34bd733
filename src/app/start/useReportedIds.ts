import { useEffect } from "react";
import { crashReporter } from "~/core/crash/crashReporter";
import { useAuth } from "~/core/signIn/AuthProvider";
import { appInstanceIdVar, useAnalytics } from "~/member/analytics/useAnalytics";

/** Names the signed-in member, or nobody, in crash reports and analytics, and reads this installation's id there. */
export function useReportedIds() {
  const { auth, loaded } = useAuth();
  const { setUserId, getAppInstanceId } = useAnalytics();
  const memberId = auth?.id;

  useEffect(() => {
    if (!loaded) return;
    crashReporter.setUser(memberId);
    setUserId(memberId);
  }, [loaded, memberId, setUserId]);

  // After every draw until it is known: the service may have none at first.
  useEffect(() => {
    if (!appInstanceIdVar()) getAppInstanceId().then((id) => id && appInstanceIdVar(id));
  });
}
