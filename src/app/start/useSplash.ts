import { hideAsync } from "expo-splash-screen";
import { useEffect } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { sleepByPromise } from "~/core/sleep";
import { useTrackingPermission } from "~/member/permissions/useTrackingPermission";

const askForTrackingAfterMs = 1000;

/** Also for a start that fails: the splash screen would hide what the member is told. */
export const hideSplash = () => hideAsync().catch(reportError);

/** Takes the splash screen down once there is something behind it, and then asks for the tracking permission. */
export function useSplash(isStartChosen: boolean) {
  const { requestTrackingPermission } = useTrackingPermission();

  useEffect(() => {
    if (!isStartChosen) return;
    hideSplash()
      .then(() => sleepByPromise(askForTrackingAfterMs))
      .then(requestTrackingPermission)
      .catch(() => {});
  }, [isStartChosen, requestTrackingPermission]);
}
