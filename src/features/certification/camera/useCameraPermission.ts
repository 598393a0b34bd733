import { useEffect, useState } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { useOnForeground } from "~/core/foreground/useOnForeground";
import { askForCameraPermission, readCameraPermission } from "~/platform/pictures/Camera";
import { offerCameraSettings } from "../documents/pictures/offerCameraSettings";

async function obtainPermission() {
  const { granted, canAskAgain } = await readCameraPermission();
  if (granted) return true;
  if (canAskAgain) return (await askForCameraPermission()).granted;
  offerCameraSettings();
  return false;
}

/** Asks as the camera opens. Gives nothing until that is decided. */
export function useCameraPermission() {
  const [isGranted, setGranted] = useState<boolean>();

  useEffect(() => {
    void obtainPermission()
      .catch(reportError)
      .then((granted) => setGranted(!!granted));
  }, []);

  // The member may have been to the phone's settings.
  useOnForeground(() => void readCameraPermission().then(({ granted }) => setGranted(granted), reportError));

  return isGranted;
}
