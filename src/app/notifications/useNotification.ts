import { useEffect, useEffectEvent } from "react";
import { useUpdateOpenedAtMutation } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { openURL } from "~/core/links/openURL";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { getDestinationScreenNameByUserStatus } from "~/member/status/firstScreen";
import {
  type NotificationData,
  onNotificationOpened,
  onNotificationReceived,
  presentNotificationsIf,
} from "~/platform/push/notifications";
import { routeOfLink } from "../links/pathTable";

/** While a member is loaded, tells the server of each notification that arrives or is tapped, and opens its link. */
export function useNotification() {
  const { id: memberId, status } = useCurrentUser().currentUser ?? {};
  const [updateOpenedAt] = useUpdateOpenedAtMutation();

  const tellServer = useEffectEvent(({ notificationId }: NotificationData) => {
    if (notificationId) updateOpenedAt({ variables: { notificationId: String(notificationId) } }).catch(reportError);
  });

  const open = useEffectEvent(({ url }: NotificationData, hasStartedApp: boolean) => {
    if (typeof url !== "string") return;
    // Like a link that starts the app, it leads on only a member who belongs on the tabs.
    if (hasStartedApp && routeOfLink(url) && getDestinationScreenNameByUserStatus(status) !== "Home") return;
    openURL(url).catch(reportError);
  });

  useEffect(() => {
    if (!memberId) return;
    presentNotificationsIf((data) => data.shouldShowAlertForeground !== false);

    const stopReceiving = onNotificationReceived((data) => tellServer(data));
    // A tap from before anybody listened is told at once.
    let isFromBefore = true;
    const stopOpening = onNotificationOpened((data) => {
      tellServer(data);
      open(data, isFromBefore);
    });
    isFromBefore = false;
    return () => {
      stopReceiving();
      stopOpening();
    };
  }, [memberId]);
}
