import { reportError } from "~/core/crash/crashReporter";
import { navigateWithReset } from "~/core/navigation/go";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { clearAuth } from "~/core/signIn/signInRecord";
import { forgetMemberOnDevice } from "~/core/store/deviceStore";
import { showAlertDialog } from "~/ui/overlays/alerts";

/** Leaves Welcome as the only screen. One that stands alone already is not built again. */
function goTop() {
  if (!rootNavigationRef.isReady()) return;
  const isOnlyWelcome = rootNavigationRef.getRootState()?.routes.every(({ name }) => name === "Welcome");
  if (!isOnlyWelcome) navigateWithReset(rootNavigationRef, "Welcome");
}

/**
 * Forgets the member on this phone; the server is not told. Never fails, and answers whether the stores let go too.
 * With the sign-in go the GraphQL client, every `memberVar` and whatever lay over the screens.
 * Take the member's screens away first: left standing, they would all ask again without a sign-in and be refused.
 */
export async function endSignIn() {
  const steps = await Promise.allSettled([clearAuth(), forgetMemberOnDevice()]);
  const failures = steps.filter((step) => step.status === "rejected");
  failures.forEach(({ reason }) => reportError(reason));
  return failures.length === 0;
}

/** Ends the sign-in and returns to the welcome screen. Never fails. */
export async function logout() {
  goTop();
  if (!(await endSignIn())) showAlertDialog("ログアウトに失敗しました");
}

const accessors = { logout, goTop };
export const useLogoutUsecase = () => accessors;
