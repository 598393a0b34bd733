import { useId, useLayoutEffect, useSyncExternalStore } from "react";
import { onMemberLeft } from "~/core/signIn/signInRecord";

/**
 * What one overlay host shows, kept outside React: so the content of any overlay can open any other,
 * and an opening redraws only the host.
 */
export function createOverlayStore<State>() {
  let state: State | undefined;
  let drawn: State | undefined;
  let hosts: string[] = [];
  const listeners = new Set<() => void>();

  function set(next: State | undefined) {
    state = next;
    listeners.forEach((listener) => listener());
  }

  // At once and without its close callback, which could open the next overlay for somebody who has gone.
  onMemberLeft(() => set(undefined));

  return {
    get: () => state,
    set,
    /** The state that is on the screen: it lags behind until the host has drawn. */
    getDrawn: () => drawn,
    /** Without a host, nothing would ever take a request down again: do not accept one. */
    isHosted: () => hosts.length > 0,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Of several hosts the youngest draws. */
    getFor: (hostId: string) => (hostId === hosts[0] ? state : undefined),
    noteDrawn(next: State | undefined) {
      drawn = next;
    },
    host(hostId: string) {
      hosts = [hostId, ...hosts];
      set(undefined);
      return () => {
        hosts = hosts.filter((other) => other !== hostId);
        set(undefined);
      };
    },
  };
}

/** For the component that draws a store's state. */
export function useHostedState<State>(store: ReturnType<typeof createOverlayStore<State>>) {
  const hostId = useId();
  // A layout effect, so that the host stands before the first effect of any screen inside it.
  useLayoutEffect(() => store.host(hostId), [store, hostId]);
  const state = useSyncExternalStore(store.subscribe, () => store.getFor(hostId));
  useLayoutEffect(() => store.noteDrawn(state), [store, state]);
  return state;
}
