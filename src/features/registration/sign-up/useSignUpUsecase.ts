import { ApolloError } from "@apollo/client";
import { useNavigation } from "@react-navigation/native";
import { TmpUserDocument, type TmpUserQuery, UpdatePushTokenDocument } from "~/api/generated";
import { reportError } from "~/core/crash/crashReporter";
import { navigateWithReset } from "~/core/navigation/go";
import { isRefusal, serverMessage } from "~/core/serverErrors";
import { currentSignIn } from "~/core/signIn/signInRecord";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import type { Client } from "~/member/current/serverReads";
import { useLatestClient } from "~/member/current/useLatestClient";
import { showAlertDialog, showAlertWithButtons } from "~/ui/overlays/alerts";
import { createAccount, MissingCredentialError } from "./createAccount";
import { LoginProviderEnum } from "./credential";
import { clearLastScreen, clearTmpUserId, getTmpUserId } from "./progress";
import { signUpInputVar, updateSignUpInput } from "./signUpInput";
import { useBeginSignIn } from "./useBeginSignIn";

const eventOf = { Phone: UserEvent.SignUpWithPhone, Apple: UserEvent.SignUpWithApple, Line: UserEvent.SignUpWithLine };

/** The permission was given before there was an account, so its token lies with the temporary user. */
async function movePushToken(client: Client) {
  const id = await getTmpUserId();
  if (!id) return;
  const { data } = await client.query<TmpUserQuery>({
    query: TmpUserDocument,
    variables: { id },
    fetchPolicy: "no-cache",
  });
  const expoPushToken = data.tmpUser?.expoPushToken;
  if (expoPushToken) await client.mutate({ mutation: UpdatePushTokenDocument, variables: { expoPushToken } });
}

function tellFailure(error: unknown, onReturnToTop: () => void) {
  const isFromClient = error instanceof ApolloError;
  if (!isFromClient) reportError(error);
  const title = isFromClient ? (serverMessage(error) ?? "通信に失敗しました。") : "アカウント登録に失敗しました。";

  // An expired login, a code that has ended or an account that exists already would be refused at every press.
  const needsWayOut = isRefusal(error) || error instanceof MissingCredentialError;
  if (!needsWayOut) return showAlertDialog(title);
  showAlertWithButtons({ title, buttons: [{ text: "TOPに戻る", onPress: onReturnToTop }, { text: "OK" }] });
}

export function useSignUpUsecase() {
  const navigation = useNavigation();
  const client = useLatestClient();
  const beginSignIn = useBeginSignIn();
  const { sendEvent } = useUserEvent();

  function returnToTop() {
    void clearLastScreen();
    // Nothing else removes a code that is no longer accepted. The answers stay, for the same person's next try.
    void updateSignUpInput({ referralCode: undefined, campaignCode: undefined });
    navigateWithReset(navigation, "Welcome");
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
    await movePushToken(client()).catch(reportError);
    await clearTmpUserId();
    return signIn === currentSignIn();
  }

  return { signUp };
}
