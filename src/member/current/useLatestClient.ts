import { useApolloClient } from "@apollo/client";
import { useLayoutEffect, useRef } from "react";

/**
 * Gives the GraphQL client of the moment of the call. A login over a sign-in that is still held changes the client
 * on its way, and its next step would wait for ever on the former one.
 */
export function useLatestClient() {
  const client = useApolloClient();
  const latest = useRef(client);
  useLayoutEffect(() => {
    latest.current = client;
  }, [client]);
  return () => latest.current;
}
