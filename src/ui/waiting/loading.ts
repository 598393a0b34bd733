import { makeVar, useReactiveVar } from "@apollo/client";
import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { noteScreenInFront, onScreenChanged } from "~/core/navigation/screenInFront";
import { memberVar } from "~/core/signIn/memberVar";
import { onMemberLeft } from "~/core/signIn/signInRecord";
import { addBackListener } from "~/platform/window/backButton";

/**
 * Whether the loading overlay blocks the app. Modal windows lie above it:
 * so it is never the lock of a button that pays or sends. That is `useOneAtATime`.
 */
export const loadingVar = memberVar(false);

/** True once an over-the-air update has failed in this run; no further one is offered then. */
export const hasShownUpdateAlertVar = makeVar(false);

/** Tells whether the screen that waits is in front. */
type Waiting = () => boolean;
const waiting = new Set<Waiting>();

// A screen that waits in the background blocks nobody.
const update = () => void loadingVar([...waiting].some((isInFront) => isInFront()));
onScreenChanged(update);
// A request of a member who has left never ends.
onMemberLeft(() => waiting.clear());

function raise(isInFront: Waiting) {
  // Somebody else may wait for the same screen.
  const own = () => isInFront();
  waiting.add(own);
  update();
  return () => {
    waiting.delete(own);
    update();
  };
}

/** Over the screen that is in front, unless told for which one the action waits. */
export async function withLoading<T>(action: () => Promise<T>, isInFront = noteScreenInFront()) {
  const lower = raise(isInFront);
  try {
    return await action();
  } finally {
    lower();
  }
}

/** For an action that may outlive its screen, where `useAppLoading` would let go too early. */
export function withLoadingAndBackIgnored<T>(action: () => Promise<T>) {
  const isInFront = noteScreenInFront();
  const stopListening = addBackListener(isInFront);
  const stopWatching = onMemberLeft(stopListening);
  return withLoading(action, isInFront).finally(() => {
    stopListening();
    stopWatching();
  });
}

let lower: (() => void) | undefined;

function setLoading(value: boolean) {
  lower?.();
  lower = value ? raise(() => true) : undefined;
}

export function useLoading() {
  return { loading: useReactiveVar(loadingVar), setLoading };
}

/** Ties the overlay to a screen's own waiting, and keeps the back button from leaving that screen meanwhile. */
export function useAppLoading(isLoading: boolean) {
  const navigation = useNavigation();
  useEffect(() => (isLoading ? raise(() => navigation.isFocused()) : undefined), [isLoading, navigation]);

  // The navigator runs this again for every new function.
  useFocusEffect(useCallback(() => addBackListener(() => isLoading), [isLoading]));
}
