import { useUpsertTmpUserMutation } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { useNotificationPermission } from "~/member/permissions/useNotificationPermission";
import { getTmpUserId } from "../sign-up/progress";

/** Asks for the permission, and leaves the token with the temporary user until there is an account. Never fails. */
export function useFilePushToken() {
  const { getPushTokenWithRequestPermission } = useNotificationPermission();
  const [upsertTmpUser] = useUpsertTmpUserMutation();

  return async function filePushToken() {
    const expoPushToken = await getPushTokenWithRequestPermission();
    const id = await getTmpUserId();
    if (expoPushToken && id) await upsertTmpUser({ variables: { input: { id, expoPushToken } } }).catch(reportError);
  };
}
