import { useEffect, useState } from "react";
import { reportError } from "~/core/crash/crashReporter";
import { useOnForeground } from "~/core/foreground/useOnForeground";
import { askForCameraPermission, readCameraPermission } from "~/platform/pictures/Camera";
import { offerCameraSettings } from "../documents/pictures/offerCameraSettings";

async function obtainPermission() {
  let permission = await readCameraPermission();
  // Android knows only after the question that the member has refused for good, as during a video call.
  if (!permission.granted && permission.canAskAgain) permission = await askForCameraPermission();
  if (!permission.granted && !permission.canAskAgain) offerCameraSettings();
  return permission.granted;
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
