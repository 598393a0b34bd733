import { useEffect, useEffectEvent } from "react";
import { useUpdateOpenedAtMutation } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { openURL } from "~/core/links/openURL";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import {
  type NotificationData,
  onNotificationOpened,
  onNotificationReceived,
  presentNotificationsIf,
} from "~/platform/push/notifications";

/** While a member is loaded, tells the server of each notification that arrives or is tapped, and opens its link. */
export function useNotification() {
  const memberId = useCurrentUser().currentUser?.id;
  const [updateOpenedAt] = useUpdateOpenedAtMutation();

  const tellServer = useEffectEvent(({ notificationId }: NotificationData) => {
    if (notificationId) updateOpenedAt({ variables: { notificationId: String(notificationId) } }).catch(reportError);
  });

  useEffect(() => {
    if (!memberId) return;
    presentNotificationsIf((data) => data.shouldShowAlertForeground !== false);

    const stopReceiving = onNotificationReceived((data) => tellServer(data));
    const stopOpening = onNotificationOpened((data) => {
      tellServer(data);
      if (typeof data.url === "string") openURL(data.url).catch(reportError);
    });
    return () => {
      stopReceiving();
      stopOpening();
    };
  }, [memberId]);
}
