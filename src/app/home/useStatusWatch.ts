import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { navigateWithReset } from "~/core/navigation/go";
import { authVar } from "~/core/signIn/signInRecord";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { logout } from "~/member/leaving/useLogout";
import { getDestinationScreenNameByUserStatus, UserStatuses } from "~/member/status/firstScreen";
import { showAlertDialog } from "~/ui/overlays/alerts";

async function logOutBanned() {
  // One logout and one alert, however many records still arrive.
  if (!authVar()) return;
  await logout();
  showAlertDialog("アカウントが停止されました");
}

/** Takes a member whose status no longer belongs here off the tabs. It also runs while other screens cover them. */
export function useStatusWatch() {
  const navigation = useNavigation();
  const status = useCurrentUser().currentUser?.status;

  useEffect(() => {
    if (!status || UserStatuses.TO_HOME.includes(status)) return;
    if (status === "Ban") logOutBanned();
    else navigateWithReset(navigation, getDestinationScreenNameByUserStatus(status));
  }, [status, navigation]);
}
