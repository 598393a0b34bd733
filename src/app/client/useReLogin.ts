import { useReactiveVar } from "@apollo/client";
import { useEffect } from "react";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { logout } from "~/member/leaving/useLogout";
import { showAlertDialog } from "~/ui/overlays/alerts";
import { globalErrorVar } from "./globalError";

function askForNewLogin() {
  // The member may have left by another road since this was drawn.
  if (!globalErrorVar().isUnauthorized) return;
  globalErrorVar({ isUnauthorized: false });

  // Whoever is on the welcome screen, or has gone on from it to type a code, is logging in already.
  const stack = rootNavigationRef.isReady() ? rootNavigationRef.getRootState()?.routes : undefined;
  if (stack?.some(({ name }) => name === "Welcome")) return;

  showAlertDialog("再ログインが必要です");
  logout();
}

/** Answers the server's refusal of the sign-in that is held. */
export function useGlobalErrorEffect() {
  const globalError = useReactiveVar(globalErrorVar);
  useEffect(() => {
    if (globalError.isUnauthorized) askForNewLogin();
  }, [globalError]);
}
