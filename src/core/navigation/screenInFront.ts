import type { NavigationState, PartialState } from "@react-navigation/native";
import { rootNavigationRef } from "./rootNavigation";

type State = NavigationState | PartialState<NavigationState> | undefined;

function keysOf(state: State): (string | undefined)[] {
  const route = state?.routes[state.index ?? 0];
  return route ? [route.key, ...keysOf(route.state)] : [];
}

/** The keys of the routes in front, the outermost first. None while there is no navigator. */
const routesInFront = () => (rootNavigationRef.isReady() ? keysOf(rootNavigationRef.getRootState()) : []);

/**
 * Notes the screen, or tab, that is in front, and gives the function that tells whether it still is. Whatever is raised
 * over a screen asks it: a link or a notification can bring another screen up underneath.
 */
export function noteScreenInFront() {
  const noted = routesInFront();
  // Tabs that have only just been opened get their own routes a moment later.
  return () => {
    const now = routesInFront();
    return noted.every((key, depth) => key === now[depth]);
  };
}

const listeners = new Set<() => void>();

/** Calls `listener` whenever another screen or tab may have come to the front. */
export function onScreenChanged(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const tellScreenChanged = () => listeners.forEach((listener) => listener());
