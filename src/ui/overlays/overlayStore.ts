import { useId, useLayoutEffect, useSyncExternalStore } from "react";
import { noteScreenInFront, onScreenChanged } from "~/core/navigation/screenInFront";
import { onMemberLeft } from "~/core/signIn/signInRecord";

/** For a request to an overlay host. */
export type Reach = {
  /** It speaks for the whole app, so it stays when another screen comes to the front. */
  isForWholeApp?: boolean;
};

/**
 * What one overlay host shows, kept outside React: so the content of any overlay can open any other,
 * and an opening redraws only the host. `close` is called when another screen has come to the front underneath.
 */
export function createOverlayStore<State>(close: () => void) {
  let state: State | undefined;
  let isInPlace = () => true;
  let drawn: State | undefined;
  let hosts: string[] = [];
  const listeners = new Set<() => void>();

  function set(next: State | undefined) {
    state = next;
    listeners.forEach((listener) => listener());
  }

  // At once and without its close callback, which could open the next overlay for somebody who has gone.
  onMemberLeft(() => set(undefined));

  onScreenChanged(() => {
    if (state && !isInPlace()) close();
  });

  return {
    get: () => state,
    /** Shows something new, over the screen that is in front. */
    open(next: State, { isForWholeApp }: Reach = {}) {
      isInPlace = isForWholeApp ? () => true : noteScreenInFront();
      set(next);
    },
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
