/*
 * Gets an identity token from Apple's dialog and hands it to the login. A failure on Apple's side
 * ends in tellFailure, which gives no token back, so the login is skipped. The loading state
 * covers the dialog and the login together.
 */
import { AppleAuthenticationScope, signInAsync } from "expo-apple-authentication";
import { getRandomBytes } from "expo-crypto";
import { reportError } from "~/core/crash/crashReporter";
import { showAlert } from "~/ui/overlays/alerts";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoading } from "~/ui/waiting/loading";
import { useLoginUsecase } from "./useLoginUsecase";

// The first is what Apple says when its dialog is closed on a phone that is signed in to no Apple ID.
const cancellations = [
  "The authorization attempt failed for an unknown reason",
  "The user canceled the authorization attempt",
];

async function askApple() {
  // Padding keeps two characters for each byte: 10 becomes 0a instead of a, and the 32 bytes
  // always give 64 characters.
  const state = Array.from(getRandomBytes(32), (byte) => byte.toString(16).padStart(2, "0")).join("");
  const credential = await signInAsync({ requestedScopes: [AppleAuthenticationScope.FULL_NAME], state });
  // A state that differs from the one sent belongs to another request, so its token must not be
  // used.
  if (!credential.identityToken || credential.state !== state) throw new Error("Apple's credential is not usable.");
  return credential.identityToken;
}

function tellFailure(error: Error): undefined {
  // Apple's cancellations are told apart by their exact message, and any other wording is reported
  // and shown.
  if (cancellations.includes(error.message)) return;
  reportError(error);
  showAlert({ title: "Appleログインに失敗しました" });
}

/** For iOS only. */
export function useHandleAppleLogin() {
  const { loginWithApple } = useLoginUsecase();

  const { run: handleAppleLogin } = useOneAtATime(() =>
    withLoading(async () => {
      const idToken = await askApple().catch(tellFailure);
      if (idToken) await loginWithApple(idToken);
    }),
  );

  return { handleAppleLogin };
}
