import { useLayoutEffect, useSyncExternalStore } from "react";

/**
 * What one overlay host shows, kept outside React: so the content of any overlay can open any other,
 * and an opening redraws only the host.
 */
export function createOverlayStore<State>() {
  let state: State | undefined;
  let isHosted = false;
  const listeners = new Set<() => void>();

  function set(next: State | undefined) {
    state = next;
    listeners.forEach((listener) => listener());
  }

  return {
    get: () => state,
    set,
    /** Without a host, nothing would ever take a request down again: do not accept one. */
    isHosted: () => isHosted,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    host() {
      isHosted = true;
      return () => {
        isHosted = false;
        set(undefined);
      };
    },
  };
}

/** For the one component that draws a store's state. */
export function useHostedState<State>(store: ReturnType<typeof createOverlayStore<State>>) {
  // A layout effect, so that the host stands before the first effect of any screen inside it.
  useLayoutEffect(() => store.host(), [store]);
  return useSyncExternalStore(store.subscribe, store.get);
}
