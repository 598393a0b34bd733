import { useApolloClient } from "@apollo/client";
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import {
  IsAllowedAutoPickupSelectionDocument,
  type IsAllowedAutoPickupSelectionMutation,
  TodaysPickupUsersSelectedInfoDocument,
  type TodaysPickupUsersSelectedInfoQuery,
  UnreadCountDocument,
  type UnreadCountQuery,
} from "~/api/generated";
import { useOnForeground } from "~/core/foreground/useOnForeground";
import type { PickupTabParams } from "~/core/navigation/routes";
import { afterChange } from "~/core/requests/afterChange";
import type { Client } from "~/member/current/serverReads";
import { useIsUnreadCounted } from "~/member/current/unreadCounters";
import { pickupSelectFailedVar } from "~/member/pickup/pickupStore";
import { shouldShowPickupModal } from "./model/shouldShowPickupModal";

/** A failed question opens nothing. */
async function isPickupDue(client: Client, isInitial: boolean) {
  const answer = await client
    .query<TodaysPickupUsersSelectedInfoQuery>({
      query: TodaysPickupUsersSelectedInfoDocument,
      fetchPolicy: "no-cache",
      context: afterChange,
    })
    .catch(() => undefined);
  if (!answer) return false;

  return shouldShowPickupModal({
    isNotSelectedYet: answer.data?.todaysPickupUsersSelectedInfo?.isTodaysPickupUsersSelected === false,
    isSelectFailed: pickupSelectFailedVar(),
    isInitial,
    unreadPickupCount:
      client.readQuery<UnreadCountQuery>({ query: UnreadCountDocument })?.getUnreadCount?.pickupCount ?? 0,
  });
}

/** The server spreads the load of new sets. Only its clear no holds the pickup back. */
const isAllowedNow = (client: Client) =>
  client.mutate<IsAllowedAutoPickupSelectionMutation>({ mutation: IsAllowedAutoPickupSelectionDocument }).then(
    ({ data }) => data?.isAllowedAutoPickupSelection !== false,
    () => true,
  );

/** Opens the pickup over the tab when it is due. */
export function useShowPickupModal(routeParams: PickupTabParams | undefined) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const isUnreadCounted = useIsUnreadCounted();
  const mayCheck = useIsFocused() && !routeParams?.skipPickupModal && isUnreadCounted;
  const [isReady, setReady] = useState(false);
  const [isDecided, setDecided] = useState(false);
  const isFirstCheck = useRef(true);
  const stays = useRef(0);

  async function check() {
    const isInitial = isFirstCheck.current;
    isFirstCheck.current = false;
    const stay = stays.current;
    // An answer may come when the member has moved on, and must not open anything over that.
    const isStillHere = () => stay === stays.current && navigation.isFocused();

    const isDue = await isPickupDue(client, isInitial);
    if (!isStillHere()) return;
    const opens = isDue && (isInitial || (await isAllowedNow(client)));
    if (!isStillHere()) return;
    if (opens) return navigation.navigate("Pickup", { ...routeParams, isAutoTransition: true });
    setReady(true);
    setDecided(true);
  }

  const checkOnFocus = useEffectEvent(check);
  useEffect(() => {
    if (!mayCheck) return;
    void checkOnFocus();
    return () => {
      stays.current += 1;
      setDecided(false);
    };
  }, [mayCheck]);

  useOnForeground(() => {
    if (!mayCheck) return;
    pickupSelectFailedVar(false);
    void check();
  });

  return {
    /** From the first check on that has decided against the pickup. */
    isReady,
    /** Each stay on the tab begins with a check of its own. */
    mayOpen: !routeParams?.skipPickupModal && !isDecided,
  };
}
