import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { useOnForeground } from "~/core/foreground/useOnForeground";
import { pushPermission, type PushPermissionStatus } from "~/platform/push/pushPermission";

/**
 * Read whenever the screen comes to the front, and at each return to the app: the member may have been in the phone's
 * settings. Nothing until the first read has succeeded.
 */
export function usePushPermissionStatus() {
  const [status, setStatus] = useState<PushPermissionStatus>();
  const [returns, setReturns] = useState(0);
  const isFocused = useIsFocused();
  useOnForeground(() => setReturns((count) => count + 1));

  useEffect(() => {
    if (!isFocused) return;
    let isLatest = true;
    pushPermission.read().then((latest) => isLatest && setStatus(latest), reportError);
    return () => {
      isLatest = false;
    };
  }, [isFocused, returns]);

  return status;
}
