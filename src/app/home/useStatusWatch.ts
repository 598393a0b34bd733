import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { resetUnlessAlone } from "~/core/navigation/go";
import { authVar } from "~/core/signIn/signInRecord";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { logout } from "~/member/leaving/useLogout";
import { getDestinationScreenNameByUserStatus } from "~/member/status/firstScreen";
import { showAlertDialog } from "~/ui/overlays/alerts";

async function logOutBanned() {
  // One logout and one alert, however many records still arrive.
  if (!authVar()) return;
  await logout();
  showAlertDialog("アカウントが停止されました");
}

/** Takes a member whose status no longer belongs here off this route. It also runs while other screens cover it. */
export function useStatusWatch(route: "Home" | "MyPageForSuspend") {
  const navigation = useNavigation();
  const status = useCurrentUser().currentUser?.status;

  useEffect(() => {
    const destination = getDestinationScreenNameByUserStatus(status);
    if (!status || destination === route) return;
    if (status === "Ban") logOutBanned();
    else resetUnlessAlone(navigation, destination);
  }, [status, route, navigation]);
}
