/*
 * Keeps the number on the app's icon in step with the member: it goes to 0 when they leave, and to
 * the unread total when a caller runs the returned function.
 */
import { useEffect } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { onMemberLeft } from "~/core/signIn/signInRecord";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useNotificationPermission } from "~/member/permissions/useNotificationPermission";
import { setAppBadge } from "~/platform/push/notifications";

export function useNotificationBadge() {
  const { refetchUnreadCount } = useCurrentUser();
  const { isNotificationEnabledAsync } = useNotificationPermission();

  useEffect(() => onMemberLeft(() => void setAppBadge(0).catch(reportError)), []);

  /** Puts the unread total on the app's icon. Never fails. */
  async function syncNotificationBadgeCount() {
    // Without the permission nothing is fetched and the icon stays as it is.
    if (!(await isNotificationEnabledAsync())) return;
    const unread = await refetchUnreadCount();
    // An empty answer from the refetch leaves the old number standing.
    if (unread) await setAppBadge(unread.totalCount).catch(reportError);
  }

  return { syncNotificationBadgeCount };
}
