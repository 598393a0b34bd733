import { useApolloClient } from "@apollo/client";
import { useEffect } from "react";
import { LatestScreeningImageDocument, MarkQuickTrustIdentificationReturnedDocument } from "~/api/generated";
import { registerQuickTrustLinkingGate } from "~/core/links/returnGate";
import { type Client, readAfterChange, readChangedCurrentUser } from "~/member/current/serverReads";

const SAME_RETURN_WITHIN_MS = 3000;

/** Holds each return link until the return is recorded. One return can come as several links. */
export function createReturnGate(record: () => Promise<unknown>) {
  let underWay: Promise<void> | undefined;
  let acceptedAt = -Infinity;

  async function recordOnce() {
    acceptedAt = Date.now();
    // The link goes on all the same, and the next one tries again.
    await record().catch(() => (acceptedAt = -Infinity));
    underWay = undefined;
  }

  return async () => {
    if (Date.now() - acceptedAt >= SAME_RETURN_WITHIN_MS) underWay ??= recordOnce();
    await underWay;
  };
}

async function recordReturn(client: Client) {
  await client.mutate({ mutation: MarkQuickTrustIdentificationReturnedDocument });
  await Promise.all([readChangedCurrentUser(client), readAfterChange(client, LatestScreeningImageDocument)]);
}

/** Runs above the navigator: a link that starts the app is awaited before there is one. */
export function useQuickTrustReturnGate() {
  const client = useApolloClient();
  useEffect(() => {
    registerQuickTrustLinkingGate(createReturnGate(() => recordReturn(client)));
    return () => registerQuickTrustLinkingGate(undefined);
  }, [client]);
}
