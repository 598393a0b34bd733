import { createContext, type ReactNode, useContext } from "react";
import { useMaintenanceStatusQuery } from "~/api/generated";

const ConfigContext = createContext({ isUnderMaintenance: false });

/** What the operator tells every installed app. Without an answer the app stays usable. */
export function ConfigProvider({ children }: { children: ReactNode }) {
  const { data } = useMaintenanceStatusQuery();
  const isUnderMaintenance = data?.maintenanceStatus.isUnderMaintenance ?? false;
  return <ConfigContext value={{ isUnderMaintenance }}>{children}</ConfigContext>;
}

export const useConfig = () => useContext(ConfigContext);
