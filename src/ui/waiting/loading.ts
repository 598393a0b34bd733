import { makeVar, useReactiveVar } from "@apollo/client";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { memberVar } from "~/core/signIn/memberVar";
import { onMemberLeft } from "~/core/signIn/signInRecord";
import { addBackListener } from "~/platform/window/backButton";

/**
 * Whether the loading overlay blocks the app. The last write wins, and modal windows lie above the overlay:
 * so it is never the lock of a button that pays or sends. That is `useOneAtATime`.
 */
export const loadingVar = memberVar(false);

/** True once an over-the-air update has failed in this run; no further one is offered then. */
export const hasShownUpdateAlertVar = makeVar(false);

export async function withLoading<T>(action: () => Promise<T>) {
  loadingVar(true);
  try {
    return await action();
  } finally {
    loadingVar(false);
  }
}

/** For an action that may outlive its screen, where `useAppLoading` would let go too early. */
export function withLoadingAndBackIgnored<T>(action: () => Promise<T>) {
  const stopListening = addBackListener(() => true);
  // A request of a member who has left never ends.
  const stopWatching = onMemberLeft(stopListening);
  return withLoading(action).finally(() => {
    stopListening();
    stopWatching();
  });
}

const setLoading = (value: boolean) => void loadingVar(value);

export function useLoading() {
  return { loading: useReactiveVar(loadingVar), setLoading };
}

/** Ties the overlay to a screen's own waiting, and keeps the back button from leaving that screen meanwhile. */
export function useAppLoading(isLoading: boolean) {
  useEffect(() => {
    setLoading(isLoading);
    if (isLoading) return () => setLoading(false);
  }, [isLoading]);

  // The navigator runs this again for every new function.
  useFocusEffect(useCallback(() => addBackListener(() => isLoading), [isLoading]));
}
