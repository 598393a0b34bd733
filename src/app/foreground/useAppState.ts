// Permission dialogs, the camera and the LINE login all count as leaving and returning: nothing here may reset a form.
import { useEffect, useEffectEvent } from "react";
import { AppState } from "react-native";
import { reportError } from "~/core/crash/crashReporter";
import { useRefetchOnForeground } from "~/core/foreground/refetchOnForeground";
import { useLastBackgroundTimestamp } from "~/core/foreground/useLastBackgroundTimestamp";
import { authVar } from "~/core/signIn/signInRecord";
import { useConfig } from "~/member/configuration/ConfigProvider";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useNotificationBadge } from "../notifications/useNotificationBadge";
import { checkOverTheAirUpdate } from "./overTheAirUpdate";

function useAppStateEvent() {
  const { refetchMaintenance, firebase } = useConfig();
  const { updateUserInfoWhenForeground, refetchUnreadCount } = useCurrentUser();
  const { checkAndSetRefetchFlag } = useRefetchOnForeground();
  const { syncNotificationBadgeCount } = useNotificationBadge();
  const { getLastBackgroundTimestamp, setLastBackgroundTimestamp, removeLastBackgroundTimestamp } =
    useLastBackgroundTimestamp();

  /** Stops as soon as the app has left again: the stored time is then the next return's. */
  async function handleForeground(isLatest: () => boolean) {
    // Before any request: a quick second leaving stores a time of its own.
    const leftAt = await getLastBackgroundTimestamp();
    if (authVar()) checkAndSetRefetchFlag(leftAt);
    await Promise.all([refetchMaintenance(), firebase.fetchRemoteConfig(), checkOverTheAirUpdate()]);

    if (isLatest() && authVar()) await updateUserInfoWhenForeground().catch(reportError);
    if (isLatest() && authVar()) await refetchUnreadCount();
    if (isLatest()) await removeLastBackgroundTimestamp();
  }

  async function handleBackground() {
    if (authVar()) await Promise.all([syncNotificationBadgeCount(), setLastBackgroundTimestamp()]);
  }

  return { handleForeground, handleBackground };
}

export function useAppState() {
  const { handleForeground, handleBackground } = useAppStateEvent();
  const handleChange = useEffectEvent((isInFront: boolean, isLatest: () => boolean) =>
    isInFront ? handleForeground(isLatest) : handleBackground(),
  );

  useEffect(() => {
    // Handlers do not wait for each other: one that waits for the request of a member who left never ends.
    let latest = { isInFront: !["inactive", "background"].includes(AppState.currentState) };
    const subscription = AppState.addEventListener("change", (state) => {
      const change = { isInFront: state === "active" };
      if (change.isInFront === latest.isInFront) return;
      latest = change;
      handleChange(change.isInFront, () => latest === change);
    });
    return () => subscription.remove();
  }, []);
}
