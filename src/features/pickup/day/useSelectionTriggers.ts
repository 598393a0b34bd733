import { useReactiveVar } from "@apollo/client";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";
import { useRefetchOnForeground } from "~/core/foreground/refetchOnForeground";
import { useTopPicks } from "~/features/top-picks/TopPicksProvider";
import { lastPickupFetchedAtVar, shouldRefetchPickupVar } from "~/member/pickup/pickupStore";
import { isSetStale } from "./model/day";
import type { Selection } from "./useSelection";

/** The selections that the member does not ask for. None runs before `maySelect`. */
export function useSelectionTriggers(select: Selection["select"], maySelect: boolean) {
  const { fetchTopPicks, refetchTopPicks } = useTopPicks();
  const isRequested = useReactiveVar(shouldRefetchPickupVar);
  // The tutorial ends while the settings cover the pickup. A selection from there would keep it from opening by itself.
  const isInFront = useIsFocused() && maySelect;
  const hasStarted = useRef(false);

  const onComingToFront = useEffectEvent(() => {
    if (!hasStarted.current) {
      hasStarted.current = true;
      void select("mount").then((cards) => cards && fetchTopPicks());
    } else if (isSetStale(lastPickupFetchedAtVar(), new Date())) {
      void select("focus_refetch");
    }
  });
  useEffect(() => {
    if (isInFront) onComingToFront();
  }, [isInFront]);

  const followRequest = useEffectEvent(() => {
    if (!hasStarted.current) return;
    shouldRefetchPickupVar(false);
    void select("user_action");
  });
  useEffect(() => {
    if (isRequested) followRequest();
  }, [isRequested, isInFront]);

  useRefetchOnForeground(async () => {
    if (!hasStarted.current) return;
    await select("foreground_refetch");
    await refetchTopPicks();
  });
}
