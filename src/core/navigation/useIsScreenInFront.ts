import { NavigationContext } from "@react-navigation/native";
import { useContext, useSyncExternalStore } from "react";

/** For pieces that can stand in a screen or outside the navigator, where it is always true. */
export function useIsScreenInFront() {
  const screen = useContext(NavigationContext);

  function subscribe(listener: () => void) {
    const subscriptions = [screen?.addListener("focus", listener), screen?.addListener("blur", listener)];
    return () => subscriptions.forEach((stop) => stop?.());
  }
  return useSyncExternalStore(subscribe, () => screen?.isFocused() ?? true);
}
