import { useState } from "react";
import type { RemoteConfigInput } from "~/api/generated";
import { fetchNewRemoteValues } from "~/platform/measuring/remoteConfig";

/** These are only reported to the server. Maintenance and the minimum version come from its own answers. */
export const FIREBASE_DEFAULT_CONFIG: RemoteConfigInput = {
  minimumAvailableVersion: { value: "1.7.5", isRemote: false },
  isUnderMaintenance: { value: false, isRemote: false },
  experiment: { value: false, isRemote: false },
  abSearchOnlineStatus: { value: "A", isRemote: false },
};

const defaults = Object.fromEntries(Object.entries(FIREBASE_DEFAULT_CONFIG).map(([key, { value }]) => [key, value]));
const minimumFetchIntervalMillis = 60 * 60 * 1000;

async function fetchNewConfigs(): Promise<RemoteConfigInput | undefined> {
  const values = await fetchNewRemoteValues({ defaults, minimumFetchIntervalMillis });
  if (!values) return undefined;
  return {
    minimumAvailableVersion: values.text("minimumAvailableVersion"),
    isUnderMaintenance: values.flag("isUnderMaintenance"),
    experiment: values.flag("experiment"),
    abSearchOnlineStatus: values.text("abSearchOnlineStatus"),
  };
}

export function useRemoteConfig() {
  const [remoteConfigs, setRemoteConfigs] = useState(FIREBASE_DEFAULT_CONFIG);

  // In state, because callers run it from effects that must not run again.
  const [fetchRemoteConfig] = useState(() => async () => {
    const fetched = await fetchNewConfigs().catch(() => undefined);
    if (!fetched) return;
    // Every new record is reported to the server, so an equal one must not take the held one's place.
    setRemoteConfigs((held) => (JSON.stringify(held) === JSON.stringify(fetched) ? held : fetched));
  });

  return { remoteConfigs, fetchRemoteConfig };
}
