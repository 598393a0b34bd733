import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { goBackIfInFront } from "~/core/navigation/go";

/** Closes a screen whose work is done. One that lies under another closes when the member comes back to it. */
export function useLeaveWhen(isDone: boolean) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isDone && isFocused) goBackIfInFront(navigation);
  }, [isDone, isFocused, navigation]);
}
