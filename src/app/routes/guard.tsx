import { useNavigation } from "@react-navigation/native";
import { type ComponentType, useEffect } from "react";
import type { UserStatus } from "~/api/generated";
import { resetOnto } from "~/core/navigation/go";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { ACTIVE_USER_STATUSES } from "~/member/model/userStatus";
import { getDestinationScreenNameByUserStatus } from "~/member/status/firstScreen";

// A banned member passes: the home tabs log them out and say why.
export const mustLeave = (status: UserStatus | undefined) =>
  !!status && status !== "Ban" && !ACTIVE_USER_STATUSES.includes(status);

/** Sends the member to where their status belongs, and answers false meanwhile. */
function useMayStay() {
  const navigation = useNavigation();
  const status = useCurrentUser().currentUser?.status;

  useEffect(() => {
    if (!mustLeave(status)) return;
    resetOnto(navigation, getDestinationScreenNameByUserStatus(status));
  }, [status, navigation]);

  return !mustLeave(status);
}

function guard<Props extends object>(Screen: ComponentType<Props>) {
  function Guarded(props: Props) {
    return useMayStay() ? <Screen {...props} /> : null;
  }
  Guarded.displayName = `withRequireActiveUser(${Screen.displayName || Screen.name || "Component"})`;
  return Guarded;
}

const guardedScreens = new WeakMap<object, unknown>();

/** Gives the same component at each call: the navigator asks at every draw, and another would be a new screen. */
export function withRequireActiveUser<Props extends object>(Screen: ComponentType<Props>) {
  if (!guardedScreens.has(Screen)) guardedScreens.set(Screen, guard(Screen));
  return guardedScreens.get(Screen) as ComponentType<Props>;
}
