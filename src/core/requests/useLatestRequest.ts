import { useRef } from "react";

/**
 * For answers that the cache does not hold, where a late one must not replace a newer one. Call what it gives as a
 * request goes out; what that gives tells whether the request is still the latest.
 */
export function useLatestRequest() {
  const latest = useRef<object>(undefined);
  return () => {
    const request = {};
    latest.current = request;
    return () => latest.current === request;
  };
}
