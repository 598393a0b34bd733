import { useState } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { useOnFocus } from "~/core/navigation/useOnFocus";
import { pushPermission, type PushPermissionStatus } from "~/platform/push/pushPermission";

/** Read whenever the screen comes to the front; nothing until the first read has succeeded. */
export function usePushPermissionStatus() {
  const [status, setStatus] = useState<PushPermissionStatus>();

  useOnFocus(() => {
    let isInFront = true;
    pushPermission.read().then((latest) => isInFront && setStatus(latest), reportError);
    return () => {
      isInFront = false;
    };
  });

  return status;
}
