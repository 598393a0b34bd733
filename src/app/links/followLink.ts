import { CommonActions } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import type { UserStatus } from "~/api/generated";
import { registerAppLinkOpener } from "~/core/links/openAppLink";
import { awaitQuickTrustLinkingGateIfNeeded } from "~/core/links/quickTrustLinkingGate";
import { resetOnto, type RouteWithParams, stackFor } from "~/core/navigation/go";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { memberVar } from "~/core/signIn/memberVar";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { useCurrentUser } from "~/member/current/CurrentUserProvider";
import { getDestinationScreenNameByUserStatus } from "~/member/status/firstScreen";
import { onLinkOpened } from "~/platform/outside/links";
import { mustLeave } from "../routes/guard";
import { openedOutside } from "./openedOutside";
import { routeOfLink } from "./pathTable";

function actionFor({ name, params }: RouteWithParams) {
  // This link ends the outside identity check, whose screens must not lie on the way back.
  if (name === "MemberStatus") return CommonActions.reset({ index: 1, routes: stackFor({ name }) });
  return CommonActions.navigate(name, params, { pop: true });
}

async function follow(link: string, status?: UserStatus) {
  const route = routeOfLink(link);
  const signIn = currentSignIn();
  const ownScreen = status && getDestinationScreenNameByUserStatus(status);
  // A banned or deactivated member is still signed in on the welcome screen.
  const isShutOut = ownScreen === "Welcome";
  if (!route || ((signIn === undefined || isShutOut) && route.name !== "Welcome")) return;

  await awaitQuickTrustLinkingGateIfNeeded(link);
  if (signIn !== currentSignIn() || !rootNavigationRef.isReady() || openedOutside(route)) return;
  // An applicant has no tabs to lay beneath the certifications.
  if (route.name === "MemberStatus" && ownScreen && mustLeave(status)) resetOnto(rootNavigationRef, ownScreen);
  else rootNavigationRef.dispatch(actionFor(route));
}

// A link can come before there is a navigator.
const waitingLinkVar = memberVar<string | undefined>(undefined);

/** For the moment in which the navigator is ready. As at the start, only a member on the tabs is led on. */
export function followWaitingLink() {
  const link = waitingLinkVar();
  waitingLinkVar(undefined);
  if (link && rootNavigationRef.getRootState()?.routes[0]?.name === "Home") follow(link);
}

/** Follows the links that arrive while the app runs, from outside and from its own screens. */
export function useAppLinks(isMaintenanceShown: boolean) {
  const status = useCurrentUser().currentUser?.status;

  const openLink = useEffectEvent((link: string) => {
    if (rootNavigationRef.isReady()) follow(link, status);
    else waitingLinkVar(link);
  });
  useEffect(() => {
    registerAppLinkOpener((link) => {
      openLink(link);
      return routeOfLink(link) !== undefined;
    });
    return onLinkOpened((link) => openLink(link));
  }, []);

  // What came before or during maintenance is not opened hours later.
  useEffect(() => {
    if (isMaintenanceShown) return () => void waitingLinkVar(undefined);
  }, [isMaintenanceShown]);
}
