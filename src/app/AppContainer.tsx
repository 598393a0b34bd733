import { StatusBar } from "expo-status-bar";
import { useAuth } from "~/core/signIn/AuthProvider";
import { useConfig } from "~/member/configuration/ConfigProvider";
import { Container } from "~/ui/layout/Layout";
import { LoadingOverLay } from "~/ui/waiting/LoadingOverLay";
import { MaintenanceScreen } from "./start/MaintenanceScreen";
import { OpeningSoonScreen } from "./start/OpeningSoonScreen";

/** Decides what the whole window shows. */
export function AppContainer() {
  const { loaded } = useAuth();
  const { isUnderMaintenance } = useConfig();
  const screen = isUnderMaintenance ? <MaintenanceScreen /> : <OpeningSoonScreen />;
  return (
    <Container>
      <StatusBar style="dark" />
      {loaded ? screen : <LoadingOverLay />}
    </Container>
  );
}
