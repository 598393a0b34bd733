import { useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import type { RouteName } from "~/core/navigation/routes";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useLoading } from "~/ui/waiting/loading";
import { leaveFlow } from "./submitting/leaveFlow";
import { isHandedIn, type StatusField } from "./submitting/useDelivery";

type Check = {
  status: StatusField;
  needsIdentity?: boolean;
  /** The route came without something that the screen needs. */
  lacksParams?: boolean;
  /** In place of going back. */
  leave?(): void;
};

/** While the screen is in front, sends away a member who has nothing to submit here. */
export function useCheckStatus({ status, needsIdentity, lacksParams, leave }: Check) {
  const navigation = useNavigation();
  const route = useRoute();
  const isFocused = useIsFocused();
  const { currentUser, isUserLoaded, isIdentified } = useCurrentUser();
  // A submission under way reads the record too, and has its own road on.
  const { loading: isSubmitting } = useLoading();

  const isNeedless = lacksParams || (needsIdentity && !isIdentified) || isHandedIn(currentUser?.[status]);
  const mustLeave = isFocused && isUserLoaded && !isSubmitting && isNeedless;

  const goAway = useEffectEvent(() => (leave ? leave() : leaveFlow(navigation, [route.name as RouteName])));
  useEffect(() => {
    if (mustLeave) goAway();
  }, [mustLeave]);
}
