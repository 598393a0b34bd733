// The server's switch decides how the pickup asks for notifications: at once, or with a reason as the member leaves.
import { useApolloClient } from "@apollo/client";
import { type NavigationAction, useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { MarkPushRetryShownDocument } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { memberVar } from "~/core/signIn/memberVar";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useUpdatePushTokenUsecase } from "~/member/current/useUpdatePushTokenUsecase";
import { usePushPermissionStatus } from "~/member/permissions/usePushPermissionStatus";
import { openAppSettings } from "~/platform/outside/appSettings";
import { pushPermission } from "~/platform/push/pushPermission";
import { useOneAtATime } from "~/ui/press/useOneAtATime";

const directRequestDelayMs = 500;

/** The server's mark may come late, or be missing from a record that was read before it. */
const hasAskedAgainVar = memberVar(false);

export function usePickupPushPermissionRequest() {
  const { isUserLoaded, featureFlags } = useCurrentUser();
  const { updatePushTokenWithRequestPermission } = useUpdatePushTokenUsecase();
  const isDue = useIsFocused() && isUserLoaded && !featureFlags.featureFlagPushSoftPromptEnabled;
  const hasAsked = useRef(false);

  useEffect(() => {
    if (!isDue || hasAsked.current) return;
    hasAsked.current = true;
    // The next opening tries again.
    setTimeout(() => updatePushTokenWithRequestPermission().catch(() => {}), directRequestDelayMs);
  }, [isDue, updatePushTokenWithRequestPermission]);
}

export function usePickupRetryPushPermission() {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { currentUser, featureFlags } = useCurrentUser();
  const { updatePushTokenWithRequestPermission } = useUpdatePushTokenUsecase();
  const permissionStatus = usePushPermissionStatus();
  const [isVisible, setVisible] = useState(false);
  const heldRemoval = useRef<NavigationAction>(undefined);

  const isDue =
    !!featureFlags.featureFlagPushSoftPromptEnabled &&
    !currentUser?.userHistory?.pushRetryShownAt &&
    (permissionStatus === "undetermined" || permissionStatus === "denied");

  const onRemoval = useEffectEvent((action: NavigationAction, holdBack: () => void) => {
    // A reset is a forced sign-out or a link, which the prompt must not overrule.
    if (!isDue || hasAskedAgainVar() || action.type === "RESET") return;
    holdBack();
    hasAskedAgainVar(true);
    heldRemoval.current = action;
    setVisible(true);
    client.mutate({ mutation: MarkPushRetryShownDocument }).catch(reportError);
  });
  useEffect(
    () => navigation.addListener("beforeRemove", (event) => onRemoval(event.data.action, () => event.preventDefault())),
    [navigation],
  );

  async function askForPermission() {
    if (permissionStatus === "denied") return openAppSettings();
    // Asked again after a no, Android would show its question a second time.
    if ((await pushPermission.request()) === "granted") updatePushTokenWithRequestPermission().catch(reportError);
  }

  const primary = useOneAtATime(async () => {
    await askForPermission().catch(reportError);
    setVisible(false);
  });

  /** Goes where the member was going, which need not be back. */
  function onHidden() {
    if (heldRemoval.current) navigation.dispatch(heldRemoval.current);
  }

  return { isVisible, permissionStatus, onPressPrimary: primary.run, onHidden };
}
