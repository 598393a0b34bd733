import { StatusBar } from "expo-status-bar";
import { useCelebritySignUpEnd } from "~/features/certification/celebrity/useCelebritySignUpEnd";
import { useLeftoverPictureSweep } from "~/features/certification/documents/useLeftoverPictureSweep";
import { useQuickTrustReturnGate } from "~/features/certification/identity/quick-check/identityCheckReturn";
import { useIsCallRunning } from "~/features/messaging/call/callSession";
import { useSaveAttributionDeviceId } from "~/member/analytics/attribution/attributionDeviceId";
import { useAttributionInit } from "~/member/analytics/attribution/useAttributionInit";
import { useConfig } from "~/member/configuration/ConfigProvider";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { useMasterData } from "~/member/master/useMasterData";
import { Container } from "~/ui/layout/Layout";
import { KeyboardAccessory } from "~/ui/overlays/KeyboardAccessory";
import { LoadingOverLay } from "~/ui/waiting/LoadingOverLay";
import { useGlobalErrorEffect } from "./client/useGlobalErrorEffect";
import { useAppState } from "./foreground/useAppState";
import { useAppLinks } from "./links/followLink";
import { useNotification } from "./notifications/useNotification";
import { RootNavigation } from "./routes/RootNavigation";
import { MaintenanceScreen } from "./start/MaintenanceScreen";
import { UpdateRequestModal } from "./start/UpdateRequest";
import { useInitializeUsecase } from "./start/useInitializeUsecase";
import { useReportedIds } from "./start/useReportedIds";
import { useSplash } from "./start/useSplash";
import { useIsStaffDevice } from "./start/useStaffDevice";

/** What runs for as long as the app does, in the order in which it starts. */
function useAppWideWork() {
  useAttributionInit(useCurrentUser().currentUser?.uuid);
  useNotification();
  useAppState();
  useMasterData();
  useSaveAttributionDeviceId();
  useReportedIds();
  useGlobalErrorEffect();
  useQuickTrustReturnGate();
  useLeftoverPictureSweep();
  useCelebritySignUpEnd();
}

/** Decides what the whole window shows. */
export function AppContainer() {
  useAppWideWork();
  const { needsUpdateVersion, isUnderMaintenance } = useConfig();
  const isCallRunning = useIsCallRunning();
  const isStaffDevice = useIsStaffDevice(isUnderMaintenance);
  const { firstStack, isMaintenanceShown } = useInitializeUsecase(isUnderMaintenance && !isStaffDevice);
  useSplash(!!firstStack);
  useAppLinks(isMaintenanceShown);

  return (
    <Container>
      <StatusBar style="dark" />
      {firstStack ? (
        <>
          {isMaintenanceShown ? <MaintenanceScreen /> : <RootNavigation firstStack={firstStack} />}
          <UpdateRequestModal isVisible={needsUpdateVersion && !isCallRunning} />
          <KeyboardAccessory />
        </>
      ) : (
        <LoadingOverLay />
      )}
    </Container>
  );
}
