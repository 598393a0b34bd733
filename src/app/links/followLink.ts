import { CommonActions } from "@react-navigation/native";
import { useEffect } from "react";
import { registerAppLinkOpener } from "~/core/links/openAppLink";
import { awaitQuickTrustLinkingGateIfNeeded } from "~/core/links/returnGate";
import type { RouteWithParams } from "~/core/navigation/go";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { memberVar } from "~/core/signIn/memberVar";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { onLinkOpened } from "~/platform/outside/links";
import { closeBottomSheet } from "~/ui/overlays/sheet/bottomSheetHost";
import { routeOfLink } from "./pathTable";

/** The stack in which a link's screen has a way back. */
export function stackFor(route: RouteWithParams): RouteWithParams[] {
  if (route.name === "Home") return [route];
  return [{ name: "Home", params: { screen: route.name === "MessageRoom" ? "MessageList" : "MyPage" } }, route];
}

function actionFor({ name, params }: RouteWithParams) {
  // This link ends the outside identity check, whose screens must not lie on the way back.
  if (name === "MemberStatus") return CommonActions.reset({ index: 1, routes: stackFor({ name }) });
  return CommonActions.navigate(name, params, { pop: true });
}

async function follow(link: string) {
  const route = routeOfLink(link);
  const signIn = currentSignIn();
  if (!route || (signIn === undefined && route.name !== "Welcome")) return;

  await awaitQuickTrustLinkingGateIfNeeded(link);
  if (signIn !== currentSignIn() || !rootNavigationRef.isReady()) return;
  closeBottomSheet();
  rootNavigationRef.dispatch(actionFor(route));
}

// A notification that starts the app is opened before there is a navigator.
const waitingLinkVar = memberVar<string | undefined>(undefined);

function openLink(link: string) {
  if (rootNavigationRef.isReady()) follow(link);
  else waitingLinkVar(link);
}

/** For the moment in which the navigator is ready. */
export function followWaitingLink() {
  const link = waitingLinkVar();
  waitingLinkVar(undefined);
  if (link) follow(link);
}

/** Follows the links that arrive while the app runs, from outside and from its own screens. */
export function useAppLinks(isMaintenanceShown: boolean) {
  useEffect(() => {
    registerAppLinkOpener(openLink);
    return onLinkOpened(openLink);
  }, []);

  // What came before or during maintenance is not opened hours later.
  useEffect(() => {
    if (isMaintenanceShown) return () => void waitingLinkVar(undefined);
  }, [isMaintenanceShown]);
}
