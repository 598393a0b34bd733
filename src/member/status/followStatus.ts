import type { UserStatus } from "~/api/generated";
import { resetOnto, type ScreenNavigation } from "~/core/navigation/go";
import { authVar } from "~/core/signIn/signInRecord";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { logout } from "../leaving/useLogout";
import { getDestinationScreenNameByUserStatus } from "./firstScreen";

async function logOutBanned() {
  // One logout and one alert, however many records still arrive.
  if (!authVar()) return;
  await logout();
  showAlertDialog("アカウントが停止されました");
}

/** Takes a member off a screen where their status no longer belongs. */
export function followStatus(status: UserStatus, navigation: ScreenNavigation) {
  if (status === "Ban") void logOutBanned();
  else resetOnto(navigation, getDestinationScreenNameByUserStatus(status));
}
