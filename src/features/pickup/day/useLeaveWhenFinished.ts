import { useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
import { useState } from "react";
import { goBackIfInFront } from "~/core/navigation/go";
import type { RootRouteProp } from "~/core/navigation/routes";
import { useWhenDue } from "~/core/useWhenDue";
import { useIsScreenCovered } from "~/ui/overlays/screenCovered";

const lingerMs = 500;

/**
 * A pickup that opened by itself also leaves by itself. Gives the function to call when its last card is done.
 * Under another screen it waits for its turn: going back from there would close that one. Nor does it take away what
 * the last card has raised, such as the notice of a new member's tickets.
 */
export function useLeaveWhenFinished(mayGoOn: boolean) {
  const navigation = useNavigation();
  const isAutoTransition = useRoute<RootRouteProp<"Pickup">>().params?.isAutoTransition === true;
  const [isFinished, setFinished] = useState(false);
  const isCovered = useIsScreenCovered();
  const isDue = useIsFocused() && !isCovered && isAutoTransition && isFinished && !mayGoOn;

  useWhenDue(isDue, lingerMs, () => {
    setFinished(false);
    goBackIfInFront(navigation);
  });

  return () => setFinished(true);
}
