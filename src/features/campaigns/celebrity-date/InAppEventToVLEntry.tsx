import { CommonActions, useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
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
    const { key, params } = navigation.getState()?.routes.find(({ name }) => name === "Home") ?? {};
    const home = { name: "Home", key, params };
    const routes = [home, { name: "SomeoneVLEntry", params: { someoneId } }];
    navigation.dispatch(CommonActions.reset({ index: 1, routes }));
  }, [isKnown, isFocused, someoneId, navigation]);

  return null;
}
