import { type AuthRequest, useAuthRequest } from "expo-auth-session";
import { useEffect, useRef } from "react";
import { Linking } from "react-native";
import { crashReporter, reportError } from "~/core/crash/crashReporter";
import { isIos } from "~/core/settings/phone";
import { onLinkOpened } from "~/platform/outside/links";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { withLoading, withLoadingAndBackIgnored } from "~/ui/waiting/loading";
import {
  idTokenOf,
  isRedirectLink,
  LINE_APP_URL,
  lineAppEndpoints,
  lineAppLink,
  lineEndpoints,
  lineRequestConfig,
} from "./lineLogin";

const { notify, Severity } = crashReporter;

type OnIdToken = (idToken: string) => Promise<unknown>;

/** Shows the consent page, and gives the address that it ended on if the browser tells it. */
type Ask = (request: AuthRequest) => Promise<string | undefined>;

const askInBrowser: Ask = async (request) => {
  const result = await request.promptAsync(lineEndpoints);
  return result.type === "success" ? result.url : undefined;
};

const askInLineApp: Ask = async (request) => void (await Linking.openURL(lineAppLink(request)));

const hasLineApp = () => Linking.canOpenURL(LINE_APP_URL).catch(() => false);

function reportFailedExchange(error: { code?: string }): undefined {
  notify(error, error.code === "invalid_grant" ? { severity: Severity.Info } : undefined);
}

async function handOn(redirectedTo: string, request: AuthRequest, onIdToken: OnIdToken) {
  const idToken = await idTokenOf(redirectedTo, request).catch(reportFailedExchange);
  if (idToken) await onIdToken(idToken);
}

/**
 * Gets the ID token of the LINE account that agrees. `handleLineAuth` ends when the browser has returned, and never
 * fails; `onIdToken` runs after that under the loading overlay, at most once an attempt.
 */
export function useLineAuth({ onIdToken }: { onIdToken: OnIdToken }) {
  // Prepared ahead: a browser blocks a window that is opened long after the press.
  const [browserRequest] = useAuthRequest(lineRequestConfig, lineEndpoints);
  const [lineAppRequest] = useAuthRequest(lineRequestConfig, isIos ? lineAppEndpoints : null);

  const stopListening = useRef<() => void>(undefined);
  useEffect(() => () => stopListening.current?.(), []);

  function nextRedirectLink(request: AuthRequest) {
    stopListening.current?.();
    return new Promise<string>((resolve) => {
      stopListening.current = onLinkOpened((link) => isRedirectLink(link, request) && resolve(link));
    });
  }

  async function attempt(request: AuthRequest | null, ask: Ask) {
    if (!request) return reportError(new Error("The LINE request is not ready yet."));

    // On Android the browser says "dismissed" also after a success. The link comes before or after that.
    const link = nextRedirectLink(request);
    const known = await withLoading(() => Promise.race([link, ask(request).catch(reportError)]));

    Promise.resolve(known ?? link)
      .then((redirectedTo) => {
        stopListening.current?.();
        return withLoadingAndBackIgnored(() => handOn(redirectedTo, request, onIdToken));
      })
      .catch(reportError);
  }

  const { run: handleLineAuth } = useOneAtATime(async () => {
    if (isIos && (await hasLineApp())) await attempt(lineAppRequest, askInLineApp);
    else await attempt(browserRequest, askInBrowser);
  });

  return { handleLineAuth };
}
