import { reportError } from "~/core/crash/crashReporter";
import { settings } from "~/core/settings/environment";
import { pushPermission } from "~/platform/push/pushPermission";

/** Asks the member, unless they have refused for good. Gives nothing without their permission, and never fails. */
async function getPushTokenWithRequestPermission() {
  try {
    await pushPermission.setUpChannel();
    if ((await pushPermission.read()) === "denied") return undefined;
    if ((await pushPermission.request()) !== "granted") return undefined;
    return await pushPermission.getToken(settings.pushProjectId);
  } catch (error) {
    return reportError(error);
  }
}

async function isNotificationEnabledAsync() {
  return (await pushPermission.read().catch(reportError)) === "granted";
}

const accessors = { getPushTokenWithRequestPermission, isNotificationEnabledAsync };

export const useNotificationPermission = () => accessors;
