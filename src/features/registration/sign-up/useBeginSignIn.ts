import { reportError } from "~/core/crash/crashReporter";
import { currentSignIn, setAuth } from "~/core/signIn/signInRecord";
import { useCompositedCurrentUser } from "~/member/campaigns/useCompositedCurrentUser";
import type { LoginProviderEnum } from "./credential";
import { setLastLoginProvider } from "./lastLoginMethod";

type Accepted = { user: { id: number }; accessToken: string; refreshToken: string };

/** What follows a login or a sign-up that the server has accepted. None of it can turn that into a failure. */
export function useBeginSignIn() {
  const { refetchCurrentUser, refetchOffers } = useCompositedCurrentUser();

  /** Answers false when that sign-in has ended again meanwhile. */
  return async function beginSignIn({ user, accessToken, refreshToken }: Accepted, loginType: LoginProviderEnum) {
    await setAuth({ userId: user.id, accessToken, refreshToken });
    const signIn = currentSignIn();
    await setLastLoginProvider(loginType).catch(reportError);
    await Promise.all([refetchCurrentUser().catch(reportError), refetchOffers().catch(reportError)]);
    return signIn === currentSignIn();
  };
}
