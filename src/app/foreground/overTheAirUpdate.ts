/*
 * Checks for newer scripts, waits until no call is running, then offers them in a dialog whose
 * button restarts the app. If that restart fails, the member is told and the flag that is read
 * first in each check is set, so later checks end there.
 */
import { reportError } from "~/core/crash/crashReporter";
import { onceNoCallRuns } from "~/features/messaging/call/callSession";
import { isUpdateAvailable, restartWithUpdate } from "~/platform/device/updates";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { closeDialog, openDialog } from "~/ui/overlays/dialog/dialogHost";
import { hasShownUpdateAlertVar } from "~/ui/waiting/loading";

async function update() {
  closeDialog();
  try {
    await restartWithUpdate();
  } catch (error) {
    showAlertDialog("アプリの更新に失敗しました。アプリを再起動して、通信環境の良いところで再度お試しください。");
    reportError(error);
    hasShownUpdateAlertVar(true);
  }
}

function offerUpdate() {
  openDialog({
    isForWholeApp: true,
    title: "アップデートが必要です",
    description: "更新処理は数秒程度で完了します。更新を行わない場合アプリ使用時にエラーが発生する可能性があります。",
    buttons: [{ label: "最新版にアップデート", style: { fontWeight: "bold" }, onPress: update }],
  });
}

/** Offers newer scripts in a dialog that only its button closes. Never fails. */
export async function checkOverTheAirUpdate() {
  // The flag is tested first, so once it is set the update server is not asked again.
  if (hasShownUpdateAlertVar() || !(await isUpdateAvailable().catch(reportError))) return;
  onceNoCallRuns(offerUpdate);
}
