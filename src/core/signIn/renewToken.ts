import { ApolloError } from "@apollo/client";
import { differenceInMinutes } from "date-fns/differenceInMinutes";
import type { GraphQLFormattedError } from "graphql";
import { print } from "graphql/language/printer";
import { jwtDecode } from "jwt-decode";
import {
  RefreshAccessTokenDocument,
  type RefreshAccessTokenInput,
  type RefreshAccessTokenMutation,
} from "~/api/generated";
import { crashReporter } from "../crash/crashReporter";
import { fetchInTime } from "../requests/fetchInTime";
import { isRefusal } from "../serverErrors";
import { GRAPHQL_URL } from "../settings/constants";
import { authVar, currentSignIn, updateAuth } from "./signInRecord";

const renewWithinMinutes = 10;
const renewalsInFlight = new Map<string, Promise<string | null>>();

type Answer = { data?: Partial<RefreshAccessTokenMutation> | null; errors?: GraphQLFormattedError[] };

/** A fault of the server, or of a gateway before it. It says nothing about the sign-in: only a clear no ends that. */
class RenewalFault extends Error {}

function tokenOf({ data, errors = [] }: Answer) {
  if (isRefusal(new ApolloError({ graphQLErrors: errors }))) return null;
  if (errors.length > 0 || data?.refreshAccessToken === undefined)
    throw new RenewalFault("The renewal was not answered.");
  return data.refreshAccessToken?.accessToken ?? null;
}

// A plain POST: through the client, the renewal would wait for itself.
async function askForToken(refreshAccessTokenInput: RefreshAccessTokenInput) {
  try {
    const response = await fetchInTime(GRAPHQL_URL, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body: JSON.stringify({ query: print(RefreshAccessTokenDocument), variables: { refreshAccessTokenInput } }),
    });
    return tokenOf(await response.json().catch(() => ({})));
  } catch (error) {
    crashReporter.notify(error, { section: "refreshAccessToken" });
    throw error;
  }
}

/** Gives a new access token, or null when the server refuses one. Callers with the same pair share one request. */
export function refreshAccessToken({ userId, refreshToken }: RefreshAccessTokenInput) {
  const pair = `${userId} ${refreshToken}`;
  const renewal =
    renewalsInFlight.get(pair) ?? askForToken({ userId, refreshToken }).finally(() => renewalsInFlight.delete(pair));
  renewalsInFlight.set(pair, renewal);
  return renewal;
}

function isDue(accessToken: string) {
  try {
    const { exp } = jwtDecode(accessToken);
    return !!exp && differenceInMinutes(exp * 1000, Date.now()) <= renewWithinMinutes;
  } catch {
    return false; // It goes out as it is, and the server's refusal leads to the login.
  }
}

/** Tells whether the sign-in is still held afterwards. */
async function renewToken({ userId, refreshToken }: RefreshAccessTokenInput) {
  const signIn = currentSignIn();
  const isStillHeld = () => currentSignIn() === signIn && authVar()?.refreshToken === refreshToken;

  const accessToken = await refreshAccessToken({ userId, refreshToken });
  if (accessToken && isStillHeld()) await updateAuth({ userId, accessToken });
  return isStillHeld();
}

/**
 * Comes before everything that is sent as the member, uploads included. Fails when the renewal gets no answer.
 * Answers false when the sign-in ended meanwhile: the caller must then drop its request.
 */
export async function renewTokenIfDue() {
  const auth = authVar();
  if (!auth?.refreshToken || !isDue(auth.accessToken)) return true;
  const signIn = currentSignIn();
  return renewToken({ userId: auth.id, refreshToken: auth.refreshToken }).catch((error) => {
    // The old token may still hold. If it doesn't, the server's refusal leads to the next renewal.
    if (error instanceof RenewalFault) return currentSignIn() === signIn;
    throw error;
  });
}

/** Who sent a request, and with which token. */
export type Sender = { signIn: number | undefined; accessToken: string };

/**
 * Comes after a refusal: a phone whose clock is slow learns only from the server that its token has run out.
 * Tells whether the same sign-in now holds another token, for the request to go out once more.
 */
export async function renewRefusedToken({ signIn, accessToken }: Sender) {
  const isSameSignIn = () => signIn !== undefined && currentSignIn() === signIn;
  const auth = authVar();
  if (isSameSignIn() && auth?.refreshToken && auth.accessToken === accessToken) {
    await renewToken({ userId: auth.id, refreshToken: auth.refreshToken });
  }
  return isSameSignIn() && authVar()?.accessToken !== accessToken;
}
