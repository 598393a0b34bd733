import type { LoginWithPhoneMutation } from "~/api/generated";
import { navigateWithReset, type ScreenNavigation } from "~/core/navigation/go";
import { isCelebritySignUpPending } from "~/core/store/deviceStore";
import { getDestinationScreenNameByUserStatus } from "~/member/status/firstScreen";
import type { Credential } from "../sign-up/credential";
import { beginSignUp, clearSignUpInput } from "../sign-up/signUpInput";
import { useBeginSignIn } from "../sign-up/useBeginSignIn";

/** The same for all three methods. Nothing means that the credential belongs to no account. */
export type LoginResult = LoginWithPhoneMutation["loginWithPhone"];

/** Takes a member to where their status belongs, and a new person into the sign-up. */
export function useHandleAfterLogin({ navigation }: { navigation: ScreenNavigation }) {
  const beginSignIn = useBeginSignIn();

  async function handleAfterLogin(credential: Credential, result: LoginResult) {
    if (!result) {
      await beginSignUp(credential);
      return navigateWithReset(navigation, "RegistrationStart");
    }

    const { status } = result.user;
    const [isStillSignedIn, pendingCelebrity] = await Promise.all([
      beginSignIn(result, credential.loginType),
      status === "Unscreened" && isCelebritySignUpPending(),
      clearSignUpInput(),
    ]);
    if (isStillSignedIn)
      navigateWithReset(navigation, getDestinationScreenNameByUserStatus(status, { pendingCelebrity }));
  }

  return { handleAfterLogin };
}
