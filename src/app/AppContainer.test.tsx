// The app around its screens, on the roads that a walk cannot take: refusing stores, updates, the services' ids.
import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import * as SecureStore from "expo-secure-store";
import { hideAsync } from "expo-splash-screen";
import { useEffect } from "react";
import { Alert, AppState, type AppStateStatus, Text } from "react-native";
import { configureReanimatedLogger, ReanimatedLogLevel } from "react-native-reanimated";
import { useCurrentTicketQuery } from "~/api/generated";
import { crashReporter } from "~/core/crash/crashReporter";
import { useRefetchOnForeground } from "~/core/foreground/refetchOnForeground";
import { openAppLink } from "~/core/links/openAppLink";
import { QUICK_TRUST_MEMBER_STATUS_CALLBACK_URL } from "~/core/links/quickTrustLinkingGate";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { authVar } from "~/core/signIn/signInRecord";
import { sleepByPromise } from "~/core/sleep";
import { setItem } from "~/core/store/deviceStore";
import { noteOpenedCheck } from "~/features/certification/identity/quick-check/identityCheckReturn";
import { createCallSession } from "~/features/messaging/call/callSession";
import { logout } from "~/member/leaving/useLogout";
import { useWithdrawUsecase } from "~/member/leaving/useWithdraw";
import { fakeServer, pass, refuse, signIn } from "~/member/testBed";
import * as updates from "~/platform/device/updates";
import { analytics } from "~/platform/measuring/analytics";
import * as links from "~/platform/outside/links";
import { openDialog } from "~/ui/overlays/dialog/dialogHost";
import { isModalShownNow, openModal } from "~/ui/overlays/modal/modalHost";
import { openBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { loadingVar, useAppLoading } from "~/ui/waiting/loading";
import { AppContainer } from "./AppContainer";
import { ErrorBoundary } from "./ErrorBoundary";
import { Providers } from "./Providers";

jest.mock("react-native-safe-area-context", () => require("react-native-safe-area-context/jest/mock").default);
jest.mock("expo-splash-screen", () => ({ hideAsync: jest.fn(async () => {}) }));
jest.mock("~/platform/outside/links", () => ({ readStartLink: jest.fn(), onLinkOpened: () => () => {} }));
jest.mock("~/platform/device/updates");
jest.mock("./routes/routeTable", () => ({ routeTable: () => mockRoutes }));

const Blank = () => null;
const blank = { getComponent: () => Blank };
const mockRoutes = {
  Welcome: blank,
  RegistrationStart: blank,
  RegistrationGender: blank,
  Home: { getComponent: () => MemberScreen },
  MemberStatus: blank,
};
// It warns at every start that we keep animations on.
configureReanimatedLogger({ level: ReanimatedLogLevel.error });

let server: ReturnType<typeof fakeServer>;
let alerts: string[];
let changeAppState: ((state: AppStateStatus) => void)[];
let withdrawal: ReturnType<typeof useWithdrawUsecase>;
const refetchList = jest.fn(async () => {});

function MemberScreen() {
  const usecase = useWithdrawUsecase();
  useAppLoading(usecase.loading);
  useCurrentTicketQuery();
  useRefetchOnForeground(refetchList);
  useEffect(() => {
    withdrawal = usecase;
  });
  return null;
}

async function settle(action?: () => unknown) {
  await act(async () => void action?.());
  await pass();
}

const stack = () => rootNavigationRef.getRootState()?.routes.map(({ name }) => name);
const turn = (state: AppStateStatus) => settle(() => changeAppState.forEach((listener) => listener(state)));

async function leaveAndReturn(minutesAway = 0) {
  await turn("background");
  jest.setSystemTime(Date.now() + minutesAway * 60_000);
  await turn("active");
}

async function start(memberId?: number) {
  if (memberId) await signIn(memberId);
  render(
    <Providers>
      <AppContainer />
    </Providers>,
  );
  await settle();
}

beforeEach(async () => {
  jest.setSystemTime(new Date(2026, 5, 1, 10));
  await AsyncStorage.clear();
  [alerts, changeAppState] = [[], []];

  const member = () => ({ id: authVar()?.id, status: "Active", profile: { gender: "Man" } });
  server = fakeServer({ currentUser: member, loginWithToken: member });
  jest.mocked(links.readStartLink).mockResolvedValue(null);
  jest.mocked(updates.isUpdateAvailable).mockResolvedValue(false);
  jest.spyOn(Alert, "alert").mockImplementation((title, _message, _buttons, options) => {
    alerts.push(title);
    options?.onDismiss?.();
  });
  jest.spyOn(AppState, "addEventListener").mockImplementation((_type, listener) => {
    changeAppState.push(listener);
    return { remove() {} };
  });
});

test("each sign-in of a run is confirmed and named in the reports, and a failed confirmation is then ignored", async () => {
  const crashUser = jest.spyOn(crashReporter, "setUser");
  const analyticsUser = jest.spyOn(analytics, "setUserId");
  await start(1);
  await settle(logout);
  server.answers.loginWithToken = refuse;
  await signIn(2);

  expect(server.sent("LoginWithToken")).toHaveLength(2);
  expect(crashUser.mock.calls).toEqual([[1], [undefined], [2]]);
  expect(analyticsUser.mock.calls).toEqual([["1"], [null], ["2"]]);
  expect(alerts).toEqual([]);
  expect(stack()).toEqual(["Welcome"]);
});

test("the splash screen does not hide that the app cannot start, or cannot draw", async () => {
  server.answers.loginWithToken = refuse;
  await start(1);
  expect(alerts).toEqual(["通信エラーが発生しました"]);
  expect(hideAsync).toHaveBeenCalledTimes(1);

  const reactsOwnReport = jest.spyOn(console, "error").mockImplementation(() => {});
  const Broken = refuse;
  render(<Broken />, { wrapper: ErrorBoundary });
  reactsOwnReport.mockRestore();
  expect(screen.getByText("エラーが発生しました")).toBeTruthy();
  expect(hideAsync).toHaveBeenCalledTimes(2);
});

test("maintenance takes along what the screens had opened", async () => {
  await start(1);
  await settle(() => {
    openModal({ renderContent: () => <Text>open modal</Text> });
    openDialog({ title: "open dialog", buttons: [] });
    openBottomSheet({ renderContent: () => <Text>open sheet</Text> });
  });
  const open = () => screen.queryAllByText(/^open /, { includeHiddenElements: true });
  expect(open()).toHaveLength(3);

  server.answers.maintenanceStatus = { isUnderMaintenance: true };
  await leaveAndReturn();
  await pass(1000);
  expect(open()).toHaveLength(0);

  server.answers.maintenanceStatus = { isUnderMaintenance: false };
  await leaveAndReturn();
  expect([stack(), open()]).toEqual([["Home"], []]);
});

test("somebody who signed up in this run is not sent back into the sign-up after maintenance", async () => {
  await AsyncStorage.setItem("LAST_REGISTRATION_SCREEN", '"RegistrationGender"');
  await start();
  expect(stack()).toEqual(["RegistrationStart", "RegistrationGender"]);
  await signIn(1);

  for (const isUnderMaintenance of [true, false]) {
    server.answers.maintenanceStatus = { isUnderMaintenance };
    await leaveAndReturn();
  }
  expect(stack()).toEqual(["Home"]);
});

test("a logout whose stores refuse still ends the sign-in, takes down what lay open, and says so once", async () => {
  await start(1);
  const onFinalize = jest.fn();
  await settle(() => openModal({ renderContent: () => null, modalProps: { onFinalize } }));
  jest.mocked(AsyncStorage.getAllKeys).mockRejectedValueOnce(new Error("disk"));
  // The sign-up's token goes first, then the sign-in.
  jest.mocked(SecureStore.deleteItemAsync).mockResolvedValueOnce().mockRejectedValueOnce(new Error("key store"));
  const sentBefore = server.received.length;
  await settle(logout);

  expect([authVar(), stack(), isModalShownNow()]).toEqual([undefined, ["Welcome"], false]);
  expect(alerts).toEqual(["ログアウトに失敗しました"]);
  expect(onFinalize).not.toHaveBeenCalled();
  expect(server.received.slice(sentBefore)).toEqual([]);
});

test("only the server decides a withdrawal, and the overlay falls on both roads", async () => {
  const logEvent = jest.spyOn(analytics, "logEvent").mockRejectedValue(new Error("no service"));
  const events = () => logEvent.mock.calls.map(([name]) => name).filter((name) => name.startsWith("withdraw"));
  await start(1);

  server.answers.withdraw = refuse;
  await settle(() => withdrawal.withdraw({}));
  expect([stack(), loadingVar(), events()]).toEqual([["Home"], false, []]);

  server.answers.withdraw = true;
  // Like a real store, it answers only after the screen has gone and has lowered its own overlay.
  jest.mocked(AsyncStorage.getAllKeys).mockImplementationOnce(() => sleepByPromise(1).then(() => []));
  await settle(() => [withdrawal.withdraw({}), withdrawal.withdraw({})]);
  expect([stack(), loadingVar(), events()]).toEqual([["Welcome"], true, ["withdraw", "withdraw_by_man"]]);
  await pass(1000);
  expect([authVar(), loadingVar()]).toEqual([undefined, false]);
  expect(server.sent("Withdraw")).toHaveLength(2);
  expect(alerts).toEqual(["通信に失敗しました。"]);
});

test("the return from the identity check waits for its gate, at the start and later", async () => {
  let letThrough = () => {};
  server.answers.markQuickTrustIdentificationReturned = () =>
    new Promise((resolve) => (letThrough = () => resolve(true)));
  jest.mocked(links.readStartLink).mockResolvedValue(QUICK_TRUST_MEMBER_STATUS_CALLBACK_URL);
  await noteOpenedCheck();
  await start(1);
  expect(rootNavigationRef.isReady()).toBe(false);
  await settle(letThrough);
  expect(stack()).toEqual(["Home", "MemberStatus"]);

  await noteOpenedCheck();
  await settle(() => openAppLink(QUICK_TRUST_MEMBER_STATUS_CALLBACK_URL));
  expect(server.sent("MarkQuickTrustIdentificationReturned")).toHaveLength(2);
  await settle(logout);
  await settle(letThrough);
  expect(stack()).toEqual(["Welcome"]);
});

test("a return from the identity check that the server may not know of is sent at the next start", async () => {
  await setItem("IDENTITY_CHECK", "returned");
  await start(1);
  expect(server.sent("MarkQuickTrustIdentificationReturned")).toHaveLength(1);
});

test("screens read again after an hour away, also when the member update fails and the store is full", async () => {
  await start(1);
  server.answers.updateUserInfoWhenForeground = refuse;
  await leaveAndReturn(59);
  expect(refetchList).not.toHaveBeenCalled();
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error("disk full"));
  await leaveAndReturn(60);
  expect(refetchList).toHaveBeenCalledTimes(1);
});

test("no update covers a running call", async () => {
  const call = createCallSession({ client: { mutate: jest.fn() }, matchId: 1, onChange() {} });
  const updatesShown = () => screen.queryAllByText("アップデートが必要です");
  await start(1);
  await settle(() => call.begin());
  jest.mocked(updates.isUpdateAvailable).mockResolvedValue(true);
  server.answers.versionRequirement = { minimumAvailableVersionForAndroid: "99.0.0" };
  await leaveAndReturn();
  expect(updatesShown()).toHaveLength(0);

  await settle(() => call.end());
  expect(updatesShown()).toHaveLength(2);
});

test("an update over the air is offered at a return, and no more once its download has failed", async () => {
  jest.mocked(updates.isUpdateAvailable).mockResolvedValue(true);
  jest.mocked(updates.restartWithUpdate).mockRejectedValue(new Error("offline"));
  await start();
  await leaveAndReturn();
  await settle(() => fireEvent.press(screen.getByText("最新版にアップデート")));
  expect(alerts).toEqual([expect.stringContaining("アプリの更新に失敗しました。")]);

  await leaveAndReturn();
  expect(updates.isUpdateAvailable).toHaveBeenCalledTimes(1);
});
