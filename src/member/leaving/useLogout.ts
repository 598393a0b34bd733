import { reportError } from "~/core/crash/crashReporter";
import { navigateWithReset } from "~/core/navigation/go";
import { rootNavigationRef } from "~/core/navigation/rootNavigation";
import { clearAuth } from "~/core/signIn/signInRecord";
import { forgetMemberOnDevice } from "~/core/store/deviceStore";
import { showAlertDialog } from "~/ui/overlays/alerts";

/** Leaves Welcome as the only screen. One that is in front already is not built again. */
function goTop() {
  if (!rootNavigationRef.isReady()) return;
  const front = rootNavigationRef.getCurrentRoute();
  if (front?.name === "Welcome") rootNavigationRef.resetRoot({ index: 0, routes: [front] });
  else navigateWithReset(rootNavigationRef, "Welcome");
}

/**
 * Forgets the member on this phone; the server is not told. Never fails.
 * With the sign-in go the GraphQL client, every `memberVar` and whatever lay over the screens.
 */
export async function logout() {
  // The screens go first: left standing, they would all ask again without a sign-in and be refused.
  goTop();

  const steps = await Promise.allSettled([clearAuth(), forgetMemberOnDevice()]);
  const failures = steps.filter((step) => step.status === "rejected");
  failures.forEach(({ reason }) => reportError(reason));
  if (failures.length > 0) showAlertDialog("ログアウトに失敗しました");
}

const accessors = { logout, goTop };
export const useLogoutUsecase = () => accessors;
