import { getIosIdForVendorAsync } from "expo-application";
import { useEffect, useState } from "react";
import { crashReporter } from "~/core/crash/crashReporter";
import { isStagingAppEnv, settings } from "~/core/settings/environment";
import { isIos } from "~/core/settings/phone";

/** Whether this phone is one of the operator's own, which may pass maintenance. Only iOS has an id to tell that by. */
export function useIsStaffDevice(isUnderMaintenance: boolean) {
  const [vendorId, setVendorId] = useState<string | null>(null);

  useEffect(() => {
    if (isIos) getIosIdForVendorAsync().then(setVendorId, () => {});
  }, []);

  // That is how the staff find out which id to put on the list.
  useEffect(() => {
    if (!isStagingAppEnv || !isUnderMaintenance || !vendorId) return;
    crashReporter.notify(new Error("[useIsStaffDevice] vendorId"), {
      severity: crashReporter.Severity.Info,
      section: "staffDevice",
      values: { vendorId },
    });
  }, [isUnderMaintenance, vendorId]);

  return !!vendorId && settings.staffDeviceIds.includes(vendorId);
}
