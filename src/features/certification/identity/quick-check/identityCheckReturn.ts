// Anybody can send the link of the return. It counts once for each check that was opened on this phone.
import { useApolloClient } from "@apollo/client";
import { useEffect } from "react";
import { LatestScreeningImageDocument, MarkQuickTrustIdentificationReturnedDocument } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { useOnForeground } from "~/core/foreground/useOnForeground";
import { registerQuickTrustLinkingGate } from "~/core/links/quickTrustLinkingGate";
import { outcomeOf } from "~/core/requests/sendOnce";
import { useAuth } from "~/core/signIn/AuthProvider";
import { memberVar } from "~/core/signIn/memberVar";
import { getItem, removeItem, setItem } from "~/core/store/deviceStore";
import { ASYNC_STORAGE_KEY } from "~/core/store/keys";
import { type Client, readAfterChange, readChangedCurrentUser } from "~/member/current/serverReads";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";

const key = ASYNC_STORAGE_KEY.IDENTITY_CHECK;
type Check = "opened" | "returned";

export const noteOpenedCheck = () => setItem(key, "opened" satisfies Check);

async function recordReturn(client: Client) {
  const { kind } = await outcomeOf(client.mutate({ mutation: MarkQuickTrustIdentificationReturnedDocument }));
  if (kind === "unclear") return;
  await removeItem(key);
  const readings = [readChangedCurrentUser(client), readAfterChange(client, LatestScreeningImageDocument)];
  await Promise.all(readings).catch(reportError);
}

// One return can come as several links.
const recordingVar = memberVar<Promise<void> | undefined>(undefined);

/** For a return that the server may not know of, because the line broke. */
export async function recordWaitingReturn(client: Client) {
  if ((await getItem<Check>(key)) !== "returned") return;
  if (!recordingVar()) recordingVar(recordReturn(client).finally(() => recordingVar(undefined)));
  await recordingVar();
}

/** Holds the link until the return is recorded. When that fails the link goes on all the same. */
export async function passReturn(client: Client) {
  if (!(await getItem<Check>(key))) return;
  await setItem(key, "returned" satisfies Check);
  await withLoadingAndBackIgnored(() => recordWaitingReturn(client));
}

/** Runs above the navigator: a link that starts the app is awaited before there is one. */
export function useQuickTrustReturnGate() {
  const client = useApolloClient();
  useEffect(() => {
    registerQuickTrustLinkingGate(() => passReturn(client));
    return () => registerQuickTrustLinkingGate(undefined);
  }, [client]);

  const memberId = useAuth().auth?.id;
  useEffect(() => {
    if (memberId) void recordWaitingReturn(client);
  }, [client, memberId]);
  useOnForeground(() => void recordWaitingReturn(client));
}
