import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { goBackIfInFront } from "./go";

/**
 * Closes a screen whose work is done; by going back, unless told how. One that lies under another closes when the
 * member comes back to it.
 */
export function useLeaveWhen(isDone: boolean, leave?: () => void) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const leaveNow = useEffectEvent(() => (leave ? leave() : goBackIfInFront(navigation)));
  useEffect(() => {
    if (isDone && isFocused) leaveNow();
  }, [isDone, isFocused]);
}
