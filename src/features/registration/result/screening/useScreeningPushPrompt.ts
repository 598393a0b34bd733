import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useUpdatePushTokenUsecase } from "~/member/current/useUpdatePushTokenUsecase";
import { useNotificationPermission } from "~/member/permissions/useNotificationPermission";
import { usePushPermissionStatus } from "~/member/permissions/usePushPermissionStatus";
import { openAppSettings } from "~/platform/outside/appSettings";

const PROMPT_AFTER_MS = 1000;

export function useScreeningPushPrompt() {
  const { currentUser, featureFlags } = useCurrentUser();
  const { updatePushTokenWithRequestPermission } = useUpdatePushTokenUsecase();
  const { isNotificationEnabledAsync } = useNotificationPermission();
  const permissionStatus = usePushPermissionStatus();
  const isFocused = useIsFocused();
  const [prompt, setPrompt] = useState<"closed" | "open" | "accepted">("closed");

  const isSwitchedOn = !featureFlags.featureFlagPushSoftPromptEnabled;
  const heldToken = currentUser?.expoPushToken;

  const fileToken = useEffectEvent(() => updatePushTokenWithRequestPermission().catch(reportError));
  // The status can be older: in a browser it still says "undetermined" after the member has allowed here.
  const promptUnlessAllowed = useEffectEvent(async () => {
    if (!(await isNotificationEnabledAsync())) setPrompt("open");
  });

  // Neither on the record nor on a refusal in the system's question: either would reopen the prompt just closed.
  const isGranted = permissionStatus && permissionStatus === "granted";
  useEffect(() => {
    if (!isSwitchedOn || isGranted === undefined) return;
    if (isGranted) return void fileToken();
    const timer = setTimeout(() => promptUnlessAllowed(), PROMPT_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isSwitchedOn, isGranted, heldToken]);

  function afterHide() {
    if (prompt !== "accepted") return;
    setPrompt("closed");
    (permissionStatus === "denied" ? openAppSettings() : updatePushTokenWithRequestPermission()).catch(reportError);
  }

  return {
    // Once passed, the screen is about to be replaced, and on some phones an open window would outlive it.
    isOffered: isSwitchedOn && permissionStatus !== "granted" && currentUser?.status !== "Passed",
    isShown: prompt === "open" && isFocused,
    permissionStatus,
    accept: () => setPrompt("accepted"),
    close: () => setPrompt("closed"),
    afterHide,
  };
}
