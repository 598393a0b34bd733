import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { useOnEachLook } from "~/core/foreground/useOnEachLook";
import { useCampaigns } from "~/member/campaigns/useCurrentUserOffers";
import { nextOffersReadAt } from "./offerEnds";

/**
 * The member's sales for a screen that shows their prices: read again at each look, and when one ends.
 * The phone's clock only says when to ask. What is on offer is for the server to say.
 */
export function useFreshOffers() {
  const { campaigns: offers, isOffersLoaded, offersLoading, refetchOffers } = useCampaigns();
  const isFocused = useIsFocused();
  const [lastReadAt, setLastReadAt] = useState(Date.now);
  const nextReadAt = nextOffersReadAt(offers, lastReadAt);

  function read(moment: number) {
    setLastReadAt(moment);
    refetchOffers().catch(() => {}); // The records stay, and one that has ended is asked about again.
  }
  useOnEachLook(() => read(Date.now()));

  // A timer may fire a moment early, which must not count as a reading before the end.
  const readWhenDue = useEffectEvent(() => read(Math.max(Date.now(), nextReadAt)));
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(readWhenDue, nextReadAt - Date.now());
    return () => clearTimeout(timer);
  }, [isFocused, nextReadAt, lastReadAt]);

  return { offers, hasFirstReadEnded: isOffersLoaded || !offersLoading };
}
