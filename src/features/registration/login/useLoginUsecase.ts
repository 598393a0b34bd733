/*
 * Logs a person in with a phone code, an Apple token or a LINE token. Each method pairs its
 * credential with a function that sends its mutation, and the shared login does the rest in a
 * fixed order: send, handle the result, then send the analytics event. As all three go through one
 * useOneAtATime, they share a single busy state.
 */
import { useNavigation } from "@react-navigation/native";
import { useLoginWithAppleMutation, useLoginWithLineMutation, useLoginWithPhoneMutation } from "~/api/generated";
import { UserEvent, useUserEvent } from "~/member/analytics/useUserEvent";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import type { Credential } from "../sign-up/credential";
import { handleLoginError } from "./loginError";
import { type LoginResult, useHandleAfterLogin } from "./useHandleAfterLogin";

// The answers carry tokens.
const noCache = { fetchPolicy: "no-cache" } as const;

/**
 * Looked up by the credential's loginType, so the keys must match those values.
 */
const eventOf = { Phone: UserEvent.LoginWithPhone, Apple: UserEvent.LoginWithApple, Line: UserEvent.LoginWithLine };

/** The three logins tell their own failures. `loading` lasts until the screen changes or the failure is shown. */
export function useLoginUsecase() {
  const { handleAfterLogin } = useHandleAfterLogin({ navigation: useNavigation() });
  const { sendEvent } = useUserEvent();
  const [sendPhoneLogin] = useLoginWithPhoneMutation(noCache);
  const [sendAppleLogin] = useLoginWithAppleMutation(noCache);
  const [sendLineLogin] = useLoginWithLineMutation(noCache);

  const login = useOneAtATime(async (credential: Credential, send: () => Promise<LoginResult>) => {
    let result: LoginResult;
    try {
      result = await send();
    } catch (error) {
      // Nothing after the sending runs then: no navigation and no analytics event.
      return handleLoginError(error);
    }
    // An empty result is not a failure. It stands for a person without an account, whom
    // handleAfterLogin takes into the sign-up with this credential.
    await handleAfterLogin(credential, result);
    // Existing members and new people are counted alike.
    sendEvent(eventOf[credential.loginType]);
  });

  const loginWithPhone = (phoneNumber: string, verificationCode: string) =>
    login.run({ loginType: "Phone", phoneNumber }, async () => {
      const { data } = await sendPhoneLogin({ variables: { loginWithPhoneInput: { phoneNumber, verificationCode } } });
      return data?.loginWithPhone;
    });

  const loginWithApple = (idToken: string) =>
    login.run({ loginType: "Apple", idToken }, async () => {
      const { data } = await sendAppleLogin({ variables: { loginWithAppleInput: { idToken } } });
      return data?.loginWithApple;
    });

  const loginWithLine = (idToken: string) =>
    login.run({ loginType: "Line", idToken }, async () => {
      const { data } = await sendLineLogin({ variables: { loginWithLineInput: { idToken } } });
      return data?.loginWithLine;
    });

  return { loginWithPhone, loginWithApple, loginWithLine, loading: login.busy };
}
