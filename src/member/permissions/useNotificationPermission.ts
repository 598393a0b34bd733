import { reportError } from "~/core/crash/crashReporter";
import { settings } from "~/core/settings/environment";
import { pushPermission } from "~/platform/push/pushPermission";

async function ask() {
  await pushPermission.setUpChannel();
  return (await pushPermission.read()) !== "denied" && (await pushPermission.request()) === "granted";
}

/** Asks the member, unless they have refused for good, and answers whether they allow it. Never fails. */
const requestPermission = () => ask().catch(reportError);

/** Gives nothing without the member's permission, and never fails. It can take for ever: let nobody wait for it. */
async function getPushTokenWithRequestPermission() {
  if (await requestPermission()) return pushPermission.getToken(settings.pushProjectId).catch(reportError);
}

async function isNotificationEnabledAsync() {
  return (await pushPermission.read().catch(reportError)) === "granted";
}

const accessors = { requestPermission, getPushTokenWithRequestPermission, isNotificationEnabledAsync };

export const useNotificationPermission = () => accessors;
