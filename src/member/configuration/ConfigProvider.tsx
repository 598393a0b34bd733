import { createContext, type ReactNode, useContext, useEffect } from "react";
import { useMaintenanceStatusQuery, useVersionRequirementQuery, type VersionRequirementQuery } from "~/api/generated";
import { afterChange } from "~/core/requests/afterChange";
import { getAppVersion } from "~/core/settings/environment";
import { isIos } from "~/core/settings/phone";
import { compareAppVersion } from "./compareAppVersion";
import { FIREBASE_DEFAULT_CONFIG, useRemoteConfig } from "./useRemoteConfig";

const ConfigContext = createContext({
  needsUpdateVersion: false,
  isUnderMaintenance: false,
  /** Reads the maintenance state and the minimum version again. Never fails. */
  refetchMaintenance: async () => {},
  firebase: { remoteConfigs: FIREBASE_DEFAULT_CONFIG, fetchRemoteConfig: async () => {} },
});

function isAppTooOld(requirement: VersionRequirementQuery["versionRequirement"] | undefined) {
  const minimum = isIos ? requirement?.minimumAvailableVersionForIos : requirement?.minimumAvailableVersionForAndroid;
  return !!minimum && compareAppVersion(getAppVersion(), minimum) < 0;
}

/** What the operator tells every installed app. Without an answer the app stays usable. */
export function ConfigProvider({ children }: { children: ReactNode }) {
  // Each return to the app asks anew: one that joined a stalled request would stall too.
  const { data: maintenance, refetch: refetchStatus } = useMaintenanceStatusQuery({ context: afterChange });
  const { data: version, refetch: refetchVersion } = useVersionRequirementQuery({ context: afterChange });
  const firebase = useRemoteConfig();

  const { fetchRemoteConfig } = firebase;
  useEffect(() => {
    fetchRemoteConfig();
  }, [fetchRemoteConfig]);

  async function refetchMaintenance() {
    await Promise.allSettled([refetchStatus(), refetchVersion()]);
  }

  const needsUpdateVersion = isAppTooOld(version?.versionRequirement);
  const isUnderMaintenance = maintenance?.maintenanceStatus.isUnderMaintenance ?? false;
  return (
    <ConfigContext value={{ needsUpdateVersion, isUnderMaintenance, refetchMaintenance, firebase }}>
      {children}
    </ConfigContext>
  );
}

export const useConfig = () => useContext(ConfigContext);
