import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { getDestinationScreenNameByUserStatus } from "~/member/status/firstScreen";
import { followStatus } from "~/member/status/followStatus";

/** Takes a member whose status no longer belongs here off this route. It also runs while other screens cover it. */
export function useStatusWatch(route: "Home" | "MyPageForSuspend") {
  const navigation = useNavigation();
  const status = useCurrentUser().currentUser?.status;

  useEffect(() => {
    if (status && getDestinationScreenNameByUserStatus(status) !== route) followStatus(status, navigation);
  }, [status, route, navigation]);
}
