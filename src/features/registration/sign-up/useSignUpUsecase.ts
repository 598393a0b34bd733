import { ApolloError } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { UpdatePushTokenDocument } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { navigateWithReset } from "~/core/navigation/go";
import { serverErrors, serverMessage } from "~/core/serverErrors";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useLatestClient } from "~/member/current/useLatestClient";
import { useNotificationPermission } from "~/member/permissions/useNotificationPermission";
import { showAlertDialog, showAlertWithButtons } from "~/ui/overlays/alerts";
import { createAccount, MissingCredentialError } from "./createAccount";
import { LoginProviderEnum } from "./credential";
import { clearLastScreen, clearTmpUserId } from "./progress";
import { signUpInputVar, updateSignUpInput } from "./signUpInput";
import { useBeginSignIn } from "./useBeginSignIn";

const eventOf = { Phone: UserEvent.SignUpWithPhone, Apple: UserEvent.SignUpWithApple, Line: UserEvent.SignUpWithLine };

function tellFailure(error: unknown, onReturnToTop: () => void) {
  const isFromClient = error instanceof ApolloError;
  if (!isFromClient) reportError(error);
  const title = isFromClient ? (serverMessage(error) ?? "通信に失敗しました。") : "アカウント登録に失敗しました。";

  // An expired login, a code that has ended or an account that exists already would be refused at every press.
  const needsWayOut = serverErrors(error).length > 0 || error instanceof MissingCredentialError;
  if (!needsWayOut) return showAlertDialog(title);
  showAlertWithButtons({ title, buttons: [{ text: "TOPに戻る", onPress: onReturnToTop }, { text: "OK" }] });
}

export function useSignUpUsecase() {
  const navigation = useNavigation();
  const client = useLatestClient();
  const beginSignIn = useBeginSignIn();
  const { sendEvent } = useUserEvent();
  const { isNotificationEnabledAsync, getPushTokenWithRequestPermission } = useNotificationPermission();

  function returnToTop() {
    void clearLastScreen();
    // Nothing else removes a code that is no longer accepted. The answers stay, for the same person's next try.
    void updateSignUpInput({ referralCode: undefined, campaignCode: undefined });
    navigateWithReset(navigation, "Welcome");
  }

  /** Sends this phone's own token: anybody can write one to the temporary user, whose number is easily guessed. */
  async function filePushToken() {
    // Until the token has come, the member may have left.
    const membersClient = client();
    const expoPushToken = (await isNotificationEnabledAsync()) && (await getPushTokenWithRequestPermission());
    if (expoPushToken) await membersClient.mutate({ mutation: UpdatePushTokenDocument, variables: { expoPushToken } });
  }

  /** True when the account exists and the device is signed in to it. Tells its own failure. */
  async function signUp() {
    const input = { loginType: LoginProviderEnum.Phone, ...signUpInputVar() };
    const account = await createAccount(client(), input).catch((error) => tellFailure(error, returnToTop));
    if (!account) return false;

    sendEvent(eventOf[input.loginType]);
    const [isStillSignedIn] = await Promise.all([
      beginSignIn(account, input.loginType),
      // These have served. A code left behind would hold the login sheet open, and pass to whoever signs up next.
      updateSignUpInput({ idToken: undefined, referralCode: undefined, campaignCode: undefined }),
    ]);
    if (!isStillSignedIn) return false;

    const signIn = currentSignIn();
    // The push service can keep its answer for ever.
    filePushToken().catch(reportError);
    await clearTmpUserId();
    return signIn === currentSignIn();
  }

  return { signUp };
}
