import { useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import type { RouteName } from "~/core/navigation/routes";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { leaveFlow } from "./submitting/leaveFlow";
import type { StatusField } from "./submitting/useDelivery";

type Check = {
  status: StatusField;
  needsIdentity?: boolean;
  /** The route came without something that the screen needs. */
  lacksParams?: boolean;
  /** In place of going back. */
  leave?(): void;
};

/** Each time the screen comes to the front, sends away a member who has nothing to submit here. */
export function useCheckStatus({ status, needsIdentity, lacksParams, leave }: Check) {
  const navigation = useNavigation();
  const route = useRoute();
  const isFocused = useIsFocused();
  const { currentUser, isUserLoaded, isIdentified } = useCurrentUser();

  const check = useEffectEvent(() => {
    const mustLeave = lacksParams || (needsIdentity && !isIdentified) || currentUser?.[status] === "Screening";
    if (!mustLeave) return;
    if (leave) leave();
    else leaveFlow(navigation, [route.name as RouteName]);
  });
  useEffect(() => {
    if (isFocused && isUserLoaded) check();
  }, [isFocused, isUserLoaded]);
}
