import { useEffect, useEffectEvent } from "react";
import { AppState } from "react-native";

/**
 * Runs `onReturn` each time the app comes back to the foreground, however short the absence: a permission dialog or
 * the browser counts. It also runs for a screen that lies under others, which asks `navigation.isFocused()` if it cares.
 */
export function useOnForeground(onReturn: () => void) {
  const runLatest = useEffectEvent(onReturn);

  useEffect(() => {
    let wasAway = ["inactive", "background"].includes(AppState.currentState);
    const subscription = AppState.addEventListener("change", (state) => {
      const isBack = wasAway && state === "active";
      wasAway = state !== "active";
      if (isBack) runLatest();
    });
    return () => subscription.remove();
  }, []);
}
