import { ApolloLink, fromPromise, Observable, type Operation } from "@apollo/client";
import { renewTokenIfDue } from "~/core/signIn/renewToken";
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

const bearerStep = new ApolloLink((operation, forward) => {
  const auth = authVar();
  if (auth) {
    operation.setContext(({ headers }: { headers?: object }) => ({
      headers: { ...headers, Authorization: `Bearer ${auth.accessToken}` },
      sentAs: currentSignIn(),
    }));
  }
  return forward(operation);
});

export const tokenSteps = ApolloLink.split(needsMember, refreshStep.concat(bearerStep));
