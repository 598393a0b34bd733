import { useUpsertTmpUserMutation } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { useNotificationPermission } from "~/member/permissions/useNotificationPermission";
import { getTmpUserId } from "../sign-up/progress";

/** Asks for the permission, and leaves the token with the temporary user until there is an account. Never fails. */
export function useFilePushToken() {
  const { requestPermission, getPushTokenWithRequestPermission } = useNotificationPermission();
  const [upsertTmpUser] = useUpsertTmpUserMutation();

  async function fileToken() {
    const expoPushToken = await getPushTokenWithRequestPermission();
    const id = await getTmpUserId();
    if (expoPushToken && id) await upsertTmpUser({ variables: { input: { id, expoPushToken } } });
  }

  return async function filePushToken() {
    // Only the member's answer is waited for: the push service can keep the token for ever.
    if (await requestPermission()) fileToken().catch(reportError);
  };
}
