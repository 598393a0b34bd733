import { useCallback, useLayoutEffect, useRef } from "react";

/**
 * One function for the component's life, which calls the latest `callback`.
 * In the browser a list throws when its `onViewableItemsChanged` becomes another function.
 */
export function useSteadyCallback<Args extends unknown[], Result>(callback: ((...args: Args) => Result) | undefined) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args) => latest.current?.(...args), []);
}
