import type { LoginWithPhoneMutation } from "~/api/generated";
import { navigateWithReset, type ScreenNavigation } from "~/core/navigation/go";
import { authVar } from "~/core/signIn/signInRecord";
import { isCelebritySignUpPending, setCelebritySignUpPending } from "~/core/store/deviceStore";
import { getDestinationScreenNameByUserStatus } from "~/member/status/firstScreen";
import { withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import { type Credential, isSamePerson } from "../sign-up/credential";
import { clearLastScreen } from "../sign-up/progress";
import { beginSignUp, clearSignUpInput, signUpInputVar } from "../sign-up/signUpInput";
import { useBeginSignIn } from "../sign-up/useBeginSignIn";
import { makeWayFor } from "./makeWay";

/** The same for all three methods. Nothing means that the credential belongs to no account. */
export type LoginResult = LoginWithPhoneMutation["loginWithPhone"];

/** Takes a member to where their status belongs, and a new person into the sign-up. */
export function useHandleAfterLogin({ navigation }: { navigation: ScreenNavigation }) {
  const beginSignIn = useBeginSignIn();

  /** Answers the screen that comes next, or nothing when the new sign-in has ended again meanwhile. */
  async function letIn(credential: Credential, result: LoginResult) {
    if (!result) {
      await beginSignUp(credential);
      return "RegistrationStart";
    }

    const { id, status } = result.user;
    // Somebody else's sign-up as a celebrity may have been refused on this phone.
    if (authVar()?.id !== id && !isSamePerson(signUpInputVar(), credential)) await setCelebritySignUpPending(false);

    const [isStillSignedIn, pendingCelebrity] = await Promise.all([
      beginSignIn(result, credential.loginType),
      status === "Unscreened" && isCelebritySignUpPending(),
      // A sign-up that was begun on this phone ends here.
      clearSignUpInput(),
      clearLastScreen(),
    ]);
    return isStillSignedIn ? getDestinationScreenNameByUserStatus(status, { pendingCelebrity }) : undefined;
  }

  async function handleAfterLogin(credential: Credential, result: LoginResult) {
    await makeWayFor(result?.user.id, navigation);
    // The overlay of the login goes with a member who leaves.
    const destination = await withLoadingAndBackIgnored(() => letIn(credential, result));
    if (destination) navigateWithReset(navigation, destination);
  }

  return { handleAfterLogin };
}
