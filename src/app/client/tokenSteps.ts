import { ApolloLink, fromError, fromPromise, Observable, type Operation } from "@apollo/client";
import { onError } from "@apollo/client/link/error";
import { isTokenExpired } from "~/core/serverErrors";
import { renewRefusedToken, renewTokenIfDue, type Sender } from "~/core/signIn/renewToken";
import { authVar, currentSignIn } from "~/core/signIn/signInRecord";

// These go without renewal and without a token: a revoked record must not block the next login,
// nor a server in maintenance the very question whether it is.
const operationsWithoutMember = new Set([
  "MaintenanceStatus",
  "VersionRequirement",
  "Master",
  "FeatureFlags",
  "SendVerificationCode",
  "LoginWithPhone",
  "LoginWithLine",
  "LoginWithApple",
  "SignUpWithPhone",
  "signUpWithLine",
  "signUpWithApple",
  "UpsertTmpUser",
  "TmpUser",
  "AssignPushPermissionAbGroup",
  "DeferPushPermissionSoftPrompt",
  "ValidateRewardCode",
]);

const needsMember = ({ operationName }: Operation) => !operationsWithoutMember.has(operationName);

/** A request that goes nowhere and never ends. */
export const dropped = new Observable<never>(() => {});

const refreshStep = new ApolloLink((operation, forward) =>
  fromPromise(renewTokenIfDue()).flatMap((isStillSignedIn) => (isStillSignedIn ? forward(operation) : dropped)),
);

/** Sends a request once more whose token had run out. Otherwise the refusal goes on as it came. */
const retryStep = onError(({ operation, forward, graphQLErrors, response, networkError }) => {
  const { sender } = operation.getContext();
  if (!sender || !graphQLErrors?.some(isTokenExpired)) return;
  return fromPromise(renewRefusedToken(sender)).flatMap((isRenewed) => {
    if (isRenewed) return forward(operation);
    return response ? Observable.of(response) : fromError(networkError);
  });
});

const bearerStep = new ApolloLink((operation, forward) => {
  const auth = authVar();
  if (auth) {
    operation.setContext(({ headers }: { headers?: object }) => ({
      headers: { ...headers, Authorization: `Bearer ${auth.accessToken}` },
      sender: { signIn: currentSignIn(), accessToken: auth.accessToken } satisfies Sender,
    }));
  }
  return forward(operation);
});

export const tokenSteps = ApolloLink.split(needsMember, ApolloLink.from([refreshStep, retryStep, bearerStep]));
