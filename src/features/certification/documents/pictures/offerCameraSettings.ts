import { reportError } from "~/core/crash/crashReporter";
import { openAppSettings } from "~/platform/outside/appSettings";
import { showConfirm } from "~/ui/overlays/alerts";

/** For a camera that has been refused: the phone's settings are the way to allow it after all. */
export function offerCameraSettings() {
  showConfirm({
    title: "写真を撮る",
    message: "カメラを使用するためにアクセスを許可してください",
    okText: "許可",
    onOk: () => openAppSettings().catch(reportError),
  });
}
