// LINE Login: the authorization-code flow with PKCE.
import { type AuthRequest, type AuthRequestConfig, exchangeCodeAsync } from "expo-auth-session";
import { getAndroidPackageName, getLineChannelId, settings } from "~/core/settings/environment";
import { localServerUrl } from "~/platform/device/localServer";
import { lineRedirect } from "~/platform/outside/lineRedirect";

// Only the local server's stand-in gives tokens that the local server accepts.
const standIn = settings.apiBaseUrl ? undefined : `${localServerUrl}/line`;
const accessSite = standIn ?? "https://access.line.me";

export const lineEndpoints = {
  authorizationEndpoint: `${accessSite}/oauth2/v2.1/authorize`,
  tokenEndpoint: `${standIn ?? "https://api.line.me"}/oauth2/v2.1/token`,
};

const redirect = lineRedirect({ androidPackageName: getAndroidPackageName(), iosScheme: settings.lineIosScheme });

export const lineRequestConfig: AuthRequestConfig = {
  clientId: getLineChannelId(),
  redirectUri: redirect.address,
  scopes: ["profile", "openid"],
  // The consent page then offers our official account as a friend.
  extraParams: { bot_prompt: "aggressive" },
};

/** On iOS the LINE app asks for the consent itself, on a page that it finds by this path. */
export const lineAppEndpoints = { authorizationEndpoint: "/oauth2/v2.1/authorize/consent" };
export const LINE_APP_URL = "lineauth2://authorize/";

export function lineAppLink({ url, clientId }: AuthRequest) {
  const query = `returnUri=${encodeURIComponent(url ?? "")}&loginChannelId=${clientId}`;
  return `${LINE_APP_URL}?loginUrl=${encodeURIComponent(`${accessSite}/oauth2/v2.1/login?${query}`)}`;
}

const paramsOf = (link: string) => new URLSearchParams(/\?([^#]*)/.exec(link)?.[1]);

/** Anybody can send the app a link: only the request's own `state` shows that this one is LINE's answer to it. */
export const isRedirectLink = (link: string, request: AuthRequest) =>
  link.startsWith(`${redirect.linkScheme}:`) && paramsOf(link).get("state") === request.state;

/** Nothing when the person has declined, or LINE gives no ID token. */
export async function idTokenOf(redirectedTo: string, { clientId, redirectUri, codeVerifier }: AuthRequest) {
  const params = paramsOf(redirectedTo);
  const code = params.get("code");
  if (!code || !codeVerifier || params.get("error") === "access_denied") return undefined;

  const grant = { clientId, code, redirectUri, extraParams: { code_verifier: codeVerifier } };
  return (await exchangeCodeAsync(grant, lineEndpoints)).idToken;
}
