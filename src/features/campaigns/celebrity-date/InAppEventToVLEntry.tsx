import {
  CommonActions,
  type NavigationState,
  type PartialState,
  useIsFocused,
  useNavigation,
  useRoute,
} from "@react-navigation/native";
import { useEffect } from "react";
import type { RootRouteProp } from "~/core/navigation/routes";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";

/** Where the campaign's link arrives. It gives way to the page of the link's round, or else of the member's. */
export function InAppEventToVLEntry() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const linkedId = useRoute<RootRouteProp<"InAppEventToVLEntry">>().params?.someoneId;
  const { currentUser, featureFlags } = useCurrentUser();
  const isKnown = !!linkedId || !!currentUser;
  const someoneId = linkedId || featureFlags.featureFlagActiveSomeoneId;

  useEffect(() => {
    if (!isKnown || !isFocused) return;
    // The tabs stay as they were: built anew, they would slide the day's pickup over the page.
    const home = navigation.getState()?.routes.find(({ name }) => name === "Home") ?? { name: "Home" };
    const routes = [home, { name: "SomeoneVLEntry", params: { someoneId } }];
    // The types allow no live state inside a new stack; the navigator does.
    navigation.dispatch(CommonActions.reset({ index: 1, routes } as PartialState<NavigationState>));
  }, [isKnown, isFocused, someoneId, navigation]);

  return null;
}
