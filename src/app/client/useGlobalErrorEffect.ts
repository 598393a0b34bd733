import { useReactiveVar } from "@apollo/client";
import { useEffect } from "react";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import type { RouteName } from "~/core/navigation/routes";
import { globalErrorVar } from "~/core/signIn/refusedSignIn";
import { logout } from "~/member/leaving/useLogout";
import { isWithdrawingVar } from "~/member/leaving/useWithdraw";
import { showAlertDialog } from "~/ui/overlays/alerts";

// Whoever is on one of these is logging in already.
const loginScreens: RouteName[] = ["Welcome", "PhoneNumberInput", "PhoneNumberVerify", "RegistrationReferralCodeInput"];

function askForNewLogin() {
  // The member may have left by another road since this was drawn.
  if (!globalErrorVar().isUnauthorized) return;
  globalErrorVar({ isUnauthorized: false });

  const inFront = rootNavigationRef.isReady() ? rootNavigationRef.getCurrentRoute()?.name : undefined;
  if (loginScreens.some((name) => name === inFront)) return;

  showAlertDialog("再ログインが必要です");
  logout();
}

/** Answers the server's refusal of the sign-in that is held. A withdrawal may be its reason, and ends first. */
export function useGlobalErrorEffect() {
  const globalError = useReactiveVar(globalErrorVar);
  const isWithdrawing = useReactiveVar(isWithdrawingVar);
  useEffect(() => {
    if (globalError.isUnauthorized && !isWithdrawing) askForNewLogin();
  }, [globalError, isWithdrawing]);
}
